/*
 * Shows one level as cleared, current or locked, and opens its info on a touch. Init sets all of
 * this but leaves the node hidden until SectorViewControl reveals it.
 */
namespace Gridhold;

/// <summary>A level on the chapter's map.</summary>
public sealed class SectorViewNode : Component
{
    [Authored] private readonly Label textLevelName = null!;
    [Authored] private readonly SceneObject objLocked = null!;
    [Authored] private readonly SceneObject objClear = null!;
    [Authored] private readonly SceneObject objCurrent = null!;
    [Authored] private readonly SceneObject objBoss = null!;

    private int chapterID;
    private int levelID;

    public void Init(int chapterID, int levelID)
    {
        (this.chapterID, this.levelID) = (chapterID, levelID);
        textLevelName.Text = $"{chapterID}-{levelID}";
        SetNodeState();
        SetNodeContent();
        Hide();
    }

    public void SetNodeState()
    {
        ProgressData progress = GameData.userData.userProgress.normalProgress;
        // Tuples compare by chapter first, then by level. With the player at 2-3, level 2-2 comes
        // out below 0 (cleared), 2-3 as 0 (current) and 3-1 above 0 (locked). Once the way to the
        // next sector is open, -1 marks all levels of the current chapter as cleared, whatever
        // progress.level says.
        int order = progress.isReadyToUnlockSector && chapterID == progress.chapter ? -1 : (chapterID, levelID).CompareTo((progress.chapter, progress.level));
        objClear.Active = order < 0;
        objCurrent.Active = order == 0;
        objLocked.Active = order > 0;
    }

    public void SetNodeContent() => objBoss.Active = levelID == GameData.AllChapter[chapterID].totalLevel;

    public void Show() => Object.Active = true;

    public void Hide() => Object.Active = false;

    private void OnNode() => LevelControl.OnOpenLevelInfo(chapterID, levelID);
}
