/*
 * Turns what the game and the store report into events, and keeps what later events need. The node
 * and product of the store stay in HVUIAP between showing, clicking and buying. Running tasks live
 * in Data.m_EventTaskLists, where levels, purchases and ads add to their counters until
 * onEventTaskEnd reports and removes them. The last stock of each resource is saved as it is
 * gained or used, and ReportStocks reads it when onLvComplete starts that routine.
 */
using System.Collections;
using System.Globalization;

namespace Gridhold.PublisherSdk;

/// <summary>What happens besides the levels: the store, offers, purchases, ads, tasks and resources.</summary>
public sealed partial class HVDEvent
{
    /// <summary>Before a resource's name, wherever the strategy or <see cref="GetResLastCount"/> asks for what the player has of it.</summary>
    public const string USER_I_RES_ = "hv_res_";

    /// <summary>Of the resources the SDK follows the stock of one.</summary>
    private const string TRACKED_RESOURCE = "coin";

    /// <summary>Every so many levels the stocks are reported.</summary>
    private const int STOCKTAKING = 5;

    /// <summary>Whose cycle is traced.</summary>
    private const string RACE = "race";

    /// <summary>The game's resources whose stocks are reported as the player gets on. None unless the game names some.</summary>
    public IReadOnlyList<string> Resources { get; set; } = [];

    public void onStoreShow(string storeNode)
    {
        PostGAEvent(Event("store_show", (EventKeys.Node, storeNode)));
        // Kept for the clicks and purchases that follow, which may not name a node themselves.
        HVUIAP.Instance.m_IapNode = storeNode;
    }

    public void onStoreClick(string storeID, string storeNode)
    {
        // An empty node keeps the one from onStoreShow. Both fields must be set before PostStore,
        // which reads them instead of taking parameters.
        if (storeNode.Length > 0) HVUIAP.Instance.m_IapNode = storeNode;
        HVUIAP.Instance.m_IapId = storeID;
        PostStore("store_click");
    }

    /// <summary>
    /// Names no product, so it reports the one from the last onStoreClick.
    /// </summary>
    public void onStoreSuccess() => PostStore("store_success");

    /// <param name="dividedPrice">What is left of the price after the store's share.</param>
    public void onIapSuccess(string price, float dividedPrice, string iap_order_id, string productId, bool isVerify)
    {
        // Holds when the purchase began and which item it was for, in this order. If the list is
        // shorter, the missing entries become null instead of throwing.
        string[] began = Data.GetIapBuyList(productId);
        PostGAEvent(Event("iap_success", (EventKeys.Price, price), (EventKeys.NetPrice, dividedPrice), (EventKeys.Order, iap_order_id),
            (EventKeys.Verified, isVerify ? SdkTexts.Yes : SdkTexts.No), (EventKeys.BoughtAt, began.ElementAtOrDefault(0)),
            (EventKeys.BoughtItem, began.ElementAtOrDefault(1))));
    }

    public void onEventLTV(string type, double ltv, string ltv_type)
    {
        // Test revenue is dropped here and never becomes an event.
        if (type == "test") return;
        PostGAEvent(Event("ltv", (EventKeys.RevenueKind, type), (EventKeys.Value, ltv), (EventKeys.RevenueType, ltv_type)));
    }

    public void onOpsShow(string opsID, string opsStyle, string opsNode, string opsNodeParams, Extras? extraSets = null) =>
        PostOffer("ops_show", opsID, opsStyle, opsNode, opsNodeParams, extraSets);

    public void onOpsClick(string opsID, string opsStyle, string opsNode, string opsNodeParams, Extras? extraSets = null) =>
        PostOffer("ops_click", opsID, opsStyle, opsNode, opsNodeParams, extraSets);

    public void onOpsSuccess(string opsID, string opsStyle, string opsNode, string opsNodeParams, Extras? extraSets = null) =>
        PostOffer("ops_success", opsID, opsStyle, opsNode, opsNodeParams, extraSets);

