/*
 * Counts its seconds down by scaled frame time and fires on each check until they are used up.
 */
namespace Gridhold;

/// <summary>Fires in every frame for some seconds.</summary>
public sealed class DynamicChecker_Duration : DynamicTriggerChecker
{
    private float timer;

    public override AbilityDynamicTriggerType dynamicTriggerType => AbilityDynamicTriggerType.Duration;

    public override void Init(object? _triggerArgs)
    {
        base.Init(_triggerArgs);
        timer = (float)_triggerArgs!;
    }

    public override bool CheckCondition(IBattleActor battleActor, float Timescale)
    {
        timer -= GameTime.Delta * Timescale;
        // The check that uses up the time doesn't fire; false tells the caller to stop asking.
        if (timer <= 0f) return false;
        OnConditionMet?.Invoke();
        return true;
    }
}
