/*
 * Runs the start as a chain of awaited steps: OnPreset, UIMain's Init, OnSetupBasic, OnSetupAuth
 * and, only if that returns true, OnSetupGameSystem. Init is the way in and catches what a step
 * throws. Progress goes out as events that UILanding draws, rising from 0.1 to 1, and a last event
 * closes that page. Components are put on scene objects with bracketed names, and later steps
 * reach many of them through Instance, so a step may use only what an earlier one has added.
 */
namespace Gridhold;

/// <summary>
/// Starts the game, step by step: what is heard and touched, the tables, the player's record, the battle's machinery and
/// the systems of the long game. Short pauses between the steps let the loading page draw.
/// </summary>
public sealed partial class InitManager : Singleton<InitManager>
{
    /// <summary>
    /// Seconds of real time. It is as long as UILanding's StepSeconds, so one pause gives the bar
    /// time for about one step.
    /// </summary>
    public const float waitTime = 0.05f;

    /// <summary>The network was too slow for the start.</summary>
    public bool isTimeOut;

    /// <summary>
    /// Nobody can await an async void method, so the steps' exceptions have to be caught in here;
    /// no caller would see them.
    /// </summary>
    public async void Init()
    {
        try
        {
            OnPreset();
            await UIMain.Instance.Init();
            await OnSetupBasic();
            // On false the start ends quietly: no systems are added, and the event that closes the
            // loading page isn't sent.
            if (await OnSetupAuth()) await OnSetupGameSystem();
        }
        catch (Exception exception) when (Alive(this))
        {
            Log.Exception(exception, "=== InitManager: the start can't go on ===");
            // MessageManager is the first thing OnPreset adds, so it is there when a later step
            // fails. The way on is a restart of the whole game, not another try at the failed
            // step.
            MessageManager.Instance.OnStartFailed(static () => Game.Instance.Restart());
        }
    }

    private static Task Wait(float seconds = waitTime) => Delay.Real(seconds);

    /// <summary>
    /// Progress is a fraction from 0 to 1. The hint has to be asked for each time: an event sent
    /// without the flag hides it again.
    /// </summary>
    private static void OnSendLoadingEvent(float progress, bool isShowHintText = false) => EventManager.TriggerEvent(
        EventNameLanding.EVENT_LOADING_REFRESH_UI, new LandingUIArgs { currentProgress = progress, isShowHintText = isShowHintText });

    private static void OnPreset()
    {
        // First of all: whatever goes wrong from here on has to be told.
        Add<MessageManager>("[Message]").Init();
        Add<DynamicControl>("[Dynamic]").Init();
        Add<AudioControl>("[Audio]").Init();
        // Both input components share one scene object, and only the battle's is started with Init
        // here.
        InputControl input = Add<InputControl>("[Input]");
        input.AddComponent<BattleInputControl>().Init();
        Add<VFXControl>("[VFX]").Init();
        Add<CameraManager>("[Cameras]");
        Add<HUD>("[HUD]");
    }

    private static async Task OnSetupBasic()
    {
        Log.Info("=== InitManager: 1.basic setup ===");
        await Wait();
        OnSendLoadingEvent(0.1f);
        Add<CSVLoader>("[CSVLoader]");
        await GameData.Init();
        TempData.Init();
        await Wait();

        var manager = new SceneObject("[Manager]");
        await manager.AddComponent<GameAssetsManager>().Init();
        OnSendLoadingEvent(0.15f);
        manager.AddComponent<TimeManager>().Init();
        manager.AddComponent<PopupManager>().Init();
        manager.AddComponent<TipManager>().Init();
        manager.AddComponent<TooltipManager>().Init();
        manager.AddComponent<BannerMsgManager>().Init();
        manager.AddComponent<CloudVersion>().Init();
        manager.AddComponent<PoolManager>().Init();
        manager.AddComponent<SettingManager>().Init();
        // Not started here. Login calls its Init once the cloud has said whether the user is new.
        manager.AddComponent<AnalyticsControl>();
        manager.AddComponent<TokenManager>().Init();
        HVUTime.Address = GameConfig.main.timeServiceUrl;
        HVRURLConfig.SetAddresses(GameConfig.main.rankingServiceUrl, GameConfig.main.rankingServiceUrlChina);
        // Offline development does without the SDK and the ranking, just as OnSetupAuth skips the
        // token and the login in that mode.
        if (GameConfig.main.productMode != ProductMode.DevOffline)
        {
            HelvoSDK.Init(cloudKeys: "");
            Add<RankingSDK>("[Ranking]").Init();
        }
        PlatformControlFactory.CreateHVAnalyticsControl(manager).Init();
        PlatformControlFactory.CreateAdsManager(manager).Init();
        PlatformControlFactory.CreateIAPControl(manager).Init();

        // BattleSystem is added to the same scene object, after the manager's own Init, and is
        // awaited before the map and the units are set up.
        BattleBehaviourManager battle = Add<BattleBehaviourManager>("[Battle]");
        battle.Init();
        await battle.AddComponent<BattleSystem>().Init();
        Add<MapControl>("[Map]").Init();
        Add<BattleActorScanSystem>("[Scan]").Init();
        await Add<BattleDropSystem>("[BattleDrop]").Init();
        await Add<UnitSystem>("[Unit]").Init();
        Add<ConstructSystem>("[Construct]").Init();
        Add<SandboxBattleSystem>("[DebugBattle]").Init();
        await Add<PawnBattleSystem>("[PawnBattle]").Init();
        Add<BubbleSystem>("[Bubble]").Init();
        Add<GameSaver>("[GameSaver]").Init();
    }

    private async Task OnSetupGameSystem()
    {
        Log.Info("=== InitManager: 4.start adding game system ===");
        await Wait();
        // The object may have gone during the wait. Such a start must neither add systems nor,
        // after the next check, start the game.
        if (!Alive(this)) return;
        OnSendLoadingEvent(0.7f);
        await AddSystems();
        if (!Alive(this)) return;

        await Wait();
        Log.Info("=== InitManager: done init ===");
        OnSendLoadingEvent(1f);
        Game.Instance.OnStartGame();
        // The game already runs behind the loading page for these 0.05 + 0.25 = 0.3 seconds, which
        // also let the bar reach 100% before the page fades.
        await Wait(waitTime + 0.25f);
        EventManager.TriggerEvent(EventNameLanding.EVENT_LOADING_CLOSE_UI, new LandingUIArgs());
        if (Alive(this)) IAPControl.Instance.OnSellersReady();
    }

    /// <summary>
    /// Gives the component a new scene object of its own and returns it, so that Init can be
    /// chained. It doesn't call Init itself.
    /// </summary>
    private static T Add<T>(string root) where T : Component, new() => new SceneObject(root).AddComponent<T>();
}
