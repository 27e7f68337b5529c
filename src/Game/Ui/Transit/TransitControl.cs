namespace Gridhold;

/// <summary>The curtain between home and battles.</summary>
public static class TransitControl
{
    public static void Init() { }

    /// <summary>Covers the screen, then calls back.</summary>
    public static async Task OnTransit(Action? callback)
    {
        ActingSystem.Instance.OnActing();
        await Delay.Real(0.5);
        callback?.Invoke();
    }

    public static void CloseTransit()
    {
        ActingSystem.Instance.StopActing();
        EventManager.TriggerEvent(EventNameTransit.EVENT_TRANSITION_CLOSE_UI);
    }
}
