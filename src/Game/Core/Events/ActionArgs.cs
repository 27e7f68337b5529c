namespace Gridhold;

/// <summary>A notable action of the player, sent with <see cref="EventNameAction.EVENT_ON_ACTION"/>.</summary>
public sealed class ActionArgs : UIBaseArgs
{
    public ActionType action;
    public string? target;
    public int value;
}