    public void onAdShow(string ad_type, string ad_platform) => PostAd("ad_show", ad_type, ad_platform);

    public void onAdClose(string ad_type, string ad_platform) => PostAd("ad_close", ad_type, ad_platform);

    public void onAdReward(string ad_type, string ad_platform) => PostAd("ad_reward", ad_type, ad_platform);

    /// <summary>Tells that something is so, without an event of its own.</summary>
    public void onEventOn(string id, object value) => PostGAEvent(Event("event_on", (EventKeys.Id, id), (EventKeys.Value, value)));

    public void onEventOn(Extras? extraSets) => PostGAEvent(Event("event_on"), extraSets);

    /// <summary>Traces when the race began, by each clock.</summary>
    public void on100Race(string ID, string type, long startTime)
    {
        if (ID != RACE) return;
        HVUTime time = HVUTime.Instance;
        // The parts are the type, the given start, UTC time and system time: "begin", 1000, 1010
        // and 1012 give "begin_1000_1010_1012".
        onEventOn(RACE, string.Create(CultureInfo.InvariantCulture, $"{type}_{startTime}_{time.GetUTCTime()}_{time.GetSystemTime()}"));
    }

    /// <summary>Traces the steps of a purchase.</summary>
    public void buyProgress(string msg) => onEventOn("buy_progress", "buy:" + msg);

    public void onEventTaskBegin(string task_id, Extras? extraParamHt = null)
    {
        long now = HVUTime.Instance.GetTimestampToLocal();
        // A task that already runs keeps its counters, extras and first start time. The begin
        // event is still posted, with the current time, so its start can differ from the one that
        // task_end tells.
        if (!Data.m_EventTaskLists.Exists(task => task.task_id == task_id))
        {
            // Values are kept as text, and null becomes an empty one. The event below still gets
            // the original values.
            Dictionary<string, string> extras = (extraParamHt ?? new Dictionary<string, object>()).ToDictionary(static pair => pair.Key, static pair => $"{pair.Value}");
            Data.m_EventTaskLists.Add(new HVSEventTaskModel(task_id, extras) { task_start_time = now });
        }
        PostGAEvent(Event("task_begin", (EventKeys.Task, task_id), (EventKeys.TaskStart, now)), extraParamHt);
    }

    /// <summary>
    /// Neither looks the task up nor changes it, so it also reports a task that isn't running.
    /// </summary>
    public void onEventTaskProcess(string task_id, Extras? extraParamHt = null) =>
        PostGAEvent(Event("task_process", (EventKeys.Task, task_id)), extraParamHt);

    /// <summary>Tells what happened while the task ran, and forgets it.</summary>
    public void onEventTaskEnd(string task_id, Extras? otherHt = null)
    {
        // An unknown or already ended task posts nothing, so ending twice reports once.
        if (Data.m_EventTaskLists.Find(task => task.task_id == task_id) is not { } task) return;
        // The counters are reported under the names of their fields, so renaming a field in
        // HVSEventTaskModel also renames what the analytics receives.
        Dictionary<string, object> @event = Event("task_end", (EventKeys.Task, task_id),
            (nameof(task.task_period_lv_complete), task.task_period_lv_complete), (nameof(task.task_period_lv_start), task.task_period_lv_start),
            (nameof(task.task_period_iap_amount), task.task_period_iap_amount), (nameof(task.task_period_iap_times), task.task_period_iap_times),
            (nameof(task.task_period_video_times), task.task_period_video_times), (nameof(task.task_period_ngs_times), task.task_period_ngs_times),
            (EventKeys.TaskStart, task.task_start_time));
        // The task's own figures win: an extra with a name that is already taken is ignored.
        foreach ((string key, object value) in otherHt ?? new Dictionary<string, object>()) @event.TryAdd(key, value);
        PostGAEvent(@event, task.extraParamDics.Select(static pair => KeyValuePair.Create<string, object>(pair.Key, pair.Value)));
        Data.m_EventTaskLists.Remove(task);
    }

