namespace Gridhold;

/// <summary>The numbers that shape a battle.</summary>
public static class BattleFormula
{
    public static int GetInGameLevelExpNeeded(int level) => (int)(700f + (1400f * MathF.Log10(level)));

    public static int GetMaxInGameLevel() => 999;

    /// <summary>A unit's value at a level: slow to rise at first, the maximum at the last level.</summary>
    public static float GetUnitAttributeByLevel(Vector2 minmaxValue, int level, int maxLevel)
    {
        if (level <= 1 || maxLevel <= 1) return minmaxValue.X;
        float share = (level - 1f) / (maxLevel - 1f);
        return minmaxValue.X + ((minmaxValue.Y - minmaxValue.X) * MathF.Pow(share, 1.6f));
    }

    public static float GetBaseMaxHealth() => 1000f;

    public static float GetBaseMaxShield() => 500f;

    /// <summary>How many of an item one drop is worth in this level.</summary>
    public static int GetItemMultiplier(string itemKey) =>
        itemKey == "item_coin" ? (int)(((BattleData.levelID * 0.05f) + 1f) * 10f) : 1;

    /// <summary>Experience for a kill, by the race word in the unit's name.</summary>
    public static int GetEnemyExpByName(string unitName)
    {
        foreach ((string race, int exp) in ExpByRace)
        {
            if (unitName.Contains(race, StringComparison.Ordinal)) return exp;
        }
        Log.Error($"GetEnemyExpByName 单位种族错误: {unitName}");
        return 0;
    }

    public static int GetEnemyExp(string unitRace)
    {
        foreach ((string race, int exp) in ExpByRace)
        {
            if (unitRace == race) return exp / 10;
        }
        Log.Error($"GetEnemyNum 单位种族错误: {unitRace}");
        return 0;
    }

    public static int GetEnemyExpByMergeLevel(int level) => level switch { 2 => 2, 3 => 4, 4 => 8, 5 => 10, _ => 0 };

    /// <summary>What the shop offers in the first level, where players learn to merge. None: the roll stands.</summary>
    public static List<BattleBrickArgs>? GetCustomBattleBrickList()
    {
        if (!BattleData.IsFirstLevel) return null;
        return (BattleData.currentWave.Value, BattleData.refreshCountPerWave) switch
        {
            (1, 0) => [Gear("101_gatling"), Gear("201_drone"), Gear("102_missile")],
            (2, 0) => [Gear("101_gatling"), Gear("101_gatling"), Gear("101_gatling")],
            (2, 1) => [Drilling(), Gear("201_drone"), Drilling()],
            (5, 0) => [Gear("201_drone", 4), Gear("201_drone", 4)],
            _ => null,
        };
    }

    private static readonly (string Race, int Exp)[] ExpByRace =
    [
        ("zreep", 10), ("terrans", 10), ("strong", 10), ("iron", 40), ("nether", 40), ("ithari", 80), ("starion", 80),
    ];

    private static BattleBrickArgs Gear(string gearName, int level = 1) =>
        new() { gearName = gearName, level = level, gearType = GearType.Gear };

    private static BattleBrickArgs Drilling() => new() { gearName = "901_drilling", level = 1, gearType = GearType.BattleOnly };
}
