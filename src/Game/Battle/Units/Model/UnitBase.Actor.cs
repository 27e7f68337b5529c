/*
 * Answers what targeting code asks of a unit: whether it may be aimed at or hit, where, and from
 * how far. The state is read live from dynamicArgs, the status tags and the hit box. Distances
 * treat the unit as a circle around aimCenter, while position is the object's own point and may
 * differ from it.
 */
namespace Gridhold;

/// <summary>The unit as something that can be aimed at.</summary>
public partial class UnitBase
{
    public bool IsDead => isDead;

    public BattleActorType battleActorType => BattleActorType.Unit;

    public bool isValid => !isDead && isActivated && isSpawned;

    public bool isTrackable => isValid && (unitStatusTag & BattleActorStatusTag.Invisible) == 0;

    public bool isTouchable => isValid && (unitStatusTag & BattleActorStatusTag.Invincible) == 0;

    public bool IsPlayerSide => Object.Layer == UnitService.FriendlyLayer;

    public float currentHealth => dynamicArgs.currentHealth;

    public float healthRatio => dynamicArgs.healthRatio;

    public float ArmorRatio => dynamicArgs.armorRatio;

    public float ShieldRatio => dynamicArgs.shieldRatio;

    public Vector2 aimCenter => hitBox.Bounds.Center;

    public float hitBoxRadius => hitBox.Bounds.Size.X * 0.5f;

    public Vector2 position => Object.Position;

    public ActorLayer actorLayer => objectArgs.GetMotionType;

    public bool IsPosInRange(Vector2 pos, float range) =>
        Vector2.DistanceSquared(pos, aimCenter) <= range * range;

    public Vector2 GetClosestPointTo(Vector2 pos)
    {
        Vector2 centre = aimCenter;
        // The result lies on the rim even for a pos inside the circle: with centre (0, 0) and
        // radius 0.5, (0.2, 0) gives (0.5, 0).
        return centre + ((pos - centre).Normalized() * hitBoxRadius);
    }

    public float GetClosestSqDistanceTo(Vector2 pos) => Vector2.DistanceSquared(pos, GetClosestPointTo(pos));

    public Vector2 GetHitPos(Vector2 attackObjPos) => aimCenter;

    /// <summary>
    /// Ids of 0 or less are not tracked, and a unit without a HitEffected component has no recorded
    /// hits.
    /// </summary>
    public bool CanBeHitUniqueBullet(int uniqueID) =>
        uniqueID <= 0 || Object.GetComponent<HitEffected>()?.isHitEffected(uniqueID) != true;
}
