/*
 * Plays the opening battle outside the wave phases: BattleSystem calls Init at the start, OnFight
 * for the button and OnLeave at the end. The fight runs on two timers in OnUpdate, 24 seconds with
 * power and then 12 without, after which the base is struck down. It is over when the base dies,
 * or earlier when spawning is complete and no enemy is left. Either way OnFightOver halts the
 * battle, and the storyboard that follows leads out of the level. isFighting guards both the
 * button and the timers.
 */
namespace Gridhold;

/// <summary>
/// The opening battle: a full board, one fight that nothing can stand against until the guns go dark, and the story goes
/// on. It has no waves, no income and no save.
/// </summary>
public sealed class BattleSystemFirstGame : Singleton<BattleSystemFirstGame>
{
    /// <summary>
    /// Paths below the merge page; one that isn't found is passed over.
    /// </summary>
    private static readonly string[] hiddenParts =
    [
        "top", "footer/btn_preview", "footer/ad_gear", "footer/center/battle_base_health",
        "footer/bottom/action/expand", "footer/bottom/action/refresh",
    ];

    /// <summary>For how long the fortress has power. The base can't be hurt much longer than that.</summary>
    private const float POWER_SECONDS = 24f;

    /// <summary>Without power it falls, even if the guns have left hardly anyone to bring it down.</summary>
    private const float DARK_SECONDS = 12f;

    private static readonly Rgba darkness = Rgba.Parse("#4A4668");

    /// <summary>
    /// Holds only parts that HideParts itself switched off, so ShowParts can't reveal what was
    /// already hidden before.
    /// </summary>
    private readonly List<SceneObject> listHideObj = [];
    /// <summary>
    /// Blank until the end of OnFirstGameBattleStart. The stories of the fight and the closing
    /// sequence are read from it.
    /// </summary>
    private LevelAssetData currentLevelAssetData = new();
    private bool isFighting;
    private float powerLeft;
    private float darkLeft;

    public void Init()
    {
        listHideObj.Clear();
        OnFirstGameBattleStart().Forget();
    }

    /// <summary>The fight button.</summary>
    public bool OnFight()
    {
        // A second press is refused, so the spawning and the timers start once per fight.
        if (isFighting) return false;
        isFighting = true;
        powerLeft = POWER_SECONDS;
        darkLeft = DARK_SECONDS;
        BattleData.isOnFight = true;
        CameraManager.Instance.AlignCamToPos(BattleData.cameraPos);
        BattleEnemySpawner spawner = BattleSystem.Instance.enemySpawner;
        spawner.OnSetSpawnPoint(MapControl.Instance.LevelData.spawnPointData);
        spawner.OnStartFirstSpawn();
        BattleGridControl.Instance.StartBattle();
        BaseControl.Instance.OnWaveFightStart();
        BaseControl.Instance.OnAddBaseInvincible();
        FlowFieldControl.Instance.RefreshBaseNode();
        EventManager.TriggerEvent(
            EventNameAction.EVENT_ON_BATTLE_ACTION, new BattleActionArgs { battleAction = BattleActionType.OnFight });
        ShowParts();
        ModeBattleControl.OnCloseActive();
        AudioControl.Instance.PlayBGM("bgm_pvebattle_fight_002");
        BattleSystem.TellStory(currentLevelAssetData.dictWaveFightSeqID, currentLevelAssetData.dictWaveFightPlotName);
        return true;
    }

    /// <summary>The page belongs to the next battle, also if this one was left before its fight.</summary>
    public void OnLeave()
    {
        isFighting = false;
        // Already done if the fight has ended, but still needed when the player leaves earlier.
        EventManager.StopListening<BattleActionArgs>(EventNameAction.EVENT_ON_BATTLE_ACTION, OnBattleAction);
        ShowParts();
    }

    protected override void OnUpdate()
    {
        if (!isFighting || BattleBehaviourManager.Instance.IsPaused) return;
        // One timer runs at a time. In steps of half a second the power lasts 48 updates; the 48th
        // calls OnPowerOut, and the dark starts counting with the next one.
        if (powerLeft > 0f)
        {
            if ((powerLeft -= GameTime.Delta) <= 0f) OnPowerOut();
        }
        else if (darkLeft > 0f && (darkLeft -= GameTime.Delta) <= 0f)
        {
            BaseControl.Instance.OnDamageBase(float.MaxValue);
            // The blow may already have led to OnFightOver through PlayerDead. The check below
            // doesn't look at isFighting again and could end the fight twice.
            return;
        }
        // Players who hold out against everything have earned their story too.
        if (BattleSystem.Instance.enemySpawner.isSpawnComplete && UnitSystem.Instance.GetCurrentEnemyCount() == 0) OnFightOver();
    }

    /// <summary>One gun after the other falls silent, and what they have held off comes in.</summary>
    private static void OnPowerOut()
    {
        AudioControl.Instance.PlaySFX("sfx_base_shield_break");
        CameraManager.Instance.ShakeScreen(0.6f, 0.4f);
        float delay = 0f;
        // The delay grows before each call, so gun number n goes dark after 0.07 times n seconds.
        // With ten guns the last one falls at 0.7, and the clean-up below follows at 1.0, when
        // none is left to launch anything new.
        foreach (BattleBrickObject brick in BattleGridControl.Instance.listBrickObject.Values) Tween.Call(delay += 0.07f, () => GoDark(brick)).SetTarget(brick.Object);
        Tween.Call(delay + 0.3f, static () =>
        {
            BattleSystem.Instance.launchManager.Clear();
            BattleSummonManage.Instance.OnCleanUpSummon();
        }).SetTarget(BattleGridControl.Instance.Object);
        CameraManager.Instance.ResizeBattleCamera(CameraManager.DEFAULT_BATTLECAM_SIZE * 0.65f, 9f);
    }

