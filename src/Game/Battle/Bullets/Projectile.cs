/*
 * Moves along a fixed direction, hits actors on contact and ends when its range or its penetration
 * is used up. BattleUpdate moves it, OnContact strikes, and BattleLateUpdate checks the distance.
 */
namespace Gridhold;

/// <summary>Flies straight and hits what it touches.</summary>
public sealed class Projectile : BulletBase
{
    /// <summary>What pierces flies on, however short its range.</summary>
    private const float PiercingRange = 30f;

    private Vector2 direction;
    private float distanceTraveled;
    private float range;
    private int penetration;

    public void Create(BattleBulletArgs bulletAttrData, Vector2 direction, float range, int penetration)
    {
        this.direction = direction.Normalized();
        this.range = range;
        this.penetration = penetration;
        distanceTraveled = 0f;
        Begin(bulletAttrData);
        Object.Rotation = this.direction.ToRotation();
    }

    public override void BattleUpdate()
    {
        float step = bulletSpeed * GameTime.Delta;
        distanceTraveled += step;
        Position += direction * step;
    }

    public override void BattleLateUpdate()
    {
        // Judged by the penetration left now. With range 10 and penetration 1, a bullet that
        // strikes at 15 units has none left and ends here in its next check.
        if (distanceTraveled >= (penetration < 1 ? range : MathF.Max(range, PiercingRange))) Finish();
    }

    protected override void OnContact(IBattleActor actor)
    {
        if (isHit || !CanHit(actor) || !actor.CanBeHitUniqueBullet(battleBulletArgs.uniqueID)) return;
        isHit = true;
        Vector2 position = Position;
        Hit(actor, actor.GetHitPos(position), direction);
        PlayHitPosEffect(position, direction.AngleTo(Vector2.UnitY));
        if (penetration < 1)
        {
            Finish();
            return;
        }
        // Reopened for the next actor. A penetration of 2 allows three hits, as the one at 0 ends
        // the bullet.
        penetration--;
        isHit = false;
    }
}
