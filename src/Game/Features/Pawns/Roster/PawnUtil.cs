namespace Gridhold;

/// <summary>What pawns are worth, and what they cost.</summary>
public static class PawnUtil
{
    private const string SHARD_PREFIX = "item_shard_";
    private const int LEVELS_PER_CHAPTER = 20;
    private static readonly int[] firstSteps = [1, 2, 2, 5, 5, 10, 15, 20, 20, 20];

    /// <summary>Shards for a star, by the star that the price holds for no more.</summary>
    private static readonly (int Below, int Cost)[] starUpCost = [(2, 1), (6, 2), (11, 5), (17, 15), (23, 40), (30, 100)];

    public static int GetPawnTotalPower(Dictionary<int, PawnInBattleArgs> team) => team.Values.Sum(static pawn =>
        PowerSystem.Instance.CalculateGearPower_Pawn(GameData.allPawn.dictPawnData[pawn.pawnName].gearName, pawn.level, pawn.star));

    public static string GetPawnIconNameFromShard(string shardName)
    {
        if (shardName.StartsWith(SHARD_PREFIX, StringComparison.Ordinal)) return shardName[SHARD_PREFIX.Length..];
        Log.Error($"=== PetUtil :: shardName is not valid: {shardName} ===");
        return "";
    }

    /// <summary>Tokens from this level to the next.</summary>
    public static int GetLevelCost(int level, Rarity rarity) =>
        Enumerable.Range(1, Math.Max(level, 0)).Sum(CalculateDeltaCost) * GetRarityCostValue(rarity);

    public static int CalculateDeltaCost(int level) =>
        level >= 1 && level <= firstSteps.Length ? firstSteps[level - 1] : (int)MathF.Ceiling(level / 10f) * 10;

    public static int GetStarUpCost(int star) => starUpCost.FirstOrDefault(price => star < price.Below).Cost;

    /// <summary>Each chapter allows twenty levels more.</summary>
    public static bool CheckCanUpgrade(int level) =>
        level < EventNamePawn.MAX_LEVEL && level < LEVELS_PER_CHAPTER * GameData.ChapterID;

    public static int GetRarityCostValue(Rarity rarity) => rarity is >= Rarity.Rare and <= Rarity.Arcane ? rarity - Rarity.Rare + 1 : 0;

    /// <summary>What every milestone of such a pawn gives to all, in percent.</summary>
    public static int GetRarityUpgradePercent(Rarity rarity) => rarity is >= Rarity.Rare and <= Rarity.Arcane ? rarity - Rarity.Rare + 3 : 0;

    public static float GetRarityUpgradeValue(Rarity rarity) => GetRarityUpgradePercent(rarity) / 100f;

    /// <summary>The next milestone: health and damage take turns, every five levels.</summary>
    public static string GetPawnUpgradeEffect(int level, Rarity rarity)
    {
        int step = level / 5;
        string attribute = LocalizationUtility.GetLocalizationMapping(step % 2 == 1 ? "mapping/attr/mapping_attr_damage" : "mapping/attr/mapping_attr_health");
        return $"Lv.{(step * 5) + 5}{attribute}+{GetRarityUpgradePercent(rarity)}%";
    }
}
