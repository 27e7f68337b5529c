namespace Gridhold;

/// <summary>A notable action of the player, sent with <see cref="EventNameAction.EVENT_ON_ACTION"/>.</summary>
public sealed class ActionArgs : UIBaseArgs
{
    public ActionType action;
    public string? target;
    public int value;

    public static void Raise(ActionType action, string target = "", int value = 0) =>
        EventManager.TriggerEvent(EventNameAction.EVENT_ON_ACTION, new ActionArgs { action = action, target = target, value = value });
}
