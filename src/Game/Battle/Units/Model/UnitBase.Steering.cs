/*
 * Gives behaviours their movement, range tests and target search. Movement goes through
 * unitMovement: the MoveTo methods set a course, BasementAvoidance bends the one already set, and
 * KeepApart works beside it with a continuous force. Range tests measure from the rim of the
 * unit's own hit box to the nearest point of the target. Searches are left to UnitSystem, and the
 * view is told the outcome.
 */
namespace Gridhold;

/// <summary>What all behaviours steer with.</summary>
public partial class UnitBase
{
    /// <summary>
    /// Shared by all units as scratch space for one KeepApart call, so its contents mean nothing
    /// outside that call. It limits a search to 16 hits, the unit's own box included.
    /// </summary>
    private static readonly Collider?[] neighbours = new Collider?[16];

    public void StopMotion()
    {
        unitViewBasic.PlayIdleAnimation();
        unitMovement.SetVelocityVector(Vector2.Zero, false);
    }

    /// <summary>
    /// Changes only the animation; the velocity comes from MoveToPoint or MoveToActor.
    /// </summary>
    public void StartMoving() => unitViewBasic.PlayRunAnimation();

    public void MoveToPoint(Vector2 point) => unitMovement.SetVelocityVector(point - position, true);

    /// <summary>
    /// Units are followed to their position; anything else is approached at its nearest point.
    /// </summary>
    public void MoveToActor(IBattleActor actor) =>
        MoveToPoint(
            actor.battleActorType == BattleActorType.Unit ? actor.position : actor.GetClosestPointTo(position));

    /// <summary>Bends the way around the player's base.</summary>
    public void BasementAvoidance()
    {
        // Without a base there is nothing to avoid and the course stays as it is.
        if (UnitSystem.Instance.GetBaseActor() is not { } baseActor) return;
        Vector2 away = position - baseActor.GetClosestPointTo(position);
        float distance = away.Length();
        float radius = hitBoxRadius;
        if (distance >= radius + UnitSystem.BASEOUTLINE_EXTRUDE_DISTANCE) return;
        // Full weight where the hit box touches the base, falling to 0 at the outer edge of the
        // margin; halfway through it is 0.5. The clamp holds it at 1 when they overlap.
        float weight = Math.Clamp(1f - ((distance - radius) / UnitSystem.BASEOUTLINE_EXTRUDE_DISTANCE), 0f, 1f);
        // Adds to the present course, so it belongs after the call that sets one; a later
        // MoveToPoint would replace the bend.
        unitMovement.SetVelocityVector(unitMovement.GetVector() + (away * weight * 2f), true);
    }

    /// <summary>Flyers don't collide; left alone, a whole flight would end up in one place.</summary>
    public void KeepApart()
    {
        Vector2 centre = aimCenter;
        float reach = hitBoxRadius * 2f;
        int count = Physics.OverlapCircle(centre, hitBoxRadius, Layers.Mask(Object.Layer), neighbours);
        Vector2 away = Vector2.Zero;
        for (int i = 0; i < count; i++)
        {
            // Skips the unit's own hit box and whatever isn't a flying unit. The mask has already
            // narrowed the search to its own layer.
            if (neighbours[i] == hitBox || neighbours[i]!.GetComponent<UnitBase>() is not { actorLayer: ActorLayer.Air } other) continue;
            Vector2 gap = centre - other.aimCenter;
            // Two in the very same place part by age.
            if (gap == Vector2.Zero) gap = new Vector2(Object.Id < other.Object.Id ? 0.01f : -0.01f, 0f);
            // The closer the neighbour, the stronger the push: with a reach of 1, a gap of 0.6
            // adds 0.4 and a gap of 1 or more adds nothing.
            away += gap.Normalized() * Math.Max(reach - gap.Length(), 0f);
        }
        // They may be gone before anybody asks again.
        neighbours.AsSpan(0, count).Clear();
        // Also reached when pushes from opposite sides cancel out. Without the removal, the force
        // of an earlier call would go on.
        if (away == Vector2.Zero) unitMovement.RemoveContinuousForce(0f);
        else unitMovement.AddContinuousForce(away, Math.Min(away.Length(), 1f));
    }

    public bool IsActorInAttackRange(IBattleActor actor) => IsActorInRange(actor, dynamicArgs.currentAttackRange);

    /// <summary>A ranged unit walks in a little before it fires, so that a small step back doesn't break its attack.</summary>
    public bool IsActorInShrinkedAttackRange(IBattleActor actor) =>
        IsActorInRange(
            actor,
            dynamicArgs.currentAttackRange * (IsRange ? UnitService.UNIT_ATTACK_RANGE_SHRINK : 1f));

    /// <summary>
    /// closestPoint is overwritten even when the answer is false.
    /// </summary>
    public bool IsBasementInAttackRange(ref Vector2 closestPoint)
    {
        closestPoint = UnitSystem.Instance.GetClosetBasePointToUnit(this);
        return IsPosInRange(closestPoint, hitBoxRadius + dynamicArgs.currentAttackRange);
    }

    /// <summary>
    /// The result is squared and runs from position, not from the hit box rim: 3 away gives 9.
    /// </summary>
    public float GetDistanceToBase_SQ() =>
        Vector2.DistanceSquared(position, UnitSystem.Instance.GetClosetBasePointToUnit(this));

    public bool TrySearchOpponentActor(out IBattleActor? opponent, float searchRadius, bool randomPick)
    {
        BattleActorTeamType team = IBattleActor.PlayerSideToTeamType(!IsPlayerSide);
        bool isFound = randomPick
            ? UnitSystem.Instance.TryGetAnyActorInRange(out opponent, aimCenter, searchRadius, team, attackLayer)
            : UnitSystem.Instance.TryGetClosestActorInRange(out opponent, aimCenter, searchRadius, team, attackLayer);
        if (isFound) OnFindTargetUnit?.Invoke(opponent!);
        // Runs after a failed search too, so the view gets the outcome either way, while
        // OnFindTargetUnit fires only on success.
        unitViewBasic.SetTarget(opponent);
        return isFound;
    }

    public void SwitchBody(bool isOn) => unitViewBasic.SwitchBody(isOn);

    public void DisableTriggerBox() => hitBox.Enabled = false;

    public void EnableTriggerBox() => hitBox.Enabled = true;

    /// <summary>
    /// With a hit box radius of 0.5 and a range of 3, the target's nearest point may lie up to 3.5
    /// from aimCenter.
    /// </summary>
    private bool IsActorInRange(IBattleActor actor, float range) =>
        IsPosInRange(actor.GetClosestPointTo(aimCenter), hitBoxRadius + range);
}
