namespace Gridhold;

/// <summary>Pushes hanging parts of a body softly out of a zone: fully within the inner radius, less and less up to the outer one.</summary>
public sealed class BoneColliderFade : Component
{
    private const float Tiny = 0.00001f;

    /// <summary>In the object's own coordinates.</summary>
    public Vector2 m_Center { get; set; }

    public float m_Radius
    {
        get;
        set => field = MathF.Max(value, 0f);
    } = 0.5f;

    public float m_FadeRadius
    {
        get => MathF.Max(field, m_Radius);
        set;
    } = 1f;

    public float ForceMultiplier { get; set; }

    public void Collide(ref Vector2 particlePosition, float particleRadius)
    {
        float scale = MathF.Abs(Object.LossyScale.X);
        (float radius, float fadeRadius) = (m_Radius * scale, m_FadeRadius * scale);
        Vector2 away = particlePosition - Object.ToWorld(m_Center);
        float reach = particleRadius + fadeRadius;
        float distance = away.Length();
        if (distance <= 0f || distance >= reach) return;
        float weight = fadeRadius > radius ? Math.Clamp(1f - ((distance - radius) / (fadeRadius - radius)), 0f, 1f) : distance <= radius ? 1f : 0f;
        Vector2 direction = distance > Tiny ? away / distance : Vector2.Zero;
        particlePosition += direction * (ForceMultiplier * 0.01f * weight * weight * (reach / distance));
    }
}
