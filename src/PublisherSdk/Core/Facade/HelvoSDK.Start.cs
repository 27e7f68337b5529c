namespace Gridhold.PublisherSdk;

/// <summary>How the SDK starts, and what it does when the player leaves and comes back.</summary>
public sealed partial class HelvoSDK
{
    /// <summary>Starts everything. The SDK stays when the game starts anew, so calling it again changes nothing.</summary>
    /// <param name="cloudKeys">Open the cloud archive. Empty where there is none.</param>
    public static void Init(string cloudKeys)
    {
        if (State.Instance.IsStarted) return;
        State.Instance.IsStarted = true;
        Create();
        HVUCallback.Instance.Init();
        StartServices();
        StartListening();
        HVUInvoke.Send(SDK_INIT, ("cloud_keys", cloudKeys), ("iap", HVOPStrategy.Instance.GetIaps()));
        ShowStartAd();
        GetInstance()!.StartRoutine(AskForConsent());
    }

    /// <summary>Makes the facade, for a game that wants to set something on it before the start.</summary>
    public static void Create()
    {
        if (GetInstance() is null) Assets.Get<Template>("helvo_sdk")!.Instantiate();
    }

    /// <summary>Each may use those before it.</summary>
    private static void StartServices()
    {
        HVOPStrategy.Instance.Init();
        HVUTime.Instance.Init();
        HVDDataMigration.Instance.StartDataMigration();
        HVOPersona.Instance.InitData();
        HVDEvent.Instance.Init();
        HVDUserAttributeMgr_New.Instance.Init();
        MistplayTimeTrackingAdjust.Instance.Init();
        Data.InitABTest();
        HVDeepLinkNew.Instance.Init();
        HVUText.Instance.Init();
        HVUIAP.Instance.Init();
        HVUTime.Instance.StartOnLineTime();
        After(0, HVOFirebaseMgr.Instance.Init);
    }

    /// <summary>What the native part tells by itself.</summary>
    private static void StartListening()
    {
        HVUCallback registry = HVUCallback.Instance;
        registry.AddListener(HCode.EV_KEY_HOME, static _ => OnLeave());
        registry.AddListener(HCode.EV_KEY_HOME_RESUME, static _ => HVUTime.Instance.StartOnLineTime());
        registry.AddListener(EV_AD_REVENUE, OnAdRevenue);
        registry.AddListener(EV_AD_REVENUE_EVENT, OnAdRevenueEvent);
        registry.AddListener(EV_AD_SHOW, OnAdShow);
        registry.AddListener(PUSH_ADD_NOTICE, OnPushOpened);
        registry.AddListener(EV_AIHELP_MSGCOUNT, OnHelpMessages);
        registry.AddListener(EV_CLOUD_ARCHIVE_QUERY_SUCCESS, OnStorageStatus);
        registry.AddListener(EV_CLOUD_ARCHIVE_LOGIN_SUCCESS, static _ => State.Instance.CloudLoginListener?.Invoke());
        // Whoever looks elsewhere may not come back.
        App.FocusLost += static () => Data.Save();
        // The system's own screen needs a moment to go.
        registry.AddListener(EV_RESUME_SPLASH, static _ => After(0.2, static () => AdNgsShow(LiveOpsNodes.Resume, null)));
    }

    private static void OnLeave()
    {
        MistplayTimeTrackingAdjust.Instance.OnPauseChanged();
        HVUTime.Instance.StopOnLineTime();
        Data.Save();
        HVDEvent.Instance.SendAllEvent();
    }
}
