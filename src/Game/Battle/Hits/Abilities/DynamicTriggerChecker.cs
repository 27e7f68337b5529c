namespace Gridhold;

/// <summary>A condition that is looked at in every frame and sets off an ability or a spore.</summary>
public abstract class DynamicTriggerChecker
{
    /// <summary>Cleared by whoever no longer wants to be set off, also in the middle of a cycle.</summary>
    public Action? OnConditionMet;

    public object? triggerArgs;

    public abstract AbilityDynamicTriggerType dynamicTriggerType { get; }

    /// <summary>The checker of a row; "Always" has none and never fires.</summary>
    public static DynamicTriggerChecker? Create(AbilityDynamicTriggerType type, object? triggerArgs)
    {
        DynamicTriggerChecker? checker = type switch
        {
            AbilityDynamicTriggerType.Cycle => new DynamicChecker_Cycle(),
            AbilityDynamicTriggerType.ValueCheck => new DynamicChecker_Value(),
            AbilityDynamicTriggerType.Duration => new DynamicChecker_Duration(),
            _ => null,
        };
        checker?.Init(triggerArgs);
        return checker;
    }

    public virtual void Init(object? _triggerArgs) => triggerArgs = _triggerArgs;

    /// <summary>False when there is nothing more to look at.</summary>
    public abstract bool CheckCondition(IBattleActor battleActor, float Timescale);
}
