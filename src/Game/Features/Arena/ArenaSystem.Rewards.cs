namespace Gridhold;

/// <summary>What places and ranks in the arena bring.</summary>
public sealed partial class ArenaSystem
{
    private const string BOX = "item_loot_box_";

    /// <summary>For each rank: the best box, how many of it the places from 11 on get, and the gems of the places before.</summary>
    private static readonly (int Box, int Last, int[] Gems)[] daily =
    [
        (2, 1, [10, 0, 0, 0]), (2, 1, [25, 20, 15, 10]), (3, 10, [50, 40, 30, 20]), (4, 20, [75, 60, 50, 40]), (5, 25, [100, 80, 60, 50]),
    ];

    /// <summary>For each rank: boxes from the first to the fifth kind, and gems.</summary>
    private static readonly int[][] season =
    [
        [5, 5, 0, 0, 0, 100], [5, 5, 5, 0, 0, 250], [0, 5, 5, 5, 0, 500], [0, 0, 5, 5, 2, 750], [0, 0, 5, 5, 5, 1000],
    ];

    /// <param name="arenaRank">From 0.</param>
    /// <param name="dailyRank">The place, from 1.</param>
    public static List<RewardArgs> GetDailyReward(int arenaRank, int dailyRank)
    {
        if (arenaRank < 0 || arenaRank >= daily.Length) return [];
        (int best, int last, int[] gems) = daily[arenaRank];
        if (dailyRank > 10) return Some((best - 1, last));
        int gem = gems[Math.Clamp(dailyRank, 1, 4) - 1];
        // The lowest rank has no third kind of box: its winner gets nothing beside the best.
        return dailyRank switch
        {
            <= 1 => arenaRank == 0 ? Some((best, 2), (0, gem)) : Some((best - 1, 2), (best, 2), (0, gem)),
            2 => arenaRank == 0 ? Some((best, 2)) : Some((best - 1, 1), (best, 2), (0, gem)),
            3 => Some((best - 1, arenaRank == 0 ? 1 : 2), (best, 1), (0, gem)),
            _ => Some((best - 1, 2), (0, gem)),
        };
    }

    public static List<RewardArgs> GetSeasonReward(int arenaRank)
    {
        if (arenaRank < 0 || arenaRank >= season.Length) return [];
        int[] row = season[arenaRank];
        return Some((1, row[0]), (2, row[1]), (3, row[2]), (4, row[3]), (5, row[4]), (0, row[5]));
    }

    /// <summary>Boxes by their kind; 0 stands for gems. What there is none of is left out.</summary>
    private static List<RewardArgs> Some(params (int Box, int Num)[] rewards) =>
        [.. rewards.Where(static reward => reward.Num > 0).Select(static reward => new RewardArgs { reward = reward.Box == 0 ? ConstantItem.GEM : $"{BOX}{reward.Box}", num = reward.Num })];
}
