using System.Globalization;

namespace Gridhold;

/// <summary>The event of its carrier that fires an ability or a spore.</summary>
public enum AbilityTriggerType
{
    OnSpawn = 0,
    OnHitTarget = 1,
    OnGetHit = 2,
    OnDeath = 3,
    OnEnterAttackMode = 4,
    OnAttack = 5,
    OnPostDeath = 6,

    /// <summary>Somebody calls for it by name.</summary>
    OnCall = 7,

    /// <summary>No event but a condition, see <see cref="AbilityDynamicTriggerType"/>.</summary>
    Dynamic = 50,

    /// <summary>A condition that is only looked at while the carrier attacks.</summary>
    DuringAttack = 51,
}

public enum AbilityDynamicTriggerType
{
    Always = 0,
    Cycle = 1,
    ValueCheck = 2,
    Duration = 3,
}

public enum AbilityValueCheckAttributeType
{
    Health = 0,
    Armor = 1,
    Shield = 2,
    DistanceToBase = 3,
}

public enum Comparison
{
    Less = 0,
    Equal = 1,
    Great = 2,
}

/// <summary>Fires <see cref="iteration"/> times in each cycle of so many seconds.</summary>
public struct CycleParam
{
    /// <summary>Seconds that count as passed at the start.</summary>
    public float ahead;
    public float cycle;
    public int iteration;
}

public struct ValueCheckParam
{
    public AbilityValueCheckAttributeType valueCheckAttributeType;
    public ValueType valueType;
    public Comparison comparison;
    public float value;
}

/// <summary>What the conditions of abilities and spores have in common.</summary>
public static class DynamicTrigger
{
    public static bool IsDynamic(AbilityTriggerType type) => type is AbilityTriggerType.Dynamic or AbilityTriggerType.DuringAttack;

    /// <summary>Reads a condition's cell: seconds, a <see cref="CycleParam"/> or a <see cref="ValueCheckParam"/>.</summary>
    public static object? Parse(AbilityTriggerType type, AbilityDynamicTriggerType condition, string cell) => !IsDynamic(type) ? null : condition switch
    {
        AbilityDynamicTriggerType.Duration => float.Parse(cell, CultureInfo.InvariantCulture),
        AbilityDynamicTriggerType.ValueCheck => ListAssetsParser.DeserializeObject<ValueCheckParam>(cell),
        AbilityDynamicTriggerType.Cycle => ListAssetsParser.DeserializeObject<CycleParam>(cell),
        _ => null,
    };
}
