/*
 * Runs a small state machine over a found target. Init starts a timer that ends in Arm, and until
 * then UnitUpdate does nothing. After that Idle searches, Approach steers at the target, and
 * Attack lasts until the target leaves the range; without a trackable target it falls back to
 * Idle. ChangeState hands over to HunterState.Enter, which starts and stops motion and attack.
 */
namespace Gridhold;

/// <summary>
/// Arms itself unseen, then chases whatever comes near. Its attack does nothing of its own: what happens is up to the
/// unit's abilities, which hear of the same attack.
/// </summary>
public sealed class UB_MineRobot : Component, IUnitBehavior
{
    private const float TURN_SPEED = 5f;

    public float activateDelay = 1f;
    public float detectRange = 3f;
    private HunterState currentState = HunterState.Pending;
    private IBattleActor? potentialTarget;
    private float detectTimer;
    private UnitBase self = null!;

    public HunterState State => currentState;

    public void Init(UnitBase unit)
    {
        self = unit;
        self.DisableTriggerBox();
        self.SwitchBody(false);
        self.SwitchUnitBehavior(false);
        // Battle time, so that a long choice of skills arms no mines.
        StartRoutine(BattleBehaviourManager.BattleBehaveTimerTick.StartBattleTime(activateDelay, Arm));
    }

    public void UnitUpdate()
    {
        if (currentState == HunterState.Pending) return;
        // Losing the target takes one update to go Idle; the search timer only runs from the next
        // one.
        if (IBattleActor.IsUntrackable(potentialTarget))
        {
            if (currentState != HunterState.Idle) ChangeState(HunterState.Idle);
            else LookAround();
            return;
        }
        switch (currentState)
        {
            case HunterState.Idle:
                ChangeState(HunterState.Approach);
                break;
            case HunterState.Approach:
                Vector2 way = potentialTarget.position - self.position;
                // Within a distance of 1 the vector keeps its own length, so it shrinks as the
                // robot closes in: at 0.5 away it is 0.5 long.
                if (way.LengthSquared() > 1f) way = way.Normalized();
                self.unitMovement.SlerpVelocity(way, TURN_SPEED, false);
                if (self.IsActorInShrinkedAttackRange(potentialTarget)) ChangeState(HunterState.Attack);
                break;
            case HunterState.Attack:
                // The shrinked range starts the attack and the full one ends it, so a target at
                // the edge doesn't flip the state at each update.
                if (!self.IsActorInAttackRange(potentialTarget)) ChangeState(HunterState.Approach);
                break;
        }
    }

    public void CleanUp()
    {
        potentialTarget = null;
        detectTimer = 0f;
    }

    private void Arm()
    {
        self.EnableTriggerBox();
        self.SwitchUnitBehavior(true);
        self.SwitchBody(true);
        // Set directly, so HunterState.Enter doesn't run here.
        currentState = HunterState.Idle;
    }

    private void LookAround()
    {
        detectTimer += GameTime.Delta;
        if (detectTimer <= UnitService.UNIT_SCAN_INTERSECT) return;
        detectTimer = 0f;
        self.TrySearchOpponentActor(out potentialTarget, detectRange, false);
    }

    private void ChangeState(HunterState next)
    {
        if (next == currentState) return;
        currentState = next;
        next.Enter(self);
    }
}
