/*
 * Gives weapons a target whose state a test can set and read. Hits lower Health, and the flags for
 * death, validity and tracking are worked out from Health and IsHidden at each read, so nothing
 * has to be kept in step. Distances are measured to the object's position, without regard to the
 * collider's radius.
 */
namespace Gridhold.Tests;

/// <summary>An enemy that stands still and notes what hits it.</summary>
public sealed class Dummy : Component, IBattleActor
{
    public List<(float Damage, Vector2 Place, Vector2 Direction)> Hits { get; } = [];

    public float Health { get; set; } = 1000f;

    public bool IsHidden { get; set; }

    public ActorLayer Layer { get; set; } = ActorLayer.Land;

    public SceneObject gameObject => Object;

    public bool IsDead => Health <= 0f;

    public BattleActorType battleActorType => BattleActorType.Unit;

    public bool isValid => !IsDead;

    /// <summary>
    /// Hiding only stops tracking; a hidden dummy can still be touched and hit.
    /// </summary>
    public bool isTrackable => isValid && !IsHidden;

    public bool isTouchable => isValid;

    public bool IsPlayerSide => false;

    public float currentHealth => Health;

    public float healthRatio => Health / 1000f;

    public Vector2 aimCenter => Object.Position;

    public Vector2 position => Object.Position;

    public ActorLayer actorLayer => Layer;

    public bool IsPosInRange(Vector2 pos, float range) => Vector2.Distance(pos, position) <= range;

    public float GetClosestSqDistanceTo(Vector2 pos) => Vector2.DistanceSquared(pos, position);

    public Vector2 GetClosestPointTo(Vector2 pos) => position;

    public Vector2 GetHitPos(Vector2 attackObjPos) => position;

    public void ApplyTriggerAffect(TriggerAttackData triggerAttackData, Vector2 sourcePos, string vfxName)
    {
    }

    public void TakeDamage(AttackData attackData, Vector2 hitPos, Vector2 hitDir)
    {
        // Only the plain damage counts here, not the extra against structures or shields. Health
        // may fall below 0.
        Hits.Add((attackData.damage, hitPos, hitDir));
        Health -= attackData.damage;
    }

    /// <summary>
    /// Ids of 0 or less carry no record and may hit again and again. Without a HitEffected
    /// component the comparison with true also lets the hit through.
    /// </summary>
    public bool CanBeHitUniqueBullet(int uniqueID) =>
        uniqueID <= 0 || GetComponent<HitEffected>()?.isHitEffected(uniqueID) != true;
}
