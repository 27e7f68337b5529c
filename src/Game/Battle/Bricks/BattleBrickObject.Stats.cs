/*
 * Builds templateData, the values a brick fights with, in two stages. UpdatePlacementTemplate runs
 * when the brick is set up or merges: it finds the launch row, base name, user level and star, and
 * reports health and shield to the base. PreInitData later calls ApplyUserGear, which relies on
 * those fields, and ApplySkill, which changes the result. Bonuses for neighbours take another way:
 * ShareBagSkills adds them to the receivers' currentBagSkillList, where they outlast rebuilds
 * until ClearBagSkills, and ApplyBonuses reads them.
 */
namespace Gridhold;

/// <summary>How a brick gets its values: row, levels, skills, neighbours and bonuses, always in this order.</summary>
public sealed partial class BattleBrickObject
{
    /// <summary>What the neighbours gave when the fight began, or when the player last chose a skill.</summary>
    private readonly List<BagSkillArgs> currentBagSkillList = [];

    /// <summary>
    /// UpdatePlacementTemplate replaces the whole object, ApplyUserGear only the gear and bullet
    /// values inside it.
    /// </summary>
    private BattleGearArgsTemplate templateData = new();

    /// <summary>The launch values before skills, which rate modifiers build on.</summary>
    private BattleGearArgs baseGearArgs = new();

    /// <summary>
    /// Null when the gear names no launch or the row is missing; ResetGear then starts no launch.
    /// </summary>
    private LaunchArgs? launchArgs;
    private int userLevel = 1;
    private int userStar;
    private string baseGearName = "";

    /// <summary>The base that the brick adds to; the sandbox has none.</summary>
    private static BaseObject? Home => BaseControl.Exists ? BaseControl.Instance.BaseObject : null;

    /// <summary>
    /// Gives out the live values, so a caller's changes reach the brick, while GetBaseBulletArgs
    /// gives a clone.
    /// </summary>
    public BattleGearArgsTemplate GetGearArgs() => templateData;

    public BattleBulletArgs GetBaseBulletArgs() => templateData.battleBulletArgs.Clone();

    /// <summary>The values of a fight before skills.</summary>
    public void ApplyUserGear()
    {
        // New objects drop what skills and bonuses added to the old ones, which is what lets a
        // rebuild repeat without stacking.
        var gear = new BattleGearArgs();
        if (launchArgs is not null) gear.SetLaunch(launchArgs);
        SetBaseBonuses(gear);
        gear.summonRadius = gearArgs.summonRadius;
        gear.summoneeType = gearArgs.summoneeType;
        gear.summonLimit = gearArgs.summonLimit;
        // Below the maximum level a brick at level 3 asks for name 2; at the maximum level it asks
        // for name 0.
        gear.summoneeName = gearArgs.GetSummoneeName(BattleUtil.IsMaxLevel(args.gearType, args.level) ? 0 : args.level - 1);
        BattleBulletArgs bullet = NewBullet();
        bullet.damageType = gearArgs.damageType;
        bullet.critRate = gearArgs.critRate;
        bullet.critDamage = gearArgs.critDamage;
        bullet.armorBreak = gearArgs.armorBreak;
        bullet.armorPenetration = gearArgs.armorPenetration;
        bullet.speed = gearArgs.speed;
        bullet.effectRange = gearArgs.effectRange;
        // The amounts come from the gear's own row, but the formulas are keyed by the base name,
        // so a branch scales as the gear it grew from.
        bullet.damage = MetaFormula.GetGearDamage(baseGearName, gearArgs.damage, args.level, userLevel, userStar);
        bullet.cure = MetaFormula.GetGearHealHealth(baseGearName, gearArgs.cure, args.level, userLevel, userStar);
        bullet.shieldRecovery = MetaFormula.GetGearHealShield(baseGearName, gearArgs.shieldRecovery, args.level, userLevel, userStar);
        bullet.manaRecovery = MetaFormula.GetGearManaRecovery(baseGearName, gearArgs.manaRecovery, args.level, userLevel, userStar);
        // Comes after the numbers above are set, since ApplyBonuses works out its damage and
        // effect range shares from attrTemplate.
        bullet.TakeTemplate();
        if (launchArgs is not null)
        {
            // An empty name is not looked up, so it logs no error. Either way a brick with a
            // launch row ends up with bullet args that are not null.
            bullet.bulletArgs = launchArgs.bullet.Length > 0 ? GearRows.Bullet(launchArgs.bullet) : null;
            bullet.bulletArgs ??= new BulletArgs();
        }
        if (gearArgs.hitName.Length > 0 && GearRows.Hit(gearArgs.hitName) is { } hit) bullet.listHitArgs!.Add(hit);
        templateData.battleGearArgs = gear;
        templateData.battleBulletArgs = bullet;
        // A copy, because launch modifiers write into gear and their rates must go on building on
        // the values from before.
        baseGearArgs = gear.Clone();
    }

