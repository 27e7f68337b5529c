namespace Gridhold;

/// <summary>Grants rewards and shows them.</summary>
public sealed class RewardSystem : Singleton<RewardSystem>
{
    public void Init() { }

    /// <summary>
    /// Everything is granted when the call returns; the page comes after. <paramref name="callback"/> runs when the player
    /// closes the page, so only with <see cref="RewardViewType.Overlay"/>.
    /// </summary>
    public void OnReward(List<RewardArgs> listRewardArgs, RewardViewType rewardViewType, Action? callback)
    {
        foreach (RewardArgs reward in listRewardArgs) ItemSystem.Instance.GainItem(reward.reward, reward.num);
        ActionArgs.Raise(ActionType.ItemReward);
        if (rewardViewType == RewardViewType.Overlay) Show(new UIRewardArgs { listRewardArgs = listRewardArgs, callbackClose = callback }).Forget();
        else if (rewardViewType == RewardViewType.Flyer) VFXControl.Instance.OnVFXFlayerBatch(listRewardArgs);
    }

    /// <summary>Shows the page and grants nothing.</summary>
    public void OnRewardDisplay(List<RewardShowArgs> listRewardShowArgs, RewardViewType rewardViewType, Action? callback) =>
        Show(new UIRewardArgs { listRewardShowArgs = listRewardShowArgs, callbackClose = callback }).Forget();

    /// <summary>Shows what was granted earlier.</summary>
    public void OnRewardDisplay(List<RewardArgs> listRewardArgs, Action? callback) =>
        Show(new UIRewardArgs { listRewardArgs = listRewardArgs, callbackClose = callback }).Forget();

    private static async Task Show(UIRewardArgs args)
    {
        await UIMain.Instance.OpenUI("reward", UIPageType.Overlay);
        EventManager.TriggerEvent(EventNameReward.EVENT_REWARD_OPEN_UI, args);
    }
}
