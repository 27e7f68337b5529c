namespace Gridhold.PublisherSdk;

/// <summary>The names of what data events tell, besides the fields of <see cref="HVDUserData"/>.</summary>
public static class EventKeys
{
    public const string Name = "event_name", Scene = "scene", UserConfig = "user_config";

    /// <summary>Of an event that only says what happened.</summary>
    public const string Id = "event_id", Value = "event_value";

    /// <summary>The wave has the name that the game itself uses for it.</summary>
    public const string Level = "lv", Topic = "lv_topic", Mode = "lv_mode", Attempt = "lv_try", PlayTime = "lv_seconds",
        Revives = "lv_revives", Wave = "lv_wave", Frames = "lv_frames", Tag = "u_tag";

    public const string Node = "node", Product = "product", Price = "price", NetPrice = "net_price", Order = "order_id", Verified = "is_verified",
        BoughtAt = "bought_at", BoughtItem = "bought_item";

    public const string RevenueKind = "ltv_from", RevenueType = "ltv_type";

    public const string OfferId = "ops_id", OfferStyle = "ops_style", OfferNode = "ops_node", OfferParameters = "ops_params";

    public const string AdType = "ad_type", AdPlatform = "ad_platform";

    public const string Task = "task_id", TaskStart = "task_start_time";

    public const string Resource = "res_type", ResourceNode = "res_node", ResourceValue = "res_value", ResourceStock = "res_stock";

    /// <summary>The event of the attribution service.</summary>
    public const string Token = "event_token", Revenue = "revenue";
}
