namespace Gridhold.Engine;

/// <summary>A rounded panel made of colours: gradient, border, one highlight, one shade and a shadow.</summary>
public sealed class ShapeImage : Graphic
{
    private float radius;
    private Rgba? bottomColor;
    private Rgba borderColor;
    private float borderWidth;
    private Rgba highlightColor;
    private float highlightHeight;
    private Rgba shadeColor;
    private float shadeHeight;
    private Rgba shadowColor;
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

    public Vector2 ShadowOffset { get => shadowOffset; set => Set(ref shadowOffset, value); }
}
