/*
 * Sends the player to pages outside the game by handing codes and texts to the native bridge. Some
 * calls return the bridge's answer directly. OPFbFollow and OPShare get theirs later: they
 * register a one-time callback under the call's code and only then send the request. Web addresses
 * pass through Open, which checks them first.
 */
namespace Gridhold.PublisherSdk;

/// <summary>Pages outside the game: the web, mail, ratings and friends.</summary>
public sealed partial class HelvoSDK
{
    private const string TEXT = "text", IMAGE = "image", URL = "url";

    /// <summary>Opens a page of the web. Anything else could start a program, and is refused.</summary>
    public static void OPOpenUrl(string url) => Open(OP_OPEN_URL, url);

    public static void OPOpenUrlInGame(string url) => Open(OP_OPEN_URL_IN_GAME, url);

    public static void OPOpenPrivacy() => Invoke(OP_OPEN_PRIVACY);

    public static void OPOpenTerms() => Invoke(OP_OPEN_TERMS);

    public static void OpOpenFbGroup(string groupId) => Invoke(OP_FB_GROUP, groupId);

    public static void OPMail(string email, string copyTo, string title, string text, string accessory) =>
        HVUInvoke.Send(OP_MAIL, ("email", email), ("copy_to", copyTo), ("title", title), (TEXT, text), ("accessory", accessory));

    public static bool OPRate() => HVUInvoke.IsYes(OP_RATE);

    /// <summary>Asks for a rating without leaving the game.</summary>
    public static bool OPRateInGame()
    {
        if (UTIsRustore()) HVUInvoke.Instance._IapLaunchReview();
        else Invoke(OP_RATE_IN_GAME);
        // True only says that the request was made; neither branch learns whether the player
        // rated.
        return true;
    }

    public static bool OPTwFollow() => HVUInvoke.IsYes(OP_TW_FOLLOW);

    public static void OPFbFollow(onBoolCallback? callback) => AskLater(OP_FB_FOLLOW, isYes =>
    {
        // Set before the callback runs, so that the game already finds the new state there.
        if (isYes) HVDUserData.GetInstance().u_fb_like_state = 1;
        callback?.Invoke(isYes);
    });

    public static bool OPFbShare(string text, string img) => HVUInvoke.Send(OP_FB_SHARE, (TEXT, text), (IMAGE, img)) == SdkTexts.Yes;

    public static bool OPTwShare(string text, string img) => HVUInvoke.Send(OP_TW_SHARE, (TEXT, text), (IMAGE, img)) == SdkTexts.Yes;

    public static void OPShare(onBoolCallback? callback, string text, string img = "", string url = "")
    {
        HVUCallback.Instance.AddOnce(OP_SHARE, answer =>
        {
            // Counts each answer, a no as well, so a desktop's fixed no still adds one.
            HVDUserData.GetInstance().u_share_times++;
            callback?.Invoke(answer == SdkTexts.Yes);
        });
        HVUInvoke.Send(OP_SHARE, (TEXT, text), (IMAGE, img.Length > 0 ? img : null), (URL, url.Length > 0 ? url : null));
    }

    private static void Open(int code, string url)
    {
        // A relative address or one without a scheme fails here. Uri lowers the case of the
        // scheme, so "HTTPS" passes too.
        if (Uri.TryCreate(url, UriKind.Absolute, out Uri? uri) && (uri.Scheme == Uri.UriSchemeHttps || uri.Scheme == Uri.UriSchemeHttp))
        {
            // Sends the parsed form, in which a space has become %20, and not the caller's text.
            Invoke(code, uri.AbsoluteUri);
        }
        else
        {
            HVLog.Log_Warning(url, " is no web address and isn't opened");
        }
    }

    /// <summary>Asks something that takes time. The callback hears whether the answer is yes.</summary>
    private static void AskLater(int code, onBoolCallback? callback, string message = "")
    {
        // Registered before the call, so that even an immediate answer finds its callback. Any
        // text but SdkTexts.Yes counts as no.
        HVUCallback.Instance.AddOnce(code, answer => callback?.Invoke(answer == SdkTexts.Yes));
        Invoke(code, message);
    }
}
