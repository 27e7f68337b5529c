namespace Gridhold.Engine;

/// <summary>
/// A window on a larger content, moved by dragging and by the mouse wheel. The content begins at the upper left of its
/// parent, which is the view itself or a masked part of it.
/// </summary>
public sealed class ScrollView : Control, IDragReady, IDragBegin, IDrag, IDragEnd, IWheel
{
    private const float WheelStep = 160f;
    private Vector2 offset;
    private Vector2 velocity;
    private Vector2 wheel;
    private Vector2 pull;
    private Vector2? wanted;
    private bool isDragged;

    /// <summary>What is moved: the first object inside, unless another is named.</summary>
    [Authored(Optional = true)]
    public SceneObject? Content
    {
        get => field ?? (Object is { Children: [var first, ..] } ? first : null);
        set;
    }

    public bool Horizontal { get; set; }

    public bool Vertical { get; set; } = true;

    /// <summary>Whether it goes on after a flick.</summary>
    public bool Inertia { get; set; } = true;

    /// <summary>Whether it can be pulled beyond its ends and springs back.</summary>
    public bool Elastic { get; set; } = true;

    public UIEvent<Vector2> OnScrolled { get; set; } = new();

    /// <summary>What part is shown: x 0 is the left end, y 1 the top. Values beyond are cut.</summary>
    public Vector2 NormalizedPosition
    {
        get
        {
            Vector2 range = Range;
            return new Vector2(
                range.X <= 0f ? 0f : Math.Clamp(offset.X / range.X, 0f, 1f),
                range.Y <= 0f ? 1f : 1f - Math.Clamp(offset.Y / range.Y, 0f, 1f));
        }
        set
        {
            value = Vector2.Clamp(value, Vector2.Zero, Vector2.One);
            StopMovement();
            // Before its first layout a list doesn't know its length.
            wanted = value;
            MoveTo(new Vector2(value.X, 1f - value.Y) * Range);
        }
    }

    public float VerticalPosition
    {
        get => NormalizedPosition.Y;
        set => NormalizedPosition = new Vector2(NormalizedPosition.X, value);
    }

    /// <summary>How far the content is moved from its start, in pixels.</summary>
    public Vector2 Offset
    {
        get => offset;
        set
        {
            StopMovement();
            MoveTo(Vector2.Clamp(value, Vector2.Zero, Range));
        }
    }

    /// <summary>Raised for each move, before anyone else hears of it.</summary>
    internal event Action? Moved;

    internal Vector2 ViewSize => Content?.Parent?.Rect?.Size ?? Object.Rect!.Size;

    /// <summary>How far it can be moved.</summary>
    private Vector2 Range => Content?.Rect is { } content ? Vector2.Max(Vector2.Zero, content.Size - ViewSize) : Vector2.Zero;

    /// <summary>Ends inertia and springing back.</summary>
    public void StopMovement() => velocity = wheel = Vector2.Zero;

    /// <summary>Moves as little as needed to bring an object inside the content into view.</summary>
    public void Reveal(SceneObject target, float margin = 20f)
    {
        if (Content?.Rect is not { } content || target.Rect is not { } rect) return;
        UILayout.ForceRebuild(Object);
        Vector2 upper = Content.ToLocal(target.ToWorld(new Vector2(rect.Min.X, rect.Max.Y)));
        Vector2 from = new(upper.X - content.Min.X, content.Max.Y - upper.Y);
        Vector2 lowest = from + rect.Size + new Vector2(margin) - ViewSize;
        Offset = Vector2.Min(Vector2.Max(offset, lowest), from - new Vector2(margin));
    }

    /// <summary>Puts the content in place once its size is known.</summary>
    internal void Settle()
    {
        if (wanted is { } position && Range != Vector2.Zero)
        {
            offset = new Vector2(position.X, 1f - position.Y) * Range;
            wanted = null;
        }
        if (!isDragged && velocity == Vector2.Zero && Excess() == Vector2.Zero) offset = Vector2.Clamp(offset, Vector2.Zero, Range);
        Place();
    }

    void IDragReady.OnDragReady(PointerEvent pointer) => StopMovement();

    bool IDragReady.WantsDrag(Vector2 way) =>
        Interactable && (Horizontal && Vertical || (Math.Abs(way.X) > Math.Abs(way.Y) ? Horizontal : Vertical));

