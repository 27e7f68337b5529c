/*
 * Sweeps a line from one side of the aimed direction to the other and hits what it crosses.
 * BattleUpdate first moves the far end and then casts along the line, so hits match what is drawn.
 * The release waits for BattleLateUpdate, after the last cast.
 */
namespace Gridhold;

/// <summary>A beam that sweeps seventy degrees in two seconds and strikes ten times a second.</summary>
public sealed class LaserSaber : BattleBehaviour
{
    private const float duration = 2f;
    private const float HalfSweep = 35f;
    private const float Interval = 0.1f;

    private readonly RayHit[] hits = new RayHit[128];
    private BattleBulletArgs bulletAttrData = null!;
    private Vector2 direction;
    private float range;
    private LineRenderer lineRenderer = null!;
    private float currentInterval;
    private float elapsedTime;

    public void Create(BattleBulletArgs bulletAttrData, Vector2 targetPos, float range)
    {
        this.bulletAttrData = bulletAttrData;
        this.range = range;
        direction = (targetPos - Object.Position).Normalized();
        // More than Interval, so the first update strikes without waiting.
        currentInterval = 0.5f;
        elapsedTime = 0f;
        lineRenderer ??= GetComponent<LineRenderer>()!;
        lineRenderer.Points.Clear();
        lineRenderer.Points.Add(Object.Position);
        lineRenderer.Points.Add(End(0f));
    }

    public override void BattleUpdate()
    {
        elapsedTime += GameTime.Delta;
        lineRenderer.Points[1] = End(elapsedTime / duration);
        currentInterval += GameTime.Delta;
        if (currentInterval < Interval) return;
        currentInterval = 0f;
        DetectEnemiesOnLine(lineRenderer.Points[0], lineRenderer.Points[1]);
    }

    public override void BattleLateUpdate()
    {
        if (elapsedTime >= duration) BulletPool.Release(Object);
    }

    private Vector2 End(float t)
    {
        // Maps time to a share of the sweep, quick at both ends and slow in the middle: 0.25 gives
        // 0.375, 0.5 gives 0.5 and 0.75 gives 0.625. At 0.25 the beam is therefore at -8.75
        // degrees. The last update may pass t = 1, and the clamp below holds the beam at 35.
        float share = t < 0.5f ? 2f * t * (1f - t) : 0.5f + (0.5f * ((2f * t) - 1f) * ((2f * t) - 1f));
        return Object.Position + (direction.Rotate(float.Lerp(-HalfSweep, HalfSweep, Math.Clamp(share, 0f, 1f))) * range);
    }

    private void DetectEnemiesOnLine(Vector2 start, Vector2 end)
    {
        // The buffer is used again for each cast, so only the first count entries belong to this
        // one.
        int count = Physics.Linecast(start, end, BattleActorScanSystem.TeamToLayerMask(bulletAttrData.hitTeamType), hits);
        for (int i = 0; i < count; i++)
        {
            if (hits[i].Collider.Object.GetComponent<IBattleActor>() is not { } actor) continue;
            if (!BattleHitManage.HitValidation(bulletAttrData.hitTeamType, actor)) continue;
            BattleHitManage.Instance.DoHit(bulletAttrData, actor, actor.GetHitPos(start), direction, true, false, true, false);
        }
    }
}
