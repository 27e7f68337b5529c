/*
 * Runs the soldier as a state machine around guardPos: UnitUpdate calls the update of the current
 * state, and ChangeState does the work of leaving and entering. He goes from WalkOut over Return
 * to Guard, where he scans for enemies. A find leads to Approach and, in range, to Attack; when
 * the target is lost or he has strayed too far, GiveUp sends him back through Return. SendUnitBack
 * leads to TeleportOut from any state, which ends in his removal. stateTimer restarts at each
 * change, and each state counts it in its own way.
 */
namespace Gridhold;

/// <summary>
/// A soldier of the player: he walks out a few steps, guards a point, charges what comes near and draws enemies onto
/// himself. When the wave is won he teleports away.
/// </summary>
public sealed class UB_Trooper : Component, IUnitBehavior
{
    private const float GUARD_RADIUS = 0.2f;
    private const float POST_DISTANCE = 0.75f;
    private const float FARTHEST_POST = 8f;

    /// <summary>He calls only who is near. From afar they would come straight on, into whatever rock lies between.</summary>
    private const float CALL_RADIUS = 4.5f;

    /// <summary>Seconds without getting nearer to his post; then he guards where he is.</summary>
    private const float PATIENCE = 1f;

    public float patrolCoolDown = 0.05f;
    public float sendBackDuration = 0.5f;

    [Authored(Optional = true)]
    public ParticleSystem? vfx_teleport;

    /// <summary>How often he calls enemies while attacking, per second.</summary>
    public float flushFreq = 0.25f;

    /// <summary>How far he lets himself be drawn from his post.</summary>
    public float guardingRadius = 2f;

    public float landTime = 0.15f;
    /// <summary>
    /// Starts as Guard so that the change to WalkOut in Init isn't ignored as a change to the same
    /// state.
    /// </summary>
    private SoldierState soldierState = SoldierState.Guard;
    private float scanTime;
    private float stateTimer;
    private float nearestToPost;
    /// <summary>
    /// First the point he walks out to, then the post from FindPost, or the place where he ran out
    /// of patience.
    /// </summary>
    private Vector2 guardPos;
    private UnitBase self = null!;
    private IBattleActor? potentialTarget;

    public enum SoldierState
    {
        WalkOut = 0,
        Guard = 1,
        Attack = 2,
        Approach = 3,
        Return = 4,
        TeleportOut = 5,
    }

    public SoldierState State => soldierState;

    public void Init(UnitBase unit)
    {
        self = unit;
        self.StopMotion();
        self.OnUnitAttackExcute += SoldierAttack;
        ChangeState(SoldierState.WalkOut);
        guardPos = self.position + new Vector2(Rng.Rules.Range(-0.1f, 0.1f), -0.4f);
    }

    public void UnitUpdate()
    {
        switch (soldierState)
        {
            case SoldierState.WalkOut:
                WalkOutUpdate();
                break;
            case SoldierState.Guard:
                GuardUpdate();
                break;
            case SoldierState.Attack:
                AttackUpdate();
                break;
            case SoldierState.Approach:
                ApproachUpdate();
                break;
            case SoldierState.Return:
                ReturnUpdate();
                break;
            case SoldierState.TeleportOut:
                TeleportOutUpdate();
                break;
        }
    }

    public void CleanUp() => self.OnUnitAttackExcute -= SoldierAttack;

    public void SendUnitBack() => ChangeState(SoldierState.TeleportOut);

    private void ChangeState(SoldierState next)
    {
        if (next == soldierState) return;
        if (soldierState == SoldierState.Attack) self.StopAttack();
        else if (soldierState == SoldierState.WalkOut)
        {
            // The search starts from where the walk has brought him, so it waits until WalkOut
            // ends.
            guardPos = FindPost();
        }
        soldierState = next;
        stateTimer = 0f;
        switch (next)
        {
            case SoldierState.Guard:
                scanTime = 0f;
                self.StopMotion();
                break;
            case SoldierState.Attack:
                FlushNearbyEnemyTarget();
                self.StopMotion();
                self.StartAttack();
                break;
            case SoldierState.Approach:
                self.unitViewBasic.PlayRunAnimation();
                break;
            case SoldierState.Return:
                // Makes the first distance measured count as progress, whatever it is.
                nearestToPost = float.MaxValue;
                break;
            case SoldierState.TeleportOut:
                self.StopMotion();
                if (Alive(vfx_teleport)) vfx_teleport.Play();
                break;
        }
    }

    private void WalkOutUpdate()
    {
        stateTimer += GameTime.Delta;
        // This already replaces guardPos, so the move below heads for the new post.
        if (stateTimer >= landTime) ChangeState(SoldierState.Return);
        self.MoveToPoint(guardPos);
    }