    public void ApplySkill()
    {
        // HeldSkills returns a list of its own, so spores added in the loop can't disturb the walk
        // over it.
        foreach (SkillArgs skill in HeldSkills()) ApplySkillData(skill);
    }

    /// <summary>Gives the neighbours what this brick's skills have for them, for the whole fight.</summary>
    public void ShareBagSkills()
    {
        // Kept out of PreInitData because receivers only append: sharing again without
        // ClearBagSkills in between would give each bonus twice.
        foreach (SkillArgs skill in HeldSkills())
        {
            if (skill.bagSkillName.Length > 0) SetBagSkill(skill.bagSkillName);
        }
    }

    public void ApplySkillData(SkillArgs skillArgs)
    {
        foreach (string name in skillArgs.listLaunchSporeName) launchSporeManager.AddLaunchSpore(name);
        foreach (string name in skillArgs.listLaunchModiferName) SetLaunchModiferEffect(name);
        foreach (string name in skillArgs.listModiferName) SetModiferEffect(name);
        SetHitEffect(skillArgs);
    }

    public void SetLaunchModiferEffect(string launchModiferName)
    {
        if (GearRows.LaunchModifer(launchModiferName) is not { } modifer) return;
        BattleGearArgs gear = templateData.battleGearArgs;
        // A trajectory is a kind and not a number, so it is replaced outright, and the last such
        // modifier wins.
        if (modifer.attributeType == GearAttributeType.Trajectory)
        {
            gear.trajectoryType = modifer.trajectoryType;
            return;
        }
        // Takes both the value reached so far and the one before skills, so that a rate need not
        // compound with the modifiers before it.
        float value = BattleUtil.GetBulletAttrValue(gear.GetGearValue(modifer.attributeType),
            baseGearArgs.GetGearValue(modifer.attributeType), modifer.valueType, modifer.value);
        gear.SetGearValue(modifer.attributeType, value);
        switch (modifer.attributeType)
        {
            case GearAttributeType.AttackSpeed:
                battleBrickView?.SetChargeStateAnimationSpeed(value * baseGearArgs.attackSpeed);
                break;
            case GearAttributeType.HealthBonus:
                // The placement values have already reported a bonus under this id, so it is taken
                // off before the new total goes in.
                Home?.OnRemoveBonusHealth(Object.Id);
                Home?.OnAddBonusHealth(Object.Id, Ceiling(gear.healthBonus));
                break;
            case GearAttributeType.ShieldBonus:
                Home?.OnRemoveBonusShield(Object.Id);
                Home?.OnAddBonusShield(Object.Id, Ceiling(gear.shieldBonus));
                break;
        }
    }

    public void SetModiferEffect(string modiferName)
    {
        if (GearRows.Modifer(modiferName) is { } modifer) templateData.battleBulletArgs.listModiferArgs!.Add(modifer);
    }

    public void SetHitEffect(SkillArgs skillArgs) => templateData.battleBulletArgs.listHitArgs!.Add(new HitArgs(skillArgs));

    /// <summary>Gives the bricks around this one's origin a bonus, each of them once.</summary>
    public void SetBagSkill(string bagSkillName)
    {
        if (GearRows.BagSkill(bagSkillName) is not { } row) return;
        // The value may be overwritten below, and the row in the table must keep its own. All
        // receivers then share this one copy.
        BagSkillArgs bonus = row.Clone();
        if (gearArgs.type == GearType.BattleOnly) bonus.value = MetaFormula.GetGearBattleOnlyAttrValue(args.gearName, args.level);
        List<BattleBrickObject> receivers = [];
        foreach (Vector2 direction in Utility.GetDirectionListByBagSkillEffectType(row.skillEffectType))
        {
            // Directions count from the origin cell: at (2, 3) a direction of (1, 0) asks for the
            // brick on (3, 3). A brick of several cells can answer to more than one direction,
            // hence the list of receivers.
            BattleBrickObject? brick = BattleGridControl.Instance.GetMappingBrick(args.x + (int)direction.X, args.y + (int)direction.Y);
            if (brick is null || receivers.Contains(brick)) continue;
            receivers.Add(brick);
            brick.AddBagSkill(bonus);
        }
    }

    public void AddBagSkill(BagSkillArgs bagSkillArgs) => currentBagSkillList.Add(bagSkillArgs);

    public void ClearBagSkills() => currentBagSkillList.Clear();

    /// <summary>
    /// Returns only the amount to add, not the new total: with a base of 50, a rate of 0.2 gives
    /// 10, while a fixed 3 gives 3.
    /// </summary>
    public static float CalculateAttrValueAdditive(float baseValue, ValueType valueType, float value) =>
        valueType == ValueType.Rate ? baseValue * value : value;

