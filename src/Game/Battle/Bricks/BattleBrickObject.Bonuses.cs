/*
 * Raises the values in templateData by the damage type's bonuses, the run's and the global ones,
 * then by what neighbours put into currentBagSkillList. ApplyBonuses is the entry, called by
 * ResetGear, and hands over to CalculateBagSkill. For a summoner many of the same amounts are also
 * queued as modifiers for its summons. Everything is added in place, so the values must be freshly
 * built before each pass, or the bonuses stack.
 */
namespace Gridhold;

/// <summary>What comes on top of a brick's own values, and what of it reaches its summons.</summary>
public sealed partial class BattleBrickObject
{
    /// <summary>
    /// Read after skills have been applied, so a skill's Trajectory modifier can make a brick a
    /// summoner, or stop it being one.
    /// </summary>
    private bool IsSummoner => templateData.battleGearArgs.trajectoryType == TrajectoryType.Summon;

    private void ApplyBonuses()
    {
        BattleGearArgs gear = templateData.battleGearArgs;
        BattleBulletArgs bullet = templateData.battleBulletArgs;
        BattleDamageTypeBonus type = GlobalBonusData.battleDamageTypeBonus.GetValueOrDefault(gearArgs.damageType) ?? new();
        // The shares are summed before they multiply: 0.2, 0.1 and 0.1 make 0.4, so a template
        // damage of 50 gains 20.
        float damageBonus = type.damageBonus + BattleData.gearDamageBonus + GlobalBonusData.gearDamageBonus;
        bullet.critRate += type.critRateBonus;
        bullet.critDamage += type.critDamageBonus;
        bullet.effectRange += bullet.attrTemplate.effectRange * type.effectRangeBonus;
        bullet.damage += bullet.attrTemplate.damage * damageBonus;
        // Range and attack speed grow from their current values, launch modifiers included, while
        // damage and effect range above grow from attrTemplate.
        gear.range += gear.range * type.attackRangeBonus;
        gear.attackSpeed += gear.attackSpeed * (BattleData.gearSpeedBonus + type.attackSpeedBonus);
        CalculateBagSkill();
        if (!IsSummoner) return;
        ApplyModificationOnSummonnee(AttributeType.Damage, damageBonus, ValueType.Rate);
        ApplyModificationOnSummonnee(AttributeType.CritRate, type.critRateBonus, ValueType.Fixed);
        ApplyModificationOnSummonnee(AttributeType.CritDamage, type.critDamageBonus, ValueType.Fixed);
    }

    /// <summary>Applies what the neighbours gave; final damage comes last and builds on all the rest.</summary>
    private void CalculateBagSkill()
    {
        BattleGearArgs gear = templateData.battleGearArgs;
        BattleBulletArgs bullet = templateData.battleBulletArgs;
        BattleBulletArgs.AttrTemplate start = bullet.attrTemplate;
        foreach (BagSkillArgs skill in currentBagSkillList)
        {
            switch (skill.attributeType)
            {
                case AttributeType.Damage: bullet.damage += Share(skill, start.damage); break;
                case AttributeType.CritRate: bullet.critRate += Share(skill, start.critRate); break;
                case AttributeType.CritDamage: bullet.critDamage += Share(skill, start.critDamage); break;
                case AttributeType.ArmorBreak: bullet.armorBreak += Share(skill, start.armorBreak); break;
                // Builds on the running speed, so rates compound: two of 0.1 take 1 to 1.1 and
                // then 1.21. Damage rates above build on the template and only add up.
                case AttributeType.AttackSpeed: gear.attackSpeed += Share(skill, gear.attackSpeed); continue;
                case AttributeType.FinalDamage: continue;
                default:
                    Log.Error($"未实现的背包技能效果类型 {skill.attributeType}检查bag skill配置");
                    continue;
            }
            // Reached only by the cases that break; attack speed and final damage stay with the
            // brick itself.
            if (IsSummoner) ApplyModificationOnSummonnee(skill.attributeType, skill.value, skill.valueType);
        }
        // A second pass, so that the order of the list can't matter between final damage and the
        // rest. Several final damage rates compound: two of 0.1 turn 100 into 110, then 121.
        foreach (BagSkillArgs skill in currentBagSkillList)
        {
            if (skill.attributeType == AttributeType.FinalDamage) bullet.damage += Share(skill, bullet.damage);
        }
    }

    private static float Share(BagSkillArgs skill, float baseValue) => CalculateAttrValueAdditive(baseValue, skill.valueType, skill.value);

    /// <summary>
    /// Changes the summons that are yet to come. Those on the field keep theirs: they add up what they are sent, and a
    /// brick is rebuilt many times in a fight.
    /// </summary>
    private void ApplyModificationOnSummonnee(AttributeType attributeType, float value, ValueType valueType) =>
        (templateData.battleGearArgs.preSummonModifier ??= []).Add(new SummonModifierArgs
        {
            summonModifierType = SummonModifierType.Attribute,
            summonModifierParam = new SummonModifierParam_ChangeAttribute(
                new UnitHitValueData { attributeType = attributeType, valueType = valueType, value = value }),
            summonModifierName = "temp_modify",
            passBuff = true,
        });
}
