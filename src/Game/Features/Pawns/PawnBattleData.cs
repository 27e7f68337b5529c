/*
 * Keeps the state of the current pawn battle in static fields, among them a tally of item rewards.
 * InitRewardData starts the tally anew, AddItemReward adds to it and GetItemRewardList turns it
 * into a list.
 */
namespace Gridhold;

/// <summary>Who started a pawn battle.</summary>
public enum PawnBattleType
{
    Dungeon = 0,
    Tower = 1,
    Arena = 2,
    Explore = 3,
    Test = 99,
}

/// <summary>The one pawn battle there can be.</summary>
public static class PawnBattleData
{
    public static PawnBattleType battleType;
    public static DungeonData dungeonArgs = new();
    public static TowerBattleArgs towerArgs = new();
    public static Dictionary<string, int> itemRewardDict = [];

    public static void InitRewardData() => itemRewardDict = [];

    /// <summary>
    /// An item not yet in the tally counts as 0: adding 3 and then 2 of it leaves one entry of 5.
    /// </summary>
    public static void AddItemReward(string itemName, int num) =>
        itemRewardDict[itemName] = itemRewardDict.GetValueOrDefault(itemName) + num;

    /// <summary>
    /// The multiplier touches only the new list: 5 with a multiplier of 2 is listed as 10, and the
    /// tally keeps its 5.
    /// </summary>
    public static List<RewardArgs> GetItemRewardList(int multiplier) =>
        [.. itemRewardDict.Select(item => new RewardArgs { reward = item.Key, num = item.Value * multiplier })];
}
