/*
 * Pins down the simulated players and the server whose age drives them. An agent follows from its
 * seed and two levels, its growth from the server's age in steps of ten minutes, 144 a day, and
 * the ranking from what agents and player have reached by then. Most tests set the age or seed on
 * the shared AgentSystem and then call RefreshAgent, which brings the ranking up to date. The
 * constructor opens the game first, since the tests use its loaded data and systems.
 */
namespace Gridhold.Tests;

/// <summary>The simulated players, and the server they live on.</summary>
public sealed class AgentTests : GameTest
{
    private readonly BattleHarness game;

    public AgentTests()
    {
        game = new BattleHarness(Loop);
        game.Open();
    }

    [Fact]
    public void A_player_follows_from_the_seed()
    {
        AgentData first = new(123456, AgentPlayTimeLevel.High, AgentIAPLevel.None);
        // The numbers are fixed results of the seed: one more or one fewer random draw in the
        // constructor, or another order, would change them. 1008 steps are seven days;
        // int.MaxValue stands for a player who doesn't quit.
        Assert.Equal((RegionType.USA, 49, 0.842f, 0, 1008), (first.userRegion, first.userActiveStartTime, first.botPowerRate, first.arenaPlayTimeLevel, first.quitTime));
        Assert.StartsWith("ID", first.userName, StringComparison.Ordinal);
        AgentData second = new(999998, AgentPlayTimeLevel.Low, AgentIAPLevel.High);
        Assert.Equal((RegionType.TUR, 113, 1.139f, 1, int.MaxValue), (second.userRegion, second.userActiveStartTime, second.botPowerRate, second.arenaPlayTimeLevel, second.quitTime));
        Assert.Equal(NicknameGenerator.Generate(999998), second.userName);
    }

    [Theory]
    [InlineData(-5, 0, 1010, int.MinValue)]
    [InlineData(144, 24, 9094, 11)]
    [InlineData(1008, 168, 30312, 20)]
    [InlineData(2016, 168, 30312, 20)]
    public void Growth_ends_when_a_player_quits(int serverGrowth, int steps, int power, int chapterLevel)
    {
        AgentData agent = new(123456, AgentPlayTimeLevel.High, AgentIAPLevel.None);
        // GetRealGrowthCount doesn't get the server's age as it is, but cut off at quitTime; the
        // other two take the age itself and must stop on their own. This agent plays 24 steps a
        // day, so seven days make 168, and an age of 2016 changes nothing. Before the founding
        // there are 0 steps and no chapter level.
        Assert.Equal((steps, power, chapterLevel), (agent.GetRealGrowthCount(Math.Min(serverGrowth, agent.quitTime)), agent.GetPower(serverGrowth), agent.GetChapterLevel(serverGrowth)));
    }

    [Fact]
    public void Steps_of_play_are_those_in_the_daily_window()
    {
        foreach (AgentData agent in AgentSystem.Instance.GetAgentDataList())
        {
            int length = AgentUtility.GetUserActiveTimeCount(agent.agentPlayTimeLevel), walked = 0;
            for (int step = 0; step < 300; step++)
            {
                // Compared before the step itself is counted: the result for a step is the number
                // of active steps before it, so 0 for step 0. The 300 steps cover more than two
                // days and so also windows that run past midnight.
                Assert.Equal(walked, agent.GetRealGrowthCount(step));
                if (AgentData.IsActiveTime(step, agent.userActiveStartTime, length)) walked++;
            }
        }
    }

    [Theory]
    [InlineData(0, 4, 753618, 835592, 791219)]
    [InlineData(1, 2, 323801, 199669, 520309)]
    public void The_population_follows_from_the_servers_seed(int seed, int level, int first, int second, int third)
    {
        // The first draw from the seed is part of the contract: 4 for seed 0 and 2 for seed 1. The
        // agents' own seeds below depend on the same generator.
        Assert.Equal(level, new SeededRandom(seed).Next(1, 6));
        AgentSystem.Instance.DebugChangeServerSeed(seed);
        List<AgentData> all = AgentSystem.Instance.GetAgentDataList();
        Assert.Equal([first, second, third], all.Take(3).Select(static agent => agent.seed));
        // Whatever level from 1 to 5 is asked for, the population is 200.
        Assert.All(Enumerable.Range(1, 5), server => Assert.Equal(200, AgentUtility.GetAgentDataListByServerLevel(server, seed).Count));
    }

    [Fact]
    public void Ranks_and_stages_come_with_the_servers_age()
    {
        UserRanking ranking = GameData.userData.userRanking;
        // Records are added to this list and kept, so what the opening of the game left there has
        // to go first.
        ranking.powerStage.Clear();
        AgentSystem agents = AgentSystem.Instance;
        agents.DebugChangeServerSeed(0);
        agents.SetServerGrowth(0, 0);
        agents.RefreshAgent();
        // At age 0 nobody has reached a stage, and all 200 are found at rank 0.
        Assert.Equal((0, 200), (ranking.powerStage.Count, agents.GetAgentDataListByRank(0).Count));
        agents.SetServerGrowth(10, 0);
        agents.RefreshAgent();
        int stages = ranking.powerStage.Count;
        Assert.InRange(stages, 5, 40);
        Assert.InRange(ranking.chapterStage.Count, 2, GameData.AllChapter.Count);
        // The stages have to be recorded in order from 0, without gaps or repeats.
        Assert.Equal(Enumerable.Range(0, stages), ranking.powerStage.Select(static record => record.stage));
        Assert.NotEmpty(agents.GetAgentDataListByRank(4));
        agents.RefreshAgent();
        // A refresh at the same age must find its records and add nothing.
        Assert.Equal(stages, ranking.powerStage.Count);
        agents.SetServerGrowth(14, 0);
        agents.RefreshAgent();
        stages = ranking.powerStage.Count;
        agents.SetServerGrowth(900, 0);
        agents.RefreshAgent();
        // Growth has an end: between 14 and 900 no further power stage is reached.
        Assert.Equal(stages, ranking.powerStage.Count);
    }

