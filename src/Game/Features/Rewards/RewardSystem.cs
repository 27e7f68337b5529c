namespace Gridhold;

/// <summary>Grants rewards and shows them.</summary>
public sealed class RewardSystem : Singleton<RewardSystem>
{
    public void Init() { }

    /// <summary>
    /// Everything is granted when the call returns; the page comes after. <paramref name="callback"/> runs when the player
    /// closes the page, so only with <see cref="RewardViewType.Overlay"/>.
    /// </summary>
    /// <param name="withTokens">While an event runs, its tokens come on top. Not for what was exchanged, nor for what the event pays itself.</param>
    /// <returns>All that was granted.</returns>
    public List<RewardArgs> OnReward(List<RewardArgs> listRewardArgs, RewardViewType rewardViewType, Action? callback, bool withTokens = true)
    {
        foreach (RewardArgs reward in listRewardArgs) ItemSystem.Instance.GainItem(reward.reward, reward.num);
        if (withTokens && ActivitySystem.Exists && GetTokens(listRewardArgs) is { } tokens)
        {
            ItemSystem.Instance.GainItem(tokens.reward, tokens.num);
            listRewardArgs = [.. listRewardArgs, tokens];
        }
        ActionArgs.Raise(ActionType.ItemReward);
        if (rewardViewType == RewardViewType.Overlay) Show(new UIRewardArgs { listRewardArgs = listRewardArgs, callbackClose = callback }).Forget();
        else if (rewardViewType == RewardViewType.Flyer) VFXControl.Instance.OnVFXFlayerBatch(listRewardArgs);
        return listRewardArgs;
    }

    /// <summary>Shows the page and grants nothing.</summary>
    public void OnRewardDisplay(List<RewardShowArgs> listRewardShowArgs, RewardViewType rewardViewType, Action? callback) =>
        Show(new UIRewardArgs { listRewardShowArgs = listRewardShowArgs, callbackClose = callback }).Forget();

    /// <summary>Shows what was granted earlier.</summary>
    public void OnRewardDisplay(List<RewardArgs> listRewardArgs, Action? callback) =>
        Show(new UIRewardArgs { listRewardArgs = listRewardArgs, callbackClose = callback }).Forget();

    private static RewardArgs? GetTokens(List<RewardArgs> rewards)
    {
        RewardArgs? total = null;
        foreach (RewardArgs reward in rewards.Where(static reward => !ActivitySystem.IsOwnItem(reward.reward)))
        {
            if (ActivitySystem.Instance.OnGetReward(reward) is not { num: > 0 } tokens) continue;
            if (total is null) total = tokens;
            else total.num += tokens.num;
        }
        return total;
    }

    private static async Task Show(UIRewardArgs args)
    {
        // What is claimed in a popup must not lie under it.
        UIMain main = UIMain.Instance;
        bool isOverPopup = main.groupPopup.Children.Any(static popup => popup.Active);
        await main.OpenUIWithParent("reward", isOverPopup ? main.groupPopup : main.groupOverlay);
        EventManager.TriggerEvent(EventNameReward.EVENT_REWARD_OPEN_UI, args);
    }
}
