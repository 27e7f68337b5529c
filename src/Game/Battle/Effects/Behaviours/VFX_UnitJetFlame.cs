/*
 * Tints a flame and its trail once, at start, by the layer of the unit view found among its
 * parents; without such a view the authored colours stay.
 */
namespace Gridhold;

/// <summary>The flame of a flyer, in the colours of its side.</summary>
public sealed class VFX_UnitJetFlame : Component
{
    [Authored]
    public SpriteRenderer flameRenderer = null!;

    [Authored]
    public TrailRenderer trailRenderer = null!;

    protected override void OnStart()
    {
        if (Object.GetComponentInParent<UnitViewBasic>() is not { } selfView) return;
        bool isPlayerSide = selfView.Object.Layer == UnitService.FriendlyLayer;
        flameRenderer.Color = UtilityColor.Instance.GetTeamColor(isPlayerSide);
        // Only the first two keys take the team colour, each with its old alpha; without a
        // gradient, white fading to alpha 0 supplies the two keys.
        Rgba trail = UtilityColor.Instance.GetTeamTrailColor(isPlayerSide);
        (float At, Rgba Color)[] keys = trailRenderer.Gradient?.Keys ?? [(0f, Rgba.White), (1f, Rgba.White.WithAlpha(0f))];
        // How it fades stays as drawn.
        trailRenderer.Gradient = new ColorGradient([.. keys.Select((key, i) => i < 2 ? (key.At, trail.WithAlpha(key.Color.A)) : key)]);
    }
}
