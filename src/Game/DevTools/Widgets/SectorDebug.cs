/*
 * Both lists are refilled and preselected whenever EVENT_SECTOR_INIT_UI is raised, and the buttons
 * hand the chosen number to the sector system. Numbers are written and parsed in the invariant
 * culture, so that a list entry reads back as the same number.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>Moves the player along the campaign, with the map in view.</summary>
public sealed class SectorDebug : DebuggerSharedMenu
{
    [Authored] private readonly Dropdown dropdownChapter = null!;
    [Authored] private readonly Dropdown dropdownLevel = null!;

    protected override void OnCreate()
    {
        // Keeps the base listener for the tools' switch; without this call the widget would not
        // hear it.
        base.OnCreate();
        EventManager.StartListening<UISectorArgs>(EventNameSector.EVENT_SECTOR_INIT_UI, RefreshDropdown);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        EventManager.StopListening<UISectorArgs>(EventNameSector.EVENT_SECTOR_INIT_UI, RefreshDropdown);
    }

    private void RefreshDropdown(UISectorArgs args)
    {
        dropdownChapter.Fill(GameData.AllChapter.Keys.Select(Text));
        dropdownLevel.Fill(Enumerable.Range(1, GameData.AllChapter[args.sectorID].totalLevel).Select(Text));
        // Lists count from 0 and chapters from 1, so sector 3 selects entry 2. This relies on the
        // chapter keys running in order from 1 without gaps.
        dropdownChapter.Value = args.sectorID - 1;
        dropdownLevel.Value = GameData.LevelID - 1;
    }

    private void OnDebugChangeChapter()
    {
        if (dropdownChapter.Chosen() is { } chapter) SectorSystem.Instance.OnDebugChangeChapter(int.Parse(chapter, CultureInfo.InvariantCulture));
    }

    private void OnDebugCompleteLevel()
    {
        if (dropdownLevel.Chosen() is { } level) SectorSystem.Instance.OnDebugChangeLevel(int.Parse(level, CultureInfo.InvariantCulture));
    }

    private void OnDebugCompleteAllLevel() => SectorSystem.Instance.OnDebugCompleteAllLevel();

    private static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);
}
