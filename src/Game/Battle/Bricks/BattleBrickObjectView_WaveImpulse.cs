/*
 * Follows the brick view on the same object through its firing cycle: cooling starts the gathering
 * particles, readiness swaps them for the loop, and a launch request ends the loop. The wave may
 * end in either phase, so Stop ends both. The handlers are in place from enable to disable and
 * need selfView, which OnCreate fetches.
 */
namespace Gridhold;

/// <summary>The charge of a wave gear: it gathers while the gear cools and hums until it fires.</summary>
public sealed class BattleBrickObjectView_WaveImpulse : Component
{
    private BattleBrickObjectView selfView = null!;

    [Authored] public ParticleSystem chargeParticle = null!;
    [Authored] public ParticleSystem chargeLoopParticle = null!;

    protected override void OnCreate() => selfView = GetComponent<BattleBrickObjectView>()!;

    protected override void OnEnable()
    {
        selfView.OnCoolAction += Charge;
        selfView.OnReadyAction += Hum;
        selfView.OnSendLaunchRequestAction += Launch;
        selfView.OnReset += Stop;
    }

    protected override void OnDisable()
    {
        selfView.OnCoolAction -= Charge;
        selfView.OnReadyAction -= Hum;
        selfView.OnSendLaunchRequestAction -= Launch;
        selfView.OnReset -= Stop;
    }

    private void Charge()
    {
        // Read anew at each charge, so a speed changed during one shows from the next.
        chargeParticle.SimulationSpeed = selfView.GetChargeStateAnimationSpeed();
        chargeParticle.Play();
    }

    private void Hum()
    {
        chargeParticle.Stop();
        chargeLoopParticle.Play();
    }

    private void Launch(BattleBulletArgs bullet) => chargeLoopParticle.Stop();

    private void Stop()
    {
        chargeParticle.Stop();
        chargeLoopParticle.Stop();
    }
}
