namespace Gridhold;

public enum LevelType
{
    Normal,
    Event,
    Dungeon,
}

public enum ChapterMode
{
    Normal,
    Hard,
    Hell,
    Nightmare,
}

public enum Difficulty
{
    Easy,
    Normal,
    Hard,
}

/// <summary>Where the camera stands in a level's fights.</summary>
public enum LevelCameraPos
{
    Top,
    Middle,
    Bottom,
}
