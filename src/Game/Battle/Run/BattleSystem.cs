/*
 * Builds the battle's systems in Init and runs each level between BattleStart and BattleEnd. Init
 * must have finished before a start, because it fills the managers that the waves use. BattleStart
 * resets the state, picks the level data and lets the ship land; OnLanded then builds the board,
 * resumes or saves the battle, subscribes to the events and prepares the first wave. Each start
 * and end raises run, and code that resumes after an await compares its own number with it, so a
 * battle already left does nothing more. The opening battle goes to BattleSystemFirstGame instead.
 */
namespace Gridhold;

/// <summary>Runs a level: the landing, the waves with their two phases, and the end.</summary>
public sealed partial class BattleSystem : Singleton<BattleSystem>
{
    private SceneObject? cloudVFX;
    private Template? gearRangeHelperPrefab;
    /// <summary>
    /// Belongs to one battle: it is created under Object, so Clear destroys it with the other
    /// children, and BattleEnd drops the reference.
    /// </summary>
    private SceneObject? gearRangeHelperObj;
    private BattleAudio_Config_SO? battleAudioConfig;
    private LevelAssetData currentLevelAssetData = new();

    /// <summary>Counts battles, so that what waited in one can tell that it is over.</summary>
    private int run;

    /// <summary>The wave that a revive fights again; its stories have been told.</summary>
    private static int repeatedWave;

    /// <summary>What the crew has called out in this battle.</summary>
    private static readonly HashSet<string> calls = [];

    public BattleSkillManager skillManager { get; private set; } = null!;

    public BattleLaunchManager launchManager { get; set; } = null!;

    public ActiveSkillCastManager castManager { get; private set; } = null!;

    public BattleEnemySpawner enemySpawner { get; private set; } = null!;

    /// <summary>
    /// Each assignment tells the plot sequences that a moment has passed, even if the value stays
    /// the same.
    /// </summary>
    public BattlePhase Phase
    {
        get;
        private set
        {
            field = value;
            PlotSequenceSystem.Instance.OnMomentPassed();
        }
    }

    public async Task Init()
    {
        skillManager = AddComponent<BattleSkillManager>();
        launchManager = AddComponent<BattleLaunchManager>();
        launchManager.Init();
        AddComponent<BattleHitManage>();
        enemySpawner = AddComponent<BattleEnemySpawner>();
        castManager = AddComponent<ActiveSkillCastManager>();
        AddComponent<BattleGridControl>();
        AddComponent<BaseControl>();
        AddComponent<BattleGearFunctionControl>().Init();
        AddComponent<BattleSummonManage>();
        AddComponent<HitTriggerEffectSystem>();
        AddComponent<HitStatusEffectSystem>();
        AddComponent<HitRelaunchEffectSystem>();
        AddComponent<HitZoneEffectSystem>();
        AddComponent<HitAuraEffectSystem>();
        AddComponent<HitBattleEffectSystem>();
        AddComponent<SporeEffectSystem>();
        AddComponent<HitSurroundEffectSystem>();
        foreach (string page in (string[])["merge", "fight", "cast"]) await UIMain.Instance.CreateModeSubPage(page, "battle");
        // Loaded ahead so that OnWaveFight, which can't wait, is able to instantiate it at once.
        gearRangeHelperPrefab = await GameAssets.GetPrefabAsync("battlegear_rangehelper");
    }

    /// <summary>Starts the run of the level that was opened.</summary>
    public async Task BattleStart()
    {
        // If run was 4, this battle is number 5. Leaving it makes run 6, and whatever still waits
        // with 5 gives up.
        int started = ++run;
        // This and the set below are static and would otherwise carry over from the battle before.
        repeatedWave = -1;
        calls.Clear();
        Phase = BattlePhase.None;
        // The opening battle loads its own data and music. Phase stays at None here, which keeps
        // the win check in OnUpdate off.
        if (BattleData.IsOpening)
        {
            Object.GetOrAddComponent<BattleSystemFirstGame>().Init();
            UIBackgroundControl.OnHideUIBackground();
            return;
        }
        BattleBehaviourManager.Instance.SetPause(false);
        ChanceSystem.Instance.RefreshLuck();
        BattleData.Init();
        BattleData.InitDamageStats();
        damageEntryNames.Clear();
        CameraManager.Instance.OnEnterBattle();
        ShowClouds();
        string levelName = UtilityParse.GetLevelName(BattleData.chapterID, BattleData.levelID, BattleData.levelType);
        // Throws if the level has no entry, unlike the theme lookup below, whose failure only
        // costs the music. It has to be set before the landing, since OnLanded and the stories
        // read it.
        currentLevelAssetData = GameData.allLevel.dictLevelData[levelName];
        // The landing runs alongside the loading below, so the first wave may be prepared before
        // the music is known.
        BaseControl.Instance.OnAnimaBaseShipLanding(() => OnLanded(started).Forget());
        // Until the new config is here, PlayBGM has to find nothing rather than the last battle's
        // tracks.
        battleAudioConfig = null;
        if (GameData.AllTheme.TryGetValue(currentLevelAssetData.themeName, out ThemeData? theme))
        {
            BattleAudio_Config_SO? config = await GameAssets.GetScriptablesAsync<BattleAudio_Config_SO>(theme.audioConfigName);
            if (started != run) return;
            battleAudioConfig = config;
        }
        // Makes up for PlayBGM calls that stayed silent during the loading. The player may have
        // started the fight by then, hence isOnFight instead of a fixed value.
        PlayBGM(isFight: BattleData.isOnFight);
    }

