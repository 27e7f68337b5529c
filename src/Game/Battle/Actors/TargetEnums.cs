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
