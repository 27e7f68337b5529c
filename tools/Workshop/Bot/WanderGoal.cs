namespace Gridhold.Workshop;

/// <summary>Looks into every corner until the time is up. It is met when nothing went wrong.</summary>
public sealed class WanderGoal : Goal
{
    public override string Name => "wander";

    public override bool IsReached => false;
}
