/*
 * Carries a banner's kind, text and duration through the queue; without a kind it is a Fade.
 */
namespace Gridhold;

public sealed class UIBannerMsgArgs : UIBaseArgs
{
    public BannerMsgType bannerType;
    public string content = "";

    /// <summary>Seconds until it fades out.</summary>
    public float lifeTime;
}

public enum BannerMsgType
{
    Fade,
    Warning,
}
