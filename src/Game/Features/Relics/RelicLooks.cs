/*
 * Turns relic data into sprite names and localized texts. Effect builds its keys from enum names
 * through Snake and Name, while Value shows MetaFormula's fraction as a percentage with one
 * decimal, 0.7 as 70 percent.
 */
namespace Gridhold;

/// <summary>How relics are drawn and spoken of.</summary>
public static class RelicLooks
{
    public static string Slot(Rarity rarity) => "relic_slot_" + rarity.ToString().ToLowerInvariant();

    /// <summary>What the relic raises.</summary>
    public static string Effect(RelicData relic)
    {
        if (!relic.isGearEnhance) return Name("relic/mapping_relic_" + Snake(relic.passiveType));
        string gears = relic.effectDamageType == DamageType.All
            ? Name("relic/mapping_relic_all_gears")
            : Name("damage_type/mapping_damage_type_" + Snake(relic.effectDamageType));
        return $"{gears} · {Name("attr/mapping_attr_" + Snake(relic.effectAttributeType))}";
    }

    /// <summary>By how much, with that many stars.</summary>
    public static string Value(RelicData relic, int star) =>
        string.Create(Localizer.Numbers, $"{MetaFormula.GetRelicAttributeAddition(relic.relicName, star) * 100f:F1}%");

    private static string Name(string key) => LocalizationUtility.GetLocalizationMapping("mapping/" + key);

    /// <summary>
    /// The key comes from the enum member's name, so renaming a member calls for the same change in
    /// the mapping keys.
    /// </summary>
    private static string Snake<T>(T value) where T : struct, Enum => Utility.ConvertCamelToSnake(value.ToString());
}
