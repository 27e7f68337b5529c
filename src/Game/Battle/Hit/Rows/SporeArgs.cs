namespace Gridhold;

/// <summary>A row of "spore_data": an effect planted on an actor, which an event of that actor sets off later.</summary>
public sealed class SporeArgs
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

    [Ref(typeof(HitTriggerArgs))]
    public List<string> listHitTriggerName { get; private set; } = [];

    [Ref(typeof(HitZoneArgs))]
    public List<string> listHitZoneName { get; private set; } = [];

    [Ref(typeof(HitStatusArgs))]
    public List<string> listHitStatusName { get; private set; } = [];

    [Ref(typeof(HitRelaunchArgs))]
    public List<string> listHitRelaunchName { get; private set; } = [];

    [Ref(typeof(HitAuraArgs))]
    public List<string> listHitAuraName { get; private set; } = [];

    [Ref(typeof(BattleEffectArgs))]
    public List<string> listBattleEffectKeys { get; private set; } = [];

    public static bool IsTriggerTypeDynamic(AbilityTriggerType type) => DynamicTrigger.IsDynamic(type);

    public void Init()
    {
        listHitTriggerName = ListAssetsParser.ParseListedString(hitTriggerName);
        listHitZoneName = ListAssetsParser.ParseListedString(hitZoneName);
        listHitStatusName = ListAssetsParser.ParseListedString(hitStatusName);
        listHitRelaunchName = ListAssetsParser.ParseListedString(hitRelaunchName);
        listHitAuraName = ListAssetsParser.ParseListedString(hitAuraName);
        listBattleEffectKeys = ListAssetsParser.ParseListedString(_battleEffectKeys);
        triggerArgs = DynamicTrigger.Parse(abilityTriggerType, dynamicTriggerType, _triggerArgs);
    }
}
