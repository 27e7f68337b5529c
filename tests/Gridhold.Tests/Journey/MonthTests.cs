/*
 * Plays thirty days in one test by moving the clock and starting the game again after each day's
 * visits. Each turn opens the arena, the ranking and the explore map, then saves, restarts a day
 * later and checks what the new day has changed. The game reads its state back from the base
 * class's memory storage, so progress has to survive each restart.
 */
namespace Gridhold.Tests;

/// <summary>A month among the other captains: somebody who looks in every day, with the game started anew each time.</summary>
public sealed class MonthTests : GameTest
{
    private readonly BattleHarness game;

    public MonthTests() => game = new BattleHarness(Loop);

    private static UserData User => GameData.userData;

    [Fact]
    public void Thirty_days_pass_with_a_start_on_each()
    {
        UserData player = BattleHarness.NewPlayer();
        player.userProgress.normalProgress.chapter = 4;
        game.Open(player);
        string captain = "";
        for (int day = 1; day <= 30; day++)
        {
            VisitArena();
            VisitRanking();
            // Picked on the first day only; the same captain must still be listed on each later
            // one.
            captain = captain.Length == 0 ? RankingData.listPowerRankingInfo.First(static row => !row.IsPlayer).userID : captain;
            Assert.Contains(RankingData.listPowerRankingInfo, row => row.userID == captain);
            VisitExploreMap();
            Restart(StartTime.AddDays(day));
            // The growth is exact: after the restart of day 3 it is three times the daily count,
            // so no day is skipped or counted twice.
            Assert.Equal(day * AgentSystem.DAILY_GROWTH_COUNT, AgentSystem.Instance.ServerGrowth);
            Assert.NotEmpty(User.userExplore.listExplore);
            Assert.Empty(User.userRanking.dictRankingLike.Values.SelectMany(static liked => liked));
        }
        // The last turn ended with a restart, so the arena is opened once more before its results
        // are read.
        VisitArena();
        Assert.InRange(User.userArena.arenaRank, 1, 4);
        Assert.Equal(5, User.userArena.seasonID);
        Assert.InRange(User.userArena.arenaLogList.Count, 1, 10);
        // Three signals a day and more with each level.
        Assert.InRange(User.userExplore.exploreLevel, 4, 6);
    }

    private void VisitArena()
    {
        ArenaSystem.Instance.Open();
        game.Run(0.5);
        Assert.Contains(Scene.Current.FindAll<UIArena>(), static page => page.Object.ActiveInHierarchy);
        ArenaSystem.Instance.ClaimDailyReward();
        ArenaSystem.Instance.RefreshOpponent();
        // No arena fight is played here, so the points are added directly.
        User.userArena.score += 60;
    }

    private void VisitRanking()
    {
        RankingSystem.Instance.Open();
        game.Run(1);
        Assert.Contains(RankingData.listPowerRankingInfo, static row => row.IsPlayer);
        RankingSystem.Instance.OnClickLike(RankingData.listPowerRankingInfo.First(static row => !row.IsPlayer).userID, static () => { });
    }

    /// <summary>Sends the crew to all chests and takes what is open; today's are for tomorrow.</summary>
    private void VisitExploreMap()
    {
        ExploreSystem explore = ExploreSystem.Instance;
        explore.Open();
        game.Run(0.5);
        for (int i = 0; i < User.userExplore.listExplore.Count; i++)
        {
            explore.OnExplore(i);
            // Battle nodes are explored but not played.
            if (GetKind(i) != ExploreNodeType.Battle) explore.OnPlayExplore(i);
        }
        game.Run(0.5);
    }

    /// <summary>
    /// Reads the kind from the list that the refresh event carries. The listener has to be there
    /// before RefreshUI, and the event has to arrive within that call, as the list is used right
    /// after it.
    /// </summary>
    private static ExploreNodeType GetKind(int index)
    {
        List<ExploreData> nodes = [];
        EventManager.StartListening<UIExploreArgs>(EventNameExplore.EVENT_EXPLORE_REFRESH_UI, args => nodes = args.exploreDataList);
        ExploreSystem.Instance.RefreshUI();
        return nodes[index].nodeType;
    }

    /// <summary>The player leaves for the night and comes back on another day.</summary>
    private void Restart(DateTime time)
    {
        GameData.OnSave();
        ReadWrite.Flush();
        // Taken once, so that the new clock begins at the given time and runs on: two real seconds
        // later it shows that time plus two seconds.
        double now = GameTime.RealNow;
        Clock.Source = () => time.AddSeconds(GameTime.RealNow - now);
        GameProgram.Start();
        game.Until(static () => Game.Exists && Game.Instance.CurrentState == GameStates.Home, "The game doesn't start again");
        game.Run(1);
    }
}
