namespace Gridhold;

/// <summary>What the end of a battle sounds like.</summary>
public sealed class AudioEndHandler : AudioHandlerBase
{
    public void OnSFXVictory() => AudioControl.Instance.PlaySFX("sfx_ui_end_victory", 1f);

    public void OnSFXDefeat() => AudioControl.Instance.PlaySFX("sfx_ui_end_defeat", 1f);
}
