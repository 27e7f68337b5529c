/*
 * Turns calls from anywhere into footer events, so that callers need no reference to the view. It
 * keeps no state: a call made before UIFooter has subscribed is not remembered here.
 */
namespace Gridhold;

/// <summary>The tabs of the home pages at the bottom.</summary>
public static class FooterControl
{
    public static void OnShow() => EventManager.TriggerEvent(EventNameFooter.EVENT_SHOW_FOOTER_UI);

    public static void OnHide() => EventManager.TriggerEvent(EventNameFooter.EVENT_HIDE_FOOTER_UI);

    public static void OnSelect(string tabName) =>
        EventManager.TriggerEvent(EventNameFooter.EVENT_ON_SELECT_FOOTER_UI, new UIFooterArgs { tabName = tabName });

    public static void OnLockPlay() => EventManager.TriggerEvent(EventNameFooter.EVENT_ON_LOCK_PLAY_FOOTER_UI);

    public static void OnUnlockPlay() => EventManager.TriggerEvent(EventNameFooter.EVENT_ON_UNLOCK_PLAY_FOOTER_UI);

    public static void OnTick() => EventManager.TriggerEvent(EventNameFooter.EVENT_ON_TICK_FOOTER_UI);
}

public sealed class UIFooterArgs : EventArgs
{
    /// <summary>
    /// The ending of the tab's object name: "shop" selects "tab_shop" and the row
    /// "footer_sub_shop".
    /// </summary>
    public string tabName = "";
}
