namespace Gridhold;

/// <summary>The level that the lobby offers.</summary>
public sealed class UILobbyArgs : UIBaseArgs
{
    public string chapterDisplayName = "";

    /// <summary>The chapter is won: the way leads on to the next sector.</summary>
    public bool isReadyToUnlockSector;

    public int chapterID;
    public int levelID;
    public string planetName = "";

    /// <summary>The best wave reached in this level.</summary>
    public int currentWave;

    public Difficulty difficulty;
    public string themeName = "";
}
