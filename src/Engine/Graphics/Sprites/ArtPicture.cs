namespace Gridhold.Engine;

/// <summary>One finished picture of the art folder: its drawing and what its root element says about its use.</summary>
internal sealed record ArtPicture(string Address, string Svg, Vector2 Size)
{
    public float PixelsPerUnit { get; init; } = 100f;

    public Vector2 Pivot { get; init; } = new(0.5f);

    public SpriteBorder Border { get; init; }

    public bool IsSeamless { get; init; }
}
