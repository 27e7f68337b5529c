/*
 * Works out the make-up of the current wave from BattleData, the map and the table of races:
 * shares, head counts, intervals, elites and the order of packs. BattleEnemySpawner asks it for
 * numbers while it plans, and for the crowd size on updates while it is spawning. Counts and
 * intervals depend on the row that Race finds, except on random routes, whose count ignores the
 * race. CheckIsRandomSpawnPointTrigged changes BattleData, so it must be called just once for each
 * decision.
 */
using System.Text;

namespace Gridhold;

/// <summary>What a wave consists of.</summary>
public static class BattleEnemySpawnerUtility
{
    /// <summary>The strong races send fewer, slower.</summary>
    private static readonly (string Race, float Count, float ShortInterval, float LongInterval)[] races =
    [
        ("zreep", 1f, 0.17f, 0.34f), ("terrans", 1f, 0.17f, 0.34f), ("strong", 1f, 0.17f, 0.34f),
        ("iron", 0.25f, 0.45f, 0.9f), ("nether", 0.25f, 0.45f, 0.9f),
        ("ithari", 0.125f, 0.7f, 1.4f), ("starion", 0.125f, 0.7f, 1.4f),
    ];

    /// <summary>The share of each ordinary enemy that the current wave may bring.</summary>
    public static Dictionary<string, float> GetEnemyWeightByWave()
    {
        int wave = BattleData.currentWave;
        List<(string Name, float Weight)> enemies = [];
        float sum = 0f;
        foreach (List<UnitArgs> units in BattleData.dictEnemy.Values)
        {
            foreach (UnitArgs unit in units)
            {
                // Each unit in dictEnemy needs an entry here, elites and bosses too, because the
                // lookup comes before the filter and throws on a missing name.
                int unlockWave = BattleData.dictEnemyUnlockWave[unit.unitName];
                if (unit.unitType is UnitType.PVE_Elite or UnitType.PVE_Boss || unlockWave > wave) continue;
                // The weight grows with each wave since the unlock: weight 10 with an increase of
                // 2, unlocked in wave 3, counts 14 in wave 5.
                float weight = unit.weight + (unit.weightIncrease * (wave - unlockWave));
                sum += weight;
                enemies.Add((unit.unitName, weight));
            }
        }
        var shares = new Dictionary<string, float>();
        var text = new StringBuilder($"=== BattleEnemySpawnerUtility 出怪权重 当前波次：{wave}，出怪权重：\n");
        foreach ((string name, float weight) in enemies)
        {
            // Weights of 14 and 6 become shares of 0.7 and 0.3. With no enemy unlocked the loop
            // doesn't run, so nothing is divided by zero and the result is empty.
            shares[name] = weight / sum;
            text.Append($"{name}: {shares[name]:P2}\n");
        }
        Log.Info(text.Append(" ===").ToString());
        return shares;
    }

    /// <summary>How many of each enemy the map itself sends in the current wave, often of another race.</summary>
    public static Dictionary<string, int> GetGuests() => MapControl.Instance.LevelData.spawnPointData
        .Where(static point => point.spawnPointType == SpawnPointRouteType.Fixed && point.unlockWaveID == BattleData.currentWave)
        .GroupBy(static point => point.unitName)
        .ToDictionary(static kind => kind.Key, static kind => kind.Sum(static point => point.unitNum));

    /// <summary>How many of each elite the current wave brings, its own and the map's.</summary>
    public static Dictionary<string, int> GetElites()
    {
        Dictionary<string, int> elites = GetGuests().Where(static guest => IsElite(guest.Key)).ToDictionary();
        if (!ChcekIsEliteWave()) return elites;
        // Adds to the map's elites instead of replacing them: if the map sends two of a, "a&b"
        // makes it three of a and one of b.
        foreach (string elite in BattleData.eliteName.Split('&')) elites[elite] = elites.GetValueOrDefault(elite) + 1;
        return elites;
    }

    /// <summary>The share of each enemy in the crowd of the current wave, with the map's guests but without elites.</summary>
    public static Dictionary<string, float> GetCrowd(Dictionary<string, float> weights)
    {
        if (weights.Count == 0) return weights;
        int wave = BattleData.currentWave;
        int usual = GetMainEnemyTotalNum(wave, BattleData.unitRace);
        // The side route counts only if the map has a point for it that is already unlocked, the
        // same condition by which the spawner takes such points.
        if (MapControl.Instance.LevelData.spawnPointData.Any(point => point.spawnPointType == SpawnPointRouteType.Sub && point.unlockWaveID <= wave))
        {
            usual += GetSubEnemyTotalNum(wave, BattleData.unitRace);
        }
        // Shares become head counts so that guests can be added as heads. With 80 usual enemies,
        // shares of 0.75 and 0.25 are 60 and 20; 20 guests of the second kind make it 60 and 40,
        // so the result is 0.6 and 0.4.
        Dictionary<string, float> crowd = weights.ToDictionary(static enemy => enemy.Key, enemy => enemy.Value * usual);
        foreach ((string guest, int count) in GetGuests())
        {
            if (!IsElite(guest)) crowd[guest] = crowd.GetValueOrDefault(guest) + count;
        }
        float total = crowd.Values.Sum();
        return crowd.ToDictionary(static enemy => enemy.Key, enemy => enemy.Value / total);
    }

    /// <summary>
    /// For a race with a count of 1 this gives 30 in wave 1 and 150 in wave 10.
    /// </summary>
    public static int GetMainEnemyTotalNum(int waveIndex, string unitRace) => Count(waveIndex, unitRace, 200f, 50f);

