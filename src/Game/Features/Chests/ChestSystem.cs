/*
 * Turns a chest's content into view args, opens the chest page and sends it the content by event.
 * Both OnChest overloads end in Show, one with amounts rolled from the table, the other with
 * rewards handed in. The list stays in currentListChestItemArgs, so that OnResult, called by the
 * page after the last draw, shows the same items that were drawn.
 */
namespace Gridhold;

/// <summary>Shows chests and what comes out of them. Whoever opens one grants its content.</summary>
public sealed class ChestSystem : Singleton<ChestSystem>
{
    public List<UIChestItemViewArgs> currentListChestItemArgs { get; private set; } = [];

    public void Init() { }

    /// <summary>A chest of the table, with a fresh roll.</summary>
    public void OnChest(string chestName)
    {
        // A name that the table lacks is ignored, and no page opens.
        if (GameData.AllChest.ContainsKey(chestName)) Show(chestName, OnGetChestArgsList(chestName)).Forget();
    }

    /// <summary>The given rewards, in a chest of that look.</summary>
    public void OnChest(string displayChestName, List<RewardArgs> listReward) => Show(displayChestName, listReward.Select(static reward => new ChestArgs
    {
        itemName = reward.reward,
        num = reward.num,
        rarity = GameData.allItem.dictItemData[reward.reward].rarity,
    })).Forget();

    /// <summary>
    /// Random slots are rolled anew on each call, so two calls for the same chest can give
    /// different amounts.
    /// </summary>
    public List<ChestArgs> OnGetChestArgsList(string chestName) =>
    [
        .. GameData.AllChest[chestName].listRewardSlot.Select(static slot => new ChestArgs
        {
            itemName = slot.item,
            num = slot.isRandom ? Rng.Rules.Range(slot.min, slot.max) : slot.num,
            rarity = slot.itemData.rarity,
        }),
    ];

    public void OnResult() =>
        EventManager.TriggerEvent(ChestEventName.EVENT_CHEST_RESULT_UI, new UIChestArgs { listChestItemArgs = currentListChestItemArgs });

    private void Refresh(string chestName) => EventManager.TriggerEvent(
        ChestEventName.EVENT_CHEST_REFRESH_UI, new UIChestArgs { chestName = chestName, listChestItemArgs = currentListChestItemArgs });

    private async Task Show(string chestName, IEnumerable<ChestArgs> content)
    {
        // The spread runs the lazy query here, so the item lookups of the reward overload happen
        // now, before the page opens.
        currentListChestItemArgs = [.. content.Select(static item => new UIChestItemViewArgs { itemName = item.itemName, num = item.num, rarity = item.rarity })];
        // UIChest starts listening in its OnCreate, so the refresh has to wait until the page is
        // open.
        await UIMain.Instance.OpenUI("chest", UIPageType.Overlay);
        Refresh(chestName);
    }
}
