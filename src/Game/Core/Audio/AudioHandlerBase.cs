namespace Gridhold;

/// <summary>Gives a page or part the sound of its appearing.</summary>
public class AudioHandlerBase : Component
{
    /// <summary>Empty for silence.</summary>
    public string audioAwake { get; set; } = "";

    protected override void OnEnable()
    {
        if (audioAwake.Length > 0 && AudioControl.Exists) AudioControl.Instance.PlaySFX(audioAwake);
    }
}
