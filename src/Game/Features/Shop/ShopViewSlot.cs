/*
 * Draws one bundle for the offer and pack views. Init sets up the buy button and name, then
 * rebuilds the contents: fixed rewards, an extra one if the slot carries it, and one select slot
 * for each group of options.
 */
namespace Gridhold;

/// <summary>A bundle: its name, what it holds, and its price.</summary>
public sealed class ShopViewSlot : Component
{
    private readonly List<ItemViewSelectSlot> listItemViewSelectSlot = [];

    [Authored] private readonly Label textName = null!;
    [Authored] private readonly ItemViewSlot objItemViewSlot = null!;
    [Authored] private readonly ItemViewSelectSlot objItemViewSelectSlot = null!;
    [Authored] private readonly SceneObject groupItem = null!;
    [Authored] private readonly ShopBtnBuy btnBuy = null!;

    /// <param name="onSuccess">Runs once the player has seen what was bought.</param>
    /// <param name="showLimit">Tells how many are left.</param>
    public void Init(UIShopSlotArgs args, Action? onSuccess, bool showLimit)
    {
        btnBuy.Init(args, onSuccess, showLimit);
        textName.Text = LocalizationUtility.GetLocalization(args.shopData.displayName);
        groupItem.DestroyChildren();
        // Emptied along with the children, so that it keeps no select slots that were just
        // destroyed.
        listItemViewSelectSlot.Clear();
        foreach (string reward in args.shopData.listRewardName) AddItem(RewardArgs.Parse(reward));
        // This reward belongs to the slot and not to the offer's row; a purchase grants it too, so
        // it has to be shown.
        if (args.rewardArgs is not null) AddItem(args.rewardArgs);
        foreach (string group in args.shopData.listSelectRewardName)
        {
            // One group makes one slot: "a^1&b^2" becomes a single select slot with two options, a
            // once and b twice. Each item must be in the item table, where its rarity is looked
            // up.
            ItemViewSelectSlot slot = objItemViewSelectSlot.Clone(groupItem);
            slot.Init([.. group.Split('&').Select(RewardArgs.Parse).Select(static option => new ItemViewSlotArgs
            {
                itemName = option.reward, num = option.num, rarity = GameData.allItem.dictItemData[option.reward].rarity,
            })]);
            listItemViewSelectSlot.Add(slot);
        }
    }

    private void AddItem(RewardArgs reward) => objItemViewSlot.Clone(groupItem).Init(reward.reward, reward.num);
}
