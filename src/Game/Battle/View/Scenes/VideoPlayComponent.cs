namespace Gridhold;

/// <summary>Shows a gear at work: a small scene, played with the gear's own numbers.</summary>
public sealed class VideoPlayComponent : Component
{
    private const string PREFIX = "video_gear_";

    [Authored] private readonly GearScene scene = null!;
    [Authored(Optional = true)] private readonly SceneObject? objPlay = null;

    private string gearName = "";

    /// <param name="name">"video_gear_" and the gear's name.</param>
    public void Init(string name, bool needPlay)
    {
        OnStopVideo();
        gearName = name.StartsWith(PREFIX, StringComparison.Ordinal) ? name[PREFIX.Length..] : name;
        if (needPlay) PlayVideo();
    }

    public void PlayVideo()
    {
        if (objPlay is not null) objPlay.Active = false;
        scene.Play(gearName);
    }

    public void OnStopVideo()
    {
        scene.Stop();
        if (objPlay is not null) objPlay.Active = true;
    }
}
