using System.Globalization;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Gridhold.PublisherSdk;

/// <summary>What leaves for the analytics and the attribution service. The log shows all of it but what is private.</summary>
public sealed partial class HVUInvoke
{
    /// <summary>The log can be copied and passed on.</summary>
    private static readonly string[] unlogged = [nameof(HVDUserData.u_player_email), nameof(HVDUserData.u_yf_userid), EventKeys.Token];

    public void _GaUserEvent(string msg)
    {
        if (msg.Length == 0) return;
        if (HelvoSDK.UTGetGameDebug()) HVLog.Log_Event("The player: ", Shown(msg));
        HelvoSDK.Invoke(GA_USER, msg);
    }

    public void _GaEvent(string msg)
    {
        if (HelvoSDK.UTGetGameDebug()) HVLog.Log_Event(Shown(msg, isShort: true));
        HelvoSDK.Invoke(GA_EVENT, msg);
    }

    public void _GaEvent(Dictionary<string, object>? ht)
    {
        if (ht is not null) _GaEvent(HVUtil.GetJsonByHashtable(ht));
    }

    /// <summary>Sends an event of the attribution service by the token that stands for it there.</summary>
    public void _GaAdjustEvent(string msg)
    {
        if (msg.Length > 0) HelvoSDK.Invoke(GA_ADJUST_EVENT, msg);
    }

    /// <summary>The same for events that waited their turn.</summary>
    public void _GaAdjustEvent_Auto(string msg)
    {
        HVLog.Log_Event("To the attribution service: ", NameOf(msg));
        _GaAdjustEvent(msg);
    }

    /// <summary>The same for what the SDK reports by itself.</summary>
    public void _GaAdjustEvent_SDK(string msg)
    {
        HVLog.Log_Adjust(NameOf(msg));
        _GaAdjustEvent(msg);
    }

    /// <summary>Sends an event of the attribution service with parameters, which may bring a token of their own.</summary>
    public void _GaAdjsutCustom(string token, Dictionary<string, object>? ht)
    {
        ht ??= [];
        ht.TryAdd(EventKeys.Token, token);
        string msg = HVUtil.GetJsonByHashtable(ht);
        if (HelvoSDK.UTGetGameDebug()) HVLog.Log_Event("To the attribution service: ", NameOf(token), " ", Shown(msg));
        HelvoSDK.Invoke(GA_ADJUST_CUSTOM, msg);
    }

    public void _GaAdjsutIapEvent(string token, float price)
    {
        HVLog.Log_Adjust(NameOf(token), " ", price.ToString(CultureInfo.InvariantCulture));
        Send(GA_ADJUST_IAP_EVENT, (EventKeys.Token, token), (EventKeys.Revenue, price));
    }

    public void _GaFirebaseEvent(string msg)
    {
        if (msg.Length > 0) HVOFirebaseMgr.Instance.LogEvent(msg);
    }

    /// <summary>A table in one line, by the order of its keys.</summary>
    public string GetSortLayout(IEnumerable<KeyValuePair<string, object>> ht) => string.Concat(
        ht.OrderBy(static pair => pair.Key, StringComparer.Ordinal).Select(static pair => string.Create(CultureInfo.InvariantCulture, $"{{{pair.Key}={pair.Value}}}")));

    /// <summary>An event for the log: first what it says itself, then what goes with every event.</summary>
    /// <param name="isShort">Leaves out what is 0 or empty: of a new player that is nearly everything.</param>
    private static string Shown(string json, bool isShort = false)
    {
        if (NativeJson.Read<JObject>(json) is not { } table) return SdkTexts.None;
        return string.Join(", ", table.Properties()
            .Where(static entry => !unlogged.Contains(entry.Name))
            .Select(static entry => (entry.Name, Value: entry.Value is JValue value ? $"{value.Value}" : entry.Value.ToString(Formatting.None)))
            .Where(entry => !isShort || entry.Value is not ("" or "0" or "{}"))
            .Select(static entry => $"{entry.Name}={entry.Value}"));
    }

    /// <summary>The strategy's name for an event of the attribution service.</summary>
    private static string NameOf(string token) => token.Length == 0 ? "nothing, the event has no token"
        : HVOPStrategy.Instance.GetAdjustList().Find(entry => entry.TokenIn(Stores.Current) == token)?.NAME ?? "an event without a name";
}
