using SkiaSharp;

namespace Gridhold.Engine;

/// <summary>A rounded panel made of colours: gradient, border, one highlight, one shade and a shadow.</summary>
public sealed class ShapeImage : Graphic
{
    private readonly ShapePainter painter = new();
    private float radius;
    private Rgba? bottomColor;
    private Rgba borderColor = Rgba.Black;
    private float borderWidth;
    private Rgba highlightColor = Rgba.White;
    private float highlightHeight;
    private Rgba shadeColor = Rgba.Black;
    private float shadeHeight;
    private Rgba shadowColor = Rgba.Black.WithAlpha(0.35f);
    private float shadowBlur;
    private Vector2 shadowOffset;

    /// <summary>Of the corners; half the shorter side at most, so a large one makes a pill or a disc.</summary>
    public float Radius { get => radius; set => Set(ref radius, value); }

    /// <summary>The colour at the lower end when the panel fades from <see cref="Graphic.Color"/>.</summary>
    public Rgba? BottomColor { get => bottomColor; set => Set(ref bottomColor, value); }

    public Rgba BorderColor { get => borderColor; set => Set(ref borderColor, value); }

    public float BorderWidth { get => borderWidth; set => Set(ref borderWidth, value); }

    /// <summary>The light along the upper edge.</summary>
    public Rgba HighlightColor { get => highlightColor; set => Set(ref highlightColor, value); }

    public float HighlightHeight { get => highlightHeight; set => Set(ref highlightHeight, value); }

    /// <summary>The thick dark foot along the lower edge.</summary>
    public Rgba ShadeColor { get => shadeColor; set => Set(ref shadeColor, value); }

    public float ShadeHeight { get => shadeHeight; set => Set(ref shadeHeight, value); }

    public Rgba ShadowColor { get => shadowColor; set => Set(ref shadowColor, value); }

    public float ShadowBlur { get => shadowBlur; set => Set(ref shadowBlur, value); }

    /// <summary>Where the shadow falls; it is drawn if this or the blur is set.</summary>
    public Vector2 ShadowOffset { get => shadowOffset; set => Set(ref shadowOffset, value); }

    internal override bool IsOpaque =>
        Color.A >= 1f && (bottomColor?.A ?? 1f) >= 1f && radius <= 0f && borderWidth <= 0f && shadeHeight <= 0f;

    protected internal override float Overhang => (shadowBlur * 2f) + Math.Abs(shadowOffset.X) + Math.Abs(shadowOffset.Y);

    protected internal override void Draw(SKCanvas canvas, float alpha) => painter.Draw(canvas, this, Area, alpha);

    protected internal override void OnDestroy() => painter.Dispose();
}
