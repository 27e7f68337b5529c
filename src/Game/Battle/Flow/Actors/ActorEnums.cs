namespace Gridhold;

public enum TargetingType
{
    Nearest,
    Random,
    Self,
    Fixed,
    MaxHealth,
}

/// <summary>The side whose actors are sought.</summary>
public enum BattleActorTeamType
{
    OpponentSide = 0,
    PlayerSide = 1,
    Any = 10,
}

public enum ActorLayer
{
    Land = 1,
    Air = 2,
}

/// <summary>Bit n stands for the <see cref="ActorLayer"/> of value n.</summary>
[Flags]
public enum ActorLayerMask
{
    Land = 2,
    Air = 4,
    Both = Land | Air,
}

public enum BattleActorType
{
    Unit,
    Construction,
    Basement,
}
