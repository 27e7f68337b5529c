/*
 * Turns the player's talent levels and ranks into bonuses. GetTalentBonus without arguments pushes
 * the battle bonuses into GlobalBonusData, while the overload with a type returns the bonus of one
 * skill, as for energy, tavern and coins. Both count skills through GetEarnedCount, which derives
 * them from rank and levels instead of a stored list. The amounts are added to what
 * GlobalBonusData holds, so a second run over the same totals counts them twice.
 */
namespace Gridhold;

/// <summary>What talents give to battles and to the life around them.</summary>
public sealed partial class TalentSystem
{
    /// <summary>Adds what talents give to battles.</summary>
    public void GetTalentBonus()
    {
        int rank = userTalent.advancedLevel;
        GlobalBonusData.baseHealthBonus += GetTotalAddition(0, rank);
        GlobalBonusData.gearDamageBonus += GetTotalAddition(1, rank);
        GlobalBonusData.skillBonus += GetTotalAddition(2, rank);
        foreach (TalentSkillData skill in GameData.allTalentSkill.dictTalentSkillData.Values)
        {
            // A skill not earned yet gives 0. CoinToken, EnergyLimit and TavernCount have no case
            // below; they are read through the overload that takes a type.
            float bonus = skill.value * GetEarnedCount(skill.talentSkillType);
            switch (skill.talentSkillType)
            {
                case TalentSkillType.AllDamage: GlobalBonusData.gearDamageBonus += bonus; break;
                case TalentSkillType.BattleStartToken: GlobalBonusData.battleStartTokenBonus += bonus; break;
                case TalentSkillType.PhysicalDamage: Add(DamageType.Physical, bonus); break;
                case TalentSkillType.CryoDamage: Add(DamageType.Cryo, bonus); break;
                case TalentSkillType.ElectroDamage: Add(DamageType.Electro, bonus); break;
                case TalentSkillType.ThermalDamage: Add(DamageType.Thermal, bonus); break;
                case TalentSkillType.BiochemicalDamage: Add(DamageType.Biochemical, bonus); break;
            }
        }

        static void Add(DamageType type, float bonus) => GlobalBonusData.battleDamageTypeBonus[type].damageBonus += bonus;
    }

    public float GetTalentBonus(TalentSkillType type) =>
        GameData.allTalentSkill.dictTalentSkillData.TryGetValue(type, out TalentSkillData? skill) ? skill.value * GetEarnedCount(type) : 0f;

    public float GetEnergyLimitBonus() => GetTalentBonus(TalentSkillType.EnergyLimit);

    public float GetTavernCountBonus() => GetTalentBonus(TalentSkillType.TavernCount);

    public float GetCoinTokenBonus() => GetTalentBonus(TalentSkillType.CoinToken);

    /// <summary>What is read outside of battles changes at once.</summary>
    public static void CheckGlobalBonusUpdate(TalentSkillType type)
    {
        if (type == TalentSkillType.CoinToken) GlobalBonusData.GetGoldBonus();
        else if (type == TalentSkillType.EnergyLimit) GlobalBonusData.GetEnergyLimitBonus();
        else if (type == TalentSkillType.TavernCount) GlobalBonusData.GetTavernCountBonus();
    }

    /// <summary>Each rank brings its skill at two thirds of its way.</summary>
    private static int GetEarnedCount(TalentSkillType type)
    {
        int ranks = userTalent.advancedLevel;
        // The skill of the current rank counts once the levels reach its second milestone, whether
        // or not that has been taken. At rank 2 this needs 2 * 30 + 20 = 80 levels; ranks becomes
        // 3, and ranks 0 to 2 bring BattleStartToken, CoinToken and ThermalDamage.
        if (userTalent.listTalentLevel.Sum() >= (ranks * TalentUtil.RANK_LEVELS) + (2 * TalentUtil.MILESTONE)) ranks++;
        int count = 0;
        for (int rank = 0; rank < ranks; rank++)
        {
            // The types come round, so one can count more than once: CoinToken belongs to ranks 1
            // and 6, which gives 2 when ranks is 7.
            if (TalentUtil.GetSkillType(rank) == type) count++;
        }
        return count;
    }
}