    private static void GoDark(BattleBrickObject brick)
    {
        // Ends the fight for this brick alone, while the others keep firing until their turn.
        brick.EndBattle();
        foreach (SpriteRenderer part in brick.Object.GetComponentsInChildren<SpriteRenderer>()) part.TweenColor(darkness, 0.25f);
    }

    private async Task OnFirstGameBattleStart()
    {
        isFighting = false;
        EventManager.StartListening<BattleActionArgs>(EventNameAction.EVENT_ON_BATTLE_ACTION, OnBattleAction);
        BattleBehaviourManager.Instance.SetPause(false);
        BattleData.InitFirstGame();
        CameraManager.Instance.OnEnterBattle();
        BattleSystem.Instance.ShowClouds();
        await BattleGridControl.Instance.Init();
        await BaseControl.Instance.Init();
        EventManager.TriggerEvent(EventNameAction.EVENT_ON_ACTION, new ActionArgs { action = ActionType.LevelStart });
        BattleGridControl.Instance.InitFiretGridGear();
        BattleGearFunctionControl.Instance.OnInitBattle();
        BattleUtil.OnEnableInput();
        EventManager.TriggerEvent<UIBattleMergeArgs>(EventNameModeBattle.EVENT_BATTLE_MERGE_INIT_UI, null);
        ModeBattleControl.OnOpen("merge");
        // The page is looked up under the active mode, so it has to be opened first.
        HideParts();
        BaseControl.Instance.OnWavePrepare();
        // One fixed gear and no ad gear are offered; the refresh that fills the page in other
        // battles isn't used here.
        EventManager.TriggerEvent(EventNameModeBattle.EVENT_BATTLE_REFRESH_ITEM_UI, new UIBattleMergeArgs
        {
            listBrickArgs = [new BattleBrickArgs { gearName = "101_gatling_5_1", level = 5, gearType = GearType.GearBranch }],
            adGearName = "",
        });
        BattleUtil.HideMergeGear();
        EventManager.TriggerEvent(
            EventNameAction.EVENT_ON_BATTLE_ACTION, new BattleActionArgs { battleAction = BattleActionType.WaveStart });
        AudioControl.Instance.PlayBGM("bgm_pvebattle_prep_001");
        currentLevelAssetData = GameData.allLevel.dictLevelData[UtilityParse.GetLevelName(0, 0, LevelType.Normal)];
        // The empty dictionary means that preparation tells a sequence at most, whereas the fight
        // can also tell a plot.
        BattleSystem.TellStory(currentLevelAssetData.dictWaveMergeSeqID, []);
    }

    /// <summary>Nothing on the page may distract from the one thing to do.</summary>
    private void HideParts()
    {
        // Without the page the battle still goes on, only with all its parts visible.
        if (UIMain.Instance.groupMode.Find("ui_mode_battle/active/ui_mode_battle_merge") is not { } page)
        {
            Log.Error("没有找到 UIBattleMerge！");
            return;
        }
        foreach (string path in hiddenParts)
        {
            if (page.Find(path) is not { Active: true } part) continue;
            part.Active = false;
            listHideObj.Add(part);
        }
    }

    /// <summary>
    /// Runs at the start of the fight and again on leaving; the emptied list turns the second call
    /// into nothing. A part may have been destroyed in between, hence the check.
    /// </summary>
    private void ShowParts()
    {
        foreach (SceneObject part in listHideObj)
        {
            if (Alive(part)) part.Active = true;
        }
        listHideObj.Clear();
    }

    private void OnBattleAction(BattleActionArgs args)
    {
        if (args.battleAction == BattleActionType.PlayerDead) OnFightOver();
    }

    private void OnFightOver()
    {
        // The flag and the listener go first, so neither the timers nor a late PlayerDead can
        // queue the ending a second time during the three seconds.
        isFighting = false;
        EventManager.StopListening<BattleActionArgs>(EventNameAction.EVENT_ON_BATTLE_ACTION, OnBattleAction);
        BattleBehaviourManager.Instance.SetPause(true);
        BattleBehaviourManager.Instance.AddBattleCommand(new C_Wait<BattleBehaviourManager>(3f).OnCommandComplete(OnTellOpening));
    }

    private void OnTellOpening()
    {
        // Read before the storyboard opens, so the callback doesn't depend on what the field holds
        // later.
        string? next = currentLevelAssetData.plotSeqID;
        StoryboardSystem.Instance.OnOpen("storyboard_test", () =>
        {
            // Not earlier: whoever leaves before this point begins again, and shall not be welcomed twice.
            if (!string.IsNullOrEmpty(next)) SequenceTaskSystem.Instance.AddPlotSeq(next);
            LevelControl.OnQuitLevel(true);
            // Cleared before CompleteOpeningBattle is raised, so its listeners already find the
            // first game done.
            GameData.userData.userProgress.isFirstGame = false;
            EventManager.TriggerEvent(EventNameAction.EVENT_ON_ACTION, new ActionArgs { action = ActionType.CompleteOpeningBattle });
        });
    }
}
