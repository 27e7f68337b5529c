/*
 * Runs the flame's particles from the events of the brick view on the same object: a launch
 * request sets their lifetime and starts them, cooling or the wave's end stops them. The handlers
 * are added on enable and taken off on disable, so a disabled flame doesn't answer the view.
 */
namespace Gridhold;

/// <summary>The flame of a flamethrower, as long as its reach.</summary>
public sealed class BattleBrickObjectView_Flamethrower : Component
{
    private BattleBrickObjectView selfView = null!;

    [Authored] public ParticleSystem flameParticle = null!;

    protected override void OnCreate() => selfView = GetComponent<BattleBrickObjectView>()!;

    protected override void OnEnable()
    {
        selfView.OnCoolAction += Stop;
        selfView.OnReset += Stop;
        selfView.OnSendLaunchRequestAction += Burn;
    }

    protected override void OnDisable()
    {
        selfView.OnCoolAction -= Stop;
        selfView.OnReset -= Stop;
        selfView.OnSendLaunchRequestAction -= Burn;
    }

    /// <summary>How much longer the flame's particles live for bullets of these values.</summary>
    public static float GetLifetimeMultiplier(BattleBulletArgs bullet)
    {
        float range = bullet.effectRange;
        foreach (ModiferArgs modifer in bullet.listModiferArgs ?? [])
        {
            // Each modifier works on the range left by the one before it, so the order of the list
            // can matter.
            if (modifer.attributeType == AttributeType.EffectRange) range = BattleUtil.GetBulletAttrValue(range, range, modifer.valueType, modifer.value);
        }
        // A range of 10 gives a multiplier of 1, and 15 gives 1.5.
        return range / 10f;
    }

    private void Stop() => flameParticle.Stop();

    private void Burn(BattleBulletArgs bullet)
    {
        flameParticle.LifetimeMultiplier = GetLifetimeMultiplier(bullet);
        flameParticle.Play();
    }
}