    public static int GetSubEnemyTotalNum(int waveIndex, string unitRace) => Count(waveIndex, unitRace, 100f, 25f);

    /// <summary>
    /// Gives 10 in wave 1 and 30 in wave 10, whatever the race.
    /// </summary>
    public static int GetRandomSpawnPointUnitNum(int waveIndex) => (int)((20f * MathF.Log10(waveIndex)) + 10f);

    public static float GetShortSpawnInterval() => Race(BattleData.unitRace, "GetShortSpawnInterval").ShortInterval;

    public static float GetLongSpawnInterval() => Race(BattleData.unitRace, "GetLongSpawnInterval").LongInterval;

    /// <summary>So many of the race keep a ship busy; with fewer on the field the next may come.</summary>
    public static int GetCrowdSize() => (int)(100f * Race(BattleData.unitRace, "GetCrowdSize").Count);

    public static bool ChcekIsBossWave() =>
        BattleData.currentWave == EventNameModeBattle.BATTLE_BOSS_WAVE && !string.IsNullOrEmpty(BattleData.bossName);

    public static bool ChcekIsEliteWave() =>
        EventNameModeBattle.BATTLE_ELITE_WAVE.Contains(BattleData.currentWave.Value) && !string.IsNullOrEmpty(BattleData.eliteName);

    public static string GetRandomEliteName() => RandomName(UnitType.PVE_Elite);

    public static string GetRandomBossName() => RandomName(UnitType.PVE_Boss);

    /// <summary>The longer no random route opened, the likelier one does. One that opens starts the count again.</summary>
    public static bool CheckIsRandomSpawnPointTrigged()
    {
        // Each wave on the counter adds 15 percent: none at 0, 45 percent at 3, and above 100
        // percent from 7 on.
        float chance = BattleData.randomSpawnPointWave * 0.15f;
        bool isTriggered = Rng.Rules.Value() < chance;
        Log.Info($"=== BattleEnemySpawner: 随机路线{(isTriggered ? "" : "未")}触发，当前概率：{chance:P2} ===");
        if (isTriggered) BattleData.randomSpawnPointWave = 0;
        return isTriggered;
    }

    /// <summary>The same names in runs of one kind, so that the main route comes in packs.</summary>
    public static string[] GroupSpawnEnemy(string[] enemyArray)
    {
        // First the names are counted by kind, so the order of the input matters only for the
        // order of this list.
        List<(string Name, int Left)> kinds = [];
        foreach (string name in enemyArray)
        {
            int at = kinds.FindIndex(kind => kind.Name == name);
            if (at < 0) kinds.Add((name, 1));
            else kinds[at] = (name, kinds[at].Left + 1);
        }
        List<(string Name, int Count)> runs = [];
        while (kinds.Count > 0)
        {
            // Each kind left has the same chance, however many of it remain.
            int at = Rng.Rules.Range(0, kinds.Count);
            (string name, int left) = kinds[at];
            // A run has 20 to 50 enemies, or fewer when the kind runs out: 60 of a kind may become
            // 45 and 15. At least one is taken each time, so the loop ends.
            int count = Math.Min(Rng.Rules.Range(20, 51), left);
            runs.Add((name, count));
            if (left == count) kinds.RemoveAt(at);
            else kinds[at] = (name, left - count);
        }
        // An empty input has no first run to keep in front.
        if (runs.Count == 0) return [];
        // The first run stays in front, as the wave's opening.
        (string Name, int Count)[] others = [.. runs.Skip(1)];
        // Runs of one kind may end up side by side and then look like one longer pack.
        Rng.Rules.Shuffle(others);
        runs = [runs[0], .. others];
        var text = new StringBuilder($"主线分组完成，共{runs.Count}组：\n");
        for (int i = 0; i < runs.Count; i++) text.Append($"第{i + 1}组：{runs[i].Count}个 {runs[i].Name}\n");
        Log.Info(text.ToString());
        return [.. runs.SelectMany(static run => Enumerable.Repeat(run.Name, run.Count))];
    }

    /// <summary>
    /// The number grows with the logarithm of the wave, so late waves add ever fewer, and the cast
    /// drops the fraction: a race with a count of 0.25 gets 0.25 * 250 * 0.6 = 37.5, thus 37, on
    /// the main route of wave 10. Waves must start at 1, as the logarithm of 0 is no usable number.
    /// </summary>
    private static int Count(int waveIndex, string unitRace, float growth, float start) =>
        (int)(Race(unitRace, "GetEnemyNum").Count * ((growth * MathF.Log10(waveIndex)) + start) * 0.6);

    /// <summary>
    /// A name missing from the table isn't an elite, so GetCrowd counts it among the crowd.
    /// </summary>
    private static bool IsElite(string unit) => GameData.AllUnit.TryGetValue(unit, out UnitArgs? row) && row.unitType == UnitType.PVE_Elite;

    /// <summary>
    /// Gives an empty name when there is no unit of the type. As eliteName or bossName, an empty
    /// name switches the elite or boss wave off.
    /// </summary>
    private static string RandomName(UnitType unitType) =>
        BattleData.dictEnemy.TryGetValue(unitType, out List<UnitArgs>? units) && units.Count > 0 ? Rng.Rules.Pick(units).unitName : "";

    /// <summary>
    /// An unknown race is logged and gets zeros: no enemies on the main and side routes, no
    /// intervals and a crowd size of 0.
    /// </summary>
    private static (string Race, float Count, float ShortInterval, float LongInterval) Race(string unitRace, string asker)
    {
        foreach (var race in races)
        {
            if (race.Race == unitRace) return race;
        }
        Log.Error($"{asker} 单位种族错误: {unitRace}");
        return default;
    }
}
