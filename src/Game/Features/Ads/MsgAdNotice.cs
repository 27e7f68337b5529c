namespace Gridhold;

public sealed class MsgAdNoticeArgs : MsgArgs
{
    /// <summary>True when the player has stayed to the end.</summary>
    public Action<bool>? onEnd;
}

/// <summary>Two seconds with a thank-you. Leaving early forgoes the reward.</summary>
public sealed class MsgAdNotice : MsgBase
{
    private const float SECONDS = 2f;

    [Authored] private readonly SlicedBar bar = null!;

    private Action<bool>? onEnd;

    public override void Init(MsgArgs args)
    {
        base.Init(args);
        onEnd = (args as MsgAdNoticeArgs)?.onEnd;
        Tween.Value(0f, 1f, SECONDS, bar.OnSetFill).SetEase(Ease.Linear).SetRealTime().SetTarget(Object).OnComplete(() => End(true));
    }

    private void OnBreakOff() => End(false);

    private void End(bool isWatched)
    {
        Action<bool>? answer = onEnd;
        onEnd = null;
        Tween.Kill(Object);
        OnClose();
        answer?.Invoke(isWatched);
    }
}
