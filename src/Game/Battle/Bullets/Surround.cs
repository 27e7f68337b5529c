/*
 * Spirals an orb outwards from a point until it circles at its full range, and hits valid actors
 * as they enter. Init sets the path and writes the hit's triggers and status into the bullet
 * values, which OnTriggerEnter then passes on.
 */
namespace Gridhold;

/// <summary>An orb that circles a point and strikes whoever enters it, again each time.</summary>
public sealed class Surround : BattleBehaviour, ITriggerListener
{
    private BattleBulletArgs bulletAttrData = null!;
    private Vector2 startPos;
    private Vector2 direction;
    private float angle;
    private float maxRange;
    private float currentRange;
    private float speed;

    public void Init(Vector2 startPos, float angle, BattleBulletArgs bulletAttrData, HitSurroundArgs args)
    {
        this.startPos = startPos;
        this.angle = angle;
        this.bulletAttrData = bulletAttrData;
        // A range of 0 means no limit, so the orb keeps moving outwards.
        maxRange = args.range == 0f ? float.MaxValue : args.range;
        speed = args.speed;
        currentRange = 0f;
        var hit = new HitArgs { listHitTriggerName = args.listTriggerName };
        if (args.statusName.Length > 0) hit.listHitStatusName.Add(args.statusName);
        // The orbs of a ring share one record; it ends with one such entry.
        (bulletAttrData.listHitArgs ??= []).Clear();
        bulletAttrData.listHitArgs.Add(hit);
    }

    public override void BattleUpdate()
    {
        // Grows by 1 unit a second, so a range of 3 is reached after 3 seconds; the minimum keeps
        // a long frame from overshooting.
        if (currentRange < maxRange) currentRange = MathF.Min(currentRange + GameTime.Delta, maxRange);
        angle += speed * GameTime.Delta;
        // Points from the centre to the orb, and is also the direction given to the hit.
        direction = Vector2.UnitX.Rotate(angle);
        Object.Position = startPos + (direction * currentRange);
    }

    public void OnTriggerEnter(Collider other)
    {
        if (other.Object.GetComponent<IBattleActor>() is not { } actor) return;
        if (!BattleHitManage.HitValidation(bulletAttrData.hitTeamType, actor)) return;
        BattleHitManage.Instance.DoHit(bulletAttrData, actor, actor.GetHitPos(Object.Position), direction, true, false, true, false);
    }
}
