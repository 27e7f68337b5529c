namespace Gridhold;

/// <summary>How much a simulated player plays each day.</summary>
public enum AgentPlayTimeLevel
{
    Low = 0,
    Middle = 1,
    High = 2,
}

/// <summary>How fast a simulated player gets ahead beyond that.</summary>
public enum AgentIAPLevel
{
    None = 0,
    Low = 1,
    Middle = 2,
    High = 3,
}

/// <summary>
/// A simulated player. All of it follows from the seed and the two classes, and how far it has come from the server's age
/// in steps of ten minutes; nothing is saved.
/// </summary>
public sealed class AgentData
{
    private const int DAY = AgentSystem.DAILY_GROWTH_COUNT;

    /// <summary>When the day of play begins at the earliest, by region.</summary>
    private static readonly int[] regionStart = [18, 48, 6, 12, 6, 6, 6, 18, 30, 12, 54, 54, 6, 6, 12, 12, 18, 12, 42, 18, 48, 18, 24];

    private static readonly int[] quitTimes = [DAY, 7 * DAY, 30 * DAY, 60 * DAY, 365 * DAY, int.MaxValue];

    /// <summary>The arena's ranks by days of play, each for the five levels of skill.</summary>
    private static readonly (int Days, int[] Ranks)[] arenaRanks =
        [(10, [0, 1, 2, 3, 4]), (7, [0, 1, 2, 3, 3]), (4, [0, 1, 1, 2, 2]), (2, [0, 0, 0, 1, 1])];

    public readonly int seed;
    public readonly string userName;
    public readonly string userAvatar;
    public readonly RegionType userRegion;

    /// <summary>The step of the day at which play begins, from 1.</summary>
    public readonly int userActiveStartTime;

    public readonly AgentPlayTimeLevel agentPlayTimeLevel;
    public readonly AgentIAPLevel agentIAPLevel;
    public readonly float botPowerRate;
    public readonly int arenaPlayTimeLevel;

    /// <summary>The age of the server at which this player leaves for good.</summary>
    public readonly int quitTime;

    public AgentData(int seed, AgentPlayTimeLevel agentPlayTimeLevel, AgentIAPLevel agentIAPLevel)
    {
        this.seed = seed;
        this.agentPlayTimeLevel = agentPlayTimeLevel;
        this.agentIAPLevel = agentIAPLevel;
        var dice = new SeededRandom(seed);
        userRegion = AgentUtility.GetRandomUserRegion(seed);
        userName = AgentUtility.GetRandomUserName(seed);
        userAvatar = AgentUtility.GetRandomUserAvatar(seed);
        int start = GetUserRegionStartTime(userRegion) + dice.Next(0, 96);
        userActiveStartTime = start > DAY ? start - DAY : start;
        botPowerRate = dice.Next(800, 1200) / 1000f;
        arenaPlayTimeLevel = dice.Next(0, 5);
        quitTime = GetRandomQuitTime(seed);
    }

    public static int GetUserRegionStartTime(RegionType region) => regionStart.ElementAtOrDefault((int)region);

    public static int GetRandomQuitTime(int seed) => quitTimes[new SeededRandom(seed).Next(0, quitTimes.Length)];

    /// <summary>Whether a step lies in a daily window, which may reach over the end of the day.</summary>
    public static bool IsActiveTime(int time, int startTime, int duration)
    {
        int end = (startTime + duration) % DAY, now = time % DAY;
        return startTime < end ? now >= startTime && now < end : now >= startTime || now < end;
    }

    /// <summary>The steps of play up to an age of the server: whole days, and what there was of the last one.</summary>
    public int GetRealGrowthCount(int serverGrowth)
    {
        if (serverGrowth < 1) return 0;
        int length = AgentUtility.GetUserActiveTimeCount(agentPlayTimeLevel);
        int start = userActiveStartTime, end = (start + length) % DAY, today = serverGrowth % DAY;
        int played = start < end
            ? Math.Clamp(today, start, end) - start
            : Math.Max(0, today - start) + Math.Min(today, end);
        return (serverGrowth / DAY * length) + played;
    }

    public int GetPower(int serverGrowth)
    {
        int growth = GrowthUntilQuit(serverGrowth);
        int power = 1200 + (400 * Math.Clamp(growth, 0, 24)) + (200 * Math.Clamp(growth - 24, 0, 72))
            + (100 * Math.Clamp(growth - 72, 0, 144)) + (50 * Math.Max(growth - 144, 0));
        int spent = (int)Math.Round((double)(AgentUtility.GetUserChargeBonusRate(agentIAPLevel) * power));
        return (int)Math.Round((double)(botPowerRate * spent));
    }

    /// <summary>Cleared levels of the campaign; below 0 for who has hardly played.</summary>
    public int GetChapterLevel(int serverGrowth)
    {
        int growth = GrowthUntilQuit(serverGrowth);
        if (growth == 0) return int.MinValue;
        return Math.Min((int)MathF.Round((MathF.Log10(growth) * 10.48f) - 3.1f), AgentUtility.TotalChapterLevels);
    }

    public int GetTowerLevel(int serverGrowth) => Math.Min(Math.Max(0, GrowthUntilQuit(serverGrowth) - 42) / 14, AgentUtility.TotalTowerHeight);

    public int GetArenaRank(int serverGrowth)
    {
        int days = Math.Min(serverGrowth, quitTime) / DAY;
        return arenaRanks.FirstOrDefault(rank => days >= rank.Days).Ranks?.ElementAtOrDefault(arenaPlayTimeLevel) ?? 0;
    }

    private int GrowthUntilQuit(int serverGrowth) => GetRealGrowthCount(Math.Min(serverGrowth, quitTime));
}
