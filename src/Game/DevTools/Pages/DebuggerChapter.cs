using System.Globalization;

namespace Gridhold;

/// <summary>Takes the player to any stage.</summary>
public sealed class DebuggerChapter : Component
{
    [Authored] private readonly Dropdown dropdownChapter = null!;
    [Authored] private readonly Dropdown dropdownLevel = null!;

    public void Init()
    {
        dropdownChapter.Fill(GameData.AllChapter.Keys.Select(static id => id.ToString(CultureInfo.InvariantCulture)));
        RefreshLevel();
    }

    private void OnSelectChapter() => RefreshLevel();

    private void RefreshLevel()
    {
        if (dropdownChapter.Chosen() is not { } chosen) return;
        int chapter = int.Parse(chosen, CultureInfo.InvariantCulture);
        dropdownLevel.Fill(Enumerable.Range(1, GameData.AllChapter[chapter].totalLevel).Select(level => UtilityParse.GetLevelName(chapter, level, LevelType.Normal)));
    }

    private void OnJump()
    {
        if (dropdownLevel.Chosen() is null) return;
        ProgressData progress = GameData.userData.userProgress.normalProgress;
        progress.chapter = dropdownChapter.Value + 1;
        progress.level = dropdownLevel.Value + 1;
        // The chapter's chests are all still closed.
        progress.chapterRewarded = progress.chapter - 1;
        progress.levelRewarded = 0;
        progress.isReadyToUnlockSector = false;
        Debugger.Instance.OnCloseDebug();
        LobbySystem.Instance.Refresh();
    }
}
