/*
 * Holds the item counts that ItemSystem works on, and clears them by period. Each reset removes
 * the items whose row names that period; the daily one then tops up keys and tickets.
 */
namespace Gridhold;

public sealed class UserItem
{
    private const int DungeonKeysPerDay = 2;
    private const int ArenaTicketsPerDay = 5;

    /// <summary>How many of each item the player has.</summary>
    public Dictionary<string, int> userItemDict = [];

    public void InitData() { }

    /// <summary>Drops what the game no longer knows.</summary>
    public void OnCheckExpiredData()
    {
        foreach (string item in userItemDict.Keys.Where(item => !GameData.allItem.dictItemData.ContainsKey(item)).ToArray())
        {
            userItemDict.Remove(item);
            Log.Info($" === ItemSystem: Item not found, remove Item: {item} ===");
        }
    }

    public void OnResetDaily()
    {
        // Comes before the refills, or a refilled item that expires daily would be removed again
        // at once.
        Reset(TimeResetType.Daily);
        Refill(ConstantItem.KEY_DUNGEON_1, DungeonKeysPerDay);
        Refill(ConstantItem.KEY_DUNGEON_2, DungeonKeysPerDay);
        Refill(ConstantItem.TOKEN_PVP, ArenaTicketsPerDay);
    }

    public void OnResetWeekly() => Reset(TimeResetType.Weekly);

    public void OnResetMonthly() => Reset(TimeResetType.Monthly);

    private void Reset(TimeResetType type)
    {
        foreach (string item in userItemDict.Keys.ToArray())
        {
            // Items without a row are passed over here; OnCheckExpiredData removes those.
            if (!GameData.allItem.dictItemData.TryGetValue(item, out ItemData? row) || row.timeResetType != type) continue;
            userItemDict.Remove(item);
            Log.Info($" === ItemSystem: Reset {type}: Item expired: {item} ===");
        }
    }

    /// <summary>
    /// Raises the count to num but never lowers it: with num 2, a count of 1 or no entry becomes 2,
    /// and 7 stays 7.
    /// </summary>
    private void Refill(string item, int num) => userItemDict[item] = Math.Max(userItemDict.GetValueOrDefault(item), num);
}
