/*
 * Draws one chest from its TaskRewardItem and decides on a tap whether to claim or to explain.
 * Init turns the pin on for a chest that can be claimed, and OnClick reads the pin as its state,
 * so whoever changes when the pin shows also changes what a tap does.
 */
namespace Gridhold;

/// <summary>A chest on a bar. A tap opens it, or tells what it holds.</summary>
public sealed class TaskViewRewardSlot : Component
{
    [Authored] private readonly Image imgIcon = null!;
    [Authored] private readonly SceneObject objOff = null!;
    [Authored] private readonly SceneObject objOpen = null!;
    [Authored] private readonly SceneObject objPin = null!;
    [Authored] private readonly Label textPoint = null!;
    [Authored] private readonly Label textNum = null!;

    private TaskRewardItem tier = new();
    private Action? claim;

    public void Init(TaskRewardItem tier, Action claim)
    {
        (this.tier, this.claim) = (tier, claim);
        textPoint.SetNumber(tier.pointNeeded);
        textNum.Text = "x" + tier.rewardNum;
        GameAssetsManager.Instance.AssignIcon(tier.reward, imgIcon);
        // A chest that is neither claimed nor claimable shows none of the three marks.
        objOff.Active = tier.isClaimed;
        objOpen.Active = objPin.Active = tier is { isClaimed: false, isClaimable: true };
    }

    private void OnClick()
    {
        if (objPin.Active) claim?.Invoke();
        else TooltipManager.Instance.ShowTooltipText([$"{LocalizationUtility.GetLocalization(GameData.allItem.dictItemData[tier.reward].displayName)} ×{tier.rewardNum}"], imgIcon.Object, imgIcon.Object.Position, Direction.Top);
    }
}
