/*
 * Init fills the slot with icon, frame, the count as num/maxNum and a bar for the share reached,
 * and keeps the item's name for the tooltip that a click opens.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>What something costs, and how much of it the player has.</summary>
public sealed class ItemCostViewSlot : Component
{
    [Authored] private readonly Image imgTarget = null!;
    [Authored] private readonly Image imgFrame = null!;
    [Authored] private readonly Label textNum = null!;
    [Authored] private readonly SceneObject objShard = null!;

    /// <summary>Ends, by its right anchor, at the share that the player has.</summary>
    [Authored] private readonly SceneObject imgFill = null!;

    private string itemName = "";

    public void Init(string itemName, int num, int maxNum)
    {
        this.itemName = itemName;
        objShard.Active = ItemViewSlot.IsShard(itemName);
        ItemData? item = GameData.allItem.dictItemData.GetValueOrDefault(itemName);
        // An item missing from the data gets an icon name built from its own name.
        GameAssetsManager.Instance.AssignSpriteUI(item?.iconName ?? "icon_" + itemName, imgTarget);
        // Without a rarity the frame keeps the sprite it had.
        if (item is { rarity: not Rarity.None }) GameAssetsManager.Instance.AssignSpriteUI(Utility.GetRarityFrameName(item.rarity), imgFrame);
        textNum.Text = string.Create(CultureInfo.InvariantCulture, $"{num}/{maxNum}");
        // With 3 of 12 the anchor ends at 0.25, and 15 of 12 is held at 1. A maxNum of zero or
        // less counts as full, which also avoids dividing by zero.
        imgFill.Rect!.AnchorMax = imgFill.Rect.AnchorMax with { X = maxNum <= 0 ? 1f : Math.Clamp((float)num / maxNum, 0f, 1f) };
    }

    private void OnClick() => TooltipManager.Instance.ShowTooltipItemInfo(itemName, Object, Object.Position, Direction.Top);
}
