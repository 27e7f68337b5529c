/*
 * Checks how simulated arena players are made from their seed and how the arena rewards places and
 * ranks. The constructor opens a battle harness, because teams, agents and power are worked out
 * from the loaded game data. Seeds are turned into teams, names and opponents, UpdateScore is fed
 * with stages and hours left, and the reward tables are compared as short strings built by Text.
 */
namespace Gridhold.Tests;

/// <summary>Simulated players in the arena, and what places bring.</summary>
public sealed class ArenaPlayerTests : GameTest
{
    public ArenaPlayerTests() => new BattleHarness(Loop).Open();

    [Fact]
    public void A_team_follows_from_seed_and_level()
    {
        ArenaPlayerArgs[] twins = [new() { randomSeed = 4711, pawnAverageLevel = 3 }, new() { randomSeed = 4711, pawnAverageLevel = 3 }];
        foreach (ArenaPlayerArgs twin in twins) twin.SetPawnDictBySeed();
        Assert.Equal(Team(twins[0]), Team(twins[1]));
        Assert.Equal([0, 1, 2, 3, 4], twins[0].pawnDict.Keys);
        // Five slots with five different pawns: none may be drawn twice.
        Assert.Equal(5, twins[0].pawnDict.Values.DistinctBy(static pawn => pawn.pawnName).Count());
        Assert.All(twins[0].pawnDict.Values, static pawn => Assert.InRange(pawn.level, 1, 8));

        static IEnumerable<(int, string, int)> Team(ArenaPlayerArgs player) => player.pawnDict.Select(static pawn => (pawn.Key, pawn.Value.pawnName, pawn.Value.level));
    }

    [Fact]
    public void Somebody_restored_has_the_same_name_and_face()
    {
        foreach (AgentData agent in AgentSystem.Instance.GetAgentDataList())
        {
            var player = new ArenaPlayerArgs();
            // Only the seed is handed over, so name and avatar must both follow from it.
            player.InitDummyPlayerViaUserData(new UserArenaDummyPlayer { randomSeed = agent.seed });
            Assert.Equal((agent.userName, agent.userAvatar), (player.displayName, player.avatarName));
        }
    }

    [Theory]
    [InlineData(12)]
    [InlineData(50)]
    public void Opponents_follow_the_players_best_team_and_are_stronger_with_each_rank(int gearLevel)
    {
        // Raised before the player's power is measured. The same shares must come out at both gear
        // levels, which shows that opponents grow along with the player.
        foreach (UserGearArgs gear in GameData.userData.userGear.dictGear.Values) gear.level = gearLevel;
        UserArena user = GameData.userData.userArena;
        float own = PawnUtil.GetPlayerTeamPower(PawnUtil.GetBestTeam());
        List<float> shares = [];
        // The loop counts in the user data itself, because the opponent is given nothing but a
        // seed and has to take the rank from there.
        for (user.arenaRank = 0; user.arenaRank <= 4; user.arenaRank++)
        {
            // A single opponent may be stronger or weaker than its rank suggests, so each rank is
            // judged by the average of 30.
            shares.Add(Enumerable.Range(1, 30).Average(seed =>
            {
                var opponent = new ArenaPlayerArgs();
                opponent.InitDummyOpponentBySeed(seed * 7919);
                return opponent.ShownPower / own;
            }));
        }
        // Sorting must change nothing, so the average share never falls from one rank to the next.
        Assert.Equal(shares.Order(), shares);
        Assert.InRange(shares[0], 0.7f, 0.9f);
        Assert.InRange(shares[^1], 1.1f, 1.3f);
    }

    [Theory]
    [InlineData(96, 72, 96)]
    [InlineData(90, 72, 96)]
    [InlineData(0, 72, 96)]
    [InlineData(20, 0, 168)]
    public void Every_hour_of_the_season_counts_once(int stage, int hoursLeft, int reached)
    {
        ArenaPlayerArgs player = new() { grouthStage = stage, grouthLevel = 9 };
        // The stage is the number of season hours gone: 168 less 72 left is 96, and 168 with none
        // left. The extra 1799 seconds, just under half an hour, must not shift it.
        player.UpdateScore((hoursLeft * 3600) + 1799);
        Assert.Equal(reached, player.grouthStage);
        // The score is checked where many hours are caught up (96 and 148). From 90 to 96 only the
        // stage is compared.
        if (reached - stage > 90) Assert.InRange(player.score, 200, 90 * 40);
        if (reached == stage) Assert.Equal(0, player.score);
    }

    /// <summary>
    /// Places are picked on both sides of the steps in the table, such as 10 and 11. Rank 5 doesn't
    /// exist and pays nothing.
    /// </summary>
    [Theory]
    [InlineData(0, 1, "2:2 gem:10")]
    [InlineData(0, 2, "2:2")]
    [InlineData(0, 3, "1:1 2:1")]
    [InlineData(0, 10, "1:2")]
    [InlineData(0, 11, "1:1")]
    [InlineData(1, 2, "1:1 2:2 gem:20")]
    [InlineData(2, 11, "2:10")]
    [InlineData(3, 3, "3:2 4:1 gem:50")]
    [InlineData(4, 1, "4:2 5:2 gem:100")]
    [InlineData(4, 16, "4:25")]
    [InlineData(5, 1, "")]
    public void The_day_pays_by_rank_and_place(int rank, int place, string reward) => Assert.Equal(reward, Text(ArenaSystem.GetDailyReward(rank, place)));

    [Theory]
    [InlineData(0, "1:5 2:5 gem:100")]
    [InlineData(3, "3:5 4:5 5:2 gem:750")]
    [InlineData(4, "3:5 4:5 5:5 gem:1000")]
    [InlineData(-1, "")]
    public void The_season_pays_by_rank(int rank, string reward) => Assert.Equal(reward, Text(ArenaSystem.GetSeasonReward(rank)));

    /// <summary>
    /// Shortens rewards to kind and number: "2:2 gem:10" stands for two of item_loot_box_2 and ten
    /// gems. The order of the rewards is compared as well.
    /// </summary>
    private static string Text(List<RewardArgs> rewards) =>
        string.Join(' ', rewards.Select(static reward => $"{reward.reward.Replace("item_loot_box_", "", StringComparison.Ordinal).Replace("item_gem", "gem", StringComparison.Ordinal)}:{reward.num}"));
}
