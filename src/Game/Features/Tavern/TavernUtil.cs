namespace Gridhold;

/// <summary>How likely each rarity is, what it gives, and what a draw costs. The order of a table counts.</summary>
public static class TavernUtil
{
    public const int conventionSelectCount = 100;
    public const int conventionGuaranteeCount = 20;
    public const int conventionOneCost = 50;
    public const int conventionTenCost = 450;
    public const int limitOneCost = 100;
    public const int limitTenCost = 900;

    /// <summary>Coins for a tavern token.</summary>
    public const int tokenCost = 1000;

    /// <summary>The slots of a rotation.</summary>
    public static readonly RarityChance[] baseProbDict =
        [new(Rarity.Common, 0.2f), new(Rarity.Uncommon, 0.25f), new(Rarity.Rare, 0.35f), new(Rarity.Epic, 0.15f), new(Rarity.Legendary, 0.04f), new(Rarity.Mythic, 0.01f)];

    /// <summary>The slots of a rotation that was paid for.</summary>
    public static readonly RarityChance[] paidProbDict =
        [new(Rarity.Common, 0.2f), new(Rarity.Uncommon, 0.25f), new(Rarity.Rare, 0.327f), new(Rarity.Epic, 0.17f), new(Rarity.Legendary, 0.042f), new(Rarity.Mythic, 0.011f)];

    public static readonly RarityChance[] conventionProbDict =
        [new(Rarity.Mythic, 0.015f), new(Rarity.Legendary, 0.07f), new(Rarity.Epic, 0.35f), new(Rarity.Rare, 0.425f), new(Rarity.Uncommon, 0.14f), new(Rarity.Common, 0.14f)];

    public static readonly RarityChance[] limitProbDict =
    [
        new(Rarity.Arcane, 0.005f), new(Rarity.Mythic, 0.01f), new(Rarity.Legendary, 0.07f), new(Rarity.Epic, 0.35f), new(Rarity.Rare, 0.425f),
        new(Rarity.Uncommon, 0.14f), new(Rarity.Common, 0.14f),
    ];

    /// <summary>The gears of each rarity, in the order of the rates.</summary>
    public static Dictionary<Rarity, List<GearArgs>> probGearDict { get; private set; } = [];

    public static Dictionary<Rarity, List<GearArgs>> limitProbGearDict { get; private set; } = [];

    public static void Init()
    {
        probGearDict = GearsOf(conventionProbDict);
        limitProbGearDict = GearsOf(limitProbDict);
    }

    /// <summary>The top prize of the limited pool is a list of its own.</summary>
    public static void InitLimitProb(List<string> listGearName) =>
        limitProbGearDict[Rarity.Arcane] = [.. listGearName.Where(GameData.allGear[GearType.Gear].ContainsKey).Select(static name => GameData.allGear[GearType.Gear][name])];

    /// <summary>The first rarity at which the sum of the chances exceeds the draw, or the table's first.</summary>
    public static Rarity GetRarity(RarityChance[] table, float draw)
    {
        float sum = 0f;
        foreach (RarityChance row in table)
        {
            sum += row.Chance;
            if (sum > draw) return row.Rarity;
        }
        return table[0].Rarity;
    }

    /// <summary>
    /// What the player is told of a table: how often each rarity really comes, the rarest first. Where the chances add up to
    /// more than one, the last rows come less often than they say, or never.
    /// </summary>
    public static RarityChance[] GetTrueChances(RarityChance[] table)
    {
        float rest = 1f;
        List<RarityChance> chances = [];
        foreach (RarityChance row in table)
        {
            float chance = Math.Min(row.Chance, rest);
            rest -= chance;
            // Less is what adding up has left over.
            if (chance > 0.00001f) chances.Add(row with { Chance = chance });
        }
        return [.. chances.OrderByDescending(static row => row.Rarity)];
    }

    /// <summary>The shards in a slot; both ends may come.</summary>
    public static (int Min, int Max) GetSlotShards(Rarity rarity) => rarity switch
    {
        Rarity.Common => (5, 8),
        Rarity.Uncommon => (8, 11),
        Rarity.Rare => (13, 16),
        Rarity.Epic => (27, 32),
        Rarity.Legendary => (42, 47),
        Rarity.Mythic => (47, 52),
        _ => (0, 0),
    };

    public static (int Min, int Max) GetResearchShards(Rarity rarity) => rarity switch
    {
        Rarity.Common => (8, 12),
        Rarity.Uncommon => (10, 14),
        Rarity.Rare => (15, 18),
        Rarity.Epic or Rarity.Legendary => (18, 22),
        Rarity.Mythic or Rarity.Arcane => (22, 30),
        _ => (0, 0),
    };

    /// <summary>The shards that the first visit offers.</summary>
    public static (int Min, int Max) GetTutorialShards(Rarity rarity) => rarity switch
    {
        Rarity.Common => (10, 20),
        Rarity.Rare => (25, 35),
        Rarity.Epic => (40, 50),
        Rarity.Legendary or Rarity.Mythic => (55, 65),
        _ => (0, 0),
    };

    /// <summary>The points that a tier of luck needs, and what it then puts into a slot.</summary>
    public static (int Points, Rarity Forced) GetLucky(int tier) => tier switch
    {
        1 or 5 => (15, Rarity.Legendary),
        3 => (15, Rarity.Mythic),
        0 or 2 or 4 or 6 => (10, Rarity.Epic),
        _ => (25, Rarity.Mythic),
    };

    /// <summary>The bar doesn't tell that the fourth tier gives more than it promises.</summary>
    public static Rarity GetLuckyShown(int tier) => tier == 3 ? Rarity.Legendary : GetLucky(tier).Forced;

    /// <summary>A refresh costs gems, and more from the 22nd of a day on.</summary>
    public static int GetRefreshCost(int dailyRefresh) => dailyRefresh <= 20 ? 6 : 6 + (3 * (dailyRefresh / 10));

    /// <summary>The first summon of a rotation takes tokens, the others gems.</summary>
    public static (string Item, int Num) GetSummonCost(int recruitStage, int ratio)
    {
        switch (recruitStage)
        {
            case 0: return (ConstantItem.TOKEN_TAVERN, ratio);
            case 1: return (ConstantItem.GEM, 70 * ratio);
            case 2: return (ConstantItem.GEM, 210 * ratio);
            default:
                Log.Error("=== TavernSystem: Fatal Error");
                return (ConstantItem.GEM, 99);
        }
    }

    public static int Roll((int Min, int Max) range) => Rng.Rules.Range(range.Min, range.Max + 1);

    private static Dictionary<Rarity, List<GearArgs>> GearsOf(RarityChance[] table) =>
        table.Where(static row => row.Rarity != Rarity.Arcane).ToDictionary(
            static row => row.Rarity, static row => GameData.allGear[GearType.Gear].Values.Where(gear => gear.rarity == row.Rarity).ToList());
}

/// <summary>A row of a table of rates.</summary>
public readonly record struct RarityChance(Rarity Rarity, float Chance);
