/*
 * Names the event that carries a banner from BannerMsgManager to UIBannerMsg.
 */
namespace Gridhold;

public static class EventNameBannerMsg
{
    public const string EVENT_UI_BANNER_MSG_INIT = "EVENT_UI_BANNER_MSG_INIT";
}
