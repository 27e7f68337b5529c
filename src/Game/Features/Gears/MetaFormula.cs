namespace Gridhold;

/// <summary>The numbers of the long game: what a gear is worth at its levels, and what levels, stars and unlocks cost.</summary>
public static partial class MetaFormula
{
    private static readonly float[] DamageMerge = [1f, 1.5f, 2.3f, 3.5f, 5f];

    /// <summary>One merged gear helps more than the two it was made of. Weapons do, too: their launch rows get faster.</summary>
    private static readonly float[] SupportMerge = [1f, 2.1f, 4.4f, 9.2f, 16f];

    public static float GetGearDamage(string baseName, float damage, int mergeLevel, int level, int star)
    {
        if (!GameData.AllGear[GearType.Gear].TryGetValue(baseName, out GearArgs? gear)) return 0f;
        return ((gear.damageGrowthCurve * Curve(level)) + (gear.damageGrowthPerLevel * level)) * damage * Merge(DamageMerge, mergeLevel);
    }

    public static float GetGearHealthBonus(string baseName, float health, int mergeLevel, int level, int star) =>
        baseName is "301_power" or "303_mana" ? (Curve(level) + health + 10 * level) * Merge(SupportMerge, mergeLevel) : 0f;

    public static float GetGearShieldBonus(string baseName, float shield, int mergeLevel, int level, int star) =>
        baseName == "302_shield" ? (Curve(level) + shield + 10 * level) * Merge(SupportMerge, mergeLevel) : 0f;

    /// <summary>No gear heals the base's health.</summary>
    public static float GetGearHealHealth(string baseName, float heal, int mergeLevel, int level, int star) => 0f;

    public static float GetGearHealShield(string baseName, float shieldRecovery, int mergeLevel, int level, int star) =>
        baseName == "302_shield" ? (0.1f * Curve(level) + shieldRecovery + level) * Merge(SupportMerge, mergeLevel) : 0f;

    public static float GetGearManaRecovery(string baseName, float manaRecovery, int mergeLevel, int level, int star) =>
        manaRecovery * Merge(SupportMerge, mergeLevel);

    public static float GetGearBattleOnlyAttrValue(string baseName, int level) => baseName switch
    {
        "901_drilling" => (float)Math.Pow(2, level),
        "902_power" => level switch { 2 => 0.21f, 3 => 0.43f, 4 => 0.88f, _ => 0.1f },
        _ => 0f,
    };

    private static float Curve(int level) => MathF.Pow(level, 1.7f);

    private static float Merge(float[] multipliers, int mergeLevel) => mergeLevel is >= 2 and <= 5 ? multipliers[mergeLevel - 1] : 1f;
}
