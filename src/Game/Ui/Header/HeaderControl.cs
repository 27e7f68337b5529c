namespace Gridhold;

/// <summary>The bar of currencies at the top.</summary>
public static class HeaderControl
{
    public static void Init() { }

    public static void OnShow() => EventManager.TriggerEvent(EventNameHeader.EVENT_HEADER_SHOW_UI);

    public static void OnHide() => EventManager.TriggerEvent(EventNameHeader.EVENT_HEADER_HIDE_UI);

    /// <summary>Shows a change of an item that the header counts.</summary>
    public static void OnCheckHeaderItemRefresh(string itemName, int change) { }

    /// <summary>Gives back the counters that a page had replaced when it opened.</summary>
    public static void OnCloseUIHideHub(string pageName) { }
}
