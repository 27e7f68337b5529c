namespace Gridhold;

/// <summary>The tabs of the home pages at the bottom.</summary>
public static class FooterControl
{
    public static void OnShow() => EventManager.TriggerEvent(EventNameFooter.EVENT_SHOW_FOOTER_UI);

    public static void OnHide() => EventManager.TriggerEvent(EventNameFooter.EVENT_HIDE_FOOTER_UI);
}
