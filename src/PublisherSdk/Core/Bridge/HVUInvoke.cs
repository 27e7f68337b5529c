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

    public void _OPSSetUserProperty(string name, int value) => HVDUserData.GetInstance().AddDynamicUserProperty(name, value);

    public int _OPSGetUserProperty(string name) => HVDUserData.GetInstance().m_DynamicUserPropertyDics.GetValueOrDefault(name);

    public void _GamecodeQuery(string cdKey) => HelvoSDK.Invoke(GAMECODE_QUERY, cdKey);

    public void _GamecodeActivate(string cdKey) => HelvoSDK.Invoke(GAMECODE_ACTIVATE, cdKey);

    public string _CAGetGameStorage() => HelvoSDK.Invoke(CLOUD_ARCHIVE_GET_GAME_STORAGE);

    /// <summary>What each place has offered last, for a tool that tests the game from outside.</summary>
    public Dictionary<string, string> m_OPSNodeDics { get; } = [];

    /// <summary>Notes what a place offers, and tells such a tool. Only developers have one.</summary>
    public void _RefreshPoco(string node, IReadOnlyCollection<string> strAry)
    {
        if (!HelvoSDK.UTGetGameDebug()) return;
        if (strAry.Count > 0) m_OPSNodeDics[node] = string.Join(SdkTexts.ListSeparator, strAry);
        HelvoSDK.CallBack?.Invoke(HCode.EV_REFRESH_POCO, SdkTexts.None);
    }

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
