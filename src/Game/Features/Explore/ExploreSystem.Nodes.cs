namespace Gridhold;

/// <summary>What the seeds of the nodes stand for.</summary>
public sealed partial class ExploreSystem
{
    public const int NODE_AREA_WIDTH = 900;
    public const int NODE_AREA_HEIGHT = 1400;

    private const string OPPONENT = "avatar_901";
    private const int SHARDS = 3;
    private const float NODE_DISTANCE = 200f;
    private const int PLACE_TRIES = 1000;

    /// <summary>Adds a map's worth of nodes to the player's record.</summary>
    public void GenerateUserExplore() => userExplore.AddNodes(dice);

    /// <summary>The draws come in a fixed order: another one would change every map that is open.</summary>
    public ExploreData GenerateExploreData(int seed)
    {
        var draws = new SeededRandom(seed);
        ExploreDifficulty difficulty = ExploreRules.Draw(userExplore.exploreLevel, draws.Next(0, 100));
        var node = new ExploreData { difficulty = difficulty, searchTime = GetSearchTimeByDifficulty(difficulty), opponentAvatarName = OPPONENT };
        string[] names = [.. GameData.allPawn.dictPawnData.Keys];
        int level = Math.Max(1, TowerSystem.Instance.GetCurrentTowerEnemyLevel() + (int)difficulty - 2);
        for (int slot = 0; slot < GetEnemyNumByDifficulty(difficulty); slot++)
        {
            node.pawnDict[slot] = new PawnInBattleArgs { pawnName = names[draws.Next(0, names.Length)], level = level, star = 1 };
        }
        node.nodeType = draws.Next(0, 100) switch
        {
            < 60 => ExploreNodeType.Chest,
            < 90 => ExploreNodeType.Battle,
            _ => ExploreNodeType.Event,
        };
        node.rewards = node.nodeType == ExploreNodeType.Event ? GetExploreGemReward(difficulty) : GetFind(difficulty);
        node.position = GenerateNewPosition(draws);
        return node;
    }

    /// <summary>A place that leaves room for the nodes already there, unless the area is full.</summary>
    public Vector2 GenerateNewPosition(SeededRandom generator)
    {
        Vector2 position;
        int tries = 0;
        do
        {
            int x = generator.Next(-NODE_AREA_WIDTH / 2, NODE_AREA_WIDTH / 2);
            position = new Vector2(x, generator.Next(-NODE_AREA_HEIGHT / 2, NODE_AREA_HEIGHT / 2));
        }
        while (++tries < PLACE_TRIES && listExplorePosition.Exists(other => Vector2.Distance(other, position) < NODE_DISTANCE));
        listExplorePosition.Add(position);
        return position;
    }

    public int GetSearchTimeByDifficulty(ExploreDifficulty difficulty) => ExploreRules.Of(difficulty).SearchTime;

    public int GetEnemyNumByDifficulty(ExploreDifficulty difficulty) => ExploreRules.Of(difficulty).Enemies;

    /// <summary>All that a chest or a battle is worth.</summary>
    private List<RewardArgs> GetFind(ExploreDifficulty difficulty) =>
        [Some(LootUtil.GetBoxName(ExploreRules.Of(difficulty).Crate - 1), 1), .. GetExploreReward(difficulty)];

    /// <summary>What lies beside the loot box: tokens of companions, shards of some gear, and from B on a key.</summary>
    public List<RewardArgs> GetExploreReward(ExploreDifficulty difficulty)
    {
        ExploreRules.Difficulty rules = ExploreRules.Of(difficulty);
        int tokens = (int)(TowerSystem.Instance.GetCurrentTowerPetTokenRewardNum() * 2 * rules.TokenFactor);
        List<RewardArgs> rewards = [Some(ConstantItem.TOKEN_PET, tokens)];
        if (GearUtil.DrawShards(rules.Shard, SHARDS, dice) is { } shards) rewards.Add(shards);
        if (rules.Extra is { } extra) rewards.Add(Some(extra, 1));
        return rewards;
    }

    public List<RewardArgs> GetExploreGemReward(ExploreDifficulty difficulty) => [Some(ConstantItem.GEM, ExploreRules.Of(difficulty).Gems)];

    private static RewardArgs Some(string item, int num) => new() { reward = item, num = num };

    private void BuildNodes()
    {
        listExplorePosition.Clear();
        currentExploreData = [.. userExplore.listExplore.Select(Build)];
    }

    private ExploreData Build(UserExploreData saved)
    {
        ExploreData node = GenerateExploreData(saved.randomSeed);
        if (node.nodeType == ExploreNodeType.Chest || !(saved.isCounting || saved.isReadyToClaim)) return node;
        // The player has risen a level since, and the seed now says something else. What was searched stays a chest.
        node.nodeType = ExploreNodeType.Chest;
        node.rewards = GetFind(node.difficulty);
        return node;
    }
}
