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

    private static MsgAdNotice? shown;

    private Action<bool>? onEnd;
    private bool isRefused;

    /// <summary>In the middle of a battle nobody has time for notices.</summary>
    private static bool IsNeedless => BattleSystem.Exists && BattleSystem.Instance.Phase is not (BattlePhase.None or BattlePhase.Settled);

    /// <summary>The crew sets out at once, while the services still make sure that it can come.</summary>
    public static void Announce()
    {
        if (!IsNeedless) Open(null);
    }

    public static void Show(Action<bool> onEnd)
    {
        if (IsNeedless) onEnd(true);
        else if (Lifetime.Alive(shown)) shown.onEnd = onEnd;
        else Open(onEnd);
    }

    public override void Init(MsgArgs args)
    {
        base.Init(args);
        shown = this;
        onEnd = (args as MsgAdNoticeArgs)?.onEnd;
        Tween.Value(0f, 1f, SECONDS, bar.OnSetFill).SetEase(Ease.Linear).SetRealTime().SetTarget(Object).OnComplete(OnSeen);
    }

    protected override void OnUpdate()
    {
        isRefused |= Keys.Pressed(KeyCode.Escape);
        if (isRefused && onEnd is not null) End(false);
    }

    private static void Open(Action<bool>? onEnd) =>
        MessageManager.Instance.OnShowMessage(new MsgAdNoticeArgs { target = "msg_ad_notice", onEnd = onEnd });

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
