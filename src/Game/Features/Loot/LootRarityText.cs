/*
 * Shows a rarity's name in its colour, and its probability as a percentage with one decimal: 0.25
 * reads as 25.0% where Localizer.Numbers uses a point.
 */
namespace Gridhold;

/// <summary>How likely a rarity is.</summary>
public sealed class LootRarityText : Component
{
    [Authored] private readonly Label textRarity = null!;
    [Authored] private readonly Label textMultiplier = null!;

    public void SetData(Rarity rarity, float probability)
    {
        textRarity.Text = GearLooks.RarityText(rarity);
        textRarity.Color = UtilityColor.Instance.GetRarityColor(rarity);
        textMultiplier.Text = string.Create(Localizer.Numbers, $"{probability * 100f:F1}%");
    }
}
