/*
 * Shows one dungeon with its level and key count, and opens the popup with its details. UIDungeon
 * calls Init on each refresh, and DungeonSystem must be initialised by then because the level
 * comes from there.
 */
namespace Gridhold;

/// <summary>The way into a dungeon.</summary>
public sealed class DungeonSlotView : Component
{
    [Authored] private readonly Label dungeonName = null!;
    [Authored] private readonly Label dungeonLevel = null!;
    [Authored] private readonly Label dungeonTokenNum = null!;
    [Authored] private readonly Image iconKey = null!;
    [Authored] private readonly SceneObject objLock = null!;

    private DungeonData dungeonData = new();

    public void Init(DungeonData dungeon)
    {
        dungeonData = dungeon;
        objLock.Active = dungeon.isLocked;
        // A locked slot shows only its lock. The dungeon is already stored above, so a click still
        // finds isLocked and gives the tip.
        if (dungeon.isLocked) return;
        dungeonName.Text = LocalizationUtility.GetLocalization(dungeon.displayName);
        dungeonLevel.Text = LocalizationUtility.GetDynamicLevelText(DungeonSystem.Instance.GetLevel(dungeon.dungeonName));
        GameAssetsManager.Instance.AssignIcon(dungeon.costItemName, iconKey);
        RefreshKeys();
    }

    private void RefreshKeys() => dungeonTokenNum.SetNumber(ItemSystem.Instance.GetItemNum(dungeonData.costItemName));

    private void OnPlayDungeon()
    {
        // RefreshKeys goes along as the callback, so a sweep in the popup also updates the count
        // here.
        if (dungeonData.isLocked) TipManager.Instance.OnComingSoon();
        else PopupManager.Instance.OnPopup(new PopupDungeonInfoArgs { target = "popup_dungeon_info", dungeonData = dungeonData, sweepCallback = RefreshKeys });
    }
}
