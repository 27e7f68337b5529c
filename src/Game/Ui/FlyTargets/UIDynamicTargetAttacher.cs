namespace Gridhold;

/// <summary>Makes an element the place that rewards of a kind fly to.</summary>
public sealed class UIDynamicTargetAttacher : Component
{
    public DynamicTriggerType targetType;

    protected override void OnStart() => DynamicControl.Instance.AddUIDynamicTarget(targetType, Object);
}
