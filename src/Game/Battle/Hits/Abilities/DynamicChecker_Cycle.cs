/*
 * Adds up scaled frame time and, once it passes the cycle, fires as often as the row's iteration
 * says and starts again from zero.
 */
namespace Gridhold;

public sealed class DynamicChecker_Cycle : DynamicTriggerChecker
{
    private CycleParam cycleParam;
    private float timer;

    public override AbilityDynamicTriggerType dynamicTriggerType => AbilityDynamicTriggerType.Cycle;

    public override void Init(object? _triggerArgs)
    {
        base.Init(_triggerArgs);
        cycleParam = (CycleParam)_triggerArgs!;
        // With a cycle of 5 and ahead 3, the first firing comes after about 2 seconds, later ones
        // after about 5.
        timer = cycleParam.ahead;
    }

    public override bool CheckCondition(IBattleActor battleActor, float Timescale)
    {
        timer += GameTime.Delta * Timescale;
        if (timer <= cycleParam.cycle) return true;
        for (int i = 0; i < cycleParam.iteration; i++) OnConditionMet?.Invoke();
        timer = 0f;
        return true;
    }
}
