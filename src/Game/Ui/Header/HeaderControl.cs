namespace Gridhold;

/// <summary>The bar at the top: who the player is, and the counters that the page in front has asked for.</summary>
public static class HeaderControl
{
    private const float NarrowScreen = 0.4f;

    private static readonly string[] headerItems =
    [
        ConstantItem.COIN, ConstantItem.GEM, ConstantItem.ENERGY, ConstantItem.TOKEN_PVP, ConstantItem.TOKEN_TAVERN,
    ];

    /// <summary>The counters shown before each page that brought its own.</summary>
    private static readonly Dictionary<string, List<string>?> dictShowHub = [];

    private static List<string>? listShowHub = [];

    public static void Init()
    {
        foreach (string item in headerItems) OnUpdateHeaderItemNumDisplay(item, 0, ItemSystem.Instance.GetItemNum(item), false);
        OnRefreshProfile();
    }

    /// <summary>A new game begins with nothing remembered.</summary>
    public static void Reset()
    {
        dictShowHub.Clear();
        listShowHub = [];
    }

    public static void OnShow() => EventManager.TriggerEvent(EventNameHeader.EVENT_HEADER_SHOW_UI, new UIHeaderArgs());

    public static void OnHide() => EventManager.TriggerEvent(EventNameHeader.EVENT_HEADER_HIDE_UI, new UIHeaderArgs());

    public static void OnRefreshProfile() => EventManager.TriggerEvent(EventNameHeader.EVENT_HEADER_REFRESH_PROFILE, new UIHeaderArgs());

    /// <summary>
    /// For home pages, which take each other's place: nothing is remembered. On narrow screens the coins have no room beside
    /// the profile.
    /// </summary>
    public static void OnShowMainHideHub(List<string> listShowHub)
    {
        if (listShowHub.Contains("profile") && UtilityUI.IsScreenOverRatio(NarrowScreen)) listShowHub.Remove("coin");
        ShowHubs(listShowHub);
    }

    /// <summary>
    /// For pages over home. <paramref name="pageName"/> is the object's name, such as "ui_shop"; when it closes, the counters
    /// of before return. A page that is opened again while it is open still gives back those from before the first time.
    /// </summary>
    public static void OnShowUIHideHub(string pageName, List<string>? listShowHub)
    {
        dictShowHub.TryAdd(pageName, HeaderControl.listShowHub);
        ShowHubs(listShowHub);
    }

    public static void OnCloseUIHideHub(string pageName)
    {
        if (dictShowHub.Remove(pageName, out List<string>? before)) ShowHubs(before);
    }

    public static void OnUpdateHeaderItemNumDisplay(string itemName, int startValue, int targetValue, bool isPlayAnimation) =>
        EventManager.TriggerEvent(EventNameHeader.EVENT_HEADER_UPDATE_ITEM_NUM_UI, new UIHeaderItemNumArgs
        {
            itemName = itemName,
            startValue = startValue,
            endValue = targetValue,
            isPlayAnimation = isPlayAnimation,
        });

    /// <summary>Shows a change of an item, if the header counts it.</summary>
    public static void OnCheckHeaderItemRefresh(string itemName, int addValue)
    {
        if (!isHeaderItem(itemName)) return;
        int num = ItemSystem.Instance.GetItemNum(itemName);
        OnUpdateHeaderItemNumDisplay(itemName, num - addValue, num, true);
    }

    public static bool isHeaderItem(string itemName) => headerItems.Contains(itemName);

    private static void ShowHubs(List<string>? hubs)
    {
        listShowHub = hubs;
        EventManager.TriggerEvent(EventNameHeader.EVENT_HEADER_SHOW_HIDE_HUB_UI, new UIHeaderShowHeaderArgs { listShowHub = hubs });
    }
}
