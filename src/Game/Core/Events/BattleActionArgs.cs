namespace Gridhold;

/// <summary>Something notable in a battle, sent with <see cref="EventNameAction.EVENT_ON_BATTLE_ACTION"/>.</summary>
public sealed class BattleActionArgs : UIBaseArgs
{
    public BattleActionType battleAction;
    public string? target;
}
