using SkiaSharp;

namespace Gridhold.Engine;

/// <summary>
/// Cuts off what is drawn and touched below its object at the rectangle's edge; on a panel, at the inside of its border.
/// </summary>
public sealed class Mask : Component
{
    private SKRoundRect? shape;

    /// <summary>Rounds the corners; a large one cuts a disc.</summary>
    public float Radius { get; set; }

    internal void Cut(SKCanvas canvas)
    {
        (Vector2 min, Vector2 max) = (Object.Rect!.Min, Object.Rect.Max);
        var area = new SKRect(min.X, -max.Y, max.X, -min.Y);
        float corner = Radius;
        if (corner <= 0f && Object.GetComponent<ShapeImage>() is { } panel)
        {
            area.Inflate(-panel.BorderWidth, -panel.BorderWidth);
            corner = panel.Radius - panel.BorderWidth;
        }
        if (corner <= 0f)
        {
            canvas.ClipRect(area, SKClipOperation.Intersect, true);
            return;
        }
        float radius = Math.Min(corner, Math.Min(area.Width, area.Height) / 2f);
        shape ??= new SKRoundRect();
        shape.SetRect(area, radius, radius);
        canvas.ClipRoundRect(shape, SKClipOperation.Intersect, true);
    }

    protected internal override void OnCreate() => Object.AddRect();

    protected internal override void OnDestroy() => shape?.Dispose();
}
