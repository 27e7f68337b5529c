using SkiaSharp;

namespace Gridhold.Engine;

/// <summary>Draws one <see cref="ShapeImage"/> and keeps what it needs from frame to frame.</summary>
internal sealed class ShapePainter : IDisposable
{
    private static readonly SKRoundRect outer = new();
    private static readonly SKRoundRect inner = new();
    private readonly SKPaint body = new() { IsAntialias = true };
    private SKPaint? shadow;
    private (Rgba Top, Rgba Bottom, float From, float To) gradient;

    public void Draw(SKCanvas canvas, ShapeImage shape, SKRect area, float alpha)
    {
        if (area.Width <= 0f || area.Height <= 0f || alpha <= 0f) return;
        DrawShadow(canvas, shape, area, alpha);
        float border = Math.Min(shape.BorderWidth, Math.Min(area.Width, area.Height) / 2f);
        SKRect room = SKRect.Inflate(area, -border, -border);
        float foot = Math.Min(shape.ShadeHeight, room.Height);
        SKRect face = room with { Bottom = room.Bottom - foot };
        float radius = shape.Radius - border;
        // Layers that lie on each other keep the edges clean, but would shine through a panel that is half clear.
        bool isSolid = alpha * Math.Min(shape.Color.A, shape.BottomColor?.A ?? 1f) >= 0.999f;

        if (border > 0f)
        {
            Round(outer, area, shape.Radius);
            SKPaint paint = ImagePaints.Plain(Faded(shape.BorderColor, alpha));
            if (isSolid)
            {
                canvas.DrawRoundRect(outer, paint);
            }
            else
            {
                Round(inner, room, radius);
                canvas.DrawRoundRectDifference(outer, inner, paint);
            }
        }
        if (foot > 0f)
        {
            Round(outer, room, radius);
            SKPaint paint = ImagePaints.Plain(Faded(shape.ShadeColor, alpha));
            if (isSolid)
            {
                canvas.DrawRoundRect(outer, paint);
            }
            else
            {
                Round(inner, face, radius);
                canvas.DrawRoundRectDifference(outer, inner, paint);
            }
        }
        Round(outer, face, radius);
        if (shape.Color.A > 0f || shape.BottomColor is not null) canvas.DrawRoundRect(outer, Body(shape, face, alpha));
        if (shape.HighlightHeight > 0f && shape.HighlightHeight < face.Height)
        {
            Round(inner, face with { Top = face.Top + shape.HighlightHeight }, radius);
            canvas.DrawRoundRectDifference(outer, inner, ImagePaints.Plain(Faded(shape.HighlightColor, alpha)));
        }
    }

    public void Dispose()
    {
        body.Shader?.Dispose();
        body.Dispose();
        shadow?.MaskFilter?.Dispose();
        shadow?.Dispose();
    }

    private static Rgba Faded(Rgba color, float alpha) => color.WithAlpha(color.A * alpha);

    private static void Round(SKRoundRect shape, SKRect area, float radius)
    {
        radius = Math.Clamp(radius, 0f, Math.Max(0f, Math.Min(area.Width, area.Height) / 2f));
        shape.SetRect(area, radius, radius);
    }

    private void DrawShadow(SKCanvas canvas, ShapeImage shape, SKRect area, float alpha)
    {
        if (shape.ShadowBlur <= 0f && shape.ShadowOffset == Vector2.Zero) return;
        shadow ??= new SKPaint { IsAntialias = true };
        shadow.Color = Faded(shape.ShadowColor, alpha).ToSkia();
        if (shape.ShadowBlur > 0f) shadow.MaskFilter ??= SKMaskFilter.CreateBlur(SKBlurStyle.Normal, shape.ShadowBlur / 2f);
        area.Offset(shape.ShadowOffset.X, -shape.ShadowOffset.Y);
        Round(outer, area, shape.Radius);
        canvas.DrawRoundRect(outer, shadow);
    }

    private SKPaint Body(ShapeImage shape, SKRect face, float alpha)
    {
        if (shape.BottomColor is not { } bottom)
        {
            return ImagePaints.Plain(Faded(shape.Color, alpha));
        }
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
