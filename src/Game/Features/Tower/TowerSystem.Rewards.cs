namespace Gridhold;

/// <summary>What the floors and the tops of the towers bring.</summary>
public sealed partial class TowerSystem
{
    private const int TOKENS_PER_FLOOR = 10;
    private const int LEAST_TOKENS = 500;

    /// <summary>The reward of a floor of the current tower. Every fifth is a better one.</summary>
    public List<RewardArgs> GetTowerReward(int floor)
    {
        bool isGreat = floor % 10 == 0;
        bool isGood = floor % 5 == 0;
        List<RewardArgs> rewards = isGreat ? [Some(ConstantItem.GEM, 20), Some(ConstantItem.KEY_RECRUIT_2, 1)]
            : isGood ? [Some(ConstantItem.GEM, 10), Some(ConstantItem.KEY_RECRUIT_1, 1)]
            : [Some(ConstantItem.TOKEN_PET, GetTokens(floor + completeTowerHeight))];
        Rarity rarity = isGood ? Rarity.Epic : Rarity.Rare;
        List<ItemData> shards =
        [
            .. GameData.allItem.dictItemData.Values.Where(item => item.rarity == rarity && item.itemName.Contains("item_shard_pet", StringComparison.Ordinal)),
        ];
        if (shards.Count > 0) rewards.Add(Some(Rng.Rules.Pick(shards).itemName, 1));
        else Log.Warning($"=== TowerSystem: there are no {rarity} shards of pawns ===");
        return rewards;
    }

    public static List<RewardArgs> GetTowerFinalReward() => [Some(ConstantItem.GEM, 50), Some(ConstantItem.KEY_RECRUIT_1, 5)];

    private static int GetTokens(int floors) => (floors * TOKENS_PER_FLOOR) + LEAST_TOKENS;

    private static RewardArgs Some(string item, int num) => new() { reward = item, num = num };
}
