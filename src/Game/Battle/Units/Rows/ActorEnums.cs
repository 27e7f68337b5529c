namespace Gridhold;

public enum ActorLayer
{
    Land = 1,
    Air = 2,
}

/// <summary>Bit n stands for the <see cref="ActorLayer"/> of value n.</summary>
[Flags]
public enum ActorLayerMask
{
    None = 0,
    Land = 2,
    Air = 4,
    Both = 6,
}

public enum BattleActorType
{
    Unit = 0,
    Construction = 1,
    Basement = 2,
}

[Flags]
public enum BattleActorStatusTag
{
    None = 0,
    Invisible = 2,
    Invincible = 4,
    Both = 6,
}
