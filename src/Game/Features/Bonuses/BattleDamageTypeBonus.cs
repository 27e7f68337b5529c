namespace Gridhold;

/// <summary>What the gears and units of one damage type gain.</summary>
public sealed class BattleDamageTypeBonus
{
    public float damageBonus;
    public float critRateBonus;
    public float critDamageBonus;
    public float effectRangeBonus;
    public float attackSpeedBonus;
    public float attackRangeBonus;
}
