/*
 * Turns calls into popup events, which UIPopup answers by building or closing popups; the target
 * string picks the template and then becomes the popup's name, by which CloseByName finds it.
 */
namespace Gridhold;

/// <summary>Asks for popups. The popup root hears the request and builds them.</summary>
public sealed class PopupManager : Singleton<PopupManager>
{
    public void Init() { }

    public void OnPopup(PopupArgs args) => EventManager.TriggerEvent(EventNamePopup.EVENT_POPUP_UI, args);

    public void CloseAll() => EventManager.TriggerEvent(EventNamePopup.EVENT_CLOSE_ALL_POPUP_UI, new PopupArgs());

    public void CloseByName(string name) =>
        EventManager.TriggerEvent(EventNamePopup.EVENT_CLOSE_BY_NAME, new PopupArgs { target = name });

    public void OnPopupAdTicket(PopupAdTicketArgs args)
    {
        // Overwrites whatever target the caller had set.
        args.target = "popup_ad_ticket";
        OnPopup(args);
    }

    public void OnPopupRate() => OnPopup(new PopupArgs { target = "popup_rate" });
}
