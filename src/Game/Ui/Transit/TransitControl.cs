namespace Gridhold;

/// <summary>Covers the screen while the game changes between home and battle.</summary>
public static class TransitControl
{
    private const double SecondsToCover = 0.5;

    public static void Init() { }

    public static async Task OnTransit(Action? callback)
    {
        ActingSystem.Instance.OnActing();
        await UIMain.Instance.OpenUI("transit", UIPageType.Overlay);
        // Real time: a battle left while the game stands still must get home too.
        await Delay.Real(SecondsToCover);
        callback?.Invoke();
    }

    public static void CloseTransit()
    {
        ActingSystem.Instance.StopActing();
        EventManager.TriggerEvent(EventNameTransit.EVENT_TRANSITION_CLOSE_UI);
    }
}
