namespace Gridhold;

/// <summary>For the developers' tools.</summary>
public sealed partial class SectorSystem
{
    /// <summary>Puts the player into a chapter whose chests are all still closed.</summary>
    public void OnDebugChangeChapter(int chapterID)
    {
        Progress.chapter = chapterID;
        Progress.chapterRewarded = chapterID - 1;
        Progress.levelRewarded = 0;
        OnDebugChangeLevel(Math.Min(Progress.level, GameData.AllChapter[chapterID].totalLevel));
    }

    public void OnDebugChangeLevel(int levelID)
    {
        Progress.level = levelID;
        Progress.bestWave = 0;
        Progress.isReadyToUnlockSector = false;
        OnInitUI();
    }

    public void OnDebugCompleteAllLevel()
    {
        Progress.level = GameData.AllChapter[Progress.chapter].totalLevel + 1;
        UserProgress.PreUnlockChapter();
        OnInitUI();
    }
}
