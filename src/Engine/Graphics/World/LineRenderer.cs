namespace Gridhold.Engine;

/// <summary>A band along points: beams, ropes, ranges.</summary>
public sealed class LineRenderer : WorldRenderer
{
    public List<Vector2> Points { get; set; } = [];

    /// <summary>Whether the points are places in the world or relative to the object.</summary>
    public bool UseWorldSpace { get; set; } = true;

    /// <summary>In world units; multiplies <see cref="WidthCurve"/>.</summary>
    public float Width { get; set; } = 0.1f;

    /// <summary>The width along the line.</summary>
    public Curve? WidthCurve { get; set; }

    /// <summary>The colour along the line; multiplies <see cref="WorldRenderer.Color"/>.</summary>
    public ColorGradient? Gradient { get; set; }

    /// <summary>Repeated along the line; without it the line is plain.</summary>
    public Sprite? Texture { get; set; }

    /// <summary>Repeats of the texture in one world unit.</summary>
    public float TextureScale { get; set; } = 1f;

    /// <summary>Shifts the texture by a share of itself, so that neighbours don't move in step.</summary>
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
            if (!UseWorldSpace) bounds = bounds.Transform(Object.World);
            return new Bounds(bounds.Min - new Vector2(Width / 2f), bounds.Max + new Vector2(Width / 2f));
        }
    }

    internal override Texture? Picture => Texture?.Texture;

    internal override void Draw(SpriteBatch batch, in Matrix3x2 view)
    {
        if (Points.Count < 2 || Width <= 0f || Color.A <= 0f) return;
        float scale = Scale(view);
        float length = 0f;
        for (int i = 1; i < Points.Count; i++) length += Vector2.Distance(Points[i - 1], Points[i]);
        if (length <= 0f) return;

        Ribbon ribbon = Ribbon.Shared;
        ribbon.Clear();
        Matrix3x2 place = UseWorldSpace ? view : Place(view);
        // Whole repeats in the past change nothing, and small numbers stay exact.
        float shift = 1f - (float)(((GameTime.Now * ScrollSpeed) + Phase) % 1d);
        float done = 0f;
        for (int i = 0; i < Points.Count; i++)
        {
            if (i > 0) done += Vector2.Distance(Points[i - 1], Points[i]);
            float share = done / length;
            float width = Width * (WidthCurve?.Evaluate(share) ?? 1f) * scale;
            Rgba color = Gradient is null ? Color : Color * Gradient.Evaluate(share);
            ribbon.Add(Vector2.Transform(Points[i], place), width, shift + (done * TextureScale), color);
        }
        ribbon.Draw(batch, Texture, Loop, Additive ? Engine.Texture.Additive : Vector2.Zero);
    }
}
