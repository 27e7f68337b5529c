/*
 * Defines enums for rarity, levels, chapters and resets, all with explicit numbers.
 */
namespace Gridhold;

public enum Rarity
{
    Common = 0,
    Uncommon = 1,
    Rare = 2,
    Epic = 3,
    Legendary = 4,
    Mythic = 5,
    Arcane = 6,
    /// <summary>
    /// Being 7, it compares above Arcane, while a default Rarity is Common.
    /// </summary>
    None = 7,
}

public enum LevelType
{
    Normal = 0,
    Event = 1,
    Dungeon = 2,
}

public enum ChapterMode
{
    Normal = 0,
    Hard = 1,
    Hell = 2,
    Nightmare = 3,
}

/// <summary>When a count starts anew.</summary>
public enum TimeResetType
{
    None = 0,
    Daily = 1,
    Weekly = 2,
    Monthly = 3,
}
