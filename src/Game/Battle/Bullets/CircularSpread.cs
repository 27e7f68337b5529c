/*
 * Grows its object's scale by the speed until it equals the range, then waits for FadeTime and
 * releases itself. Create has to run at each use, as it sets back the growth and draws a fresh ID.
 * Contacts strike a valid actor once, because the ID is noted in the actor's HitEffected record.
 */
namespace Gridhold;

/// <summary>A ring that grows from its launch point and strikes each it reaches once.</summary>
public sealed class CircularSpread : BulletBase
{
    private const float FadeTime = 1f;

    private CircularSpreadView? spreadView;
    private float scale;
    private float fadeTimer;

    private bool IsFull => scale >= realEffectRange;

    public void Create(BattleBulletArgs bulletAttrData)
    {
        // Marks from an earlier ring stay tied to its own ID, so they don't keep this one from
        // striking the same actors.
        bulletAttrData.uniqueID = UtilityUniqueID.GetNextUniqueID();
        Begin(bulletAttrData);
        spreadView ??= GetComponent<CircularSpreadView>();
        scale = fadeTimer = 0f;
        Object.LocalScale = Vector2.Zero;
        spreadView?.StartView();
        if (realEffectRange > 0f && battleBulletArgs.speed > 0f) return;
        Log.Error($"Spread {Object.Name} of {battleBulletArgs.damageStatsName} has no range or speed");
        // Counts as full at once, so the growth step with its division by the range is skipped and
        // the ring ends after the fade.
        scale = realEffectRange;
    }

    public override void BattleUpdate()
    {
        if (IsFull)
        {
            fadeTimer += GameTime.Delta;
            if (fadeTimer >= FadeTime) Finish();
            return;
        }
        // The cap lets IsFull turn true exactly at the range: with range 6 and speed 3 that takes
        // 2 seconds, and 1 more passes before Finish.
        scale = MathF.Min(scale + (battleBulletArgs.speed * GameTime.Delta), realEffectRange);
        Object.LocalScale = new Vector2(scale);
        spreadView?.UpdateView(scale / realEffectRange, scale);
        if (IsFull) spreadView?.StopView();
    }

    protected override void OnContact(IBattleActor actor)
    {
        if (!CanHit(actor)) return;
        HitEffected record = actor.gameObject.GetOrAddComponent<HitEffected>();
        if (record.isHitEffected(battleBulletArgs.uniqueID)) return;
        record.AddHitEffected(battleBulletArgs.uniqueID);
        Hit(actor, actor.GetHitPos(Position), (actor.aimCenter - Position).Normalized());
        PlayHitActorEffect(actor, 0f);
    }
}
