namespace Gridhold;

/// <summary>What happened in a battle: 1xx deaths, 2xx waves, 3xx the grid and the choice of skills.</summary>
public enum BattleActionType
{
    None = 0,

    EnemyKilled = 101,
    PlayerDead = 102,
    FriendDead = 103,

    WaveStart = 201,
    WaveEnd = 202,
    OnFight = 203,
    LevelUp = 204,

    GearMoveSuccess = 301,
    GearMoveFailure = 302,
    TileExtendSuccess = 303,
    TileExtendFailure = 304,
    GearMergeSuccess = 305,
    OpenSkillSelect = 306,
}
