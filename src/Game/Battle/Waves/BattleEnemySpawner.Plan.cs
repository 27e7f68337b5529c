/*
 * Turns the enemy shares of the wave and the map's spawn points into entries of routes.
 * OnStartSpawn calls Begin first, which empties routes and the counters, and then the Plan
 * methods, handing one list of names through those that add to it. Each Plan method builds an
 * array of enemy names and gives it to Add, which stores the route and raises totalEnemyNum.
 * BattleUpdate later takes the enemies out of the routes and ends the wave's spawning when it has
 * sent totalEnemyNum of them.
 */
namespace Gridhold;

/// <summary>The plan of a wave, route by route.</summary>
public sealed partial class BattleEnemySpawner
{
    /// <summary>
    /// Names in the order in which a route sends them: each enemy by its share, what rounding leaves open filled with the
    /// first. The names of those that got a place of their own join the wave's list.
    /// </summary>
    public static string[] GenerateEnemyList(
        int totalCount, Dictionary<string, float> dictEnemyWeight, List<string> listEnemyNameOfThisWave, bool isGroupSpawn)
    {
        // Without shares there is no first enemy to fill up with, and First below would throw.
        if (totalCount <= 0 || dictEnemyWeight.Count == 0) return [];
        var enemies = new string[totalCount];
        int filled = 0;
        foreach ((string name, float share) in dictEnemyWeight)
        {
            // Rounding can overshoot, so the count is capped by the places left. With 3 places and
            // two shares of 0.5, 1.5 rounds to 2 for the first and the second gets 1 instead of 2.
            int count = Math.Min((int)MathF.Round(totalCount * share), totalCount - filled);
            if (count < 1) continue;
            enemies.AsSpan(filled, count).Fill(name);
            filled += count;
            if (!listEnemyNameOfThisWave.Contains(name)) listEnemyNameOfThisWave.Add(name);
        }
        // Rounding can also fall short: 5 places and two shares of 0.5 give 2 and 2, since Round
        // takes 2.5 to the even number, and the fifth place goes to the first enemy.
        enemies.AsSpan(filled).Fill(dictEnemyWeight.First().Key);
        if (isGroupSpawn) return BattleEnemySpawnerUtility.GroupSpawnEnemy(enemies);
        Rng.Rules.Shuffle(enemies);
        return enemies;
    }

    /// <summary>
    /// The main route comes in packs, hence the grouped list. A map without a main point logs an
    /// error and plans nothing here.
    /// </summary>
    private void PlanMain(int wave, Dictionary<string, float> weights, List<string> names)
    {
        if (!HasPoint(listMainSpawnPoint, "main")) return;
        int count = BattleEnemySpawnerUtility.GetMainEnemyTotalNum(wave, BattleData.unitRace);
        string[] enemies = GenerateEnemyList(count, weights, names, true);
        LogEnemyInfo(enemies, "主路线");
        Add(enemies, listMainSpawnPoint, BattleEnemySpawnerUtility.GetShortSpawnInterval(), 0f, SPREAD, true);
    }

    private void PlanSub(int wave, Dictionary<string, float> weights, List<string> names)
    {
        // A wave may do without a side route, so this is logged as information and not as an
        // error.
        if (listSubSpawnPoint.Count == 0)
        {
            Log.Info("=== BattleEnemySpawner: 当前波段没有辅路线 ===");
            return;
        }
        int count = BattleEnemySpawnerUtility.GetSubEnemyTotalNum(wave, BattleData.unitRace);
        string[] enemies = GenerateEnemyList(count, weights, names, false);
        LogEnemyInfo(enemies, "辅路线");
        Add(enemies, listSubSpawnPoint, BattleEnemySpawnerUtility.GetLongSpawnInterval(), 0f, SPREAD, true);
    }

    /// <summary>
    /// Names and numbers come from the map and not from the shares, and each point becomes a route
    /// of its own with its own delay. The names don't join the list for BioSystem.
    /// </summary>
    private void PlanFixed()
    {
        if (listFixedSpawnPoint.Count == 0) Log.Info("=== BattleEnemySpawner: 当前波段没有固定路线 ===");
        for (int i = 0; i < listFixedSpawnPoint.Count; i++)
        {
            SpawnPointArgs point = listFixedSpawnPoint[i];
            string[] enemies = Copies(point);
            LogEnemyInfo(enemies, $"固定路线 {i + 1}");
            Add(enemies, point, GetSpawnInterval(point.spawnFrequency), point.delay);
        }
    }

