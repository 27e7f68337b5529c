/*
 * Paints a panel as nested rectangles: shadow, border, shade, body and highlight. Draw works out
 * the rectangles and then takes one of two ways: solid panels are stacked as whole shapes,
 * half-clear ones are put together from rings. Fill and Ring shape the shared round rectangles
 * through Round, and Body supplies the paint. The gradient shader and the shadow paint are kept
 * between frames, so Dispose has to run when the panel goes.
 */
using SkiaSharp;

namespace Gridhold.Engine;

/// <summary>Draws one <see cref="ShapeImage"/> and keeps what it needs from frame to frame.</summary>
internal sealed class ShapePainter : IDisposable
{
    /// <summary>
    /// Shared by all painters and shaped anew before each drawing, so nothing may rely on their
    /// content afterwards.
    /// </summary>
    private static readonly SKRoundRect outer = new();
    private static readonly SKRoundRect inner = new();
    private readonly SKPaint body = new() { IsAntialias = true };
    private SKPaint? shadow;
    private (Rgba Top, Rgba Bottom, float From, float To) gradient;

    public void Draw(SKCanvas canvas, ShapeImage shape, SKRect area, float alpha)
    {
        if (area.Width <= 0f || area.Height <= 0f || alpha <= 0f) return;
        DrawShadow(canvas, shape, area, alpha);
        // At most half the shorter side, or the room inside would turn inside out: 100 by 60
        // allows 30.
        float border = Math.Min(shape.BorderWidth, Math.Min(area.Width, area.Height) / 2f);
        SKRect room = SKRect.Inflate(area, -border, -border);
        // Each rectangle lies within the one before. For a height of 60 with border 4, shade 6 and
        // highlight 3, room spans 4 to 56, face 4 to 50 and front 7 to 50.
        SKRect face = room with { Bottom = room.Bottom - Math.Min(shape.ShadeHeight, room.Height) };
        SKRect front = face with { Top = face.Top + Math.Min(shape.HighlightHeight, face.Height) };
        // Keeps inner corners concentric with the outer ones. It may fall below 0 under a thick
        // border; Fill and Round then make sharp corners.
        float radius = shape.Radius - border;
        Rgba light = shape.HighlightColor;
        if (alpha * Math.Min(shape.Color.A, shape.BottomColor?.A ?? 1f) >= 0.999f)
        {
            // Whole shapes on top of each other: clean edges, and several times faster than rings.
            if (border > 0f) Fill(canvas, area, shape.Radius, ImagePaints.Plain(shape.BorderColor));
            if (face.Bottom < room.Bottom) Fill(canvas, room, radius, ImagePaints.Plain(shape.ShadeColor));
            // The light is mixed into the body colour beforehand, as this layer is covered by
            // front and must itself be solid.
            if (front.Top > face.Top) Fill(canvas, face, radius, ImagePaints.Plain(Rgba.Lerp(shape.Color, light.WithAlpha(1f), light.A)));
            // The gradient runs over face although only front is filled, so the highlight's height
            // does not shift the colours.
            Fill(canvas, front, radius, Body(shape, face, 1f));
        }
        else
        {
            // What is half clear would show the shapes below it.
            if (border > 0f) Ring(canvas, area, shape.Radius, room, radius, Faded(shape.BorderColor, alpha));
            if (face.Bottom < room.Bottom) Ring(canvas, room, radius, face, radius, Faded(shape.ShadeColor, alpha));
            // A clear upper colour alone is no reason to skip the body, since the lower one may be
            // visible.
            if (shape.Color.A > 0f || shape.BottomColor is not null) Fill(canvas, face, radius, Body(shape, face, alpha));
            if (front.Top > face.Top) Ring(canvas, face, radius, front, radius, Faded(light, alpha));
        }
    }

    public void Dispose()
    {
        // Shader and mask filter are reached through their paints, so they go first. The paints of
        // ImagePaints are shared and stay.
        body.Shader?.Dispose();
        body.Dispose();
        shadow?.MaskFilter?.Dispose();
        shadow?.Dispose();
    }

    private static Rgba Faded(Rgba color, float alpha) => color.WithAlpha(color.A * alpha);

    private static void Fill(SKCanvas canvas, SKRect area, float radius, SKPaint paint)
    {
        if (radius <= 0f)
        {
            canvas.DrawRect(area, paint);
            return;
        }
        Round(outer, area, radius);
        canvas.DrawRoundRect(outer, paint);
    }

    /// <summary>
    /// The hole has to lie within the area, which the nesting in Draw ensures.
    /// </summary>
    private static void Ring(SKCanvas canvas, SKRect area, float radius, SKRect hole, float holeRadius, Rgba color)
    {
        if (color.A <= 0f) return;
        Round(outer, area, radius);
        Round(inner, hole, holeRadius);
        canvas.DrawRoundRectDifference(outer, inner, ImagePaints.Plain(color));
    }

    private static void Round(SKRoundRect shape, SKRect area, float radius)
    {
        // Math.Clamp throws if its upper limit is below the lower one, hence the inner Max. A
        // radius of 999 on 100 by 60 becomes 30.
        radius = Math.Clamp(radius, 0f, Math.Max(0f, Math.Min(area.Width, area.Height) / 2f));
        shape.SetRect(area, radius, radius);
    }

    private void DrawShadow(SKCanvas canvas, ShapeImage shape, SKRect area, float alpha)
    {
        if (shape.ShadowBlur <= 0f && shape.ShadowOffset == Vector2.Zero) return;
        shadow ??= new SKPaint { IsAntialias = true };
        shadow.Color = Faded(shape.ShadowColor, alpha).ToSkia();
        if (shape.ShadowBlur > 0f) shadow.MaskFilter ??= SKMaskFilter.CreateBlur(SKBlurStyle.Normal, shape.ShadowBlur / 2f);
        // The offset counts y upwards, the canvas downwards, hence the minus. The rectangle is a
        // copy, so the panel itself does not move.
        area.Offset(shape.ShadowOffset.X, -shape.ShadowOffset.Y);
        Round(outer, area, shape.Radius);
        canvas.DrawRoundRect(outer, shadow);
    }

    private SKPaint Body(ShapeImage shape, SKRect face, float alpha)
    {
        if (shape.BottomColor is not { } bottom) return ImagePaints.Plain(Faded(shape.Color, alpha));
        // The groups' alpha is left out of the key and goes into the paint's colour instead, so a
        // fading panel keeps its shader.
        var wanted = (shape.Color, bottom, face.Top, face.Bottom);
        if (body.Shader is null || gradient != wanted)
        {
            gradient = wanted;
            body.Shader?.Dispose();
            body.Shader = SKShader.CreateLinearGradient(
                new SKPoint(0f, face.Top), new SKPoint(0f, face.Bottom), [shape.Color.ToSkia(), bottom.ToSkia()], SKShaderTileMode.Clamp);
        }
        body.Color = SKColors.White.WithAlpha((byte)(alpha * 255f));
        return body;
    }
}
