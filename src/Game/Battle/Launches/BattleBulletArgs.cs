/*
 * Holds the numbers a bullet carries, with its lists of hits and modifiers. TakeTemplate freezes
 * ten numeric attributes in attrTemplate; SetAttrValueAdditive then moves the live fields while
 * GetAttrTemplateValue goes on answering with the frozen ones, so that rates built on it do not
 * compound. Clone and CopyFrom both give a record with lists of its own, the first by allocating,
 * the second by refilling. A new attribute needs its field, its place in the template and in
 * TakeTemplate, a case in both switches and a line in CopyFrom.
 */
namespace Gridhold;

/// <summary>What the bullets of one launcher do at the moment. Each bullet in flight has its own copy.</summary>
public sealed class BattleBulletArgs
{
    public string damageStatsName = "";
    public BulletArgs? bulletArgs;
    public BattleActorTeamType sourceTeamType;
    public BattleActorTeamType hitTeamType;
    public DamageType damageType;
    /// <summary>
    /// All zeros until TakeTemplate runs, so a rate modifier applied before that builds on 0.
    /// </summary>
    public AttrTemplate attrTemplate;
    public int hostLevel;

    /// <summary>The unit that keeps to its own limit of summons; empty for gears, which are known by their name.</summary>
    public string hostName = "";

    public float damage;
    public float cure;
    public float shieldRecovery;
    public float manaRecovery;
    public float critRate;
    public float critDamage;
    public float armorBreak;
    public float armorPenetration;
    public float speed;

    /// <summary>Keeps a bullet from hitting an actor twice; 0 or less is no identity.</summary>
    public int uniqueID;

    public float effectRange;
    public ActorLayerMask attackLayer = ActorLayerMask.Both;
    public List<HitArgs>? listHitArgs;
    public List<ModiferArgs>? listModiferArgs;
    public int relaunchCount;

    public BattleBulletArgs(BattleActorTeamType sourceTeam = BattleActorTeamType.PlayerSide) => sourceTeamType = sourceTeam;

    public BattleBulletArgs Clone()
    {
        // MemberwiseClone copies only the references to the lists, so both are rebuilt below;
        // otherwise adding a modifier to the copy would add it to this record too. The bulletArgs
        // object stays shared.
        var copy = (BattleBulletArgs)MemberwiseClone();
        copy.listHitArgs = listHitArgs is null ? null : [.. listHitArgs];
        copy.listModiferArgs = listModiferArgs is null ? null : [.. listModiferArgs];
        return copy;
    }

    /// <summary>Becomes a copy of another record and keeps its own lists, so that a pooled bullet allocates nothing.</summary>
    public void CopyFrom(BattleBulletArgs source)
    {
        // Copied field by field: a new field that is missing here would keep the value of the
        // bullet's previous use, while Clone picks it up by itself.
        damageStatsName = source.damageStatsName;
        bulletArgs = source.bulletArgs;
        sourceTeamType = source.sourceTeamType;
        hitTeamType = source.hitTeamType;
        damageType = source.damageType;
        attrTemplate = source.attrTemplate;
        hostLevel = source.hostLevel;
        hostName = source.hostName;
        damage = source.damage;
        cure = source.cure;
        shieldRecovery = source.shieldRecovery;
        manaRecovery = source.manaRecovery;
        critRate = source.critRate;
        critDamage = source.critDamage;
        armorBreak = source.armorBreak;
        armorPenetration = source.armorPenetration;
        speed = source.speed;
        uniqueID = source.uniqueID;
        effectRange = source.effectRange;
        attackLayer = source.attackLayer;
        relaunchCount = source.relaunchCount;
        // The source must be another record, since Refill clears the target before it reads the
        // source and would empty a shared list.
        Refill(ref listHitArgs, source.listHitArgs);
        Refill(ref listModiferArgs, source.listModiferArgs);
    }

    /// <summary>
    /// With a rescaleMultiplier of 0.5 a range of 3 gives 1.5. Without bulletArgs, or with
    /// rescaleVFX off, the effect keeps its size.
    /// </summary>
    public float GetVFXScaleMulti(float range) => bulletArgs is { rescaleVFX: true } ? bulletArgs.rescaleMultiplier * range : 1f;

    /// <summary>The value before any modifier, which rate modifiers build on.</summary>
    public float GetAttrTemplateValue(AttributeType attributeType) => attributeType switch
    {
        AttributeType.Damage => attrTemplate.damage,
        AttributeType.CritRate => attrTemplate.critRate,
        AttributeType.CritDamage => attrTemplate.critDamage,
        AttributeType.Speed => attrTemplate.speed,
        AttributeType.EffectRange => attrTemplate.effectRange,
        AttributeType.ArmorPenetration => attrTemplate.armorPenetration,
        AttributeType.Cure => attrTemplate.cure,
        AttributeType.ShieldRecovery => attrTemplate.shieldRecovery,
        AttributeType.ArmorBreak => attrTemplate.armorBreak,
        AttributeType.ManaRecovery => attrTemplate.manaRecovery,
        _ => Unknown(attributeType),
    };

    /// <summary>
    /// Takes an amount, not a rate: for 20% more on a template damage of 50 the caller passes 10. A
    /// negative value lowers the attribute, and nothing is clamped here.
    /// </summary>
    public void SetAttrValueAdditive(AttributeType attributeType, float value)
    {
        switch (attributeType)
        {
            case AttributeType.Damage: damage += value; break;
            case AttributeType.CritRate: critRate += value; break;
            case AttributeType.CritDamage: critDamage += value; break;
            case AttributeType.Speed: speed += value; break;
            case AttributeType.EffectRange: effectRange += value; break;
            case AttributeType.ArmorPenetration: armorPenetration += value; break;
            case AttributeType.Cure: cure += value; break;
            case AttributeType.ShieldRecovery: shieldRecovery += value; break;
            case AttributeType.ArmorBreak: armorBreak += value; break;
            case AttributeType.ManaRecovery: manaRecovery += value; break;
            default: Unknown(attributeType); break;
        }
    }

    /// <summary>Notes the present values as the ones that rate modifiers build on.</summary>
    public void TakeTemplate() => attrTemplate = new AttrTemplate
    {
        damage = damage,
        cure = cure,
        shieldRecovery = shieldRecovery,
        manaRecovery = manaRecovery,
        critRate = critRate,
        critDamage = critDamage,
        armorBreak = armorBreak,
        armorPenetration = armorPenetration,
        speed = speed,
        effectRange = effectRange,
    };

    private static void Refill<T>(ref List<T>? target, List<T>? source)
    {
        // Cleared before the source is looked at, so that an empty or null source still drops the
        // old entries. A null list in the source can therefore become an empty one here.
        target?.Clear();
        if (source is not { Count: > 0 }) return;
        target ??= [];
        target.AddRange(source);
    }

    /// <summary>
    /// An attribute without a case is logged and counts as 0 instead of throwing, so the battle
    /// goes on. The setter ignores the 0 and changes nothing.
    /// </summary>
    private static float Unknown(AttributeType attributeType)
    {
        Log.Error($"未实现的属性修改: {attributeType}请检查武器技能的modifier资源");
        return 0f;
    }

    /// <summary>
    /// As a struct it is copied by value, so a clone keeps its template when the source takes a new
    /// one.
    /// </summary>
    public struct AttrTemplate
    {
        public float damage;
        public float cure;
        public float shieldRecovery;
        public float manaRecovery;
        public float critRate;
        public float critDamage;
        public float armorBreak;
        public float armorPenetration;
        public float speed;
        public float effectRange;
    }
}
