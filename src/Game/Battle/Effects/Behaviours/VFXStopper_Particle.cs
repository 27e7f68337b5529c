/*
 * Stops the particle system first and cleans the effect up delayCleanUp seconds later, counted
 * down in OnUpdate.
 */
namespace Gridhold;

/// <summary>Lets the last particles finish before a looping effect ends.</summary>
public sealed class VFXStopper_Particle : Component, IVFX_Stopable
{
    private float left;

    [Authored]
    public ParticleSystem m_particle = null!;

    /// <summary>Seconds.</summary>
    public float delayCleanUp { get; set; } = 0.5f;

    public void StopEffect()
    {
        // A second stop during the wait must not start the countdown anew.
        if (left > 0f) return;
        m_particle.Stop();
        left = delayCleanUp;
        // Without a delay it cleans up here, since OnUpdate ignores a countdown that is not above
        // 0.
        if (left <= 0f) VFXControl.Instance.CleanUpVFX(Object);
    }

    protected override void OnUpdate()
    {
        if (left <= 0f) return;
        left -= GameTime.Delta;
        if (left <= 0f) VFXControl.Instance.CleanUpVFX(Object);
    }

    protected override void OnDisable() => left = 0f;
}
