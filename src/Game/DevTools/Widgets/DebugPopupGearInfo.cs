/*
 * Two buttons pay out shards or stars through the reward system and a third asks the popup to
 * upgrade; each ends by refreshing the enclosing popup, so that its button matches the new state.
 */
namespace Gridhold;

/// <summary>Lets the gear that is shown grow without its price.</summary>
public sealed class DebugPopupGearInfo : DebuggerSharedMenu
{
    private const int GRANT = 100;

    private PopupGearViewInfo Popup => Object.GetComponentInParent<PopupGearViewInfo>()!;

    private void OnGetShard()
    {
        UIGearItemArgs shown = GearSystem.Instance.uiGearItemArgs;
        // A branch grows with its gear.
        Grant(ConstantItem.SHARD_GEAR_HEAD + GearUtil.GetBaseGearName(shown.gear.gearName));
        // Raises the count in the shown arguments by the amount just granted, before the refresh.
        shown.levelData.count += GRANT;
        Popup.RefreshButton();
    }

    private void OnGetStar()
    {
        Grant(ConstantItem.TOKEN_STAR);
        Popup.RefreshButton();
    }

    private void OnUpgrade()
    {
        Popup.OnBtnDebugUpgrade();
        Popup.RefreshButton();
    }

    private static void Grant(string item) => RewardSystem.Instance.OnReward([new() { reward = item, num = GRANT }], RewardViewType.None, null);
}
