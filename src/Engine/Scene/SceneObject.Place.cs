namespace Gridhold.Engine;

/// <summary>Where the object is.</summary>
public sealed partial class SceneObject
{
    private Vector2 localPosition;
    private Vector2 localScale = Vector2.One;
    private float localRotation;
    private Matrix3x2 world;
    private Matrix3x2 inverse;
    private bool isWorldKnown;
    private bool isInverseKnown;

    /// <summary>The rectangle of an interface object; none for objects of the world.</summary>
    public RectLayout? Rect { get; private set; }

    public Vector2 LocalPosition
    {
        get => Rect?.LocalPosition ?? localPosition;
        set
        {
            if (Rect is not null) Rect.LocalPosition = value;
            else if (localPosition != value)
            {
                localPosition = value;
                MarkMoved();
            }
        }
    }

    public float LocalRotation
    {
        get => localRotation;
        set
        {
            if (localRotation == value) return;
            localRotation = value;
            MarkMoved();
        }
    }

    public Vector2 LocalScale
    {
        get => localScale;
        set
        {
            if (localScale == value) return;
            localScale = value;
            MarkMoved();
        }
    }

    public Vector2 Position
    {
        get => World.Translation;
        set => LocalPosition = Parent is null ? value : Parent.ToLocal(value);
    }

    /// <summary>
    /// Where the object is drawn. Bodies move in physics steps, which are longer than a frame; they and what is on them are
    /// drawn on their way between two steps. What only accompanies something for the eye belongs here too.
    /// </summary>
    public Vector2 SeenPosition => Position - Lag;

    internal Vector2 Lag
    {
        get
        {
            for (SceneObject? at = this; at is not null; at = at.Parent)
            {
                if (at.Body is { } body) return body.Lag;
            }
            return Vector2.Zero;
        }
    }

    /// <summary>Rotation in the world, in degrees.</summary>
    public float Rotation
    {
        get => localRotation + (Parent?.Rotation ?? 0f);
        set => LocalRotation = value - (Parent?.Rotation ?? 0f);
    }

    /// <summary>The scale with those of all parents.</summary>
    public Vector2 LossyScale => Parent is null ? localScale : localScale * Parent.LossyScale;

    /// <summary>From this object's coordinates to the world's.</summary>
    public Matrix3x2 World
    {
        get
        {
            if (isWorldKnown) return world;
            Matrix3x2 local = Matrix3x2.CreateScale(localScale);
            if (localRotation != 0f) local *= Matrix3x2.CreateRotation(localRotation * (MathF.PI / 180f));
            local.Translation = LocalPosition;
            world = Parent is null ? local : local * Parent.World;
            isWorldKnown = true;
            return world;
        }
    }

    /// <summary>The direction of the local x axis in the world.</summary>
    public Vector2 Right => Direction(Rotation);

    /// <summary>The direction of the local y axis in the world.</summary>
    public Vector2 Up => Direction(Rotation + 90f);

    public Vector2 ToWorld(Vector2 local) => Vector2.Transform(local, World);

    public Vector2 ToLocal(Vector2 point)
    {
        if (!isInverseKnown)
        {
            // An object squashed to nothing has no inverse; its own place is the best answer.
            if (!Matrix3x2.Invert(World, out inverse)) inverse = Matrix3x2.CreateTranslation(-World.Translation);
            isInverseKnown = true;
        }
        return Vector2.Transform(point, inverse);
    }

    /// <summary>Makes this an interface object with a rectangle.</summary>
    public RectLayout AddRect()
    {
        if (Rect is not null) return Rect;
        Rect = new RectLayout(this, localPosition);
        Rect.ForgetSize(isNew: true);
        MarkMoved();
        Rect.MarkLayout();
        return Rect;
    }

    /// <summary>Set on objects with colliders, which must follow.</summary>
    internal bool ReportsMoves { get; set; }

    internal void MarkMoved()
    {
        // To know a place is to know all places above it, so what is unknown here is unknown below.
        if (!isWorldKnown) return;
        isWorldKnown = isInverseKnown = false;
        if (ReportsMoves) Scene.Space.OnMoved(this);
        foreach (SceneObject child in children) child.MarkMoved();
    }

    private static Vector2 Direction(float degrees)
    {
        (float sin, float cos) = MathF.SinCos(degrees * (MathF.PI / 180f));
        return new Vector2(cos, sin);
    }
}
