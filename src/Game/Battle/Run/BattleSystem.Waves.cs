/*
 * Carries a battle through its waves by moving Phase from Prepare to Fight, then to Won or Fallen,
 * and in the end to Settled. OnWavePrepare counts the wave up and opens the board, OnWaveFight
 * starts the spawning, and OnUpdate watches for the win. A won wave and a revive both pass through
 * OnWaveEnd, which either ends the level or saves and prepares the next wave. Waits are queued as
 * commands on BattleBehaviourManager, and the phase changes before each wait so that no other
 * outcome can slip in.
 */
namespace Gridhold;

/// <summary>The waves: prepared, fought, won or lost.</summary>
public sealed partial class BattleSystem
{
    /// <summary>
    /// Caps the interest alone; the fixed payment per wave comes on top.
    /// </summary>
    private const float MAX_INTEREST = 30f;
    private const int REVIVE_TOKENS = 25;

    /// <summary>Seconds without a living enemy, though some are still counted.</summary>
    private float emptyFieldTimer;

    /// <summary>The fight button. False while the board has no brick to fight with.</summary>
    public bool OnWaveFight()
    {
        // The opening battle keeps its own fighting flag and doesn't move Phase to Prepare, so it
        // has to branch off before the phase check.
        if (BattleData.IsOpening) return BattleSystemFirstGame.Instance.OnFight();
        if (Phase != BattlePhase.Prepare) return false;
        if (BattleGridControl.Instance.listBrickObject.Count == 0)
        {
            TipManager.Instance.OnTip(LocalizationUtility.GetLocalization("tip/tip_battle_no_weapon"));
            return false;
        }
        Phase = BattlePhase.Fight;
        // Time left over from the last wave would otherwise count toward this one's empty second.
        emptyFieldTimer = 0f;
        BattleData.isOnFight = true;
        BattleUtil.HideMergeGear();
        CameraManager.Instance.AlignCamToPos(BattleData.cameraPos);
        ModeBattleControl.OnOpen("fight");
        BattleGridControl.Instance.StartBattle();
        castManager.OnFightStart();
        enemySpawner.OnSetSpawnPoint(MapControl.Instance.LevelData.spawnPointData);
        enemySpawner.OnStartSpawn();
        BaseControl.Instance.OnWaveFightStart();
        FlowFieldControl.Instance.RefreshBaseNode();
        EventManager.TriggerEvent(EventNameModeBattle.EVENT_BATTLE_FIGHT_INIT_UI, new UIBattleFightArgs());
        RaiseBattleAction(BattleActionType.OnFight);
        PlayBGM(isFight: true);
        Log.Info("=== BattleSystem: 战斗开始 ===");
        TellStory(currentLevelAssetData.dictWaveFightSeqID, currentLevelAssetData.dictWaveFightPlotName);
        // Made at the first fight and reused until the battle ends. Without a prefab it stays null
        // and the fight starts all the same.
        if (!Alive(gearRangeHelperObj)) gearRangeHelperObj = gearRangeHelperPrefab?.Instantiate(Object);
        if (gearRangeHelperObj is not null) gearRangeHelperObj.Active = true;
        return true;
    }

    /// <summary>The base stands again, whole, and the lost wave is prepared once more.</summary>
    public void OnRevive()
    {
        // A second call does nothing, because the first has already led through OnWaveEnd to
        // Prepare.
        if (Phase != BattlePhase.Fallen) return;
        BaseControl.Instance.BaseObject?.Revive();
        repeatedWave = BattleData.currentWave;
        // Both counts step back because OnWavePrepare adds one to each. After a fall in wave 5 of
        // 5 the count is 4 here, so OnWaveEnd doesn't take the level as won, and preparing makes
        // it 5 again.
        BattleData.currentWave.Value -= 1;
        BattleData.randomSpawnPointWave -= 1;
        BattleData.AddBattleToken(REVIVE_TOKENS);
        enemySpawner.OnStopSpawn();
        OnWaveEnd();
        AnalyticsControl.Instance.OnLogLevelRevive(BattleData.levelType, BattleData.chapterID, BattleData.levelID, BattleData.currentWave);
    }

