using System.Globalization;

namespace Gridhold;

/// <summary>What the simulated players have in common, and the stages of the leaderboards.</summary>
public static class AgentUtility
{
    private const int POWER_STAGES = 100;

    /// <summary>Who lives on a server, by its difficulty from 1 to 5. Always the same number of players.</summary>
    private static readonly (AgentPlayTimeLevel PlayTime, AgentIAPLevel Spending, int[] Counts)[] groups =
    [
        (AgentPlayTimeLevel.High, AgentIAPLevel.High, [0, 0, 0, 1, 2]),
        (AgentPlayTimeLevel.Middle, AgentIAPLevel.High, [0, 0, 0, 1, 2]),
        (AgentPlayTimeLevel.High, AgentIAPLevel.Middle, [0, 1, 2, 2, 2]),
        (AgentPlayTimeLevel.Middle, AgentIAPLevel.Middle, [0, 1, 2, 2, 2]),
        (AgentPlayTimeLevel.High, AgentIAPLevel.Low, [20, 20, 20, 20, 20]),
        (AgentPlayTimeLevel.Middle, AgentIAPLevel.Low, [50, 50, 50, 50, 50]),
        (AgentPlayTimeLevel.High, AgentIAPLevel.None, [40, 40, 40, 40, 40]),
        (AgentPlayTimeLevel.Middle, AgentIAPLevel.None, [40, 40, 40, 40, 40]),
        (AgentPlayTimeLevel.Low, AgentIAPLevel.None, [50, 48, 46, 44, 42]),
    ];

    private static readonly List<int> powerStageMapping = [.. Enumerable.Range(1, POWER_STAGES).Select(static stage => (int)Math.Pow(stage, 1.3) * 5000)];

    private static List<int> chapterStageMapping = [];
    private static List<int> towerStageMapping = [];

    public static int TotalChapterLevels => chapterStageMapping.LastOrDefault();

    public static int TotalTowerHeight => towerStageMapping.LastOrDefault();

    /// <summary>Half of the players live in one region, the others anywhere.</summary>
    public static RegionType GetRandomUserRegion(int seed)
    {
        var dice = new SeededRandom(seed);
        return dice.Next(0, 100) < 50 ? RegionType.USA : (RegionType)dice.Next(0, 23);
    }

    public static string GetRandomUserName(int seed) => new SeededRandom(seed).Next(0, 100) switch
    {
        < 33 => NicknameGenerator.GenerateByInitialUserID(seed, GameData.userData.userServer.initialUserID),
        < 66 => NicknameGenerator.GenerateByRegion(seed, GetRandomUserRegion(seed)),
        _ => NicknameGenerator.Generate(seed),
    };

    public static string GetRandomUserAvatar(int seed) => GameData.allAvatar.GetRandomPlayerAvatarName(seed);

    /// <summary>Steps of play a day.</summary>
    public static int GetUserActiveTimeCount(AgentPlayTimeLevel playTime) => playTime switch
    {
        AgentPlayTimeLevel.Low => 6,
        AgentPlayTimeLevel.Middle => 12,
        AgentPlayTimeLevel.High => 24,
        _ => 0,
    };

    public static float GetUserChargeBonusRate(AgentIAPLevel spending) => spending switch
    {
        AgentIAPLevel.Low => 1.4f,
        AgentIAPLevel.Middle => 1.8f,
        AgentIAPLevel.High => 3f,
        _ => 1f,
    };

    /// <summary>Reads the heights of the campaign and of the towers, each stage adding one chapter or tower.</summary>
    public static void InitStageMapping()
    {
        chapterStageMapping = Sums(GameData.AllChapter.Count, static chapter => GameData.AllChapter[chapter].totalLevel);
        towerStageMapping = Sums(GameData.allTower.Count, static tower => GameData.allTower[string.Create(CultureInfo.InvariantCulture, $"tower_{tower:D3}")].towerHeight);
    }

    /// <summary>The power that opens a stage of the power board. Beyond the last one it is out of reach.</summary>
    public static int GetPowerLBStage(int stage) => Stage(powerStageMapping, stage);

    public static int GetChapterLBStage(int stage) => Stage(chapterStageMapping, stage);

    public static int GetTowerLBStage(int stage) => Stage(towerStageMapping, stage);

    /// <summary>Everyone on a server. An unknown difficulty counts as the lowest.</summary>
    public static List<AgentData> GetAgentDataListByServerLevel(int serverLevel, int serverSeed)
    {
        var dice = new SeededRandom(serverSeed);
        int column = serverLevel is >= 1 and <= 5 ? serverLevel - 1 : 0;
        List<AgentData> agents = [];
        foreach ((AgentPlayTimeLevel playTime, AgentIAPLevel spending, int[] counts) in groups)
        {
            for (int i = 0; i < counts[column]; i++) agents.Add(new AgentData(dice.Next(100000, 999999), playTime, spending));
        }
        return agents;
    }

    private static int Stage(List<int> stages, int stage) => stage >= 0 && stage < stages.Count ? stages[stage] : int.MaxValue;

    private static List<int> Sums(int count, Func<int, int> height)
    {
        int sum = 0;
        return [.. Enumerable.Range(1, count).Select(number => sum += height(number))];
    }
}
