/*
 * Opens a chosen level's field for the sandbox and runs single waves on it. Init fills the level
 * dropdown and opens the chosen level; OnSandboxLevel ends a running wave, loads the map and then
 * fills the wave dropdown. A wave started by OnSandboxWave lasts until StopWave, which the WaveEnd
 * action also calls. Map and kill zone load asynchronously, so each has a counter that newer calls
 * raise, and a load that finds its number outdated is dropped.
 */
namespace Gridhold;

/// <summary>Opens the field of any level in the sandbox, and sends any of its waves.</summary>
public sealed class SandboxBattleLevel : Singleton<SandboxBattleLevel>
{
    private const string FIRST_LEVEL = "level_normal_001_01";

    [Authored] private readonly Dropdown dropDownLevel = null!;
    [Authored] private readonly Dropdown dropDownWave = null!;

    private SceneObject? killZoneObj;
    /// <summary>
    /// The latest map load, awaited before another begins. OpenMap logs its exceptions and doesn't
    /// pass them on, so a failed map doesn't block the next pick.
    /// </summary>
    private Task mapTask = Task.CompletedTask;

    /// <summary>Counts what was asked for, so that what arrives late is not taken for the latest.</summary>
    private int levelRequest;
    private int killZoneRequest;

    public LevelAssetData selectedLevelArgs { get; private set; } = new();

    public bool isOnSandboxWave { get; private set; }

    public void Init()
    {
        OnFetchLevel();
        OnSandboxLevel();
    }

    public void OnFetchLevel()
    {
        dropDownLevel.Fill(GameData.allLevel.dictLevelData.Keys);
        // IndexOf gives -1 for a missing level, which Max turns into 0, the first entry.
        dropDownLevel.Value = Math.Max(0, dropDownLevel.Options.ToList().IndexOf(FIRST_LEVEL));
    }

    public async void OnSandboxLevel()
    {
        if (dropDownLevel.Chosen() is not { } levelName) return;
        int request = ++levelRequest;
        StopWave();
        UnitSystem.Instance.CleanUpBattleField();
        selectedLevelArgs = GameData.allLevel.dictLevelData[levelName];
        TakeLevel(selectedLevelArgs);
        MapControl.Instance.Clear();
        BattleSystem.Instance.OnSandboxLevelStart();
        // One map after the other, or two would lie there.
        await mapTask;
        // Picks made during a load wait above. If level A is loading and B (request 2) and C
        // (request 3) follow, B leaves here and only C opens its map.
        if (request != levelRequest) return;
        mapTask = OpenMap(selectedLevelArgs);
        await mapTask;
        // A newer pick or Leave came while this map was loading, so the map that has just arrived
        // is taken away again.
        if (request != levelRequest)
        {
            MapControl.Instance.Clear();
            return;
        }
        FlowFieldControl.Instance.RefreshBaseNode();
        OnFetchWave();
    }

    /// <summary>
    /// The entries start at 1 and keep their order, so the wave number is the dropdown's index plus
    /// 1.
    /// </summary>
    public void OnFetchWave() => dropDownWave.Fill(Enumerable.Range(1, selectedLevelArgs.totalWave).Select(static wave => $"Wave {wave}"));

    public void OnSandboxWave() => OnSandboxWave(selectedLevelArgs, dropDownWave.Value + 1);

    public void OnSandboxWave(LevelAssetData levelArgs, int wave)
    {
        if (isOnSandboxWave)
        {
            Log.Error("沙盒波段正在进行中，不能重复开启");
            return;
        }
        // Not awaited: the wave can begin before the zone's prefab has loaded.
        CreateKillZone();
        isOnSandboxWave = true;
        TakeLevel(levelArgs);
        // The only wave of the opening battle has the number 0.
        BattleData.currentWave.Value = BattleData.randomSpawnPointWave = levelArgs.chapterID == 0 ? 0 : wave;
        BattleData.OnBattlePreview(true);
        FlowFieldControl.Instance.RefreshBaseNode();
        BattleSystem.Instance.OnSandboxWaveBegin();
        // Removed before it is added, so that the handler isn't registered twice.
        EventManager.StopListening<BattleActionArgs>(EventNameAction.EVENT_ON_BATTLE_ACTION, OnBattleAction);
        EventManager.StartListening<BattleActionArgs>(EventNameAction.EVENT_ON_BATTLE_ACTION, OnBattleAction);
    }

    public void OnBattleAction(BattleActionArgs args)
    {
        if (args.battleAction == BattleActionType.WaveEnd) StopWave();
    }

    public void OnSandboxCreateKillZone() => CreateKillZone();

    public void OnSandboxRemoveKillZone() => RemoveKillZone();

    public async void CreateKillZone()
    {
        if (Alive(killZoneObj)) return;
        // Until the prefab arrives, killZoneObj is still empty and a second call gets past the
        // check above. The number lets only the latest call instantiate, or two zones would stand
        // there and one couldn't be removed.
        int request = ++killZoneRequest;
        Template? template = await GameAssets.GetPrefabAsync("sandbox_kill_zone");
        if (request == killZoneRequest) killZoneObj = template?.Instantiate();
    }

    public void RemoveKillZone()
    {
        // Also outdates a load still on its way, so that no zone appears after the removal.
        killZoneRequest++;
        if (Alive(killZoneObj)) killZoneObj.Destroy();
        killZoneObj = null;
    }

    /// <summary>Nothing goes on behind the home screen, nor arrives there.</summary>
    public void Leave()
    {
        levelRequest++;
        StopWave();
    }

    private void StopWave()
    {
        BattleSystem.Instance.OnSandboxLevelEnd();
        RemoveKillZone();
        isOnSandboxWave = false;
        EventManager.StopListening<BattleActionArgs>(EventNameAction.EVENT_ON_BATTLE_ACTION, OnBattleAction);
    }

    /// <summary>Also the opening battle's level is a plain one here.</summary>
    private static void TakeLevel(LevelAssetData levelArgs)
    {
        BattleData.InitLevelData(levelArgs, ChapterMode.Normal);
        BattleData.IsOpening = false;
    }

    private static async Task OpenMap(LevelAssetData levelArgs)
    {
        try
        {
            await MapControl.Instance.OpenLevel(levelArgs, false);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"=== SandboxBattleLevel: {levelArgs.levelName} doesn't open ===");
        }
    }
}
