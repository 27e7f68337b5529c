namespace Gridhold;

/// <summary>Blocks all touches while a scripted moment runs. One switch, not a count: the next stop ends it.</summary>
public sealed class ActingSystem : Singleton<ActingSystem>
{
    public bool isActing { get; private set; }

    public void Init() => UIMain.Instance.CreateStaticPage("acting").Forget();

    public void OnActing()
    {
        isActing = true;
        EventManager.TriggerEvent(EventNameActing.EVENT_ON_ACTING);
        Log.Info(" === ActingManager: On Acting ===");
    }

    public void StopActing()
    {
        isActing = false;
        EventManager.TriggerEvent(EventNameActing.EVENT_STOP_ACTING);
        Log.Info(" === ActingManager: Stop Acting ===");
    }
}
