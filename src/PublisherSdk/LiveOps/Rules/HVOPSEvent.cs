namespace Gridhold.PublisherSdk;

/// <summary>After each event of the game: reports to attribution services, and changes of the player's record, that a rule asks for.</summary>
public sealed class HVOPSEvent : SdkService<HVOPSEvent>
{
    /// <summary>Whether a rule's condition also sees the values of the event.</summary>
    public const string TYPE_USER = "user", TYPE_EVENT = "event";

    /// <summary>Who hears of it; the last one is the SDK itself.</summary>
    public const string PLATFORM_ADJUST = "adjust", PLATFORM_ADJUST_PARAMS = "adjust_params", PLATFORM_FIREBASE = "firebase", PLATFORM_HELVOSDK = "helvosdk";

    public const string ONCE_KEY_PREFIX = "SHV_TendKey_", ONCE_DAY_KEY_PREFIX = "SHV_TendKey_Day_";

    /// <summary>Rules whose names begin so may have been sent by an older version, which didn't write it.</summary>
    private const string LegacyPrefix = "old_";

    public void TrackEvent(IReadOnlyDictionary<string, object> ht)
    {
        HVLog.SetStartAutoEvent(true);
        foreach (HVOAdjustModel rule in HVOPStrategy.Instance.GetEventList())
        {
            if (rule.TYPE.Length == 0 || rule.PLATFORM.Length == 0) continue;
            HVLog.ModePrefix = $"[{rule.ID}] ";
            string once = rule.ONCE.Trim();
            if (once is not (StrategyTexts.On or StrategyTexts.Off or StrategyTexts.Daily))
            {
                HVLog.Log_Warning("The rule ", rule.ID, " says neither once nor always: ", once);
                continue;
            }
            if (WasSent(rule.ID, once) || !CheckRuleType(rule.TYPE, rule.GetConditionDics(), ht)) continue;
            Remember(rule.ID, once);
            Carry(rule, ht);
        }
        HVLog.SetStartAutoEvent(false);
    }

    /// <summary>Takes over what a much older version has noted among the device's settings, so that nothing is sent twice.</summary>
    public void DataMigration()
    {
        HVStorage storage = HVStorage.Instance;
        foreach (HVOAdjustModel rule in HVOPStrategy.Instance.GetEventList())
        {
            string oldId = rule.ID.StartsWith(LegacyPrefix, StringComparison.Ordinal) ? rule.ID[LegacyPrefix.Length..] : rule.ID;
            bool wasSent = storage.GetInt(ONCE_KEY_PREFIX + rule.ID, 0) == 1 || storage.GetInt(ONCE_KEY_PREFIX + oldId, 0) == 1;
            int day = storage.GetInt(ONCE_DAY_KEY_PREFIX + rule.ID, 0);
            if (rule.ONCE == StrategyTexts.On && wasSent) HVDUserData.GetInstance().AddEventUploadOnce(ONCE_KEY_PREFIX + rule.ID, 1);
            if (rule.ONCE == StrategyTexts.Daily && day != 0) HVDUserData.GetInstance().AddEventUploadOnceDay(ONCE_DAY_KEY_PREFIX + rule.ID, day);
        }
    }

    /// <summary>Rules of tests and events read their conditions alike.</summary>
    internal static bool CheckRuleType(string type, IReadOnlyList<HVOMathModel> condition, IReadOnlyDictionary<string, object> ht) => type switch
    {
        TYPE_USER => HVOPSCondition.Instance.AnalyzingCondition(condition),
        TYPE_EVENT => HVOPSCondition.Instance.AnalyzingCondition(condition, ht),
        _ => false,
    };

    private static bool WasSent(string id, string once)
    {
        HVDUserData user = HVDUserData.GetInstance();
        return once switch
        {
            StrategyTexts.On => user.m_EventUploadOnceDics.ContainsKey(ONCE_KEY_PREFIX + id)
                || (id.StartsWith(LegacyPrefix, StringComparison.Ordinal) && user.m_EventUploadOnceDics.ContainsKey(id[LegacyPrefix.Length..])),
            StrategyTexts.Daily => user.m_EventUploadOnceDayDics.GetValueOrDefault(ONCE_DAY_KEY_PREFIX + id) == HVUTime.Instance.GetCurrentDate(),
            _ => false,
        };
    }

    private static void Remember(string id, string once)
    {
        HVDUserData user = HVDUserData.GetInstance();
        if (once == StrategyTexts.On) user.AddEventUploadOnce(ONCE_KEY_PREFIX + id, 1);
        if (once == StrategyTexts.Daily) user.AddEventUploadOnceDay(ONCE_DAY_KEY_PREFIX + id, HVUTime.Instance.GetCurrentDate());
    }

    private static void Carry(HVOAdjustModel rule, IReadOnlyDictionary<string, object> ht)
    {
        HVLog.Log_Strategy(rule.ID, " is for ", rule.PLATFORM, " ", rule.ACTION);
        switch (rule.PLATFORM)
        {
            case PLATFORM_ADJUST when rule.TOKEN.Length > 0:
                HVDEvent.Instance.Enqueue(EnumEvent.ADJUST, rule.TOKEN, null);
                break;
            case PLATFORM_FIREBASE when rule.TOKEN.Length > 0:
                HVDEvent.Instance.Enqueue(EnumEvent.FIREBASE, rule.TOKEN, null);
                break;
            case PLATFORM_ADJUST_PARAMS when rule.TOKEN.Length > 0:
                SendAttributionParams(rule, ht);
                break;
            case PLATFORM_HELVOSDK:
                HVOPSUserPortrait.Instance.SetUserPortraitByFormat(rule.GetActionDics());
                break;
        }
    }

    /// <summary>The action `{level=u_lv_max}` names each parameter and where its value comes from. All must have one.</summary>
    private static void SendAttributionParams(HVOAdjustModel rule, IReadOnlyDictionary<string, object> ht)
    {
        var values = new Dictionary<string, object>();
        foreach (HVOMathModel atom in rule.GetActionDics())
        {
            string value = HVOPSCondition.Instance.GetConditionValue(atom.VALUE, ht);
            if (value.Length == 0)
            {
                HVLog.Log_Strategy("There is no value for ", atom.KEY, " in ", rule.ACTION);
                return;
            }
            // Of a name that comes twice the first value counts.
            values.TryAdd(atom.KEY, value);
        }
        if (values.Count == 0) return;
        if (HelvoSDK.UTGetGameDebug()) HVLog.Log_Strategy(rule.ID, " tells ", HVUInvoke.Instance.GetSortLayout(values));
        HVDEvent.Instance.Enqueue(EnumEvent.ADJUST_PARAMS, rule.TOKEN, values);
    }
}
