/*
 * Offers one method for each chest sound, so that an animation can set each off at its own moment.
 */
namespace Gridhold;

/// <summary>The sounds of the chest's motion.</summary>
public sealed class ChestViewBoxAnimationEvent : Component
{
    public void OnSoundHit() => AudioControl.Instance.PlaySFX("sfx_module_chest_hit", 1f);

    public void OnSoundOpen() => AudioControl.Instance.PlaySFX("sfx_module_chest_open", 1f);

    public void OnSoundShow() => AudioControl.Instance.PlaySFX("sfx_module_chest_show", 1f);
}
