namespace Gridhold.Engine;

/// <summary>A fading band behind a moving object.</summary>
public sealed class TrailRenderer : WorldRenderer
{
    /// <summary>Way after which the trail gets another point, in world units.</summary>
    private const float Spacing = 0.1f;

    private readonly Queue<(Vector2 Place, double Time)> points = new();
    private Vector2 last;

    /// <summary>After what moves the object.</summary>
    public override int UpdateOrder => 900;

    /// <summary>Seconds until a piece of the trail is gone.</summary>
    public float Time { get; set; } = 0.5f;

    /// <summary>In world units, at the head; it narrows towards the tail.</summary>
    public float Width { get; set; } = 0.2f;

    /// <summary>Colour from head to tail; multiplies <see cref="WorldRenderer.Color"/>. Without one the trail fades out.</summary>
    public ColorGradient? Gradient { get; set; }

    /// <summary>Whether the trail grows; what is there fades on.</summary>
    public bool Emitting { get; set; } = true;

    public bool Additive { get; set; }

    public override Bounds Bounds
    {
        get
        {
            var bounds = new Bounds(Object.Position, Object.Position);
            foreach ((Vector2 place, _) in points) bounds = bounds.Include(place);
            return new Bounds(bounds.Min - new Vector2(Width / 2f), bounds.Max + new Vector2(Width / 2f));
        }
    }

    /// <summary>Drops the trail at once, as when the object jumps.</summary>
    public void Clear()
    {
        points.Clear();
        last = Object.SeenPosition;
    }

    protected internal override void OnEnable()
    {
        base.OnEnable();
        Clear();
    }

    protected internal override void OnLateUpdate()
    {
        while (points.TryPeek(out var oldest) && GameTime.Now - oldest.Time > Time) points.Dequeue();
        Vector2 place = Object.SeenPosition;
        if (!Emitting)
        {
            last = place;
            return;
        }
        if (points.Count > 0 && Vector2.DistanceSquared(last, place) < Spacing * Spacing) return;
        points.Enqueue((place, GameTime.Now));
        last = place;
    }

    internal override void Draw(SpriteBatch batch, in Matrix3x2 view)
    {
        if (points.Count == 0 || Time <= 0f) return;
        Ribbon ribbon = Ribbon.Shared;
        ribbon.Clear();
        float scale = Scale(view);
        foreach ((Vector2 place, double time) in points) Add(ribbon, view, scale, place, (float)(GameTime.Now - time) / Time);
        if (Emitting) Add(ribbon, view, scale, Object.SeenPosition, 0f);
        ribbon.Draw(batch, null, false, Additive ? Texture.Additive : Vector2.Zero);
    }

    private void Add(Ribbon ribbon, in Matrix3x2 view, float scale, Vector2 place, float age)
    {
        age = Math.Clamp(age, 0f, 1f);
        Rgba color = Gradient is null ? Color.WithAlpha(Color.A * (1f - age)) : Color * Gradient.Evaluate(age);
        ribbon.Add(Vector2.Transform(place, view), Width * (1f - age) * scale, 0f, color);
    }
}
