/*
 * Reads and writes the item counts of the player's save directly, and checks names against the
 * item table before anything is gained or used. UseItem spends one item and reports through
 * callbacks. UseItems first checks the whole bill, then spends it line by line through UseItem.
 * Counts only change here in memory; each gain or use then refreshes the header.
 */
namespace Gridhold;

/// <summary>Counts what the player has. Everyone pays and is paid through it.</summary>
public sealed class ItemSystem : Singleton<ItemSystem>
{
    private const string Lack = "tip/tip_lack_item";

    /// <summary>
    /// Looked up anew at each access, so counts follow at once when GameData.userData is replaced.
    /// </summary>
    private static Dictionary<string, int> Counts => GameData.userData.userItem.userItemDict;

    public void Init() { }

    public int GetItemNum(string itemName)
    {
        // A known item without an entry counts as 0, without a warning.
        if (IsKnown(itemName)) return Counts.GetValueOrDefault(itemName);
        Log.Warning($"=== InventorySystem GetItemNum: item key:{itemName} not exist ===");
        return 0;
    }

    public void GainItem(string itemName, int num)
    {
        if (!IsKnown(itemName))
        {
            Log.Error($"=== InventorySystem GainItem: item key:{itemName} not exist ===");
            return;
        }
        // Added as long and then clamped: 2,147,483,000 + 1,000 ends at 2,147,483,647, where int
        // would wrap to a negative count. The event and the header still get the num that was
        // asked for, not the clamped difference.
        Counts[itemName] = (int)Math.Clamp((long)Counts.GetValueOrDefault(itemName) + num, int.MinValue, int.MaxValue);
        EventManager.TriggerEvent(EventNameItem.EVENT_ON_ITEM_CHANGED, new ItemChangeArgs { listItem = [itemName], listItemChangeValue = [num] });
        HeaderControl.OnCheckHeaderItemRefresh(itemName, num);
    }

    /// <summary>Takes the items if there are enough. Otherwise the player gets the tip of <paramref name="LocalizationKey"/>.</summary>
    public void UseItem(string itemName, int useNum, Action? callbackSucceed, Action? callbackFailed, string LocalizationKey)
    {
        if (IsKnown(itemName) && Counts.TryGetValue(itemName, out int count) && count >= useNum)
        {
            // Written before the callback runs, so the callback already sees the lower count. The
            // header follows after it.
            Counts[itemName] = count - useNum;
            callbackSucceed?.Invoke();
            HeaderControl.OnCheckHeaderItemRefresh(itemName, -useNum);
            return;
        }
        callbackFailed?.Invoke();
        if (!IsKnown(itemName)) Log.Error($"=== InventorySystem UseItem: item key:{itemName} not exist ===");
        else TellLack(itemName, LocalizationKey);
    }

    /// <summary>Takes all of them or none.</summary>
    public void UseItems(List<ItemUsageArgs> listItemUsageArgs, Action? callbackSucceed, Action? callbackFailed)
    {
        // Costs of the same item are added up before they are compared: with 5 held, two costs of
        // 3 make 6 and are refused, though each alone would pass. The sum is a long, so large
        // costs can't wrap.
        if (listItemUsageArgs.GroupBy(cost => cost.itemName).FirstOrDefault(costs => GetItemNum(costs.Key) < costs.Sum(cost => (long)cost.costNum)) is { } lacking)
        {
            TellLack(lacking.Key, Lack);
            callbackFailed?.Invoke();
            return;
        }
        // No callbacks are passed, because success is reported once, after the last cost is taken.
        foreach (ItemUsageArgs cost in listItemUsageArgs) UseItem(cost.itemName, cost.costNum, null, null, Lack);
        callbackSucceed?.Invoke();
    }

    public void EmptyItem(string itemName)
    {
        // An item without an entry gets none here, and no event or header refresh follows.
        if (Counts.ContainsKey(itemName)) Counts[itemName] = 0;
    }

    /// <summary>The general tip says what is missing, and where to find it.</summary>
    private static void TellLack(string itemName, string key)
    {
        string text = LocalizationUtility.GetLocalization(key);
        // Only the general key is swapped for the item's source, with a line naming the item above
        // it. Other keys are shown as they are.
        if (key == Lack)
        {
            text = ItemSource.GetText(itemName);
            // Shards bear the name of their gear; their source says enough.
            if (!ItemViewSlot.IsShard(itemName)) text = LocalizationUtility.GetLocalization("tip/tip_lack_of", LocalizationUtility.GetLocalization(GameData.allItem.dictItemData[itemName].displayName)) + "\n" + text;
        }
        TipManager.Instance.OnTip(text);
    }

    private static bool IsKnown(string itemName) => GameData.allItem.dictItemData.ContainsKey(itemName);
}
