/*
 * Cuts a rectangle down to a share of itself, as a strip or a pie slice. Part only computes a
 * smaller rectangle, DrawPie paints a slice in one colour, and ClipPie narrows the canvas for a
 * picture drawn next.
 */
using SkiaSharp;

namespace Gridhold.Engine;

/// <summary>The parts of a rectangle that filled images show.</summary>
internal static class FillShapes
{
    public static SKRect Part(SKRect area, FillMethod method, float amount, bool fromEnd)
    {
        if (method == FillMethod.Horizontal)
        {
            float width = area.Width * amount;
            return SKRect.Create(fromEnd ? area.Right - width : area.Left, area.Top, width, area.Height);
        }
        // With y down, a fill from the start grows upwards from Bottom: a height of 80 at 0.25
        // shows the lowest 20.
        float height = area.Height * amount;
        return SKRect.Create(area.Left, fromEnd ? area.Top : area.Bottom - height, area.Width, height);
    }

    public static void DrawPie(SKCanvas canvas, SKRect area, float share, SKPaint paint)
    {
        canvas.Save();
        canvas.ClipRect(area);
        canvas.DrawArc(Around(area), -90f, share * 360f, true, paint);
        canvas.Restore();
    }

    /// <summary>
    /// The clip stays on the canvas, so the caller has to Save before and Restore after. A negative
    /// share sweeps counter-clockwise.
    /// </summary>
    public static void ClipPie(SKCanvas canvas, SKRect area, float share)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(area.MidX, area.MidY);
        builder.ArcTo(Around(area), -90f, share * 360f, false);
        builder.Close();
        using SKPath path = builder.Detach();
        canvas.ClipPath(path, SKClipOperation.Intersect, true);
    }

    /// <summary>The square around a disc that covers the whole area.</summary>
    private static SKRect Around(SKRect area)
    {
        // Half the diagonal reaches the corners: 30 by 40 gives 25.
        float radius = MathF.Sqrt((area.Width * area.Width) + (area.Height * area.Height)) / 2f;
        return new SKRect(area.MidX - radius, area.MidY - radius, area.MidX + radius, area.MidY + radius);
    }
}
