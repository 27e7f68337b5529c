namespace Gridhold;

/// <summary>
/// The other players of the server. They are made anew from the server's seed at every start, and grow with its age, which
/// is counted in steps of ten minutes.
/// </summary>
public sealed class AgentSystem : Singleton<AgentSystem>
{
    public const int DAILY_GROWTH_COUNT = 144;

    private const int SECONDS_PER_GROWTH = 600;
    private const int TICKS_TO_REFRESH = 300;

    /// <summary>After two weeks nobody reaches new stages any more.</summary>
    private const int LAST_STAGE_GROWTH = 14 * DAILY_GROWTH_COUNT;

    /// <summary>The age of a server that doesn't know its own.</summary>
    private const int UNKNOWN_GROWTH = 3 * DAILY_GROWTH_COUNT;

    private int serverSeed;
    private int serverGrowth;
    private bool isCustomServerGrowth;
    private List<AgentData> agentDataList = [];
    private int agentTimer;

    public int ServerGrowth => serverGrowth;

    private static UserServer UserServer => GameData.userData.userServer;

    public void Init()
    {
        AgentUtility.InitStageMapping();
        if (UserServer.Found()) GameData.OnSave();
        InitAgent();
        RefreshAgent();
        agentTimer = TICKS_TO_REFRESH;
        EventManager.StartListening<TimeArgs>(EventNameTime.EVENT_TIME_TICK, OnTick);
    }

    public static int GetServerSeed() => UserServer.serverRandomSeed;

    public void InitAgent() => DebugChangeServerSeed(GetServerSeed());

    /// <summary>Another population, until the next start.</summary>
    public void DebugChangeServerSeed(int seed)
    {
        serverSeed = seed;
        int serverLevel = new SeededRandom(serverSeed).Next(1, 6);
        Log.Info($"=== AgentSystem: 当前服务器难度 {serverLevel}");
        agentDataList = AgentUtility.GetAgentDataListByServerLevel(serverLevel, serverSeed);
    }

    /// <summary>Stops the server's clock at an age, until the next start.</summary>
    public void SetServerGrowth(int day, int hour)
    {
        serverGrowth = (day * DAILY_GROWTH_COUNT) + (hour * 6);
        isCustomServerGrowth = true;
    }

    public int GetServerGrowth()
    {
        long registered = UserServer.serverRegisterTime;
        if (registered == 0)
        {
            Log.Warning($"=== AgentSystem: 服务器注册时间错误: {registered}");
            Log.Warning("=== AgentSystem: 服务器时间自动设置为3天");
            return UNKNOWN_GROWTH;
        }
        serverGrowth = (int)Math.Clamp((TimeManager.Instance.GetCurrentTimeSpan() - registered) / SECONDS_PER_GROWTH, int.MinValue, int.MaxValue);
        Log.Info($"=== AgentSystem: 服务器天数: {serverGrowth / DAILY_GROWTH_COUNT}天");
        Log.Info($"=== AgentSystem: 服务器成长阶段: {serverGrowth}");
        return serverGrowth;
    }

    /// <summary>
    /// Lets the strongest players, and then the player, take the stages that they have reached by now. History is told from
    /// its beginning each time: the next free stage then goes to whoever was there first.
    /// </summary>
    public void RefreshAgent()
    {
        if (!isCustomServerGrowth) serverGrowth = GetServerGrowth();
        AgentData[] leaders = [.. agentDataList.Where(static agent => agent is { agentPlayTimeLevel: AgentPlayTimeLevel.High, agentIAPLevel: AgentIAPLevel.Middle or AgentIAPLevel.High })];
        UserRanking ranking = GameData.userData.userRanking;
        for (int growth = 0; growth < Math.Min(serverGrowth, LAST_STAGE_GROWTH); growth++)
        {
            foreach (AgentData agent in leaders)
            {
                if (agent.GetPower(growth) >= AgentUtility.GetPowerLBStage(ranking.powerStage.Count)) Take(ranking.powerStage, agent);
                if (agent.GetChapterLevel(growth) >= AgentUtility.GetChapterLBStage(ranking.chapterStage.Count)) Take(ranking.chapterStage, agent);
            }
        }
        // Where no rival was first, the player was.
        ProgressData progress = GameData.userData.userProgress.normalProgress;
        int finished = progress.isReadyToUnlockSector ? progress.chapter : progress.chapter - 1;
        while (ranking.chapterStage.Count < finished) ranking.chapterStage.Add(new UserRankStageData { stage = ranking.chapterStage.Count, isPlayer = true });
    }

    public List<AgentData> GetAgentDataList() => agentDataList;

    public List<AgentData> GetAgentDataListByRank(int arenaRank) => agentDataList.FindAll(agent => agent.GetArenaRank(serverGrowth) == arenaRank);

    private static void Take(List<UserRankStageData> stages, AgentData agent) => stages.Add(new UserRankStageData { stage = stages.Count, agentSeed = agent.seed });

    private void OnTick(TimeArgs args)
    {
        if (--agentTimer > 0) return;
        agentTimer = TICKS_TO_REFRESH;
        RefreshAgent();
    }
}
