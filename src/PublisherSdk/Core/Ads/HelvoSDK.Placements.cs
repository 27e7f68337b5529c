namespace Gridhold.PublisherSdk;

/// <summary>
/// The way of an ad request: the game names a place, <see cref="HVOPSNode"/> decides by the strategy what is shown there now,
/// and the chosen item plays it and answers.
/// </summary>
public sealed partial class HelvoSDK
{
    /// <summary>Seconds that count as the start.</summary>
    private const double START = 3;

    /// <summary>Plays a video for a reward. Where nothing is to be shown there is no reward either.</summary>
    public static void AdVideoShow(string node, onBoolCallback? callback)
    {
        if (Take(node) is not { } item || !item.ActionClick(result => callback?.Invoke(result == nameof(HVResultAdType.success))))
        {
            callback?.Invoke(false);
        }
    }

    public static void AdVideoShow(string node, onAdCallback? callback)
    {
        if (Take(node) is not { } item || !item.ActionClick((HVResultAdType result) => callback?.Invoke(result))) callback?.Invoke(HVResultAdType.fail);
    }

    /// <summary>Shows an ad between two pages. Where none is to be shown the player just goes on.</summary>
    public static bool AdNgsShow(string node, onBoolCallback? callback)
    {
        bool isShown = Take(node) is { } item && item.ActionClick(result => callback?.Invoke(result == nameof(HVResultAdType.success)));
        if (!isShown) callback?.Invoke(true);
        return isShown;
    }

    public static void AdBannerShow(string node, bool isBottom) => Take(node)?.ActionClick(null, [isBottom]);

    public static void AdNativeShow(string node, int width, int height, int x, int y) => Take(node)?.ActionClick(null, [width, height, x, y]);

    /// <summary>Games ask for it when they start.</summary>
    public static void AdStartLoadADS() => OnceOffersBegin(static () => Take(LiveOpsNodes.LoadAds)?.ActionClick());

    /// <summary>Shows the ad that covers the start. Who plays already isn't interrupted for it.</summary>
    private static void ShowStartAd()
    {
        double end = GameTime.RealNow + START;
        OnceOffersBegin(() =>
        {
            if (GameTime.RealNow < end) AdNgsShow(LiveOpsNodes.Start, null);
        });
    }

    /// <summary>Nothing is offered before the time is known. What a start wants to show waits for that.</summary>
    private static void OnceOffersBegin(Action action)
    {
        if (HVUTime.Instance.GetLocalTime() > 0) action();
        else HVUCallback.Instance.AddOnce(UT_GET_UTC_TIME, _ => action());
    }

    /// <summary>What is shown at a place now, already counted as seen.</summary>
    private static HVOPSItem? Take(string node)
    {
        HVOPSItem? item = OPSGetItem(node);
        item?.ActionShow();
        return item;
    }
}
