namespace Gridhold.Engine;

/// <summary>A window on a larger content, moved by dragging and by the mouse wheel.</summary>
public sealed class ScrollView : Control
{
    /// <summary>What is moved; a child of the view.</summary>
    public SceneObject? Content { get; set; }

    public bool Horizontal { get; set; }

    public bool Vertical { get; set; } = true;

    /// <summary>Whether it goes on after a flick.</summary>
    public bool Inertia { get; set; } = true;

    /// <summary>Whether it can be pulled beyond its ends and springs back.</summary>
    public bool Elastic { get; set; } = true;

    public UIEvent<Vector2> OnScrolled { get; set; } = new();

    /// <summary>What part is shown: x 0 is the left end, y 1 the top.</summary>
    public Vector2 NormalizedPosition { get; set; } = new(0f, 1f);

    public float HorizontalPosition
    {
        get => NormalizedPosition.X;
        set => NormalizedPosition = new Vector2(value, NormalizedPosition.Y);
    }

    public float VerticalPosition
    {
        get => NormalizedPosition.Y;
        set => NormalizedPosition = new Vector2(NormalizedPosition.X, value);
    }

    /// <summary>Ends inertia and springing back.</summary>
    public void StopMovement() { }
}