    public void OnBattleWin()
    {
        Phase = BattlePhase.Settled;
        BattleData.isPassLevel = true;
        if (BattleData.chapterMode == ChapterMode.Normal && !EndSystem.IsBooked()) QueueStories();
        // The stories first: the settlement saves the player.
        EndSystem.Instance.OnOpen(new EndArgs { isWin = true });
    }

    /// <summary>A battle whose outcome is being decided can't be paused or left.</summary>
    public void OnPause()
    {
        if (Phase is BattlePhase.Fallen or BattlePhase.Settled) return;
        BattleBehaviourManager.Instance.SetPause(true);
        PopupManager.Instance.OnPopup(new PopupArgs { target = "popup_battle_pause" });
    }

    /// <summary>Nothing that still runs can change the outcome now.</summary>
    public void Settle()
    {
        Phase = BattlePhase.Settled;
        PopupManager.Instance.CloseByName("popup_battle_bio");
    }

    public void OnResume() => BattleHalt.Resume();

    protected override void OnUpdate()
    {
        ShowDamage();
        CheckSandboxWave();
        // The two calls above also run outside a fight and during a pause; the timer and the win
        // check don't.
        if (Phase != BattlePhase.Fight || BattleBehaviourManager.Instance.IsPaused) return;
        // Enemies can vanish without being killed, and a wave can be empty.
        emptyFieldTimer = UnitSystem.Instance.GetCurrentEnemyCount() > 0 ? 0f : emptyFieldTimer + GameTime.Delta;
        CheckWaveWon();
    }

    private void OnWavePrepare()
    {
        Phase = BattlePhase.Prepare;
        BattleData.isOnFight = false;
        BattleData.randomSpawnPointWave += 1;
        BattleData.currentWave.Value += 1;
        BattleData.refreshCountPerWave = 0;
        BattleData.enemyCount.Value = 0;
        BattleData.battleWaveExpandCount.Value = 0;
        BattleData.battleWaveRefreshCount.Value = 0;
        if (BattleData.currentWave > 1)
        {
            // Interest is earned on the payment per wave, not on the tokens held. With 100 per
            // wave, a rate of 0.25 adds 25 for 125 in all, while 0.5 would add 50, is cut to 30
            // and gives 130.
            float interest = MathF.Ceiling(BattleData.battleTokenInterest * BattleData.battleTokenPerWave);
            BattleData.AddBattleToken(BattleData.battleTokenPerWave + (int)MathF.Min(interest, MAX_INTEREST));
        }
        BattleGridControl.Instance.EndBattle();
        CameraManager.Instance.OnMerge(static () => EventManager.TriggerEvent(EventNameAction.EVENT_ON_MERGEVIEW_REFRESH));
        ModeBattleControl.OnOpen("merge");
        BaseControl.Instance.OnWavePrepare();
        BattleGridControl.Instance.InitInitialGearMerge();
        // The page puts the last wave's offers away before the new ones come.
        EventManager.TriggerEvent(EventNameModeBattle.EVENT_BATTLE_MERGE_REFRESH_UI, new UIBattleMergeArgs());
        OnRefreshBrick(true);
        RaiseBattleAction(BattleActionType.WaveStart);
        BattleData.OnBattlePreview(true);
        BattleData.UpdateChipPerRefresh();
        PlayBGM(isFight: false);
        Log.Info($"=== BattleSystem: 当前波次 {BattleData.currentWave.Value}/{BattleData.totalWave} ===");
        TellStory(currentLevelAssetData.dictWaveMergeSeqID, currentLevelAssetData.dictWaveMergePlotName);
    }

    private void CheckWaveWon()
    {
        // Until spawning is complete, an empty field only means that more enemies are to come.
        if (Phase != BattlePhase.Fight || !enemySpawner.isSpawnComplete) return;
        // A count of zero wins at once. With two still counted but none alive, the wave is won
        // after one second, so enemies that vanished can't hold it up.
        if (BattleData.enemyCount > 0 && emptyFieldTimer < 1f) return;
        CancelCast();
        OnWinWave();
    }

