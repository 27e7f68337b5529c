/*
 * Strokes an open or closed line through a list of points. Draw rebuilds the cached path when
 * Version differs from the one it was built for, then strokes it with a single reused paint;
 * OnDestroy releases both.
 */
using SkiaSharp;

namespace Gridhold.Engine;

/// <summary>A line through points given in the object's own coordinates.</summary>
public sealed class UILine : Graphic
{
    private readonly SKPaint paint = new()
    {
        IsAntialias = true,
        Style = SKPaintStyle.Stroke,
        StrokeJoin = SKStrokeJoin.Round,
        StrokeCap = SKStrokeCap.Round,
    };

    private List<Vector2> points = [];
    private SKPath? path;
    /// <summary>
    /// The Version that path was made for; -1 stands for none yet, while path is still null.
    /// </summary>
    private int built = -1;
    private float width = 6f;
    private bool closed;

    public UILine() => RaycastTarget = false;

    /// <summary>Call <see cref="Graphic.MarkChanged"/> after changing them in place.</summary>
    public List<Vector2> Points { get => points; set => Set(ref points, value); }

    public float Width { get => width; set => Set(ref width, value); }

    public bool Closed { get => closed; set => Set(ref closed, value); }

    // Points may lie anywhere.
    protected internal override float Overhang => 10000f;

    protected internal override void Draw(SKCanvas canvas, float alpha)
    {
        // This also guards Build, which reads the first point without checking.
        if (Points.Count < 2) return;
        if (built != Version) Build();
        paint.Color = Color.WithAlpha(Color.A * alpha).ToSkia();
        // Colour and width go into the paint at each draw, so the path holds only geometry.
        paint.StrokeWidth = width;
        canvas.DrawPath(path!, paint);
    }

    protected internal override void OnDestroy()
    {
        path?.Dispose();
        paint.Dispose();
    }

    private void Build()
    {
        built = Version;
        path?.Dispose();
        using var builder = new SKPathBuilder();
        // Points count y upwards and the canvas downwards, so (10, 20) becomes (10, -20).
        builder.MoveTo(Points[0].X, -Points[0].Y);
        for (int i = 1; i < Points.Count; i++) builder.LineTo(Points[i].X, -Points[i].Y);
        if (closed) builder.Close();
        path = builder.Detach();
    }
}
