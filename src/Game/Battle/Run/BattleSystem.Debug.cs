namespace Gridhold;

/// <summary>The developers' ways into a battle.</summary>
public sealed partial class BattleSystem
{
    public void OnDebugWaveEnd()
    {
        enemySpawner.OnStopSpawn();
        launchManager.Clear();
        OnWaveEnd();
    }

    public void OnDebugWaveJump(int targetWave)
    {
        BattleData.currentWave.Value = targetWave - 1;
        OnWavePrepare();
    }

    public void OnDebugSpawnEnemy() => enemySpawner.OnDebugSpawnEnemy();

    public async void OnSandboxLevelStart()
    {
        Clear();
        CameraManager.Instance.AlignCamToPos(BattleData.cameraPos);
        await BattleGridControl.Instance.Init();
        BattleData.InitBattleBaseData();
        await BaseControl.Instance.Init();
        RaiseAction(ActionType.LevelStart);
    }

    public void OnSandboxLevelEnd() => enemySpawner.OnStopSpawn();

    public void OnSandboxWaveBegin()
    {
        Log.Info("=== BattleSystem: 沙盒波段开始 ===");
        enemySpawner.OnSetSpawnPoint(MapControl.Instance.LevelData.spawnPointData);
        enemySpawner.OnStartSpawn();
        EventManager.StartListening<BattleActionArgs>(EventNameAction.EVENT_ON_BATTLE_ACTION, OnSandboxBattleAction);
    }

    public void OnSandboxWaveEnd()
    {
        Log.Info("=== BattleSystem: 沙盒波段测试结束 ===");
        enemySpawner.OnStopSpawn();
        EventManager.StopListening<BattleActionArgs>(EventNameAction.EVENT_ON_BATTLE_ACTION, OnSandboxBattleAction);
        RaiseBattleAction(BattleActionType.WaveEnd);
    }

    private void OnSandboxBattleAction(BattleActionArgs args)
    {
        if (args.battleAction != BattleActionType.EnemyKilled) return;
        BattleData.DecreaseEnemyCount();
        if (enemySpawner.isSpawnComplete && BattleData.enemyCount <= 0) OnSandboxWaveEnd();
    }
}
