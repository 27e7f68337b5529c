namespace Gridhold.PublisherSdk;

/// <summary>Tells what has changed about the player since it was last reported.</summary>
public sealed class HVDUserAttributeMgr_New : SdkService<HVDUserAttributeMgr_New>
{
    /// <summary>Seconds after which reports begin, even if the analytics never said that it is ready.</summary>
    private const double PATIENCE = 10;

    /// <summary>Of money and memory two decimals count.</summary>
    private readonly AttributeChanges changes =
        new(UserAttributes.Watched, static value => value is double number ? HVUtil.GetFloatBy2Decimal(number) : value);

    public bool m_IsReady { get; private set; }

    public void Init()
    {
        HVUCallback.Instance.AddListener(HInternalCode.EV_GA_EASPRO_INIT, _ => m_IsReady = true);
        HelvoSDK.After(PATIENCE, () => m_IsReady = true);
    }

    /// <summary>The changed fields by name; none before the analytics is ready.</summary>
    public Dictionary<string, object> GetUserAttribute() => m_IsReady ? changes.Take() : [];
}
