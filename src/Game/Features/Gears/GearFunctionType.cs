namespace Gridhold;

/// <summary>What a support gear does at the start of every wave.</summary>
public enum GearFunctionType
{
    MoneyBag = 0,
    ShieldRecovery = 1,
    ManaRecovery = 2,
}