    public void BattleEnd()
    {
        // Comes first, so that a landing or a loading still under way is void before anything is
        // torn down.
        run++;
        Phase = BattlePhase.None;
        if (BattleSystemFirstGame.Exists) BattleSystemFirstGame.Instance.OnLeave();
        // Otherwise a queued OnWaveEnd or OnDecideRevive could still run once the battle is gone.
        BattleBehaviourManager.Instance.AbortAllCommands();
        BattleData.isOnFight = false;
        Log.Info("unregister event");
        // Reached even if the battle ends before OnLanded has added these listeners.
        EventManager.StopListening<UnitSpawnEventArgs>(EventNameUnit.EVENT_UNIT_ON_SPAWN, HandleEnemySpawn);
        EventManager.StopListening<BattleActionArgs>(EventNameAction.EVENT_ON_BATTLE_ACTION, OnBattleAction);
        EventManager.TriggerEvent(EventNameModeBattle.EVENT_BATTLE_MERGE_ON_UNREGISTER_EVENT_UI, new UIBattleMergeArgs());
        EventManager.TriggerEvent(EventNameModeBattle.EVENT_BATTLE_FIGHT_ON_UNREGISTER_EVENT_UI, new UIBattleFightArgs());
        RaiseAction(ActionType.LevelEnd);
        ModeBattleControl.OnCloseActive();
        CameraManager.Instance.OnMerge(null);
        enemySpawner.OnStopSpawn();
        Clear();
        PopupManager.Instance.CloseByName("popup_battle_bio");
        launchManager.Clear();
        UnitSystem.Instance.OnBattleEnd();
        BattleSummonManage.Instance.OnCleanUpSummon();
        BattleUtil.OnDisableInput();
        CameraManager.Instance.OnEndBattle();
        if (Alive(cloudVFX)) VFXControl.Instance.StopLoopVFX(cloudVFX);
        cloudVFX = null;
        gearRangeHelperObj = null;
        Game.OnDefaultGameSpeed();
    }

    public void ShowClouds() => cloudVFX = VFXControl.Instance.OnCreateVFX(Vector2.Zero, "vfx_env_dyn_cloud");

    /// <summary>The ship stands: the board and the base are built, and the first wave is prepared.</summary>
    private async Task OnLanded(int started)
    {
        await BattleGridControl.Instance.Init();
        if (started != run) return;
        await BaseControl.Instance.Init();
        if (started != run) return;
        BattleGearFunctionControl.Instance.OnInitBattle();
        castManager.isFighting = false;
        BattleUtil.OnEnableInput();
        EventManager.TriggerEvent(EventNameModeBattle.EVENT_BATTLE_MERGE_ON_REGISTER_EVENT_UI, new UIBattleMergeArgs());
        EventManager.TriggerEvent(EventNameModeBattle.EVENT_BATTLE_FIGHT_ON_REGISTER_EVENT_UI, new UIBattleFightArgs());
        await Delay.Game(0.4);
        if (started != run) return;
        RaiseAction(ActionType.LevelStart);
        // A new battle is saved before its first wave is prepared, so a save exists even if the
        // player leaves during that wave.
        if (BattleData.IsResuming)
        {
            // The bricks first: their shields make room for the one that was saved.
            BattleGridControl.Instance.LoadUserBrickDataAndInit();
            BattleData.InitUserBattleDataBase();
        }
        else BattleData.SaveUserBattleData();
        GameData.userData.userStats.OnLevelStart();
        Log.Info("registered event");
        // Both listeners have to be in place before OnWavePrepare, which raises WaveStart; added
        // later, OnBattleAction would miss the first wave.
        EventManager.StartListening<UnitSpawnEventArgs>(EventNameUnit.EVENT_UNIT_ON_SPAWN, HandleEnemySpawn);
        EventManager.StartListening<BattleActionArgs>(EventNameAction.EVENT_ON_BATTLE_ACTION, OnBattleAction);
        EventManager.TriggerEvent(EventNameModeBattle.EVENT_BATTLE_MERGE_INIT_UI, new UIBattleMergeArgs());
        OnWavePrepare();
        int levelIndex = AllChapter.GetLevelIndex(currentLevelAssetData, BattleData.chapterID);
        Log.Info($"=== BattleSystem: 当前章节 {BattleData.chapterID} ， 当前关卡 {BattleData.levelID} ， 当前关卡索引 {levelIndex} ===");
        AnalyticsControl.Instance.OnLogLevelStart(
            BattleData.levelType, levelIndex, BattleData.chapterID, BattleData.levelID, BattleData.difficulty.ToString());
    }

    /// <summary>Takes away everything the battle put under its root.</summary>
    private void Clear() => Object.DestroyChildren();

    /// <summary>Plays the theme's music, if it has arrived.</summary>
    private void PlayBGM(bool isFight)
    {
        if (battleAudioConfig is not { } config) return;
        // A boss wave changes the music of the fight only; its preparation keeps the usual track.
        string track = !isFight ? config.prepareBGM : BattleEnemySpawnerUtility.ChcekIsBossWave() ? config.bossBGM : config.fightBGM;
        AudioControl.Instance.PlayBGM(track);
    }

    private static void RaiseAction(ActionType action) =>
        EventManager.TriggerEvent(EventNameAction.EVENT_ON_ACTION, new ActionArgs { action = action });

    private static void RaiseBattleAction(BattleActionType battleAction) =>
        EventManager.TriggerEvent(EventNameAction.EVENT_ON_BATTLE_ACTION, new BattleActionArgs { battleAction = battleAction });
}
