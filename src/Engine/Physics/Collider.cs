namespace Gridhold.Engine;

/// <summary>An outline that can be touched, found by queries and, unless it is a trigger, pushed. It follows its object's place, rotation and scale.</summary>
public abstract class Collider : Component
{
    private static int lastNumber;

    private Vector2[][] outline = [];
    private float radius;
    private Bounds bounds;

    /// <summary>A trigger lets everything through and reports it.</summary>
    public bool IsTrigger { get; set => Change(ref field, value); }

    /// <summary>The outline's centre in the object's coordinates.</summary>
    public Vector2 Offset { get; set => Change(ref field, value); }

    public Bounds Bounds
    {
        get
        {
            Measure();
            return bounds;
        }
    }

    /// <summary>Breaks all ties between colliders: the older one comes first.</summary>
    internal int Number { get; } = ++lastNumber;

    /// <summary>Convex parts in world coordinates, as <see cref="Convex"/> wants them.</summary>
    internal Vector2[][] Outline => outline;

    internal float OutlineRadius => radius;

    internal bool IsListed { get; set; }

    /// <summary>Waits in the space's list of changes.</summary>
    internal bool IsChanged { get; set; }

    /// <summary>The place in the space's tree of seen or unseen colliders.</summary>
    internal int Proxy { get; set; } = -1;

    internal bool IsUnseen { get; set; }

    /// <summary>What the object's listeners were told to be inside, by number.</summary>
    internal List<Collider>? Touching { get; set; }

    internal SolidOutline? Solid { get; set; }

    /// <summary>The point of the outline or its inside nearest to <paramref name="point"/>.</summary>
    public Vector2 ClosestPoint(Vector2 point)
    {
        Measure();
        Vector2 nearest = Object.Position;
        float least = float.MaxValue;
        foreach (Vector2[] part in outline)
        {
            Vector2 candidate = Convex.Closest(part, radius, point);
            float distance = Vector2.DistanceSquared(point, candidate);
            if (distance < least) (least, nearest) = (distance, candidate);
        }
        return nearest;
    }

    protected internal sealed override void OnEnable() => Object.Scene.Space.Add(this);

    protected internal sealed override void OnDisable() => Object.Scene.Space.Remove(this);

    /// <summary>The convex parts in the object's coordinates, in either direction of turning.</summary>
    private protected abstract Vector2[][] GetParts();

    private protected virtual float GetRadius() => 0f;

    private protected void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        if (IsListed) Object.Scene.Space.MarkChanged(this);
    }

    internal bool Touches(ReadOnlySpan<Vector2> corners, float cornerRadius)
    {
        foreach (Vector2[] part in outline)
        {
            if (Convex.Touches(part, radius, corners, cornerRadius)) return true;
        }
        return false;
    }

    internal bool Touches(Collider other)
    {
        if (!bounds.Overlaps(other.bounds)) return false;
        foreach (Vector2[] part in other.outline)
        {
            if (Touches(part, other.radius)) return true;
        }
        return false;
    }

    /// <summary>Brings the outline up to date. Listed colliders know when they are not.</summary>
    internal void Measure()
    {
        if (IsListed && !IsChanged) return;
        Matrix3x2 world = Object.World;
        float scale = MathF.Sqrt(Math.Max((world.M11 * world.M11) + (world.M12 * world.M12), (world.M21 * world.M21) + (world.M22 * world.M22)));
        radius = GetRadius() * scale;
        Vector2[][] parts = GetParts();
        if (outline.Length != parts.Length) outline = new Vector2[parts.Length][];
        (Vector2 min, Vector2 max) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        for (int i = 0; i < parts.Length; i++)
        {
            if (outline[i]?.Length != parts[i].Length) outline[i] = new Vector2[parts[i].Length];
            Vector2[] corners = outline[i];
            float turning = 0f;
            for (int j = 0; j < corners.Length; j++)
            {
                corners[j] = Vector2.Transform(parts[i][j], world);
                min = Vector2.Min(min, corners[j]);
                max = Vector2.Max(max, corners[j]);
                if (j > 0) turning += (corners[j - 1].X * corners[j].Y) - (corners[j - 1].Y * corners[j].X);
            }
            turning += (corners[^1].X * corners[0].Y) - (corners[^1].Y * corners[0].X);
            if (turning < 0f) Array.Reverse(corners);
        }
        bounds = parts.Length == 0
            ? new Bounds(world.Translation, world.Translation)
            : new Bounds(min - new Vector2(radius), max + new Vector2(radius));
    }
}
