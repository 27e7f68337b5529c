namespace Gridhold;

/// <summary>A row of "unit_audio_data".</summary>
public sealed class UnitAudioArgs
{
    public string unitAudioKey = "";

    public void Init() { }
}
