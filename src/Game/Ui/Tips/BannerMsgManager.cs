/*
 * Sends banner requests as events, which UIBannerMsg queues; Init starts creating the banner page
 * and does not wait until it is there.
 */
namespace Gridhold;

/// <summary>Banners across the screen, shown one after another.</summary>
public sealed class BannerMsgManager : Singleton<BannerMsgManager>
{
    public void Init() => UIMain.Instance.CreateStaticPage("banner_base").Forget();

    public void ShowBannerMsg(BannerMsgType bannerType, string content, float lifeTime) =>
        EventManager.TriggerEvent(
            EventNameBannerMsg.EVENT_UI_BANNER_MSG_INIT,
            new UIBannerMsgArgs { bannerType = bannerType, content = content, lifeTime = lifeTime });
}
