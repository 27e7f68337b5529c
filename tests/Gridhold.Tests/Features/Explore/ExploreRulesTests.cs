/*
 * Pins down how a level and a number turn into difficulties, nodes and rewards. The game is opened
 * once per test at explore level 1; tests then replace the list of seeds or the level and let
 * ExploreSystem build the map again. Nodes fetches the built map through the refresh event that
 * the page itself listens to. If one of the expected values changes, maps in existing saves change
 * with it.
 */
namespace Gridhold.Tests;

/// <summary>What the seeds of the explore map stand for. Players have them in their records, so it must never change.</summary>
public sealed class ExploreRulesTests : GameTest
{
    public ExploreRulesTests()
    {
        new BattleHarness(Loop).Open();
        User.exploreLevel = 1;
    }

    private static ExploreSystem Explore => ExploreSystem.Instance;

    private static UserExplore User => GameData.userData.userExplore;

    /// <summary>
    /// Each entry is a difficulty and the first draw that gives it: "C0 B50 A90" means C for 0 to
    /// 49, B for 50 to 89 and A for 90 to 99. Levels above 10 draw like level 10.
    /// </summary>
    [Theory]
    [InlineData(1, "D0")]
    [InlineData(2, "D0 C50")]
    [InlineData(3, "D0 C30 B80")]
    [InlineData(4, "C0 B60")]
    [InlineData(5, "C0 B50 A90")]
    [InlineData(6, "C0 B30 A80")]
    [InlineData(7, "C0 B30 A75 S95")]
    [InlineData(8, "C0 B30 A71 S96")]
    [InlineData(9, "C0 B20 A70 S95")]
    [InlineData(10, "C0 B20 A65 S90")]
    [InlineData(99, "C0 B20 A65 S90")]
    public void Each_level_has_its_difficulties(int level, string expected)
    {
        List<string> borders = [];
        for (int draw = 0; draw < 100; draw++)
        {
            ExploreDifficulty difficulty = ExploreRules.Draw(level, draw);
            // A border is written at draw 0 and wherever the difficulty differs from the one for
            // the draw before.
            if (draw == 0 || difficulty != ExploreRules.Draw(level, draw - 1)) borders.Add($"{difficulty}{draw}");
        }
        Assert.Equal(expected, string.Join(' ', borders));
        // The list shown for a level must name exactly the difficulties that can be drawn, in the
        // same order.
        Assert.Equal(borders.Select(static border => border[..1]), Explore.GetDifficultyList(level).Select(static difficulty => difficulty.ToString()));
    }

    [Theory]
    [InlineData(123456, ExploreNodeType.Battle, -13, -429)]
    [InlineData(500000, ExploreNodeType.Chest, -34, -344)]
    public void A_seed_always_gives_the_same_node(int seed, ExploreNodeType type, int x, int y)
    {
        ExploreData first = Build(seed);
        Assert.Equal((type, ExploreDifficulty.D, new Vector2(x, y), 3), (first.nodeType, first.difficulty, first.position, first.pawnDict.Count));
        // Pawn names are compared between two builds of the same seed, not with fixed names, so
        // new pawns in the game's content don't break this test.
        Assert.Equal(first.pawnDict.Values.Select(static pawn => pawn.pawnName), Build(seed).pawnDict.Values.Select(static pawn => pawn.pawnName));

        static ExploreData Build(int seed)
        {
            User.listExplore = [new UserExploreData { randomSeed = seed }];
            Explore.Init();
            return Nodes()[0];
        }
    }

    [Theory]
    [InlineData(ExploreDifficulty.D, 1000, Rarity.Rare, null, 10)]
    [InlineData(ExploreDifficulty.C, 1500, Rarity.Rare, null, 20)]
    [InlineData(ExploreDifficulty.B, 2000, Rarity.Epic, "item_key_recruit_1", 30)]
    [InlineData(ExploreDifficulty.A, 2500, Rarity.Epic, "item_key_recruit_1", 40)]
    [InlineData(ExploreDifficulty.S, 3000, Rarity.Legendary, "item_key_recruit_2", 50)]
    public void Harder_nodes_bring_more(ExploreDifficulty difficulty, int tokens, Rarity shard, string? extra, int gems)
    {
        List<RewardArgs> rewards = Explore.GetExploreReward(difficulty);
        Assert.Equal((ConstantItem.TOKEN_PET, tokens), (rewards[0].reward, rewards[0].num));
        Assert.StartsWith(ConstantItem.SHARD_GEAR_HEAD, rewards[1].reward);
        Assert.Equal(shard, GameData.allItem.dictItemData[rewards[1].reward].rarity);
        // Null stands for no third reward; SingleOrDefault also fails if there were more than one
        // extra.
        Assert.Equal(extra, rewards.Skip(2).SingleOrDefault()?.reward);
        Assert.Equal((ConstantItem.GEM, gems), Explore.GetExploreGemReward(difficulty).Select(static reward => (reward.reward, reward.num)).Single());
    }

    [Fact]
    public void The_largest_maps_have_room_for_all_their_nodes()
    {
        User.exploreLevel = 10;
        for (int map = 0; map < 50; map++)
        {
            Explore.RefreshExplore();
            List<Vector2> places = Nodes().ConvertAll(static node => node.position);
            Assert.Equal(10, places.Count);
            // Each place finds itself at distance 0, so a count of exactly one means that no other
            // node is closer than 200.
            Assert.All(places, place => Assert.True(place is { X: >= -450 and < 450, Y: >= -700 and < 700 } && places.Count(other => Vector2.Distance(place, other) < 200f) == 1));
        }
    }

    private static List<ExploreData> Nodes()
    {
        List<ExploreData> nodes = [];
        // The listener must be in place before RefreshUI, which delivers the list during the call;
        // otherwise the empty list would be returned.
        EventManager.StartListening<UIExploreArgs>(EventNameExplore.EVENT_EXPLORE_REFRESH_UI, args => nodes = args.exploreDataList);
        Explore.RefreshUI();
        return nodes;
    }
}
