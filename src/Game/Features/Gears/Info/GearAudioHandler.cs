/*
 * Sends gear sounds to the shared AudioControl, with one fixed key for each method that a caller
 * can use.
 */
namespace Gridhold;

public sealed class GearAudioHandler : AudioHandlerBase
{
    public void OnSFXUnlockOpen() => AudioControl.Instance.PlaySFX("sfx_ui_gear_unlock_open");

    public void OnSFXUnlockVoice() => AudioControl.Instance.PlaySFX("sfx_ui_gear_unlock_voice");

    public void OnSFXInfoUpgrade() => AudioControl.Instance.PlaySFX("sfx_ui_gear_info_upgrade");
}
