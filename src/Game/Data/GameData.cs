namespace Gridhold;

/// <summary>What everyone reads: the player's record, and all tables and collections of the game.</summary>
public static partial class GameData
{
    public static UserData userData = null!;

    /// <summary>The chapter the player has reached.</summary>
    public static int ChapterID => userData.userProgress.normalProgress.chapter;

    /// <summary>The level the player has reached in that chapter.</summary>
    public static int LevelID => userData.userProgress.normalProgress.level;

    public static void Reset()
    {
        userData = null!;
        isHoldingSaves = false;
    }
}
