/*
 * Shows banners in the order in which they were asked for. OnInit opens one at once if none was
 * listed before it. Each banner calls OnRemoveBanner after fading out, and that opens the next.
 */
namespace Gridhold;

/// <summary>The layer of the banners. The first of the list is on the screen, the others wait.</summary>
public sealed class UIBannerMsg : UIBase
{
    private readonly List<UIBannerMsgArgs> listBanner = [];

    [Authored] private readonly BannerMsgFade bannerFade = null!;
    [Authored] private readonly BannerMsgWarning bannerWarning = null!;

    protected override void OnCreate() => EventManager.StartListening<UIBannerMsgArgs>(EventNameBannerMsg.EVENT_UI_BANNER_MSG_INIT, OnInit);

    private void OnInit(UIBannerMsgArgs args)
    {
        listBanner.Add(args);
        // The banner on the screen stays listed, so a count of 1 means that this one needn't wait.
        if (listBanner.Count == 1) Open(args);
    }

    private void Open(UIBannerMsgArgs args)
    {
        if (args.bannerType == BannerMsgType.Warning) bannerWarning.Clone(Object).Init(args, OnRemoveBanner);
        else bannerFade.Clone(Object).Init(args, OnRemoveBanner);
    }

    private void OnRemoveBanner(UIBannerMsgArgs args)
    {
        // Must come first, or the finished banner would open again.
        listBanner.Remove(args);
        if (listBanner.Count > 0) Open(listBanner[0]);
    }
}
