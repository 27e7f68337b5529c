namespace Gridhold;

/// <summary>The mask that keeps the player's hands off while something plays. It is on or off, not counted.</summary>
public sealed class ActingSystem : Singleton<ActingSystem>
{
    public void OnActing()
    {
        EventManager.TriggerEvent(EventNameActing.EVENT_ON_ACTING);
        Log.Info(" === ActingManager: On Acting ===");
    }

    public void StopActing()
    {
        EventManager.TriggerEvent(EventNameActing.EVENT_STOP_ACTING);
        Log.Info(" === ActingManager: Stop Acting ===");
    }
}
