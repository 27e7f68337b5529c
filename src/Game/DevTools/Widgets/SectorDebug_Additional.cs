/*
 * The race list comes from the game data, and a jump looks up the chapter that suits the chosen
 * race. The toggle writes to the shared battle data.
 */
namespace Gridhold;

/// <summary>Leads to an enemy race, and holds all enemies at one level.</summary>
public sealed class SectorDebug_Additional : DebuggerSharedMenu
{
    [Authored] private readonly Dropdown dropdownRaceChapter = null!;
    [Authored] private readonly Toggle toggle = null!;

    protected override void OnCreate()
    {
        base.OnCreate();
        dropdownRaceChapter.Fill(GameData.allUnitRace.Keys);
        // Mirrors the lock already in force, without notifying, so that showing it does not count
        // as a change.
        toggle.SetWithoutNotify(BattleData.lockUnitLevelToFive);
    }

    private void OnDebugJumpToRaceChapter()
    {
        if (dropdownRaceChapter.Chosen() is not { } race) return;
        if (FindChapter(race) is { } chapter) SectorSystem.Instance.OnDebugChangeChapter(chapter.chapterID);
        else Log.Warning("Race Chapter is not defined for: " + race);
    }

    private void OnDebugToggleEnemyLevel() => BattleData.Debug_LockUnitLevel(toggle.IsOn);

    /// <summary>The chapter in which the race holds the most levels.</summary>
    private static ChapterData? FindChapter(string race)
    {
        // Chapters without the race are dropped first, so an unused race gives null rather than a
        // chapter with a count of 0. On a tie the first chapter wins.
        return GameData.AllChapter.Values.Where(chapter => Count(chapter) > 0).MaxBy(Count);

        int Count(ChapterData chapter) => chapter.listLevelAssets.Count(level => level.unitRace == race);
    }
}