    private void PlanRandom(int wave, Dictionary<string, float> weights, List<string> names)
    {
        if (listRandomSpawnPoint.Count == 0) Log.Info("=== BattleEnemySpawner: 当前波段没有随机路线 ===");
        for (int i = 0; i < listRandomSpawnPoint.Count; i++)
        {
            // Each point rolls for itself, but a hit sets the counter behind the chance to 0, so
            // the points after it in this loop roll against a chance of 0.
            if (!BattleEnemySpawnerUtility.CheckIsRandomSpawnPointTrigged()) continue;
            SpawnPointArgs point = listRandomSpawnPoint[i];
            int count = BattleEnemySpawnerUtility.GetRandomSpawnPointUnitNum(wave);
            string[] enemies = GenerateEnemyList(count, weights, names, false);
            LogEnemyInfo(enemies, $"随机路线 {i + 1}");
            // The start is delayed by a random 1 to 5 seconds; the point's own delay isn't used.
            Add(enemies, [point], GetSpawnInterval(point.spawnFrequency), Rng.Rules.Range(1f, 5f), SPREAD, true);
        }
    }

    private void PlanBoss(List<string> names)
    {
        // The wave is tested first, so that a missing boss point is reported only when a boss is
        // due.
        if (!BattleEnemySpawnerUtility.ChcekIsBossWave() || !HasPoint(listBossSpawnPoint, "boss")) return;
        SpawnPointArgs point = Rng.Rules.Pick(listBossSpawnPoint);
        names.Add(BattleData.bossName);
        // With an interval of 0 only the point's delay holds the boss back, and with a spread of 0
        // it appears exactly on the point.
        Add([BattleData.bossName], [point], 0f, point.delay, 0f, false);
    }

    private void PlanElites(List<string> names)
    {
        if (!BattleEnemySpawnerUtility.ChcekIsEliteWave() || !HasPoint(listMainSpawnPoint, "main")) return;
        // Several elites can share the string: "a&b" sends a and then b. The wave check above has
        // ruled out an empty string.
        string[] elites = BattleData.eliteName.Split('&');
        names.AddRange(elites);
        Add(elites, listMainSpawnPoint, ELITE_INTERVAL, 0f, 0f, false);
    }

    private void Add(string[] enemies, SpawnPointArgs point, float interval, float delay) =>
        Add(enemies, [point], interval, delay, SPREAD, false);

    private void Add(string[] enemies, IReadOnlyList<SpawnPointArgs> points, float interval, float delay, float spread, bool hurries)
    {
        // A route and its share of totalEnemyNum must be added together: if the total were higher
        // than what the routes hold, isSpawnComplete would never become true.
        if (enemies.Length == 0) return;
        routes.Add(new SpawnRoute(enemies, points, interval, delay, spread, hurries));
        totalEnemyNum += enemies.Length;
    }

    private static bool HasPoint(List<SpawnPointArgs> points, string route)
    {
        if (points.Count == 0) Log.Error($"=== BattleEnemySpawner: the map has no {route} point for wave {BattleData.currentWave.Value} ===");
        return points.Count > 0;
    }

    private static string[] Copies(SpawnPointArgs point)
    {
        var enemies = new string[point.unitNum];
        Array.Fill(enemies, point.unitName);
        return enemies;
    }

    /// <summary>
    /// Any other frequency means no wait. Such a route still sends one enemy per BattleUpdate,
    /// because each route is asked only once there.
    /// </summary>
    private static float GetSpawnInterval(SpawnFrequencyType frequency) => frequency switch
    {
        SpawnFrequencyType.ShortInterval => BattleEnemySpawnerUtility.GetShortSpawnInterval(),
        SpawnFrequencyType.LongInterval => BattleEnemySpawnerUtility.GetLongSpawnInterval(),
        _ => 0f,
    };

    private static void LogEnemyInfo(string[] enemyList, string routeName)
    {
        if (enemyList.Length == 0)
        {
            Log.Info($"=== {routeName} 无敌人 ===");
            return;
        }
        IEnumerable<string> kinds = enemyList.GroupBy(static name => name).Select(static kind => $"敌人类型: {kind.Key} 数量: {kind.Count()}");
        Log.Info($"=== {routeName} 总出怪数量: {enemyList.Length}\n{string.Join('\n', kinds)}");
    }
}
