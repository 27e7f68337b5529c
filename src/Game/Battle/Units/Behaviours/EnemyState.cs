/*
 * Names the steps of the enemy behaviours; Idle only precedes Move in Init.
 */
namespace Gridhold;

public enum EnemyState
{
    Idle = 0,
    Attack = 1,
    Move = 2,
}
