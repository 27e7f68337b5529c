using SkiaSharp;

namespace Gridhold.Engine;

/// <summary>Something that is drawn on a canvas.</summary>
public abstract class Graphic : Component
{
    private Rgba color = Rgba.White;

    public Rgba Color { get => color; set => Set(ref color, value); }

    /// <summary>Whether touches hit it. An image with alpha 0 is hit too.</summary>
    public bool RaycastTarget { get; set; } = true;

    /// <summary>Outline within which touches hit, in the object's own coordinates; the whole rectangle without one.</summary>
    public IReadOnlyList<Vector2>? HitOutline { get; set; }

    /// <summary>Grows with each change of the looks, so that canvases that stand still can be kept as a picture.</summary>
    internal int Version { get; private set; }

    /// <summary>Tells for how long it has looked the same.</summary>
    internal Stillness Stillness;

    /// <summary>Looks different in each frame without being changed, such as the view of a camera.</summary>
    internal virtual bool IsLive => false;

    /// <summary>Fills its whole rectangle, so that nothing below it is seen.</summary>
    internal virtual bool IsOpaque => false;

    /// <summary>How far it may draw beyond its rectangle.</summary>
    protected internal virtual float Overhang => 0f;

    public void MarkChanged() => Version++;

    /// <summary>
    /// Draws in the object's own coordinates with y down, so that texts and pictures stand upright; the origin is the
    /// pivot. <paramref name="alpha"/> is that of the groups above.
    /// </summary>
    protected internal abstract void Draw(SKCanvas canvas, float alpha);

    /// <summary>The object's rectangle in the coordinates of <see cref="Draw"/>.</summary>
    protected SKRect Area
    {
        get
        {
            (Vector2 min, Vector2 max) = (Object.Rect!.Min, Object.Rect.Max);
            return new SKRect(min.X, -max.Y, max.X, -min.Y);
        }
    }

    protected void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        Version++;
    }

    protected internal override void OnCreate() => Object.AddRect();
}
