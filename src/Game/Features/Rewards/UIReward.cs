using System.Collections;

namespace Gridhold;

/// <summary>The page of rewards. They come one by one, the rare ones with a longer breath.</summary>
public sealed class UIReward : UIBase
{
    [Authored] private readonly RewardViewSlot slotTemplate = null!;
    [Authored] private readonly SceneObject container = null!;
    [Authored] private readonly SceneObject objBlock = null!;
    [Authored] private readonly SceneObject objBtnConfirm = null!;

    private Routine? filling;

    protected override void OnCreate() => EventManager.StartListening<UIRewardArgs>(EventNameReward.EVENT_REWARD_OPEN_UI, OnOpen);

    private void OnOpen(UIRewardArgs args)
    {
        // Rewards that arrive while others are shown take the page over; whoever waits for the first is told all the same.
        callbackClose += args.callbackClose;
        filling?.Stop();
        container.DestroyChildren();
        filling = StartRoutine(Fill(args));
    }

    private void OnClose()
    {
        CloseUI();
        ActionArgs.Raise(ActionType.OnRewardClosed);
    }

    private IEnumerator Fill(UIRewardArgs args)
    {
        objBlock.Active = true;
        objBtnConfirm.Active = false;
        // One thing alone deserves all the room.
        container.LocalScale = new Vector2((args.listRewardArgs?.Count ?? 0) + (args.listRewardShowArgs?.Count ?? 0) == 1 ? 1.8f : 1f);
        foreach (RewardArgs reward in args.listRewardArgs ?? [])
        {
            slotTemplate.Clone(container).Init(reward);
            yield return Breath(GameData.allItem.dictItemData.GetValueOrDefault(reward.reward)?.rarity ?? Rarity.Common);
        }
        foreach (RewardShowArgs reward in args.listRewardShowArgs ?? [])
        {
            slotTemplate.Clone(container).Init(reward);
            yield return Breath(reward.rarity);
        }
        objBlock.Active = false;
        objBtnConfirm.Active = true;
    }

    /// <summary>Real time: rewards also come while a battle stands still.</summary>
    private static Pause Breath(Rarity rarity) => Pause.Real(rarity >= Rarity.Legendary ? 0.2 : 0.1);
}
