/*
 * Holds four margins; SpriteRenderer slices only sprites whose border isn't empty.
 */
namespace Gridhold.Engine;

/// <summary>Margins in pixels.</summary>
public readonly record struct SpriteBorder(float Left, float Bottom, float Right, float Top)
{
    public bool IsEmpty => this == default;
}
