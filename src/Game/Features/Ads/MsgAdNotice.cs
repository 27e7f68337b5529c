namespace Gridhold;

public sealed class MsgAdNoticeArgs : MsgArgs
{
    /// <summary>False when the player has broken it off.</summary>
    public Action<bool>? onEnd;
}

/// <summary>The crew lends a hand. A tap goes on at once; only the escape key turns the help down.</summary>
public sealed class MsgAdNotice : MsgBase
{
    private const float SECONDS = 1f;

    [Authored] private readonly SlicedBar bar = null!;

    private Action<bool>? onEnd;

    /// <summary>In the middle of a battle nobody has time for notices.</summary>
    public static void Show(Action<bool> onEnd)
    {
        if (BattleSystem.Exists && BattleSystem.Instance.Phase is not (BattlePhase.None or BattlePhase.Settled)) onEnd(true);
        else MessageManager.Instance.OnShowMessage(new MsgAdNoticeArgs { target = "msg_ad_notice", onEnd = onEnd });
    }

    public override void Init(MsgArgs args)
    {
        base.Init(args);
        onEnd = (args as MsgAdNoticeArgs)?.onEnd;
        Tween.Value(0f, 1f, SECONDS, bar.OnSetFill).SetEase(Ease.Linear).SetRealTime().SetTarget(Object).OnComplete(OnSeen);
    }

    protected override void OnUpdate()
    {
        if (Keys.Pressed(KeyCode.Escape)) End(false);
    }

    private void OnSeen() => End(true);

    private void End(bool isSeen)
    {
        Action<bool>? answer = onEnd;
        onEnd = null;
        Tween.Kill(Object);
        OnClose();
        answer?.Invoke(isSeen);
    }
}
