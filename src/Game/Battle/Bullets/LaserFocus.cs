/*
 * Looks for one target, then keeps a line on it and hits it every half second of battle time.
 * BattleUpdate runs either Search or Attack, and isAttacking alone decides which. Search sets the
 * target and hands over to Attack; Attack hands back when the target is gone or dead.
 */
namespace Gridhold;

/// <summary>A beam that locks on one enemy and burns it until it falls.</summary>
public sealed class LaserFocus : BattleBehaviour
{
    private const float Interval = 0.5f;

    private BattleBulletArgs bulletAttrData = null!;
    private TargetingType targetingType;
    private float range;
    private LineRenderer lineRenderer = null!;
    private float searchInterval;
    private float damageInterval;
    private bool isAttacking;
    private IBattleActor? target;

    public void Create(BattleBulletArgs bulletAttrData, float range, TargetingType targetingType)
    {
        this.bulletAttrData = bulletAttrData;
        this.range = range;
        this.targetingType = targetingType;
        // Both timers start full: the first search comes after half a second, and the first hit
        // half a second after the lock.
        searchInterval = damageInterval = Interval;
        isAttacking = false;
        target = null;
        lineRenderer ??= GetComponent<LineRenderer>()!;
        lineRenderer.UseWorldSpace = true;
        lineRenderer.Points.Clear();
        // Point 0 stays where the object stood at Create and is the origin of the hits; point 1 is
        // moved to the target in Attack.
        lineRenderer.Points.Add(Object.Position);
        lineRenderer.Points.Add(Object.Position);
        lineRenderer.Enabled = false;
    }

    public override void BattleUpdate()
    {
        if (isAttacking) Attack();
        else Search();
    }

    private void Search()
    {
        lineRenderer.Enabled = false;
        searchInterval -= GameTime.Delta;
        if (searchInterval > 0f) return;
        searchInterval = Interval;
        List<IBattleActor> found = BattleActorScanSystem.Instance.SearchActor<IBattleActor>(Object.Position, range, targetingType,
            bulletAttrData.hitTeamType, 1, bulletAttrData.uniqueID, bulletAttrData.attackLayer);
        if (found.Count == 0) return;
        target = found[0];
        isAttacking = true;
    }

    private void Attack()
    {
        // Asked in each update, while IsDead below is asked only when a hit is due. The line may
        // thus rest on a dead target until the next hit would fall.
        if (!Alive(target))
        {
            isAttacking = false;
            return;
        }
        Vector2 start = lineRenderer.Points[0];
        lineRenderer.Enabled = true;
        lineRenderer.Points[1] = target.position;
        damageInterval -= GameTime.Delta;
        if (damageInterval > 0f) return;
        damageInterval = Interval;
        if (target.IsDead)
        {
            isAttacking = false;
            return;
        }
        BattleHitManage.Instance.DoHit(bulletAttrData, target, target.GetHitPos(start),
            (target.aimCenter - start).Normalized(), true, false, true, false);
    }
}
