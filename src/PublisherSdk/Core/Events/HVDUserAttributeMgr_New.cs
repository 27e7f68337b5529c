namespace Gridhold.PublisherSdk;

/// <summary>Tells what has changed about the player since it was last reported.</summary>
public sealed class HVDUserAttributeMgr_New : SdkService<HVDUserAttributeMgr_New>
{
    /// <summary>Seconds after which reports begin, even if the analytics never said that it is ready.</summary>
    private const double PATIENCE = 10;

    /// <summary>What counts as reported at first: the values of a new player. The tendencies are always told once.</summary>
    private readonly Dictionary<string, object> reported = new()
    {
        ["u_tend_iap"] = -1000,
        ["u_tend_ad_video"] = -1000,
        ["u_tend_ad_ngs"] = -1000,
    };

    public bool m_IsReady { get; private set; }

    public void Init()
    {
        HVUCallback.Instance.AddListener(HInternalCode.EV_GA_EASPRO_INIT, _ => m_IsReady = true);
        HelvoSDK.After(PATIENCE, () => m_IsReady = true);
    }

    /// <summary>The changed fields by name; none before the analytics is ready.</summary>
    public Dictionary<string, object> GetUserAttribute()
    {
        Dictionary<string, object> changes = [];
        if (!m_IsReady) return changes;
        HVDUserData data = HVDUserData.GetInstance();
        foreach (string name in UserAttributes.Watched)
        {
            object value = UserAttributes.Read(data, name);
            object before = reported.GetValueOrDefault(name) ?? Zero(value);
            if (Shown(value).Equals(Shown(before))) continue;
            changes[name] = Shown(value);
            reported[name] = value;
        }
        return changes;
    }

    /// <summary>Of money and memory two decimals count.</summary>
    private static object Shown(object value) => value is double number ? HVUtil.GetFloatBy2Decimal(number) : value;

    private static object Zero(object like) => like switch
    {
        string => SdkTexts.None,
        double => 0d,
        _ => 0,
    };
}
