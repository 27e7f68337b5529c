/*
 * Runs the flame from the moment a launch begins until it completes.
 */
namespace Gridhold;

public sealed class UnitView_Flamethrower : UnitViewBasic
{
    [Authored]
    public ParticleSystem vfxFlame = null!;

    public override void OnLaunchSend() => vfxFlame.Play();

    public override void OnLaunchComplete() => vfxFlame.Stop();
}
