/*
 * Changes a mine's look between flight and ground. OnFly undoes what OnSet did to sprite, layer
 * and marker, so it has to run at the start of a throw when the object is used again.
 */
namespace Gridhold;

/// <summary>Shows a mine in flight, and armed on the ground.</summary>
public sealed class LandmineView : Component
{
    private Sprite? flyingSprite;

    [Authored(Optional = true)] public ClipPlayer? markerAnimation;
    [Authored(Optional = true)] public SpriteRenderer? markerSprite;
    [Authored] public SpriteRenderer mineRender = null!;
    [Authored(Optional = true)] public ParticleSystem? landingParticle;

    public Sprite? mineSetSprite { get; set; }

    public string mineSetSFX { get; set; } = "";

    /// <summary>Back to the look of the flight.</summary>
    public void OnFly()
    {
        // Taken only on the first throw, before OnSet can put mineSetSprite in its place; later
        // throws restore this one.
        flyingSprite ??= mineRender.Sprite;
        mineRender.Sprite = flyingSprite;
        mineRender.SortingLayer = SortingLayer.Flyer;
        if (markerSprite is not null) markerSprite.Object.Active = false;
    }

    public void OnSet()
    {
        if (mineSetSprite is not null) mineRender.Sprite = mineSetSprite;
        mineRender.SortingLayer = SortingLayer.Default;
        if (markerSprite is not null) markerSprite.Object.Active = true;
        markerAnimation?.Play("marker");
        landingParticle?.Play();
        if (mineSetSFX.Length > 0) AudioControl.Instance.PlaySFX(mineSetSFX, 1f);
    }
}
