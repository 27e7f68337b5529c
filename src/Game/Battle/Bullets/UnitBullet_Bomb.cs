/*
 * Adds an area blast to a hit: after the base handling, it gathers the actors within explodeRadius
 * of the bullet and damages each one that isn't untouchable.
 */
namespace Gridhold;

/// <summary>Bursts where it hits. Whoever it hits directly is hurt by the blast as well.</summary>
public class UnitBullet_Bomb : UnitBulletBase
{
    public float explodeRadius = 10f;

    protected override void OnHit(IDamagable? otherDamagable, Vector2 impactPoint, float hitAngle)
    {
        // Must come before the base call, so that a hit reported again brings no second blast.
        if (isHit) return;
        base.OnHit(otherDamagable, impactPoint, hitAngle);
        List<IBattleActor> actors = BattleActorScanSystem.Instance.GetEffectedActor<IBattleActor>(
            Object.Position,
            explodeRadius,
            TargetingType.Random,
            IBattleActor.PlayerSideToTeamType(targetingLayer != UnitService.EnemyLayer),
            -1,
            0,
            ActorLayerMask.Both);
        foreach (IBattleActor actor in actors)
        {
            if (IBattleActor.IsUntouchable(actor)) continue;
            // Only the shown hit point is scattered; the direction of the damage still runs from
            // impactPoint.
            Vector2 hitPos = actor.GetHitPos(impactPoint) + (Rng.Looks.InsideCircle() * bulletArgs.aimRadius);
            actor.TakeDamage(bulletAttackData, hitPos, actor.aimCenter - impactPoint);
        }
    }
}
