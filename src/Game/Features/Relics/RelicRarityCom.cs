/*
 * Draws one rarity's section: a coloured title, unlocked out of all, such as 3/8, and a card for
 * each relic in the order of the given list.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>The relics of one rarity.</summary>
public sealed class RelicRarityCom : Component
{
    [Authored] private readonly RelicSlot slotTemplate = null!;
    [Authored] private readonly SceneObject rectTransform = null!;
    [Authored] private readonly Label textRarity = null!;
    [Authored] private readonly Label textCount = null!;

    public void Init(Rarity rarity, List<RelicSlotViewArgs> list)
    {
        textRarity.Text = GearLooks.RarityText(rarity);
        textRarity.Color = UtilityColor.Instance.GetRarityColor(rarity);
        textCount.Text = string.Create(CultureInfo.InvariantCulture, $"{list.Count(static slot => !slot.isLocked)}/{list.Count}");
        // Old cards go first, or a second Init would add to them.
        rectTransform.DestroyChildren();
        foreach (RelicSlotViewArgs slot in list) slotTemplate.Clone(rectTransform).Init(slot);
    }
}
