namespace Gridhold.Engine;

/// <summary>A band along points: beams, ropes, ranges.</summary>
public sealed class LineRenderer : WorldRenderer
{
    public List<Vector2> Points { get; } = [];

    /// <summary>Whether the points are places in the world or relative to the object.</summary>
    public bool UseWorldSpace { get; set; } = true;

    /// <summary>In world units; multiplies <see cref="WidthCurve"/>.</summary>
    public float Width { get; set; } = 0.1f;

    /// <summary>The width along the line.</summary>
    public Curve? WidthCurve { get; set; }

    /// <summary>Repeated along the line; without it the line is plain.</summary>
    public Sprite? Texture { get; set; }

    /// <summary>Length of one repeat along the line (x), in widths of the line, and share of the width it fills (y).</summary>
    public Vector2 TextureScale { get; set; } = Vector2.One;

    /// <summary>Shifts texture and pulse, from 0 to 1, so that neighbours don't move in step.</summary>
    public float Phase { get; set; }

    /// <summary>Repeats per second by which the texture runs along the line.</summary>
    public float ScrollSpeed { get; set; }

    /// <summary>Whether first and last point are joined.</summary>
    public bool Loop { get; set; }

    /// <summary>Light that adds to what is behind it.</summary>
    public bool Additive { get; set; }

    public override Bounds Bounds
    {
        get
        {
            if (Points.Count == 0) return new Bounds(Object.Position, Object.Position);
            var bounds = new Bounds(Points[0], Points[0]);
            foreach (Vector2 point in Points) bounds = bounds.Include(point);
            bounds = new Bounds(bounds.Min - new Vector2(Width / 2f), bounds.Max + new Vector2(Width / 2f));
            return UseWorldSpace ? bounds : bounds.Transform(Object.World);
        }
    }
}
