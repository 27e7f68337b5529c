namespace Gridhold;

/// <summary>
/// Plays a short scene, once, and then waits for its play button. A video is a template named "video_…" whose clip ends
/// with the event OnVideoEnd.
/// </summary>
public sealed class VideoPlayComponent : Component
{
    [Authored(Optional = true)]
    public SceneObject? videoPlayer;

    [Authored] private readonly SceneObject objPlay = null!;

    private Template? video;

    public void Init(string name, bool needPlay)
    {
        if (videoPlayer is null)
        {
            Log.Error("请配置VideoPlayer");
            return;
        }
        OnStopVideo();
        video = GameAssets.GetAssetsEditor<Template>(name);
        objPlay.Active = video is not null;
        if (video is null) Log.Error($"视频资源不存在:{name}");
        else if (needPlay) PlayVideo();
        else video.Instantiate(videoPlayer);
    }

    public void PlayVideo()
    {
        if (videoPlayer is null || video is null) return;
        videoPlayer.DestroyChildren();
        objPlay.Active = false;
        video.Instantiate(videoPlayer).GetComponent<ClipPlayer>()!.Play();
    }

    public void OnStopVideo() => videoPlayer?.DestroyChildren();

    private void OnVideoEnd() => objPlay.Active = true;
}
