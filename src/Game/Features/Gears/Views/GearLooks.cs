namespace Gridhold;

/// <summary>The pictures and words that every view of a gear shares.</summary>
public static class GearLooks
{
    /// <summary>A gear looks stronger at the levels 25, 50 and 75.</summary>
    public static string IconByLevel(string gearName, int level) => $"gear_{gearName}_{Math.Clamp((level / 25) + 1, 1, 4)}";

    public static string ShapeIcon(GearShape shape) => "shape_" + shape.ToString().ToLowerInvariant();

    public static string RarityText(Rarity rarity) =>
        LocalizationUtility.GetLocalization("generic/rarity/generic_rarity_" + rarity.ToString().ToLowerInvariant());

    public static string DamageTypeIcon(DamageType type) => "shared_damage_type_" + type.ToString().ToLowerInvariant();

    public static void AssignMarks(GearArgs gear, Image shape, Image damageType)
    {
        GameAssetsManager.Instance.AssignIcon(ShapeIcon(gear.shape), shape);
        GameAssetsManager.Instance.AssignIcon(DamageTypeIcon(gear.damageType), damageType);
    }
}
