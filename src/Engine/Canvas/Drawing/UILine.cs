namespace Gridhold.Engine;

/// <summary>A line through points given in the object's own coordinates.</summary>
public sealed class UILine : Graphic
{
    private float width = 6f;
    private bool closed;

    public UILine() => RaycastTarget = false;

    /// <summary>Call <see cref="Graphic.MarkChanged"/> after changing them in place.</summary>
    public List<Vector2> Points { get; } = [];

    public float Width { get => width; set => Set(ref width, value); }

    public bool Closed { get => closed; set => Set(ref closed, value); }
}
