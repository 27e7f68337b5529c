namespace Gridhold;

/// <summary>Plans the enemies of a wave when its fight starts, and sends them along the map's routes.</summary>
public sealed partial class BattleEnemySpawner : BattleBehaviour
{
    private const float SPREAD = 0.05f;
    private const float ELITE_INTERVAL = 1f;

    /// <summary>How much faster enemies follow each other while the field is nearly empty.</summary>
    private const float HURRY = 3f;

    private readonly List<SpawnPointArgs> listMainSpawnPoint = [];
    private readonly List<SpawnPointArgs> listSubSpawnPoint = [];
    private readonly List<SpawnPointArgs> listRandomSpawnPoint = [];
    private readonly List<SpawnPointArgs> listFixedSpawnPoint = [];
    private readonly List<SpawnPointArgs> listBossSpawnPoint = [];
    private readonly List<SpawnRoute> routes = [];
    private readonly List<Vector2> listBubblePointPos = [];
    private bool isSpawning;
    private int currentTotalEnemyIndex;
    private int totalEnemyNum;

    /// <summary>Every planned enemy of the wave is out.</summary>
    public bool isSpawnComplete { get; private set; }

    public bool IsSpawnComplete() => isSpawnComplete;

    /// <summary>Takes those points of the map that the current wave uses.</summary>
    public void OnSetSpawnPoint(List<SpawnPointArgs> listSpawnPointArgs)
    {
        int wave = BattleData.currentWave;
        Take(listMainSpawnPoint, SpawnPointRouteType.Main);
        Take(listSubSpawnPoint, SpawnPointRouteType.Sub);
        Take(listRandomSpawnPoint, SpawnPointRouteType.Random);
        Take(listBossSpawnPoint, SpawnPointRouteType.Boss);
        listFixedSpawnPoint.Clear();
        foreach (SpawnPointArgs point in listSpawnPointArgs)
        {
            if (point.spawnPointType == SpawnPointRouteType.Fixed && point.unlockWaveID == wave) listFixedSpawnPoint.Add(point);
        }

        void Take(List<SpawnPointArgs> points, SpawnPointRouteType type)
        {
            points.Clear();
            foreach (SpawnPointArgs point in listSpawnPointArgs)
            {
                if (point.spawnPointType == type && point.unlockWaveID <= wave) points.Add(point);
            }
        }
    }

    public void OnStartSpawn()
    {
        Begin();
        List<string> names = [];
        Dictionary<string, float> weights = BattleData.uibattlePreviewArgs.Value.dictEnemyWeight;
        int wave = BattleData.currentWave;
        PlanMain(wave, weights, names);
        PlanSub(wave, weights, names);
        PlanFixed();
        PlanRandom(wave, weights, names);
        PlanBoss(names);
        PlanElites(names);
        BattleData.IncreaseEnemyCount(totalEnemyNum);
        Log.Info($"=== BattleEnemySpawner: 当前波段 {wave} ===");
        Log.Info($"=== BattleEnemySpawner: 总出怪数量 {totalEnemyNum} ===");
        BioSystem.Instance.OnCheckNewUnit(names);
        isSpawning = true;
    }

    /// <summary>The opening battle brings nothing but its fixed enemies, as fast as they can come.</summary>
    public void OnStartFirstSpawn()
    {
        Begin();
        foreach (SpawnPointArgs point in listFixedSpawnPoint) Add(Copies(point), point, 0f, point.delay);
        isSpawning = true;
    }

    public void OnStopSpawn() => isSpawning = false;

    /// <summary>One more enemy on each route, for developers.</summary>
    public void OnDebugSpawnEnemy()
    {
        foreach (SpawnRoute route in routes)
        {
            if (route.Names.Length > 0) SpawnEnemy(Rng.Rules.Pick(route.Names), route.NextPoint(), SPREAD, true);
        }
    }

    public override void BattleUpdate()
    {
        if (!isSpawning) return;
        if (isSpawnComplete)
        {
            isSpawning = false;
            return;
        }
        // Nobody waits for the next group once the last is nearly beaten.
        float pace = UnitSystem.Instance.GetCurrentEnemyCount() < BattleEnemySpawnerUtility.GetCrowdSize() ? HURRY : 1f;
        for (int i = 0; i < routes.Count; i++)
        {
            SpawnRoute route = routes[i];
            if (!route.IsDue(GameTime.Delta, pace)) continue;
            SpawnEnemy(route.TakeNext(), route.NextPoint(), route.Spread, false);
            currentTotalEnemyIndex++;
        }
        isSpawnComplete = currentTotalEnemyIndex >= totalEnemyNum;
        if (isSpawnComplete) Log.Info("=== BattleEnemySpawner: 波段出怪完成 ===");
    }

    private void Begin()
    {
        isSpawnComplete = false;
        currentTotalEnemyIndex = totalEnemyNum = 0;
        routes.Clear();
        listBubblePointPos.Clear();
    }

    private void SpawnEnemy(string enemyName, SpawnPointArgs point, float offsetRange, bool isIncrementEnemyCount)
    {
        var position = new Vector2(point.posX, point.posY);
        GenerateBubblePoint(position);
        position += Rng.Rules.InsideCircle() * offsetRange;
        try
        {
            if (UnitSystem.Instance.CreateUnit(enemyName, position, BattleData.CurrentUnitLevel, true, "", isIncrementEnemyCount) is not null) return;
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"=== BattleEnemySpawner: {enemyName} can't come ===");
        }
        // It must not keep the wave open.
        if (!isIncrementEnemyCount) BattleData.DecreaseEnemyCount();
    }

    /// <summary>Points to where enemies come from, once for each place and wave.</summary>
    private void GenerateBubblePoint(Vector2 position)
    {
        if (BattleData.IsOpening || listBubblePointPos.Contains(position)) return;
        BubbleSystem.Instance.CreateIndicatorBubble(position, Vector2.Zero);
        listBubblePointPos.Add(position);
    }
}
