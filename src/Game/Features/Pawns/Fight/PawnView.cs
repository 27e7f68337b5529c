namespace Gridhold;

/// <summary>How a pawn's body shows and sounds.</summary>
public sealed class PawnView : Component
{
    /// <summary>The least seconds between two sounds of its launches.</summary>
    public float launchAudioStep;

    public float launchAudioVolumeMulti = 1f;
}
