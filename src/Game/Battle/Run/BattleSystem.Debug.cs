namespace Gridhold;

/// <summary>The developers' ways into a battle.</summary>
public sealed partial class BattleSystem
{
    private bool isOnSandboxWave;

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
        int started = ++run;
        Clear();
        damageEntryNames.Clear();
        CameraManager.Instance.AlignCamToPos(BattleData.cameraPos);
        await BattleGridControl.Instance.Init();
        if (started != run) return;
        BattleData.InitBattleBaseData();
        await BaseControl.Instance.Init();
        if (started != run) return;
        RaiseAction(ActionType.LevelStart);
        // Enemies may come by hand, before any wave.
        BaseControl.Instance.OnWaveFightStart();
        BattleSummonManage.Instance.OnBattleStart();
    }

    public void OnSandboxLevelEnd()
    {
        isOnSandboxWave = false;
        enemySpawner.OnStopSpawn();
    }

    public void OnSandboxWaveBegin()
    {
        Log.Info("=== BattleSystem: 沙盒波段开始 ===");
        isOnSandboxWave = true;
        emptyFieldTimer = 0f;
        List<SpawnPointArgs> points = MapControl.Instance.LevelData.spawnPointData;
        enemySpawner.OnSetSpawnPoint(points);
        // The opening battle has no routes, and a dungeon has nobody but its boss.
        if (!points.Exists(static point => point.spawnPointType == SpawnPointRouteType.Main)) enemySpawner.OnStartFirstSpawn();
        else enemySpawner.OnStartSpawn();
    }

    public void OnSandboxWaveEnd()
    {
        Log.Info("=== BattleSystem: 沙盒波段测试结束 ===");
        OnSandboxLevelEnd();
        RaiseBattleAction(BattleActionType.WaveEnd);
        // The gear goes on, and so do those it calls.
        BattleSummonManage.Instance.OnBattleStart();
    }

    /// <summary>The field is looked at, not counted: enemies also come and go by hand.</summary>
    private void CheckSandboxWave()
    {
        if (!isOnSandboxWave || !enemySpawner.isSpawnComplete) return;
        emptyFieldTimer = UnitSystem.Instance.GetCurrentEnemyCount() > 0 ? 0f : emptyFieldTimer + GameTime.Delta;
        if (emptyFieldTimer >= 1f) OnSandboxWaveEnd();
    }
}
