/*
 * Moves a wave along a straight line and damages the actors it touches. Create sets up a run,
 * BattleUpdate then advances it, and BattleLateUpdate ends it once the range is covered. The share
 * of the range already travelled drives speed, size and fade together.
 */
namespace Gridhold;

/// <summary>A wave that slows and widens on its way and strikes each it washes over once.</summary>
public sealed class WaveImpulse : BulletBase
{
    private const float maxScaleMultiplier = 2f;
    private const float EndSpeed = 0.4f;

    private readonly List<IBattleActor> hitList = [];
    private WaveImpulseView? waveImpulseView;
    private Vector2 direction;
    private float distanceTraveled;
    private float range;

    public void Create(BattleBulletArgs bulletAttrData, Vector2 dir, float range)
    {
        direction = dir.Normalized();
        this.range = range;
        distanceTraveled = 0f;
        // Without this, a wave started again would spare those it struck in its last run.
        hitList.Clear();
        bulletAttrData.uniqueID = UtilityUniqueID.GetNextUniqueID();
        Begin(bulletAttrData);
        Object.Rotation = direction.ToRotation();
        Object.LocalScale = new Vector2(realEffectRange);
        waveImpulseView ??= GetComponent<WaveImpulseView>();
        waveImpulseView?.UpdateView(0f);
        if (range <= 0f || bulletSpeed <= 0f) Log.Error($"Wave {Object.Name} of {battleBulletArgs.damageStatsName} has no range or speed");
    }

    public override void BattleUpdate()
    {
        // Avoids dividing by zero; BattleLateUpdate then ends the wave, since 0 >= range already
        // holds.
        if (range <= 0f) return;
        float way = distanceTraveled / range;
        // Halfway, InQuad gives 0.25, so the wave still moves at 0.85 of bulletSpeed.
        float travelSpeed = float.Lerp(bulletSpeed, EndSpeed * bulletSpeed, Easing.Evaluate(Ease.InQuad, way));
        float step = travelSpeed * GameTime.Delta;
        distanceTraveled += step;
        Position += direction * step;
        way = distanceTraveled / range;
        Object.LocalScale = new Vector2(float.Lerp(realEffectRange, realEffectRange * maxScaleMultiplier, Math.Clamp(way, 0f, 1f)));
        waveImpulseView?.UpdateView(way);
    }

    public override void BattleLateUpdate()
    {
        // A wave without speed would never cover its range, so it ends here too.
        if (distanceTraveled >= range || bulletSpeed <= 0f) Finish();
    }

    protected override void OnContact(IBattleActor actor)
    {
        if (!CanHit(actor) || hitList.Contains(actor)) return;
        hitList.Add(actor);
        PlayHitActorEffect(actor, 0f);
        Hit(actor, actor.GetHitPos(Position), direction);
    }
}
