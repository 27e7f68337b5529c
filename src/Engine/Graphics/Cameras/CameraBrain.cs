namespace Gridhold.Engine;

/// <summary>Drives the camera of its object by the virtual camera in charge, and blends when that changes.</summary>
public sealed class CameraBrain : Component
{
    private const float NoiseSpeed = 9f;

    private Camera? camera;
    private Vector2 position;
    private Vector2 fromPosition;
    private float size;
    private float fromSize;
    private float blended;
    private float blendTime;
    private float shakeStrength;
    private float shakeTime;
    private float shakeLeft;
    private float noiseTime;

    /// <summary>After everything that moves.</summary>
    public override int UpdateOrder => 1000;

    /// <summary>Seconds of a change; 0 cuts.</summary>
    public float BlendTime { get; set; } = 0.5f;

    /// <summary>The virtual camera in charge.</summary>
    public VirtualCamera? Active { get; private set; }

    public bool IsBlending => blended < blendTime;

    /// <summary>Trembles on top of the view, fading out.</summary>
    /// <param name="strength">Width in world units.</param>
    /// <param name="seconds">Until it has faded.</param>
    public void Shake(float strength, float seconds)
    {
        shakeStrength = strength;
        shakeTime = shakeLeft = seconds;
    }

    protected internal override void OnCreate() => camera = GetComponent<Camera>();

    protected internal override void OnLateUpdate()
    {
        if (camera is null || Choose() is not { } chosen) return;
        if (chosen != Active) Change(chosen);
        blended = MathF.Min(blended + GameTime.Delta, blendTime);
        float share = blendTime <= 0f ? 1f : blended / blendTime;
        share = share * share * (3f - (2f * share));
        position = Vector2.Lerp(fromPosition, chosen.Object.Position, share);
        size = float.Lerp(fromSize, chosen.OrthographicSize, share);
        Object.Position = position + Tremble(chosen.NoiseAmplitude);
        camera.OrthographicSize = size;
    }

    private void Change(VirtualCamera chosen)
    {
        // The first one has nothing to blend from.
        blendTime = Active is null ? 0f : BlendTime;
        blended = 0f;
        fromPosition = position;
        fromSize = size;
        Active = chosen;
    }

    private VirtualCamera? Choose()
    {
        VirtualCamera? best = null;
        foreach (VirtualCamera view in VirtualCamera.All(Object.Scene))
        {
            if (best is null || view.Priority >= best.Priority) best = view;
        }
        return best;
    }

    private Vector2 Tremble(float amplitude)
    {
        noiseTime += GameTime.Delta * NoiseSpeed;
        if (shakeLeft > 0f)
        {
            shakeLeft -= GameTime.Delta;
            float left = MathF.Max(shakeLeft, 0f) / shakeTime;
            amplitude += shakeStrength * left * left;
        }
        if (amplitude == 0f) return Vector2.Zero;
        return new Vector2(Noise.At(noiseTime, 0.5f) - 0.5f, Noise.At(0.5f, noiseTime) - 0.5f) * amplitude;
    }
}
