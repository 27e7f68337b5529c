namespace Gridhold.Engine;

/// <summary>What templates author.</summary>
public sealed partial class ParticleSystem
{
    public Sprite? Sprite { get; set; }

    /// <summary>Seconds of emission; a loop begins again after them.</summary>
    public float Duration { get; set; } = 1f;

    public bool Loop { get; set; }

    public bool PlayOnEnable { get; set; } = true;

    /// <summary>Particles per second.</summary>
    public float Rate { get; set; } = 10f;

    /// <summary>Particles at once at the start of each run.</summary>
    public int Burst { get; set; }

    /// <summary>No more than these live at a time.</summary>
    public int MaxCount { get; set; } = 200;

    /// <summary>Seconds.</summary>
    public FloatRange Life { get; set; } = 1f;

    /// <summary>World units per second at the start, for an object of scale 1.</summary>
    public FloatRange Speed { get; set; } = 1f;

    /// <summary>Width in world units.</summary>
    public FloatRange ParticleSize { get; set; } = 0.3f;

    /// <summary>Degrees at the start.</summary>
    public FloatRange Turn { get; set; }

    /// <summary>Degrees per second.</summary>
    public FloatRange Spin { get; set; }

    /// <summary>Share of the speed lost per second.</summary>
    public float Drag { get; set; }

    public Vector2 Gravity { get; set; }

    /// <summary>Factor on the size over a particle's life.</summary>
    public Curve? SizeOverLife { get; set; }

    /// <summary>Colour over a particle's life; multiplies <see cref="WorldRenderer.Color"/>.</summary>
    public ColorGradient? ColorOverLife { get; set; }

    public ParticleShape Shape { get; set; }

    /// <summary>Radius of a disc or ring, or half the sides of a box.</summary>
    public Vector2 ShapeSize { get; set; } = new(0.5f);

    /// <summary>Opening of a cone in degrees.</summary>
    public float Angle { get; set; } = 30f;

    /// <summary>Whether particles stay behind when the object moves.</summary>
    public bool InWorld { get; set; } = true;

    /// <summary>Turns particles to where they fly, and makes them longer by this many seconds of their way.</summary>
    public float Stretch { get; set; }

    /// <summary>Light that adds to what is behind it.</summary>
    public bool Additive { get; set; }
}
