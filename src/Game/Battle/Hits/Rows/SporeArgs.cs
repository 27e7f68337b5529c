namespace Gridhold;

/// <summary>A row of "spore_data": an effect planted on an actor, which an event of that actor sets off later.</summary>
public sealed class SporeArgs : HitEffects
{
    public string sporeName = "";
    public TargetType targetType;
    public float range;
    public int targetNum;
    public AbilityTriggerType abilityTriggerType;

    /// <summary>It lasts only until the hit that planted it is done.</summary>
    public bool isInstant;

    /// <summary>How often it fires; -1 is without limit.</summary>
    public int triggerCount;

    public BuffDurationType durationType;
    public float duration;

    /// <summary>The least number of seconds between two firings.</summary>
    public float interval;

    public AbilityDynamicTriggerType dynamicTriggerType;
    public string _triggerArgs = "";

    [Ref(typeof(VFXAsset))]
    public string vfxName = "";

    public string hitTriggerName = "";
    public string hitZoneName = "";
    public string hitStatusName = "";
    public string hitRelaunchName = "";
    public string hitAuraName = "";
    public string _battleEffectKeys = "";

    /// <summary>The parameter of the condition, or none.</summary>
    public object? triggerArgs { get; private set; }

    public static bool IsTriggerTypeDynamic(AbilityTriggerType type) => DynamicTrigger.IsDynamic(type);

    public void Init()
    {
        ReadEffects(hitTriggerName, hitZoneName, hitStatusName, hitRelaunchName, hitAuraName, _battleEffectKeys);
        triggerArgs = DynamicTrigger.Parse(abilityTriggerType, dynamicTriggerType, _triggerArgs);
    }
}
