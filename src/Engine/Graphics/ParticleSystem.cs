namespace Gridhold.Engine;

/// <summary>Many short-lived sprites: sparks, smoke, bursts.</summary>
public sealed class ParticleSystem : WorldRenderer
{
    public bool IsPlaying { get; private set; }

    /// <summary>Seconds between <see cref="Play"/> and the first particle.</summary>
    public float StartDelay { get; set; }

    public float SimulationSpeed { get; set; } = 1f;

    public float RateMultiplier { get; set; } = 1f;

    public float LifetimeMultiplier { get; set; } = 1f;

    public float ShapeScale { get; set; } = 1f;

    /// <summary>Whether <see cref="EmitAt"/> spreads its particles over the shape.</summary>
    public bool HasShape { get; set; }

    public override Bounds Bounds => new(Object.Position, Object.Position);

    /// <summary>Starts this system and those below it.</summary>
    public void Play() => IsPlaying = true;

    /// <summary>Ends the emission here and below; particles on their way live on unless cleared.</summary>
    public void Stop(bool clear = false) => IsPlaying = false;

    public void Emit(int count) { }

    /// <summary>Emits one particle at a place in the world.</summary>
    public void EmitAt(Vector2 position, float size, float rotation) { }
}
