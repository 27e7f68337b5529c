namespace Gridhold;

/// <summary>Scales only the impact of an effect that also has a flight.</summary>
public sealed class VFX_DelayImpactScaler : Component, IVFX_ScaleModifier
{
    [Authored]
    public ParticleSystem impactParticle = null!;

    public void ScaleVFX(float scaleMultiplier) => impactParticle.Object.LocalScale = new Vector2(scaleMultiplier);
}
