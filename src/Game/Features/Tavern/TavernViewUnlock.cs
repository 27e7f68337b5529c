/*
 * Fills a panel with a gear's name, rarity and pictures, which pop up one after another, and has
 * the tavern redraw itself when the player confirms.
 */
namespace Gridhold;

/// <summary>Presents a gear that the player has never had, with all its levels. The tavern doesn't show it yet.</summary>
public sealed class TavernViewUnlock : Component
{
    private const float STEP = 0.25f;

    [Authored] private readonly Image imageGear = null!;
    [Authored] private readonly Label textTitle = null!;
    [Authored] private readonly Label textRarity = null!;
    [Authored] private readonly List<Image> imgTiers = [];

    /// <summary>
    /// The name must be a key of the gear table, because the rarity is looked up there.
    /// </summary>
    public void OnOpen(string gearName)
    {
        Object.Active = true;
        Rarity rarity = GameData.allGear[GearType.Gear][gearName].rarity;
        textTitle.Text = GearUtil.GetGearName(gearName, false);
        textRarity.Text = GearLooks.RarityText(rarity);
        textRarity.Color = UtilityColor.Instance.GetRarityColor(rarity);
        Present(imageGear, $"gear_set_{gearName}", 0);
        // Level icons count from 1, and place 0 belongs to the main picture, so the third level
        // uses icon 3 and starts after 3 * 0.25 = 0.75 seconds.
        for (int i = 0; i < imgTiers.Count; i++) Present(imgTiers[i], $"gear_{gearName}_{i + 1}", i + 1);
    }

    private static void Present(Image image, string icon, int place)
    {
        GameAssetsManager.Instance.AssignIcon(icon, image);
        image.Object.LocalScale = Vector2.Zero;
        image.Object.TweenScale(1f, STEP).SetEase(Ease.OutBack).SetDelay(place * STEP);
    }

    private void OnOk()
    {
        Object.Active = false;
        TavernSystem.Instance.RefreshUI();
    }
}
