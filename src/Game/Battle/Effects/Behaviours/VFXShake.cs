namespace Gridhold;

/// <summary>Shakes the view as strongly as the effect is large. Small ones leave it alone.</summary>
public sealed class VFXShake : Component, IVFX_Behavior
{
    /// <summary>The scale from which on the ground trembles.</summary>
    public float fromScale { get; set; } = 1.8f;

    /// <summary>Width of the trembling for each unit of scale, in world units.</summary>
    public float strength { get; set; } = 0.12f;

    public float seconds { get; set; } = 0.3f;

    public void OnCreateVFX(Vector2 startPos, Vector2 targetPos, float life)
    {
        float scale = Object.LocalScale.X;
        if (scale < fromScale || !CameraManager.Exists) return;
        // A heavier blow that is still felt is not calmed by a lighter one.
        float amp = scale * strength;
        if (amp > CameraManager.Instance.activeCam.NoiseAmplitude) CameraManager.Instance.ShakeScreen(seconds, amp);
    }

    public void OnCleanUp() { }
}
