namespace Gridhold.PublisherSdk;

/// <summary>The questions to the native part that the SDK asks most, each with the type of its answer.</summary>
public sealed partial class HVUInvoke : SdkService<HVUInvoke>
{
    public static bool IsYes(int code, string? message = null) => HelvoSDK.Invoke(code, message) == SdkTexts.Yes;

    /// <summary>Sends a JSON object. Parameters without a value are left out.</summary>
    public static string Send(int code, params ReadOnlySpan<(string Key, object? Value)> parameters)
    {
        Dictionary<string, object> table = [];
        foreach ((string key, object? value) in parameters)
        {
            if (value is not null) table[key] = value;
        }
        return HelvoSDK.Invoke(code, HVUtil.GetJsonByHashtable(table));
    }

    public void _GaUserEvent(string msg)
    {
        if (msg.Length > 0) HelvoSDK.Invoke(GA_USER, msg);
    }

    public void _GaEvent(string msg) => HelvoSDK.Invoke(GA_EVENT, msg);

    public void _GaEvent(Dictionary<string, object>? ht)
    {
        if (ht is not null) _GaEvent(HVUtil.GetJsonByHashtable(ht));
    }

    public void _GaAdjustEvent(string msg)
    {
        if (msg.Length > 0) HelvoSDK.Invoke(GA_ADJUST_EVENT, msg);
    }

    /// <summary>Sends an event of the attribution service with parameters, which may bring a token of their own.</summary>
    public void _GaAdjsutCustom(string token, Dictionary<string, object>? ht)
    {
        ht ??= [];
        ht.TryAdd(EventKeys.Token, token);
        HelvoSDK.Invoke(GA_ADJUST_CUSTOM, HVUtil.GetJsonByHashtable(ht));
    }

    public void _GaAdjsutIapEvent(string token, float price) =>
        Send(GA_ADJUST_IAP_EVENT, (EventKeys.Token, token), (EventKeys.Revenue, price));

    public void _GaFirebaseEvent(string msg)
    {
        if (msg.Length > 0) HVOFirebaseMgr.Instance.LogEvent(msg);
    }

    public void _OPSSetUserProperty(string name, int value) => HVDUserData.GetInstance().AddDynamicUserProperty(name, value);

    public int _OPSGetUserProperty(string name) => HVDUserData.GetInstance().m_DynamicUserPropertyDics.GetValueOrDefault(name);

    public void _GamecodeQuery(string cdKey) => HelvoSDK.Invoke(GAMECODE_QUERY, cdKey);

    public void _GamecodeActivate(string cdKey) => HelvoSDK.Invoke(GAMECODE_ACTIVATE, cdKey);

    public string _CAGetGameStorage() => HelvoSDK.Invoke(CLOUD_ARCHIVE_GET_GAME_STORAGE);

    /// <summary>The text of an entry that the publisher can change without a new version.</summary>
    public string GetOnlineConfig(string key) => HelvoSDK.Invoke(UT_GET_ONLINE_CONFIG, key);

    /// <summary>One value of such an entry.</summary>
    public string GetOnLineString(string? config, string? key, string defaultV) =>
        config is null || key is null ? defaultV : HVUtil.ParseDic(GetOnlineConfig(config)).GetValueOrDefault(key, defaultV);

    public float GetOnLineFloat(string? config, string? key, float defaultV)
    {
        string text = GetOnLineString(config, key, SdkTexts.None);
        if (text.Length == 0) return defaultV;
        if (HVUtil.IsFloat(text)) return HVUtil.ParseFloat(text);
        HVLog.Log_Warning("An online value is no number: ", text);
        return defaultV;
    }
}
