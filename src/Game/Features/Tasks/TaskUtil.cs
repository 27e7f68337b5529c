/*
 * Holds the daily and the weekly chests and finds the chest that follows a given point mark.
 * InitData must run first: until then both lists are empty and both lookups give int.MaxValue. The
 * list getters hand out the lists themselves, so a change to a chest is seen by all who hold them.
 */
namespace Gridhold;

/// <summary>The chests of the day and of the week.</summary>
public static class TaskUtil
{
    private static List<TaskRewardItem> listDailyRewardItem = [];
    private static List<TaskRewardItem> listWeeklyRewardItem = [];

    public static void InitData()
    {
        listDailyRewardItem =
        [
            Chest(20, "item_token_tavern", 1),
            Chest(40, "item_energy", 5),
            Chest(60, "item_loot_box_1", 3),
            Chest(80, "item_loot_box_2", 1),
            Chest(100, "item_gem", 50),
        ];
        listWeeklyRewardItem =
        [
            Chest(140, "item_loot_box_2", 2),
            Chest(280, "item_token_tavern", 2),
            Chest(420, "item_token_star", 3),
            Chest(560, "item_loot_box_3", 2),
            Chest(700, "item_gem", 150),
        ];
    }

    /// <summary>The points of the next chest after the one that was opened last; out of reach when none is left.</summary>
    public static int GetNextDailyPoint(int point) => GetNextPoint(listDailyRewardItem, point);

    public static int GetNextWeeklyPoint(int point) => GetNextPoint(listWeeklyRewardItem, point);

    public static List<TaskRewardItem> GetDailyRewardList() => listDailyRewardItem;

    public static List<TaskRewardItem> GetWeeklyRewardList() => listWeeklyRewardItem;

    private static int GetNextPoint(List<TaskRewardItem> chests, int point)
    {
        // Zero means no chest is opened yet, so index 0 is next. Otherwise the mark must match a
        // chest exactly: daily 40 is at index 1, so next is 2 and the result 60. An unknown mark
        // gives -1 + 1 = 0, which the test next > 0 keeps from passing as the first chest. After
        // 100, next equals the count.
        int next = point == 0 ? 0 : chests.FindIndex(chest => chest.pointNeeded == point) + 1;
        return (point == 0 || next > 0) && next < chests.Count ? chests[next].pointNeeded : int.MaxValue;
    }

    private static TaskRewardItem Chest(int pointNeeded, string reward, int rewardNum) =>
        new() { pointNeeded = pointNeeded, reward = reward, rewardNum = rewardNum };
}
