/*
 * Shows a shield being built, hit and broken through optional particles and a bubble.
 * OnShieldBuilt and OnShieldBreak switch IsActive together with the bubble, while ActivateShield
 * and DeactivateShield switch the whole object. Any of the visual parts may be missing; its step
 * is then left out.
 */
namespace Gridhold;

/// <summary>The shield around a body.</summary>
public sealed class VFX_Shield : Component
{
    [Authored(Optional = true)]
    public ParticleSystem? vfx_shieldHit;

    [Authored(Optional = true)]
    public ParticleSystem? vfx_shield_on;

    [Authored(Optional = true)]
    public ParticleSystem? vfx_shield_break;

    /// <summary>Seen as long as the shield holds.</summary>
    [Authored(Optional = true)]
    public SceneObject? bubble;

    public bool IsActive { get; private set; }

    /// <summary>Sparks somewhere on the shield.</summary>
    public void OnShieldHit() => OnShieldHit(Object.Position + (Rng.Looks.InsideCircle().Normalized() * Rng.Looks.Range(0.5f, 1.4f) * HitScale));

    /// <summary>The shields of small bodies are small.</summary>
    private float HitScale => Alive(bubble) ? Object.LossyScale.X * 0.4f : 1f;

    public void OnShieldHit(Vector2 point)
    {
        if (!Alive(vfx_shieldHit)) return;
        // Counting down rolls the number of sparks only once; as a loop limit it would be rolled
        // again in each round.
        for (int i = Rng.Looks.Range(3, 6); i > 0; i--) vfx_shieldHit.EmitAt(point, 1f, 0f);
    }

    public void OnShieldBuilt()
    {
        IsActive = true;
        if (Alive(bubble)) bubble.Active = true;
        if (Alive(vfx_shield_on)) vfx_shield_on.Play();
    }

    public void OnShieldBreak()
    {
        IsActive = false;
        if (Alive(bubble)) bubble.Active = false;
        if (Alive(vfx_shield_break)) vfx_shield_break.Play();
    }

    /// <summary>
    /// Only makes the object active; IsActive stays as it was until OnShieldBuilt.
    /// </summary>
    public void ActivateShield() => Object.Active = true;

    /// <summary>
    /// Takes the shield away without the particles of a break, and clears IsActive so that it does
    /// not outlast the object's showing.
    /// </summary>
    public void DeactivateShield()
    {
        IsActive = false;
        Object.Active = false;
    }
}
