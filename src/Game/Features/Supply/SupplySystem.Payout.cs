namespace Gridhold;

/// <summary>What the reels show, and what it is worth.</summary>
public sealed partial class SupplySystem
{
    private const int REELS = 3;
    private const float PAIR_CHANCE = 0.7f;

    /// <summary>Three alike count for more.</summary>
    private const int TRIPLE_COUNT = 5;

    /// <summary>Icons of coins that fly, whatever their worth.</summary>
    private const int COIN_ICONS = 10;

    public static List<int> GetSelectIndex(bool isAD)
    {
        List<int> kinds = [SupplyKind.Draw(), SupplyKind.Draw(), SupplyKind.Draw()];
        if (isAD) kinds[1] = kinds[2] = kinds[0];
        else if (Rng.Rules.Value() < PAIR_CHANCE) kinds[1] = kinds[0];
        return kinds;
    }

    /// <summary>Coins grow with the chapter and the player's bonuses.</summary>
    public static int GetRewardCount(int count) => (int)((1 + (0.05 * GameData.ChapterID)) * count * (1 + (double)GlobalBonusData.goldBonus));

    /// <summary>Fills both lists with what the rolled kinds pay. Two alike are paid twice with their count, three once.</summary>
    public void FillRewards()
    {
        uiSupplyArgs.listRewardArgs.Clear();
        uiSupplyArgs.listRewardShowArgs.Clear();
        (int coins, int gems) = (0, 0);
        foreach (IGrouping<int, int> reels in uiSupplyArgs.listSelectIndex.GroupBy(static kind => kind))
        {
            SupplyKind kind = SupplyKind.All[reels.Key];
            (int count, int times) = reels.Count() == REELS ? (TRIPLE_COUNT, 1) : (reels.Count(), reels.Count());
            for (int i = 0; i < times; i++) coins += GetRewardCount(count * Rng.Rules.Range(kind.MinCoins, kind.MaxCoins));
            gems += count * times;
            List<GearArgs> gears = GearUtil.GetGears(kind.Rarity);
            if (gears.Count > 0) OnAddGearRewar(Rng.Rules.Pick(gears).gearName, uiSupplyArgs.listRewardShowArgs, uiSupplyArgs.listRewardArgs, kind.Rarity, uiSupplyArgs.multiplier * count * times);
        }
        uiSupplyArgs.listRewardArgs.Add(new() { reward = ConstantItem.COIN, num = coins });
        uiSupplyArgs.listRewardArgs.Add(new() { reward = ConstantItem.GEM, num = gems });
        uiSupplyArgs.listRewardShowArgs.Add(new() { name = "icon_item_coin", num = COIN_ICONS, worth = coins });
        uiSupplyArgs.listRewardShowArgs.Add(new() { name = "icon_item_gem", num = gems });
    }

    private static void OnAddGearRewar(string gearName, List<RewardShowArgs> shown, List<RewardArgs> granted, Rarity rarity, int num)
    {
        shown.Add(new() { name = $"icon_gear_{gearName}_1", num = num, rarity = rarity, isShard = true });
        granted.Add(new() { reward = ConstantItem.SHARD_GEAR_HEAD + gearName, num = num, isShard = true });
    }
}