    private void GuardUpdate()
    {
        stateTimer += GameTime.Delta;
        if (stateTimer < patrolCoolDown || stateTimer <= scanTime + UnitService.UNIT_SCAN_INTERSECT) return;
        scanTime = stateTimer;
        float reach = self.dynamicArgs.currentAttackRange * UnitService.UNIT_ATTACK_RANGE_SHRINK;
        // He searches as far as he could hit from the edge of his zone: with a guardingRadius of 2
        // and a reach of 1, within 3.
        if (self.TrySearchOpponentActor(out potentialTarget, guardingRadius + reach, false))
        {
            ChangeState(SoldierState.Approach);
        }
    }

    private void AttackUpdate()
    {
        // Counts calls here, not seconds: at a flushFreq of 0.25 it takes 4 seconds to reach 1.
        stateTimer += GameTime.Delta * flushFreq;
        if (stateTimer >= 1f)
        {
            FlushNearbyEnemyTarget();
            stateTimer = 0f;
        }
        // The distance from the post isn't checked here; a target that moves off leads to
        // Approach, which does check it.
        if (IBattleActor.IsUntrackable(potentialTarget)) GiveUp();
        else if (!self.IsActorInAttackRange(potentialTarget)) ChangeState(SoldierState.Approach);
    }

    private void ApproachUpdate()
    {
        if (IBattleActor.IsUntrackable(potentialTarget) || !self.IsPosInRange(guardPos, guardingRadius))
        {
            GiveUp();
            return;
        }
        self.MoveToActor(potentialTarget);
        self.BasementAvoidance();
        if (self.IsActorInShrinkedAttackRange(potentialTarget)) ChangeState(SoldierState.Attack);
    }

    private void ReturnUpdate()
    {
        if (self.IsPosInRange(guardPos, GUARD_RADIUS))
        {
            ChangeState(SoldierState.Guard);
            return;
        }
        float distance = Vector2.Distance(self.position, guardPos);
        // Only a gain of more than 0.2 counts: with 3 on record, 2.9 lets the timer run on, while
        // 2.7 is recorded and resets it. Jostling on the spot thus can't keep him walking for
        // ever.
        if (distance < nearestToPost - GUARD_RADIUS) (nearestToPost, stateTimer) = (distance, 0f);
        stateTimer += GameTime.Delta;
        if (stateTimer > PATIENCE)
        {
            // The post moves to him, so that Approach measures guardingRadius from here.
            guardPos = self.position;
            ChangeState(SoldierState.Guard);
            return;
        }
        self.MoveToPoint(guardPos);
        self.BasementAvoidance();
    }

    private void TeleportOutUpdate()
    {
        if (stateTimer >= sendBackDuration)
        {
            UnitSystem.Instance.RemoveUnitImmediately(self);
            return;
        }
        // Halfway through, after 0.25 of 0.5 seconds, the body is hidden; the unit stays until the
        // full time.
        if (stateTimer >= sendBackDuration * 0.5f && self.unitViewBasic.bodyActive) self.SwitchBody(false);
        stateTimer += GameTime.Delta;
    }

    /// <summary>The nearest place where he can stand and the ship doesn't push him away.</summary>
    private Vector2 FindPost()
    {
        // Tries rings of eight spots, 45 degrees apart, at 0.75, 1.5 and so on up to 7.5. The
        // nearest ring with an open spot wins, and the random turn varies which spot that is. With
        // none open he stays where he is.
        float turn = Rng.Rules.Range(0f, 360f);
        for (float distance = POST_DISTANCE; distance < FARTHEST_POST; distance += POST_DISTANCE)
        {
            for (int i = 0; i < 8; i++)
            {
                Vector2 post = self.position + (Vector2.UnitX.Rotate(turn + (i * 45f)) * distance);
                if (IsOpen(post)) return post;
            }
        }
        return self.position;
    }

    /// <summary>
    /// The lookup must give back the very same point, and the base's nearest point must be at least
    /// his hit box plus the extrusion away. Without a base only the first counts.
    /// </summary>
    private bool IsOpen(Vector2 place) =>
        MapNodeControl.Instance.GetClosestAvailableGridAtPos(place) == place
        && (UnitSystem.Instance.GetBaseActor() is not { } home
            || Vector2.Distance(home.GetClosestPointTo(place), place) >= self.hitBoxRadius + UnitSystem.BASEOUTLINE_EXTRUDE_DISTANCE);

    private void GiveUp()
    {
        potentialTarget = null;
        ChangeState(SoldierState.Return);
    }

    private void FlushNearbyEnemyTarget() => EventManager.TriggerEvent(
        EventNameUnit.EVENT_UNIT_ON_FLUSHTARGET,
        new FlushTargetArgs { sourceUnit = self, priority = 0, range = CALL_RADIUS });

    private void SoldierAttack() => self.AttackAtActor(potentialTarget, 0f);
}
