/*
 * Carries the patrol's state from AFKSystem to its page and draws it. The full refresh redraws
 * time, bar and rewards; the other event moves only time and bar.
 */
namespace Gridhold;

public sealed class UIAfkArgs : UIBaseArgs
{
    /// <summary>Seconds on patrol, and the most that count.</summary>
    public int afkTime;

    /// <summary>
    /// In seconds. AFKSystem sets it on a full refresh; the event for the time alone sends the
    /// value last set.
    /// </summary>
    public int maxTime;
    public List<RewardShowArgs> rewards = [];
}

/// <summary>The page of the idle patrol.</summary>
public sealed class UIAfk : UIBase
{
    [Authored] private readonly TextTimerHandler textTime = null!;
    [Authored] private readonly SlicedBar barTime = null!;
    [Authored] private readonly SceneObject rectReward = null!;
    [Authored] private readonly RewardViewSlot objReward = null!;
    [Authored] private readonly SceneObject textNone = null!;
    [Authored] private readonly CanvasGroup btnClaim = null!;

    protected override void OnCreate()
    {
        EventManager.StartListening<UIAfkArgs>(EventNameAfk.EVENT_AFK_REFRESH_UI, Refresh);
        EventManager.StartListening<UIAfkArgs>(EventNameAfk.EVENT_AFK_REFRESH_TIME, RefreshTime);
    }

    private void Refresh(UIAfkArgs args)
    {
        RefreshTime(args);
        // Without this the rewards of the last refresh would stay beside the new ones.
        rectReward.DestroyChildren();
        foreach (RewardShowArgs reward in args.rewards) objReward.Clone(rectReward).Init(reward);
        textNone.Active = args.rewards.Count == 0;
        // This only dims the button; AFKSystem.OnClickClaim itself turns back when there are no
        // coins.
        btnClaim.Alpha = args.rewards.Count > 0 ? 1f : 0.5f;
    }

    private void RefreshTime(UIAfkArgs args)
    {
        textTime.OnCountUp(args.afkTime, args.maxTime, "");
        // The cast matters, since whole numbers would give 0 until the patrol is full: 7200 of
        // 28800 seconds fills 0.25.
        barTime.OnSetFill((float)args.afkTime / args.maxTime);
    }

    private void OnClickClaim() => AFKSystem.Instance.OnClickClaim();
}
