/*
 * Waits out a delay in battle time and then lands one hit. Create stores the target and shows the
 * warning effect, BattleUpdate only counts, and BattleLateUpdate strikes and ends the bullet once
 * the delay is over.
 */
namespace Gridhold;

/// <summary>A hit that comes some time after its launch: on the target, or on where it stood.</summary>
public sealed class DelayedBullet : BulletBase
{
    private float time;
    private float delayTime;
    private IBattleActor? target;
    private string sfxDelay = "";

    public void Create(
        BattleBulletArgs bulletAttrData, Vector2 launchPos, IBattleActor? target, string vfxDelay, string sfxDelay, float delayTime)
    {
        this.target = target;
        this.sfxDelay = sfxDelay;
        this.delayTime = delayTime;
        time = 0f;
        Begin(bulletAttrData);
        // Without an effect name only the picture is skipped; the timer and the bullet have
        // already been started above.
        if (vfxDelay.Length == 0) return;
        Vector2 end = IBattleActor.IsUntouchable(target) ? Position : target.aimCenter;
        VFXControl.Instance.OnCreateVFX(launchPos, end, realEffectRange, vfxDelay, 0f);
    }

    public override void BattleUpdate() => time += GameTime.Delta;

    public override void BattleLateUpdate()
    {
        if (time < delayTime) return;
        if (sfxDelay.Length > 0) AudioControl.Instance.PlaySFX(sfxDelay, 1f);
        Finish();
        if (IBattleActor.IsUntouchable(target)) HitPoint(Position);
        else Hit(target, target.aimCenter, Vector2.Zero);
    }
}
