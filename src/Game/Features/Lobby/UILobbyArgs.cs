namespace Gridhold;

/// <summary>The level that the lobby offers.</summary>
public sealed class UILobbyArgs : UIBaseArgs
{
    public string chapterDisplayName = "";

    /// <summary>The chapter is won, and the way leads on to the next sector. Behind the last one there is none.</summary>
    public bool isReadyToUnlockSector;

    public int chapterID;
    public int levelID;
    public string planetName = "";

    /// <summary>The best wave reached in this level.</summary>
    public int currentWave;

    public Difficulty difficulty;
    public string themeName = "";
}
