namespace Gridhold.PublisherSdk;

/// <summary>A link from outside has opened the game: "type=gift-value=CODE".</summary>
public sealed class HVDeepLinkNew : SdkService<HVDeepLinkNew>
{
    private const string TYPE = "type", VALUE = "value", GIFT = "gift";

    public void Init() => HVUCallback.Instance.AddListener(EV_GA_ADJUST_DEEPLINK, OnDeepLink);

    /// <summary>The parameters of a link. Of equal names the first counts.</summary>
    public static Dictionary<string, string> GetDeeplinkParameter(string data)
    {
        Dictionary<string, string> parameters = [];
        foreach (string piece in data.Split('-'))
        {
            if (piece.Split('=') is [var name, var value, ..]) parameters.TryAdd(name, value);
        }
        return parameters;
    }

    private static void OnDeepLink(string link)
    {
        Dictionary<string, string> parameters = GetDeeplinkParameter(link);
        // Whoever reads the log could redeem the code.
        HVLog.Log_DeepLink("The game was opened by ", parameters.GetValueOrDefault(TYPE) == GIFT ? "a gift" : link);
        if (!parameters.TryGetValue(VALUE, out string? value)) return;
        switch (parameters.GetValueOrDefault(TYPE))
        {
            case "custom":
                HVDUserData.GetInstance().m_DLCustomValue = value;
                HelvoSDK.CallBack?.Invoke(EV_GA_ADJUST_DL_CUSTOM, value);
                break;
            // The offer for gift codes redeems it.
            case GIFT:
                HVDUserData.GetInstance().m_GiftCode = value;
                break;
            case "event":
                HVDEvent.Instance.onEventOn("deep_link", link);
                break;
        }
    }
}
