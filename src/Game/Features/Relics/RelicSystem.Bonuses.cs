/*
 * Turns the stars of unlocked relics into bonuses. GetRelicBonus adds gear, boss and advanced-rate
 * bonuses to GlobalBonusData, while GetRelicGoldBonus returns the BattleToken sum to its caller.
 * Both take each relic's share from MetaFormula through GetAddition.
 */
namespace Gridhold;

/// <summary>What the relics give.</summary>
public sealed partial class RelicSystem
{
    /// <summary>Adds what relics give to battles.</summary>
    public void GetRelicBonus()
    {
        // Everything below adds to totals in GlobalBonusData and clears none, so a second run on
        // the same totals counts each relic twice.
        foreach (RelicSlotViewArgs slot in Slots.Where(static slot => !slot.isLocked))
        {
            float addition = GetAddition(slot);
            RelicData relic = slot.relicData;
            // Must be asked before passiveType: BossDamage is 0, the default, so a gear relic with
            // no passive set would otherwise count as a boss bonus.
            if (relic.isGearEnhance)
            {
                foreach ((DamageType type, BattleDamageTypeBonus bonus) in GlobalBonusData.battleDamageTypeBonus)
                {
                    // A relic for All raises each type in the dictionary, any other just its own.
                    if (relic.effectDamageType == DamageType.All || relic.effectDamageType == type) Add(bonus, relic.effectAttributeType, addition);
                }
            }
            else if (relic.passiveType == RelicPassiveType.BossDamage) GlobalBonusData.bossDamageBonus += addition;
            else if (relic.passiveType == RelicPassiveType.AdvancedSkill) GlobalBonusData.advancedSkillRate += addition;
            else if (relic.passiveType == RelicPassiveType.AdvancedGear) GlobalBonusData.advancedGearRate += addition;
        }
    }

    public float GetRelicGoldBonus() =>
        Slots.Where(static slot => !slot.isLocked && slot.relicData.passiveType == RelicPassiveType.BattleToken).Sum(GetAddition);

    private static float GetAddition(RelicSlotViewArgs slot) => MetaFormula.GetRelicAttributeAddition(slot.relicData.relicName, slot.star);

    private static void Add(BattleDamageTypeBonus bonus, AttributeType attribute, float addition)
    {
        // Other attributes have no field here and add nothing.
        switch (attribute)
        {
            case AttributeType.Damage: bonus.damageBonus += addition; break;
            case AttributeType.CritRate: bonus.critRateBonus += addition; break;
            case AttributeType.CritDamage: bonus.critDamageBonus += addition; break;
            case AttributeType.AttackSpeed: bonus.attackSpeedBonus += addition; break;
        }
    }

    /// <summary>Coins are counted outside battles, too. Everything else waits for the next battle.</summary>
    private static void CheckGlobalBonusUpdate(RelicSlotViewArgs args)
    {
        // Callers run SetStar first, so the slot already has its new star.
        if (args.relicData.passiveType == RelicPassiveType.BattleToken) GlobalBonusData.GetGoldBonus();
    }
}
