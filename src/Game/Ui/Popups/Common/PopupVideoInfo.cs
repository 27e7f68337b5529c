/*
 * Starts the named video as soon as the popup opens and lets PlayVideo run it again.
 */
namespace Gridhold;

public sealed class PopupVideoInfoArgs : PopupArgs
{
    public string vedioName = "";
}

/// <summary>Shows how something works.</summary>
public sealed class PopupVideoInfo : PopupBase
{
    [Authored] private readonly VideoPlayComponent videoPlay = null!;

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        videoPlay.Init((args as PopupVideoInfoArgs)!.vedioName, true);
    }

    public void PlayVideo() => videoPlay.PlayVideo();

    public override void OnClose()
    {
        // Stopped before the base call, which moves the popup's children into the fading picture;
        // a playing video would go along.
        videoPlay.OnStopVideo();
        base.OnClose();
    }
}