    private void OnWinWave()
    {
        // Leaving Fight first keeps the win from being queued twice and makes OnBaseFallen ignore
        // a fall during the second before OnWaveEnd.
        Phase = BattlePhase.Won;
        if (BaseControl.Instance.BaseObject is { } baseObject) baseObject.IsOutOfDanger = true;
        BattleGridControl.Instance.EndBattle();
        BattleSummonManage.Instance.OnCleanUpSummon();
        BattleBehaviourManager.Instance.AddBattleCommand(new C_WaitUnpaused(1f).OnCommandComplete(OnWaveEnd));
    }

    /// <summary>
    /// Reached from OnWinWave after its wait and from OnRevive directly. The revive hasn't cleaned
    /// up anything yet, so the clean-up here can't rely on what OnWinWave did.
    /// </summary>
    private void OnWaveEnd()
    {
        if (Alive(gearRangeHelperObj)) gearRangeHelperObj.Active = false;
        BattleData.isOnFight = false;
        RaiseBattleAction(BattleActionType.WaveEnd);
        BattleGridControl.Instance.EndBattle();
        launchManager.Clear();
        castManager.OnFightEnd();
        BattleActorScanSystem.Instance.CleanUp();
        if (BaseControl.Instance.BaseObject is { } baseObject) baseObject.IsOutOfDanger = false;
        if (BattleData.currentWave >= BattleData.totalWave)
        {
            OnBattleWin();
            return;
        }
        GameData.userData.userProgress.UnlockWave(BattleData.currentWave);
        // Saved before OnWavePrepare counts up and pays. A battle saved after wave 3 therefore
        // resumes by preparing wave 4, together with its income.
        BattleData.SaveUserBattleData();
        OnWavePrepare();
    }

    private void OnBaseFallen()
    {
        if (Phase != BattlePhase.Fight) return;
        // Stops the win check during the wait below, and is the one phase from which OnRevive goes
        // on.
        Phase = BattlePhase.Fallen;
        CancelCast();
        PopupManager.Instance.CloseByName("popup_battle_bio");
        BattleBehaviourManager.Instance.SetPause(true);
        BattleBehaviourManager.Instance.AddBattleCommand(new C_Wait<BattleBehaviourManager>(3f).OnCommandComplete(OnDecideRevive));
    }

    private void OnDecideRevive()
    {
        if (BattleData.reviveCount < 1)
        {
            Phase = BattlePhase.Settled;
            EndSystem.Instance.OnOpen(new EndArgs());
            return;
        }
        // The revive is used up when the popup opens; OnRevive doesn't touch this count.
        BattleData.reviveCount -= 1;
        PopupManager.Instance.OnPopup(new PopupArgs { target = "popup_battle_revive" });
    }

    /// <summary>What the first victory tells is told at home.</summary>
    private void QueueStories()
    {
        if (!string.IsNullOrEmpty(currentLevelAssetData.plotSeqID)) SequenceTaskSystem.Instance.AddPlotSeq(currentLevelAssetData.plotSeqID);
        if (!string.IsNullOrEmpty(currentLevelAssetData.plotName)) SequenceTaskSystem.Instance.AddPlot(currentLevelAssetData.plotName);
    }

    private void CancelCast()
    {
        if (BattleData.isOnCast) castManager.inputControl?.OnCloseSkillCast();
    }

    /// <summary>A call that explains something; once in a battle is enough.</summary>
    public static void TellOnce(string plot)
    {
        // Add returns false for a plot already in the set, which BattleStart empties.
        if (calls.Add(plot)) PlotSystem.Instance.OnTriggerPlot(plot, null);
    }

    /// <summary>What the wave has to tell.</summary>
    public static void TellStory(Dictionary<int, string> sequences, Dictionary<int, string> plots)
    {
        // A wave repeated after a revive stays silent. One that has both a sequence and a plot
        // starts the sequence first.
        if (BattleData.chapterMode != ChapterMode.Normal || BattleData.currentWave == repeatedWave) return;
        if (sequences.TryGetValue(BattleData.currentWave, out string? sequence)) PlotSequenceSystem.Instance.OnStartPlotSeq(sequence, null);
        if (plots.TryGetValue(BattleData.currentWave, out string? plot)) PlotSystem.Instance.OnTriggerPlot(plot, null);
    }
}
