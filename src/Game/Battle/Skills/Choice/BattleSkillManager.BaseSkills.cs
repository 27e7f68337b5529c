/*
 * Applies a basic skill's effect the moment it is taken. SetBasicSkill picks the effect by type
 * and adds the skill's value to a running total in BattleData or GlobalBonusData, or acts on the
 * base directly. GlobalBonus goes on to AddGlobalBonus, which raises one attribute for one damage
 * type. Values add up, so two skills of 0.1 give 0.2.
 */
namespace Gridhold;

/// <summary>What the skills that belong to no gear do.</summary>
public sealed partial class BattleSkillManager
{
    public void SetBasicSkill(SkillArgs args)
    {
        float value = args.baseSkillValue;
        // A type without a case does nothing and isn't logged. Casts to int cut the fraction off:
        // 2.9 counts as 2.
        switch (args.baseSkillType)
        {
            case BaseSkillType.GainBattleToken: BattleData.AddBattleToken((int)value); break;
            case BaseSkillType.EnemySpeedDiscount:
                BattleData.enemyMoveSpeedReductionRate += value;
                // Enemies already on the field have to work out their speed again to feel the new
                // rate.
                foreach (UnitBase enemy in UnitSystem.Instance.GetEnemyList()) enemy.RefreshMoveSpeed();
                break;
            case BaseSkillType.BattleTokenInterest: BattleData.battleTokenInterest += value; break;
            case BaseSkillType.GearDamageBonus: BattleData.gearDamageBonus += value; break;
            case BaseSkillType.GearSpeedBonus: BattleData.gearSpeedBonus += value; break;
            // Without a base the healing is lost; it isn't kept for later.
            case BaseSkillType.GainBaseHealth: Home?.OnHeal(value); break;
            case BaseSkillType.ExpRate: BattleData.expBonus += value; break;
            case BaseSkillType.BattleTokenBonusPerWave: BattleData.battleTokenPerWave += (int)value; break;
            case BaseSkillType.ShopRefreshDiscount: BattleData.shopRefreshDiscountRate += value; break;
            case BaseSkillType.ShopRefreshNumBonus: BattleData.shopGearRefreshNum += (int)value; break;
            // ChanceSystem moves this rate from level 1 to level 2: at luck 0, a rate of 0.1 turns
            // 0.99 and 0.01 into 0.89 and 0.11.
            case BaseSkillType.ShopRareGearRateBonus: GlobalBonusData.advancedGearRate += value; break;
            case BaseSkillType.GlobalBonus: AddGlobalBonus(args); break;
            case BaseSkillType.GainBaseMana: Home?.GainMana(args.baseValueType, value); break;
        }
    }

    private static void AddGlobalBonus(SkillArgs args)
    {
        // The damage type needs an entry in the table, or the lookup fails before the attribute is
        // looked at.
        BattleDamageTypeBonus bonus = GlobalBonusData.battleDamageTypeBonus[args.damageType];
        switch (args.attributeType)
        {
            case AttributeType.Damage: bonus.damageBonus += args.baseSkillValue; break;
            case AttributeType.CritRate: bonus.critRateBonus += args.baseSkillValue; break;
            case AttributeType.AttackRange: bonus.attackRangeBonus += args.baseSkillValue; break;
            case AttributeType.AttackSpeed: bonus.attackSpeedBonus += args.baseSkillValue; break;
            case AttributeType.EffectRange: bonus.effectRangeBonus += args.baseSkillValue; break;
            default: Log.Error($"=== BattleSystem: 未实现的全局增益技能类型 ==={args.attributeType}"); break;
        }
    }
}
