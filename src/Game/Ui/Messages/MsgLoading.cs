namespace Gridhold;

/// <summary>Blocks the screen while something is fetched, until it hears that loading is over.</summary>
public sealed class MsgLoading : MsgBase
{
    public override void Init(MsgArgs args)
    {
        base.Init(args);
        EventManager.StartListening<EventArgs>(EventNameMsg.EVENT_MESSAGE_CLOSE_LOADING_UI, OnEventClose);
    }

    protected override void OnDestroy() =>
        EventManager.StopListening<EventArgs>(EventNameMsg.EVENT_MESSAGE_CLOSE_LOADING_UI, OnEventClose);

    private void OnEventClose(EventArgs args)
    {
        Log.Info("=== MsgLoading: kill loading page ===");
        OnClose();
    }
}
