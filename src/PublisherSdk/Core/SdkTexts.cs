namespace Gridhold.PublisherSdk;

/// <summary>The words that the SDK, its strategy and the native part have agreed on.</summary>
public static class SdkTexts
{
    /// <summary>Stands for a text that isn't there.</summary>
    public const string None = "";

    public const string Yes = "yes", No = "no";

    /// <summary>How an ad went.</summary>
    public const string AdShown = "show", AdFailed = "cancel", AdClicked = "click", AdSuccess = "success";

    /// <summary>How a purchase went, besides <see cref="Yes"/>.</summary>
    public const string Pending = "pending", Canceled = "canceled", Failed = "failed";

    /// <summary>No end yet: the store has asked the player, who thinks it over.</summary>
    public const string Asking = "asking";

    /// <summary>Between the items of a list, and between the parts of a key.</summary>
    public const string ListSeparator = ",", KeySeparator = "_";

    /// <summary>Effects of a product, as the strategy names them.</summary>
    public const string RemoveAds = "remove_ads", SubscriptionState = "sub_state";

    /// <summary>The level topics that count as progress.</summary>
    public const string MainTopic = "main", SecondTopic = "second";

    public const string DefaultCurrency = "USD";
}
