/*
 * Turns a level, star, tier, rarity or race into a price, a cap, a power or a reward through fixed
 * formulas and tables. The methods here share no mutable state and don't call each other, so a
 * formula can be tuned alone. The level cap also reaches beyond costs: UserGear.Fit clamps gear
 * levels with it.
 */
namespace Gridhold;

/// <summary>Costs, caps and the power of a gear.</summary>
public static partial class MetaFormula
{
    /// <summary>
    /// Indexed by star, 0 to 9.
    /// </summary>
    private static readonly int[] LevelCapByStar = [20, 30, 40, 50, 60, 70, 80, 90, 95, 100];

    public static int GetUnlockNeedCount(Rarity rarity) => 10;

    /// <summary>
    /// Levels go in pairs: 1 and 2 need 10 shards, 3 and 4 need 20.
    /// </summary>
    public static int GetGearUpgradeShardNeeded(int level) => (int)MathF.Ceiling(level * 0.5f) * 10;

    /// <summary>The level a gear can reach at a star, which is also the level it needs for the next one.</summary>
    public static int GetGearUpgradeNeedLevel(int star) => star >= 0 && star < LevelCapByStar.Length ? LevelCapByStar[star] : 100;

    public static int GetStarNumByStar(int star) => 5 * star * star;

    /// <summary>
    /// The factor grows by one after every tenth level: level 10 costs 10 * 2 = 20, level 11 costs
    /// 11 * 3 = 33.
    /// </summary>
    public static int GetEquipUpgradeCost(int level) => level * ((int)MathF.Ceiling(level / 10f) + 1);

    public static int GetEquipAdvancedCost(int tier) => 5 * tier;

    public static int GetGearPower(string baseName, Rarity rarity, int level)
    {
        int weight = rarity switch
        {
            Rarity.Common => 50,
            Rarity.Uncommon => 100,
            Rarity.Rare => 150,
            Rarity.Epic => 200,
            Rarity.Legendary => 250,
            Rarity.Mythic or Rarity.Arcane => 300,
            _ => 0,
        };
        // The float cast keeps the square from overflowing int. A common gear at level 10 has
        // 9.091 + 9.09 = 18.181, times 50 is 909.05, rounded up to 910.
        return (int)Math.Ceiling((0.9091 * level + 0.0909 * ((float)level * level)) * weight);
    }

    public static List<RewardArgs> GetWormholeReward(int level, UnitRace race)
    {
        string? item = race switch
        {
            UnitRace.Zreep or UnitRace.Strong => ConstantItem.COIN,
            UnitRace.Terrans => ConstantItem.GEM,
            UnitRace.Iron or UnitRace.Starion or UnitRace.Ithari or UnitRace.Nether => ConstantItem.TOKEN_TAVERN,
            _ => null,
        };
        return item is null ? [] : [new RewardArgs { reward = item, num = level }];
    }

    /// <summary>
    /// Promos 1, 2 and 3 give 120, 150 and 180.
    /// </summary>
    public static int GetShardPromoCount(int promoIndex, PromoUnlockType unlockType) =>
        unlockType == PromoUnlockType.NewGear && promoIndex is >= 1 and <= 3 ? 90 + 30 * promoIndex : 0;
}
