namespace Gridhold;

/// <summary>What a unit that hunts on its own is doing.</summary>
public enum HunterState
{
    Idle,
    Approach,
    Attack,

    /// <summary>Still arming itself.</summary>
    Pending,
}

internal static class HunterStateExtensions
{
    public static void Enter(this HunterState state, UnitBase unit)
    {
        if (state != HunterState.Attack) unit.StopAttack();
        if (state == HunterState.Approach) unit.StartMoving();
        else unit.StopMotion();
        if (state == HunterState.Attack) unit.StartAttack();
    }
}
