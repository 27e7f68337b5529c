namespace Gridhold;

/// <summary>Shows a gear at work.</summary>
public sealed class VideoPlayComponent : Component
{
    /// <param name="name">"video_gear_" and the gear's name.</param>
    public void Init(string name, bool needPlay) { }

    public void PlayVideo() { }

    public void OnStopVideo() { }
}
