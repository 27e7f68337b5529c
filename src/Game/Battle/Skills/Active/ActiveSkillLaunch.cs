/*
 * Builds the launch order for a skill from its own row and its launch row, as if a gear had fired
 * it. The order holds a gear part for summoning and a bullet part for damage. Targets and the
 * summon position are left for the caller, DoCast, to fill in.
 */
namespace Gridhold;

/// <summary>Turns a skill of the base into a launch.</summary>
internal static class ActiveSkillLaunch
{
    /// <summary>
    /// A skill may lack a bullet or a hit: an empty bullet name gives default bullet args, an empty
    /// hit name an empty list.
    /// </summary>
    public static BattleLaunchArgs Build(ActiveSkillArgs row, LaunchArgs launch, SceneObject from)
    {
        // The skill bonus is a rate on top of the row's damage: 100 damage with a bonus of 0.2
        // gives 120. It is read at each cast.
        var order = new BattleLaunchArgs(from, row.activeSkillName)
        {
            templateData = new BattleGearArgsTemplate
            {
                battleGearArgs = new BattleGearArgs(launch)
                {
                    summoneeType = row.summoneeType,
                    summoneeName = row.summoneeName,
                    summonLimit = row.summonLimit,
                    isManualSummonPosition = true,
                    preSummonModifier = [Bonus(AttributeType.MaxHealth), Bonus(AttributeType.Damage)],
                },
                battleBulletArgs = new BattleBulletArgs(BattleActorTeamType.PlayerSide)
                {
                    bulletArgs = launch.bullet.Length > 0 ? GameData.allBullet[launch.bullet] : new BulletArgs(),
                    damage = row.damage + (row.damage * GlobalBonusData.skillBonus),
                    damageType = row.damageType,
                    speed = row.bulletSpeed,
                    hitTeamType = BattleActorTeamType.OpponentSide,
                    effectRange = row.effectRange,
                    uniqueID = -1,
                    listHitArgs = row.hitName.Length > 0 ? [GameData.allHit[row.hitName]] : [],
                    listModiferArgs = [],
                },
            },
        };
        order.SetLaunch(launch);
        return order;
    }

    /// <summary>
    /// Gives summoned units the same bonus that the bullets get, as a rate on the given attribute.
    /// </summary>
    private static SummonModifierArgs Bonus(AttributeType attribute) => new()
    {
        summonModifierType = SummonModifierType.Attribute,
        summonModifierParam = new SummonModifierParam_ChangeAttribute(new UnitHitValueData(attribute, ValueType.Rate, GlobalBonusData.skillBonus)),
        passBuff = true,
    };
}
