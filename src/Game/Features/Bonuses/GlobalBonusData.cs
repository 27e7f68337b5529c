/*
 * Keeps the bonuses in static fields that the rest of the game reads, in two groups with separate
 * rebuilds. InitGlobalBonus overwrites the energy, tavern and gold values from talents and relics.
 * InitGlobalBattleBonus first clears the battle values and then lets gears, talents, relics and
 * the avatar frame contribute. The values are snapshots: a later change of a talent or relic shows
 * only after the matching rebuild.
 */
namespace Gridhold;

/// <summary>Everything that the long game adds to battles, and to a few things around them.</summary>
public static class GlobalBonusData
{
    public static float battleStartTokenBonus;
    public static float gearDamageBonus;
    public static float baseHealthBonus;
    public static float baseShieldBonus;
    public static float skillBonus;
    public static float bossDamageBonus;
    public static float advancedSkillRate;
    public static float advancedGearRate;
    public static Dictionary<DamageType, BattleDamageTypeBonus> battleDamageTypeBonus = NewTypeBonuses();
    public static float energyLimitBonus;
    public static float tavernCountBonus;
    public static float goldBonus;

    /// <summary>Rebuilds what is read outside battles.</summary>
    public static void InitGlobalBonus()
    {
        GetEnergyLimitBonus();
        GetTavernCountBonus();
        GetGoldBonus();
    }

    public static void GetEnergyLimitBonus() => energyLimitBonus = TalentSystem.Instance.GetEnergyLimitBonus();

    public static void GetTavernCountBonus() => tavernCountBonus = TalentSystem.Instance.GetTavernCountBonus();

    /// <summary>
    /// Talents and relics are summed and assigned, so a repeated call does not pile up.
    /// </summary>
    public static void GetGoldBonus() => goldBonus = TalentSystem.Instance.GetCoinTokenBonus() + RelicSystem.Instance.GetRelicGoldBonus();

    /// <summary>Rebuilds what battles read, so that nothing of an earlier battle stays.</summary>
    public static void InitGlobalBattleBonus()
    {
        // Must come first, since the additions below use += and would otherwise count twice in a
        // second battle.
        ClearBattleBonus();
        GearSystem.Instance.GetGearStarDamageBonus();
        skillBonus += GearSystem.Instance.GetTeamGrowth();
        TalentSystem.Instance.GetTalentBonus();
        RelicSystem.Instance.GetRelicBonus();
        gearDamageBonus += ProfileSystem.Instance.GetAvatarFrameGearAttackBonus();
        baseHealthBonus += ProfileSystem.Instance.GetAvatarFrameBaseHealthBonus();
    }

    public static void ClearBattleBonus()
    {
        battleStartTokenBonus = gearDamageBonus = baseHealthBonus = baseShieldBonus = 0f;
        skillBonus = bossDamageBonus = advancedSkillRate = advancedGearRate = 0f;
        // A new dictionary replaces the old one, so a reference kept from an earlier battle no
        // longer sees the current bonuses.
        battleDamageTypeBonus = NewTypeBonuses();
    }

    private static Dictionary<DamageType, BattleDamageTypeBonus> NewTypeBonuses() => new()
    {
        [DamageType.Physical] = new(),
        [DamageType.Cryo] = new(),
        [DamageType.Electro] = new(),
        [DamageType.Thermal] = new(),
        [DamageType.Biochemical] = new(),
    };
}
