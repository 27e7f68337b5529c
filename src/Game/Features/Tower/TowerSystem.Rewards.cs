namespace Gridhold;

/// <summary>What the floors and the tops of the towers bring.</summary>
public sealed partial class TowerSystem
{
    private const int TOKENS_PER_FLOOR = 10;
    private const int LEAST_TOKENS = 500;
    private const int SHARDS = 10;

    /// <summary>The reward of a floor of the current tower. Every fifth is a better one.</summary>
    public List<RewardArgs> GetTowerReward(int floor)
    {
        bool isGreat = floor % 10 == 0;
        bool isGood = floor % 5 == 0;
        List<RewardArgs> rewards = isGreat ? [Some(ConstantItem.GEM, 20), Some(ConstantItem.KEY_RECRUIT_2, 1)]
            : isGood ? [Some(ConstantItem.GEM, 10), Some(ConstantItem.KEY_RECRUIT_1, 1)]
            : [Some(ConstantItem.TOKEN_PET, GetTokens(floor + completeTowerHeight))];
        if (GearUtil.DrawShards(isGood ? Rarity.Epic : Rarity.Rare, SHARDS, Rng.Rules) is { } shards) rewards.Add(shards);
        return rewards;
    }

    public static List<RewardArgs> GetTowerFinalReward() => [Some(ConstantItem.GEM, 50), Some(ConstantItem.KEY_RECRUIT_1, 5)];

    private static int GetTokens(int floors) => (floors * TOKENS_PER_FLOOR) + LEAST_TOKENS;

    private static RewardArgs Some(string item, int num) => new() { reward = item, num = num };
}
