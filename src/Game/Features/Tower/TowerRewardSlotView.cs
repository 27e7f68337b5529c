/*
 * Shows the chest as full or empty, with or without its claim mark, and passes the press on to
 * TowerSystem.
 */
namespace Gridhold;

/// <summary>The chest on top of the tower.</summary>
public sealed class TowerRewardSlotView : Component
{
    [Authored] private readonly SceneObject objClaim = null!;
    [Authored] private readonly SceneObject objChestInfo = null!;
    [Authored] private readonly SceneObject objFull = null!;
    [Authored] private readonly SceneObject objEmpty = null!;

    /// <summary>
    /// Both flags are false while floors remain: the chest is full, but can't be claimed yet.
    /// </summary>
    public void Init(bool isClaimable, bool isClaimed)
    {
        objClaim.Active = isClaimable;
        objFull.Active = !isClaimed;
        objEmpty.Active = isClaimed;
    }

    /// <summary>
    /// TowerSystem checks again that the reward is due, then sends the init event that builds the
    /// page anew.
    /// </summary>
    private void OnClaim() => TowerSystem.Instance.OnClaim();

    /// <summary>Shows what is in it.</summary>
    private void OnChestInfo() =>
        TooltipManager.Instance.ShowTooltipItemReward(TowerSystem.GetTowerFinalReward(), objChestInfo, objChestInfo.Position, Direction.Top);
}
