namespace Gridhold;

/// <summary>A reward of a fund. While it waits, a tap claims all that is due; otherwise it tells what it is.</summary>
public sealed class FundRewardView : Component
{
    [Authored] private readonly ItemViewSlot itemViewSlot = null!;
    [Authored] private readonly SceneObject objClaimed = null!;
    [Authored] private readonly SceneObject objLocked = null!;
    [Authored] private readonly SceneObject objReady = null!;

    private string itemName = "";

    /// <param name="reward">"item^number", or null where a tier has none.</param>
    public void Init(string? reward, bool isClaimed, bool isLocked)
    {
        Object.Active = reward is not null;
        if (reward is null) return;
        RewardArgs args = RewardArgs.Parse(reward);
        itemName = args.reward;
        itemViewSlot.Init(args.reward, args.num);
        objClaimed.Active = isClaimed;
        objLocked.Active = isLocked && !isClaimed;
        objReady.Active = !isLocked && !isClaimed;
    }

    private void OnClick()
    {
        if (objReady.Active) FundSystem.Instance.OnClaimFund();
        else TooltipManager.Instance.ShowTooltipText([LocalizationUtility.GetLocalization(GameData.allItem.dictItemData[itemName].displayName)], Object, Object.Position, Direction.Bottom);
    }
}
