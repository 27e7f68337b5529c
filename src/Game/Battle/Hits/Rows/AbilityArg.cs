namespace Gridhold;

/// <summary>A row of "unit_ability_data": a hit that an event of its unit, or a condition, sets off.</summary>
public sealed class AbilityArg : HitEffects
{
    public string abilityKey = "";

    [TextRef]
    public string displayName = "";

    [TextRef]
    public string contentKey = "";

    /// <summary>The unit loses it the first time it fires.</summary>
    public bool removeOnTriggered;

    public AbilityTriggerType abilityTriggerType;
    public AbilityDynamicTriggerType dynamicTriggerType;
    public AbilityTargetType abilityTargetType;
    public float radius;
    public TargetingTeamType targetLayerType;
    public string animationTriggerKey = "";
    public string hitTriggerName = "";
    public string hitZoneName = "";
    public string hitStatusName = "";
    public string hitRelaunchName = "";
    public string hitAuraName = "";
    public string hitSurroundName = "";
    public string battleEffectKeys = "";
    public string sporeName = "";
    public string _triggerArgs = "";

    [Ref(typeof(VFXAsset))]
    public string _abilityVFXKey = "";

    [Ref(typeof(VFXAsset))]
    public string _areaVFXKey = "";

    /// <summary>The parameter of the condition, or none.</summary>
    public object? triggerArgs { get; private set; }

    public static bool IsTriggerTypeDynamic(AbilityTriggerType type) => DynamicTrigger.IsDynamic(type);

    public void Init()
    {
        ReadEffects(hitTriggerName, hitZoneName, hitStatusName, hitRelaunchName, hitAuraName, battleEffectKeys, hitSurroundName, sporeName);
        triggerArgs = DynamicTrigger.Parse(abilityTriggerType, dynamicTriggerType, _triggerArgs);
    }
}

/// <summary>Who receives an ability's hit.</summary>
public enum AbilityTargetType
{
    Self = 0,
    Basement = 1,
    Asign = 2,
    Area = 3,
}