    /// <summary>
    /// Call it once per purchase, because each call adds one to the count whatever the amount. With
    /// two tasks running, both get the full amount.
    /// </summary>
    public void task_period_iap_amount(float iapAmount) => Data.m_EventTaskLists.ForEach(task =>
    {
        task.task_period_iap_amount += iapAmount;
        task.task_period_iap_times++;
    });

    public void task_period_video_times() => Data.m_EventTaskLists.ForEach(static task => task.task_period_video_times++);

    public void task_period_ngs_times() => Data.m_EventTaskLists.ForEach(static task => task.task_period_ngs_times++);

    public void onResGet(string resType, string resNode, int resValue, int resStock, Extras? extraSets = null) =>
        PostResource("res_get", resType, resNode, resValue, resStock, extraSets);

    public void onResUse(string resType, string resNode, int resValue, int resStock, Extras? extraSets = null) =>
        PostResource("res_use", resType, resNode, resValue, resStock, extraSets);

    /// <summary>
    /// Takes the bare name: "coin" is stored as "hv_res_coin". A name that already has the prefix
    /// would get it twice, and GetResLastCount wouldn't find it under the usual key.
    /// </summary>
    public void SaveResLastCount(string resName, int value) => Data.AddResLastCount(USER_I_RES_ + resName, value);

    /// <summary>Takes the name with its prefix, as the strategy writes it.</summary>
    public int GetResLastCount(string resName) => Data.m_ResLastCountDics.GetValueOrDefault(resName);

    /// <summary>
    /// Takes the bare name, unlike GetResLastCount. It tells a stored stock of 0 from one that was
    /// never stored, since GetResLastCount gives 0 for both.
    /// </summary>
    public bool IsContainsResLast(string resName) => Data.m_ResLastCountDics.ContainsKey(USER_I_RES_ + resName);

    /// <summary>Reports what the player has, one resource a frame.</summary>
    private IEnumerator ReportStocks()
    {
        foreach (string resource in Resources)
        {
            // Waits before the first resource too, so nothing is posted in the frame of the
            // level's end. The stock is read after the wait and may be newer than the level's end.
            yield return null;
            int stock = GetResLastCount(USER_I_RES_ + resource);
            // A stock of 0, or one that was never saved, is passed over.
            if (stock > 0) PostGAEvent(Event("res_stock", (EventKeys.Resource, resource), (EventKeys.ResourceStock, stock)));
        }
    }

    private void PostStore(string name) =>
        PostGAEvent(Event(name, (EventKeys.Node, HVUIAP.Instance.m_IapNode), (EventKeys.Product, HVUIAP.Instance.m_IapId)));

    private void PostOffer(string name, string id, string style, string node, string parameters, Extras? extras) => PostGAEvent(
        new() { [EventKeys.Name] = name, [EventKeys.OfferId] = id, [EventKeys.OfferStyle] = style, [EventKeys.OfferNode] = node, [EventKeys.OfferParameters] = parameters },
        extras);

    private void PostAd(string name, string type, string platform) => PostGAEvent(Event(name, (EventKeys.AdType, type), (EventKeys.AdPlatform, platform)));

    private void PostResource(string name, string type, string node, int value, int stock, Extras? extras)
    {
        // Only the tracked resource goes into this list, with its sign as given; the last count
        // below is saved for all types.
        if (type == TRACKED_RESOURCE) Data.SetResList(type, stock);
        PostGAEvent(Event(name, (EventKeys.Resource, type), (EventKeys.ResourceNode, node), (EventKeys.ResourceValue, value), (EventKeys.ResourceStock, stock)), extras);
        // Saved without its sign: a stock of -30 is reported as -30 above but kept as 30.
        SaveResLastCount(type, Math.Abs(stock));
    }
}
