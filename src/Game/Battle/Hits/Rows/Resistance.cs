namespace Gridhold;

/// <summary>The share of one kind of damage that a race shrugs off; below 0 it suffers more.</summary>
public sealed class Resistance
{
    public DamageType damageType;
    public float resistances;

    [TextRef]
    public string resistanceInfo = "";
}
