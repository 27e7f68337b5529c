namespace Gridhold;

/// <summary>What is remembered only while the game runs.</summary>
public static class TempData
{
    public static bool isUnknownUser;

    /// <summary>Where the lobby's planet was when play was pressed; the sector page starts from there.</summary>
    public static Vector2 lobbyPlanetPosition;

    public static GearMode currentGearMode;

    public static void Init()
    {
        isUnknownUser = false;
        currentGearMode = GearMode.Defence;
    }

    public static void Reset() { }
}

public enum GearMode
{
    Defence = 0,
    Attack = 1,
}
