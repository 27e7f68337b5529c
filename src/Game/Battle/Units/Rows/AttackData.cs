namespace Gridhold;

/// <summary>One attack, as whatever is hit receives it.</summary>
public sealed class AttackData
{
    public const float MAX_DAMAGE = 1000000f;

    /// <summary>The part of a critical factor that every attacker has.</summary>
    public const float CRIT_FACTOR = 1.5f;

    public string damageStatsName = "";

    /// <summary>The row of the unit that attacks; empty for gears.</summary>
    public string attackerName = "";
    public DamageType damageType;
    public float damage;
    public float damageToStructure;
    public float damageToShield;
    public bool isCrit;
    public float armorBreak;
    public float armorPenetration;

    public AttackData() { }

    public AttackData(TriggerAttackData trigger)
    {
        damageStatsName = trigger.damageStatsName;
        damageType = trigger.damageType;
        isCrit = trigger.criticRate >= Rng.Rules.Value();
        damage = trigger.hitValueData.value;
        if (trigger.hitValueData.valueType == ValueType.Rate) damage *= trigger.baseDamage;
        if (isCrit) damage *= trigger.criticDamage + CRIT_FACTOR;
        armorBreak = trigger.armorBreak;
        armorPenetration = trigger.armorPenetration;
    }

    public static AttackData InstantKillAttack { get; } = new() { damage = MAX_DAMAGE };
}