    /// <summary>The values as soon as a brick stands on the board: what it adds to the base.</summary>
    private void UpdatePlacementTemplate()
    {
        // This runs again at each merge, so what the brick gave before is withdrawn first.
        Home?.OnRemoveBonusHealth(Object.Id);
        Home?.OnRemoveBonusShield(Object.Id);
        if (gearArgs.launchName.Length == 0) launchArgs = null;
        else launchArgs = GearRows.Launch(gearArgs.GetLaunchName(args.gearType == GearType.GearBranch ? 0 : args.level - 1));
        (userLevel, userStar) = (1, 0);
        // Must be known before SetBaseBonuses, which passes it to the formulas. It is also the key
        // of the player's own gear; without an entry there, level 1 and star 0 stand.
        baseGearName = GearUtil.GetBaseGearName(gearArgs.gearName);
        if (GameData.userData.userGear.dictGear.TryGetValue(baseGearName, out UserGearArgs? owned)) (userLevel, userStar) = (owned.level, owned.star);
        var gear = new BattleGearArgs();
        SetBaseBonuses(gear);
        // Rates build on this copy, taken after the formulas and before any skill has changed
        // gear.
        BattleGearArgs before = gear.Clone();
        ApplyBaseModifers(gear, before, args.gearName);
        // A branch also keeps the skills held under its base gear's name.
        if (args.gearType == GearType.GearBranch) ApplyBaseModifers(gear, before, baseGearName);
        // The bullet has no damage or other amounts from the row yet; ApplyUserGear fills those in
        // for a fight.
        templateData = new BattleGearArgsTemplate { gearName = gearArgs.gearName, battleGearArgs = gear, battleBulletArgs = NewBullet() };
        Home?.OnAddBonusHealth(Object.Id, Ceiling(gear.healthBonus));
        Home?.OnAddBonusShield(Object.Id, Ceiling(gear.shieldBonus));
    }

    /// <summary>
    /// Both lists start empty and not null, which SetModiferEffect and SetHitEffect count on.
    /// </summary>
    private BattleBulletArgs NewBullet() => new(BattleActorTeamType.PlayerSide)
    {
        damageStatsName = gearArgs.gearName,
        listHitArgs = [],
        listModiferArgs = [],
        attackLayer = gearArgs.attackLayer,
    };

    private void SetBaseBonuses(BattleGearArgs gear)
    {
        gear.mergeLevel = args.level;
        gear.healthBonus = MetaFormula.GetGearHealthBonus(baseGearName, gearArgs.healthBonus, args.level, userLevel, userStar);
        // The star share works on the health bonus alone: 100 with a share of 0.1 becomes 110.
        gear.healthBonus += gear.healthBonus * GearSystem.Instance.GetGearStarHealthBonus();
        gear.shieldBonus = MetaFormula.GetGearShieldBonus(baseGearName, gearArgs.shieldBonus, args.level, userLevel, userStar);
    }

    /// <summary>What skills add to the base. They build on the value before them, here as in a fight.</summary>
    private static void ApplyBaseModifers(BattleGearArgs gear, BattleGearArgs before, string gearName)
    {
        if (!GearRows.TryGetSkills(gearName, out List<string>? skills)) return;
        foreach (string skillName in skills)
        {
            if (GearRows.Skill(skillName) is not { } skill) continue;
            foreach (string name in skill.listLaunchModiferName)
            {
                // Other attributes wait for ApplySkill. Nothing is reported to the base here, as
                // the caller adds the finished sum once.
                if (GearRows.LaunchModifer(name) is not { attributeType: GearAttributeType.HealthBonus or GearAttributeType.ShieldBonus } modifer) continue;
                float value = BattleUtil.GetBulletAttrValue(
                    gear.GetGearValue(modifer.attributeType), before.GetGearValue(modifer.attributeType), modifer.valueType, modifer.value);
                gear.SetGearValue(modifer.attributeType, value);
            }
        }
    }

    /// <summary>Its own skills, those awake for a while, and a branch those of its gear.</summary>
    private List<SkillArgs> HeldSkills()
    {
        // Copied, because the names added below would otherwise grow the run's own list for this
        // gear.
        List<string> names = GearRows.TryGetSkills(args.gearName, out List<string>? own) ? [.. own] : [];
        names.AddRange(launchSporeManager.listSporeSkillName);
        if (args.gearType == GearType.GearBranch && GearRows.TryGetSkills(baseGearName, out List<string>? inherited))
        {
            Log.Info($"5级武器 继承技能 {string.Join(' ', inherited)}");
            names.AddRange(inherited);
        }
        // Names without a row come back as null and are dropped by OfType; a name that is held
        // twice applies twice.
        return [.. names.Select(GearRows.Skill).OfType<SkillArgs>()];
    }

    /// <summary>
    /// A part of a point counts as a whole one: 10.2 gives 11.
    /// </summary>
    private static int Ceiling(float value) => (int)MathF.Ceiling(value);
}