    [Fact]
    public void Chapters_that_no_rival_finished_first_are_the_players()
    {
        UserRanking ranking = GameData.userData.userRanking;
        ranking.chapterStage.Clear();
        ProgressData progress = GameData.userData.userProgress.normalProgress;
        (int chapter, bool isReady) = (progress.chapter, progress.isReadyToUnlockSector);
        // At age 0 no rival has finished a chapter, so the records can come from the player alone.
        AgentSystem.Instance.SetServerGrowth(0, 0);
        try
        {
            (progress.chapter, progress.isReadyToUnlockSector) = (3, false);
            AgentSystem.Instance.RefreshAgent();
            // A player in chapter 3 has finished two, which are stages 0 and 1. Once the next
            // sector is ready to unlock, the third counts as well.
            Assert.Equal([(0, true), (1, true)], ranking.chapterStage.Select(static record => (record.stage, record.isPlayer)));
            progress.isReadyToUnlockSector = true;
            AgentSystem.Instance.RefreshAgent();
            // The second refresh must not record the same chapter again.
            AgentSystem.Instance.RefreshAgent();
            Assert.Equal(3, ranking.chapterStage.Count);
        }
        finally
        {
            (progress.chapter, progress.isReadyToUnlockSector) = (chapter, isReady);
            // The user data is shared, so the progress and the list are put back even if a check
            // fails.
            ranking.chapterStage.Clear();
        }
    }

    [Fact]
    public void The_server_is_founded_once_and_grows_older()
    {
        UserServer server = GameData.userData.userServer;
        (long founded, int seed, int player) = (server.serverRegisterTime, server.serverRandomSeed, GameData.userData.userAccount.userID);
        Assert.Equal((1, player), (server.serverID, server.initialUserID));
        Assert.NotEqual(0, seed);
        // Copied into an array before the restart, since a lazy query would read the new agents
        // and compare them with themselves.
        string[] names = [.. AgentSystem.Instance.GetAgentDataList().Select(static agent => agent.userName)];
        Clock.Source = static () => StartTime.AddDays(3).AddSeconds(GameTime.RealNow);
        // Not saved by anything else: the server itself has to last.
        GameProgram.Start();
        game.Until(static () => Game.Exists && Game.Instance.CurrentState == GameStates.Home, "The game doesn't start again");
        // The start loads the data again, so the server has to be fetched anew; the old variable
        // would still show the old object.
        server = GameData.userData.userServer;
        Assert.Equal((founded, seed, player), (server.serverRegisterTime, server.serverRandomSeed, GameData.userData.userAccount.userID));
        // The age comes from the stored founding time and the clock, so three days later it is
        // three days' worth of steps.
        Assert.Equal(3 * AgentSystem.DAILY_GROWTH_COUNT, AgentSystem.Instance.ServerGrowth);
        Assert.Equal(names, AgentSystem.Instance.GetAgentDataList().Select(static agent => agent.userName));
    }

    [Fact]
    public void A_server_of_unknown_age_counts_as_three_days_old()
    {
        GameData.userData.userServer.serverRegisterTime = 0;
        AgentSystem.Instance.RefreshAgent();
        // A founding time of 0 means unknown and gives 3 * 144 = 432 steps.
        Assert.Equal(432, AgentSystem.Instance.ServerGrowth);
        GameData.userData.userServer.serverRegisterTime = TimeManager.Instance.GetCurrentTimeSpan() + 7200;
        AgentSystem.Instance.RefreshAgent();
        // The founding lies two hours ahead, which is 7200 / 600 = 12 steps before the start. A
        // negative age has to be borne, with all agents still at rank 0.
        Assert.Equal((-12, 200), (AgentSystem.Instance.ServerGrowth, AgentSystem.Instance.GetAgentDataListByRank(0).Count));
    }

    [Fact]
    public void Stages_beyond_the_last_are_out_of_reach()
    {
        // Stages 0 to 99 have a goal, and the next one gets int.MaxValue, which no power can pass.
        // The tower does the same after its last entry, so a search for the next stage ends by
        // itself.
        Assert.Equal((5000, 1990000, int.MaxValue), (AgentUtility.GetPowerLBStage(0), AgentUtility.GetPowerLBStage(99), AgentUtility.GetPowerLBStage(100)));
        Assert.Equal(AgentUtility.TotalChapterLevels, AgentUtility.GetChapterLBStage(GameData.AllChapter.Count - 1));
        Assert.Equal((10, int.MaxValue), (AgentUtility.GetTowerLBStage(0), AgentUtility.GetTowerLBStage(GameData.allTower.Count)));
    }
}
