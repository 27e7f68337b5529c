/*
 * Turns text kinds into colours, and rarities and skill qualities into the names of their frames,
 * lights and banners. The rarity names are put together from a fixed prefix and the word that Name
 * finds through Index, so they need art under exactly these names.
 */
namespace Gridhold;

/// <summary>Colours, and the frames that go with a rarity.</summary>
public static partial class Utility
{
    /// <summary>
    /// The position is the number of the rarity, so the order must follow the enum. Index holds the
    /// length as its bound of 7, and both must change together.
    /// </summary>
    private static readonly string[] rarities = ["common", "uncommon", "rare", "epic", "legendary", "mythic", "arcane"];

    /// <summary>
    /// A kind without a case is white.
    /// </summary>
    public static Rgba GetTextColor(TextColorType colorType) => colorType switch
    {
        TextColorType.Title => Rgba.Parse("#323C82"),
        TextColorType.TextLight => Rgba.Parse("#7878B4"),
        _ => Rgba.White,
    };

    public static Rgba GetOpaqueColor(Rgba color) => color.WithAlpha(1f);

    public static Rgba GetClearColor(Rgba color) => color.WithAlpha(0f);

    public static string GetGearRarityFrameName(Rarity rarity) => $"ui_shared_dynamic_slot_gear_{Name(rarity)}";

    public static string GetGearRarityLightName(Rarity rarity) => $"pic_gear_light_{Name(rarity)}";

    public static string GetGearSkillRarityFrameName(Rarity rarity) => $"ui_shared_dynamic_node_gear_skill_{Name(rarity)}";

    public static string GetGearRarityBannerName(Rarity rarity) => $"ui_gear_slot_banner_{Name(rarity)}";

    /// <summary>
    /// The number in the name starts at 1 and has two digits: a rarity of value 2 gives
    /// "ui_shared_dynamic_slot_item_03_rare".
    /// </summary>
    public static string GetRarityFrameName(Rarity rarity) => $"ui_shared_dynamic_slot_item_{Index(rarity) + 1:D2}_{Name(rarity)}";

    /// <summary>
    /// The first quality and any unlisted one share frame I.
    /// </summary>
    public static string GetSkillQualityFrameName(SkillQuality skillQuality) => skillQuality switch
    {
        SkillQuality.II => "ui_battle_skill_frame_II",
        SkillQuality.III => "ui_battle_skill_frame_III",
        SkillQuality.IV => "ui_battle_skill_frame_IV",
        _ => "ui_battle_skill_frame_I",
    };

    private static string Name(Rarity rarity) => rarities[Index(rarity)];

    /// <summary>What has no rarity looks common.</summary>
    private static int Index(Rarity rarity) => (int)rarity is > 0 and < 7 ? (int)rarity : 0;
}
