/*
 * Moves one shared explosion effect to a tail segment, then plays it; the index must lie within
 * tailSegTrans.
 */
namespace Gridhold;

/// <summary>Loses its tail piece by piece.</summary>
public sealed class UnitView_ZreepBoss_Phase2 : UnitView_Boss
{
    [Authored]
    public SceneObject[] tailSegTrans = [];

    [Authored]
    public ParticleSystem p_tailexplode = null!;

    public void AE_TailExplode(int tailIndex)
    {
        p_tailexplode.Object.Position = tailSegTrans[tailIndex].Position;
        p_tailexplode.Play();
    }
}
