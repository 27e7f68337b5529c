namespace Gridhold;

/// <summary>
/// An enemy of the waves: it follows the flow field to the base, attacks what it reaches, and turns aside to fight a unit
/// that provoked it.
/// </summary>
public sealed class UB_PVEEnemey : Component, IUnitBehavior
{
    private const float TICK_TIME = 0.05f;
    private const float TURN_SPEED = 7f;

    /// <summary>
    /// Shooters that nobody has hit for so long walk on for a while, again and again: at last they stand where every gear
    /// reaches them.
    /// </summary>
    private const float BOLD_AFTER = 3f;

    private const float BOLD_WALK = 1.5f;

    /// <summary>
    /// Bosses that have grown may not fit through a gap, and would never arrive. After so many seconds without a step they
    /// leap over it, whoever shoots at them. Others, who only wait behind a crowd, leap when nobody hits them either.
    /// </summary>
    private const float LEAP_AFTER = 8f;

    private const int LEAP_NODES = 6;

    private EnemyState state;
    private Unit_PVEEnemy self = null!;
    // Kept to leave with: enemies fall in every other frame.
    private Action? attack;
    private Action? hurt;
    private bool hasAttacked;
    private float tickTimer;

    /// <summary>Seconds with the base in reach and no scratch.</summary>
    private float unhurtTime;

    private Vector2 lastPlace;
    private float heldTime;

    public EnemyState State => state;

    public void Init(UnitBase unit)
    {
        self = (Unit_PVEEnemy)unit;
        lastPlace = self.position;
        heldTime = 0f;
        state = EnemyState.Idle;
        ChangeState(EnemyState.Move);
        self.OnUnitAttackExcute += attack = ExcuteAttack;
        self.OnUnitGetHit += hurt = OnHurt;
    }

    public void UnitUpdate()
    {
        tickTimer += GameTime.Delta;
        if (tickTimer <= TICK_TIME) return;
        unhurtTime += tickTimer;
        LeapIfHeld(tickTimer);
        tickTimer = 0f;
        if (self.isTargetingUnit) self.ValidateTarget();
        if (self.actorLayer == ActorLayer.Air) self.KeepApart();
        switch (state)
        {
            case EnemyState.Move when self.isTargetingUnit:
                self.MoveToActor(self.targetActor!);
                self.BasementAvoidance();
                if (self.IsActorInShrinkedAttackRange(self.targetActor!)) ChangeState(EnemyState.Attack);
                break;
            case EnemyState.Move:
                self.unitMovement.SlerpVelocity(GetBestDirection(), TURN_SPEED, true);
                if (StandsRight()) ChangeState(EnemyState.Attack);
                break;
            case EnemyState.Attack:
                bool isInReach = self.isTargetingUnit ? self.IsActorInAttackRange(self.targetActor!) : StandsRight();
                if (!isInReach) ChangeState(EnemyState.Move);
                break;
        }
    }

    public void CleanUp()
    {
        self.OnUnitAttackExcute -= attack;
        self.OnUnitGetHit -= hurt;
    }

    /// <summary>Near enough to attack the base. Every look at it also aims at its nearest point.</summary>
    private bool StandsRight()
    {
        if (!self.IsBasementInAttackRange(ref self.targetPos))
        {
            unhurtTime = 0f;
            return false;
        }
        if (unhurtTime > BOLD_AFTER + BOLD_WALK) unhurtTime = 0f;
        return !self.IsRange || unhurtTime < BOLD_AFTER || self.IsPosInRange(self.targetPos, self.hitBoxRadius + UnitObjectArgs.MELEE_RANGE);
    }

    private void OnHurt()
    {
        unhurtTime = 0f;
        if (!self.IsBoss) heldTime = 0f;
    }

    private void LeapIfHeld(float seconds)
    {
        // What is frozen is held by the player, not by a wall.
        if (self.unitMovement.moveSpeed > 0f) heldTime += seconds;
        if (state == EnemyState.Attack || Vector2.DistanceSquared(self.position, lastPlace) > 1f)
        {
            lastPlace = self.position;
            heldTime = 0f;
        }
        if (heldTime < LEAP_AFTER || !FlowFieldControl.Exists) return;
        heldTime = 0f;
        FlowField field = FlowFieldControl.Instance.flowField;
        // The crowd may have pushed it into a rock or off the map.
        Vector2 start = MapNodeControl.Exists ? MapNodeControl.Instance.GetClosestAvailableGridAtPos(self.position) : self.position;
        NodeArgs node = field.GetNodeFromWorldPos(start);
        for (int i = 0; i < LEAP_NODES && field.GetNodeAtRelativePos(node.gridXY, node.bestDirection) is { } next; i++) node = next;
        self.Object.Position = node.worldPos;
    }

    private Vector2 GetBestDirection()
    {
        Vector2 position = self.position;
        if (self.actorLayer != ActorLayer.Air && FlowFieldControl.Exists)
        {
            Vector2 direction = FlowFieldControl.Instance.flowField.GetNodeFromWorldPos(position).bestDirection;
            if (direction != Vector2.Zero) return direction;
        }
        return self.targetPos - position;
    }

    private void ChangeState(EnemyState next)
    {
        if (next == state) return;
        state = next;
        if (next == EnemyState.Move)
        {
            self.StopAttack();
            self.unitViewBasic.PlayRunAnimation();
        }
        else if (next == EnemyState.Attack)
        {
            self.StopMotion();
            self.StartFirstOrNextAttack(ref hasAttacked);
        }
    }

    private void ExcuteAttack() => self.AttackAtPos(self.targetPos, 0f);
}
