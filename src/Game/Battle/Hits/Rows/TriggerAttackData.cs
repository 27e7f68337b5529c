namespace Gridhold;

/// <summary>What a trigger does to an actor. A value: each actor reached works on its own copy.</summary>
public struct TriggerAttackData
{
    public string damageStatsName;
    public float baseDamage;
    public float criticRate;
    public float criticDamage;
    public DamageType damageType;
    public float armorBreak;
    public float armorPenetration;
    public UnitHitValueData hitValueData;
    public bool isPushback;
    public float cure;
    public float shieldRecovery;
}