    void IDragBegin.OnDragBegin(PointerEvent pointer)
    {
        if (!CanAct) return;
        wanted = null;
        isDragged = true;
        pull = offset;
        StopMovement();
    }

    void IDrag.OnDrag(PointerEvent pointer)
    {
        if (!isDragged) return;
        Vector2 way = Free(new Vector2(-pointer.Delta.X, pointer.Delta.Y) / Scale);
        pull += way;
        velocity = Vector2.Lerp(velocity, way / GameTime.Step, 0.35f);
        Vector2 range = Range;
        MoveTo(new Vector2(Stretch(pull.X, range.X, ViewSize.X), Stretch(pull.Y, range.Y, ViewSize.Y)));
    }

    void IDragEnd.OnDragEnd(PointerEvent pointer)
    {
        isDragged = false;
        if (!Inertia || velocity.Length() < 60f) velocity = Vector2.Zero;
    }

    void IWheel.OnWheel(PointerEvent pointer)
    {
        if (!CanAct) return;
        wanted = null;
        velocity = Vector2.Zero;
        // A plain wheel also moves lists that lie on their side.
        Vector2 notches = Vertical ? pointer.Delta : new Vector2(pointer.Delta.X + pointer.Delta.Y, 0f);
        wheel += Free(new Vector2(-notches.X, -notches.Y) * WheelStep);
    }

    protected internal override void OnDisable()
    {
        isDragged = false;
        StopMovement();
    }

    protected internal override void OnUpdate()
    {
        if (isDragged)
        {
            // A finger that rests before it lets go doesn't flick.
            velocity *= MathF.Exp(-25f * GameTime.RealDelta);
            return;
        }
        Vector2 excess = Excess();
        if (velocity == Vector2.Zero && wheel == Vector2.Zero && excess == Vector2.Zero) return;
        float time = GameTime.RealDelta;
        Vector2 next = offset + (velocity * time);
        if (wheel != Vector2.Zero)
        {
            Vector2 part = wheel.Length() < 1f ? wheel : wheel * (1f - MathF.Exp(-16f * time));
            wheel -= part;
            next = Vector2.Clamp(next + part, Vector2.Zero, Range);
        }
        for (int axis = 0; axis < 2; axis++)
        {
            bool isBeyond = excess[axis] != 0f;
            velocity[axis] *= MathF.Exp((isBeyond ? -22f : -2.2f) * time);
            if (Math.Abs(velocity[axis]) < 12f) velocity[axis] = 0f;
            if (isBeyond) next[axis] -= Math.Abs(excess[axis]) < 0.5f ? excess[axis] : excess[axis] * (1f - MathF.Exp(-13f * time));
        }
        MoveTo(Elastic ? next : Vector2.Clamp(next, Vector2.Zero, Range));
    }

    private Vector2 Scale => Vector2.Max(new Vector2(0.01f), Vector2.Abs(Object.LossyScale));

    private Vector2 Free(Vector2 way) => new(Horizontal ? way.X : 0f, Vertical ? way.Y : 0f);

    private Vector2 Excess() => offset - Vector2.Clamp(offset, Vector2.Zero, Range);

    /// <summary>Beyond the ends the content follows the finger ever less.</summary>
    private float Stretch(float value, float range, float view)
    {
        float inside = Math.Clamp(value, 0f, range);
        float beyond = value - inside;
        if (!Elastic || beyond == 0f) return inside;
        float share = 1f - (1f / ((Math.Abs(beyond) * 0.55f / Math.Max(1f, view)) + 1f));
        return inside + (MathF.Sign(beyond) * share * view);
    }

    private void MoveTo(Vector2 place)
    {
        if (offset == place) return;
        offset = place;
        Place();
        OnScrolled.Invoke(NormalizedPosition);
    }

    private void Place()
    {
        if (Content?.Rect is not { } content || Content.Parent?.Rect is not { } view) return;
        Content.LocalPosition = new Vector2(
            view.Min.X - offset.X + (content.Pivot.X * content.Width),
            view.Max.Y + offset.Y - ((1f - content.Pivot.Y) * content.Height));
        Moved?.Invoke();
    }
}
