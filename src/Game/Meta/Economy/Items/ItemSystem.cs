/*
 * Reads and spends the item counts kept in the user data; an item without an entry counts as 0.
 */
namespace Gridhold;

/// <summary>What the player owns.</summary>
public sealed class ItemSystem : Singleton<ItemSystem>
{
    private static Dictionary<string, int> Items => GameData.userData.userItem.userItemDict;

    public int GetItemNum(string itemName) => Items.GetValueOrDefault(itemName);

    /// <summary>Spends items, or tells that there are too few.</summary>
    public void UseItem(string itemName, int useNum, Action? callbackSucceed, Action? callbackFailed, string localizationKey)
    {
        // An unknown item fails even if the player has some, and is logged as well.
        bool isKnown = GameData.allItem.dictItemData.ContainsKey(itemName);
        if (isKnown && GetItemNum(itemName) >= useNum)
        {
            // Subtracted before the callback runs, so that it sees the new count. A failure
            // changes nothing.
            Items[itemName] = GetItemNum(itemName) - useNum;
            callbackSucceed?.Invoke();
            return;
        }
        callbackFailed?.Invoke();
        if (!isKnown) Log.Error($"=== InventorySystem UseItem: item key:{itemName} not exist ===");
        TipManager.Instance.OnTip(LocalizationUtility.GetLocalization(localizationKey));
    }
}
