/*
 * Reads one value of the carrier on each check, as a ratio or an amount, and compares it with the
 * row's mark. The first match fires and returns false, after which UnitAbilityExcutioner asks no
 * more.
 */
namespace Gridhold;

/// <summary>Fires once, when a value of its carrier has crossed a mark.</summary>
public sealed class DynamicChecker_Value : DynamicTriggerChecker
{
    private ValueCheckParam param;

    public override AbilityDynamicTriggerType dynamicTriggerType => AbilityDynamicTriggerType.ValueCheck;

    public override void Init(object? _triggerArgs)
    {
        base.Init(_triggerArgs);
        param = (ValueCheckParam)_triggerArgs!;
    }

    public override bool CheckCondition(IBattleActor battleActor, float Timescale)
    {
        var unit = battleActor as UnitBase;
        bool isForUnits = param.valueCheckAttributeType
            is AbilityValueCheckAttributeType.Armor or AbilityValueCheckAttributeType.Shield or AbilityValueCheckAttributeType.DistanceToBase;
        // These values exist only on a UnitBase. With another actor the checks end here, and the
        // switch below can rely on unit not being null.
        if (isForUnits && unit is null) return false;
        bool isRate = param.valueType == ValueType.Rate;
        float actual = param.valueCheckAttributeType switch
        {
            AbilityValueCheckAttributeType.Health => isRate ? battleActor.healthRatio : battleActor.currentHealth,
            AbilityValueCheckAttributeType.Armor => isRate ? unit!.ArmorRatio : unit!.dynamicArgs.currentArmor,
            AbilityValueCheckAttributeType.Shield => isRate ? unit!.ShieldRatio : unit!.dynamicArgs.currentShield,
            // Squared, and so is the mark in the row.
            AbilityValueCheckAttributeType.DistanceToBase => unit!.GetDistanceToBase_SQ(),
            _ => 0f,
        };
        // With Less and a mark of 0.3 as a rate, a health ratio of 0.4 keeps the check going,
        // while 0.25 fires and ends it.
        bool isMet = param.comparison switch
        {
            Comparison.Less => actual < param.value,
            Comparison.Equal => actual == param.value,
            Comparison.Great => actual > param.value,
            _ => false,
        };
        if (isMet) OnConditionMet?.Invoke();
        return !isMet;
    }
}
