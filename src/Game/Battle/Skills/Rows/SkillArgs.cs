namespace Gridhold;

/// <summary>A row of "skill_data": what a battle skill adds to a gear's bricks, or to the run.</summary>
public sealed class SkillArgs : HitEffects
{
    public string skillName = "";

    [TextRef]
    public string displayInfo = "";

    public Rarity rarity;
    public SkillQuality skillQuality;

    /// <summary>The gear whose bricks it changes; empty for base skills.</summary>
    [Ref(typeof(GearArgs))]
    public string targetGearName = "";

    public bool isRepeatable;
    public bool isShowAffectGearCount;
    public BaseSkillType baseSkillType;
    public ValueType baseValueType;
    public DamageType damageType;
    public AttributeType attributeType;
    public float baseSkillValue;
    public string hitTriggerName = "";
    public string hitZoneName = "";
    public string hitStatusName = "";
    public string hitRelaunchName = "";
    public string hitAuraName = "";
    public string hitSurroundName = "";
    public string _battleEffectKeys = "";
    public string sporeName = "";
    public string modiferName = "";
    public string launchModiferName = "";
    public string summonModifierName = "";
    public string launchSporeName = "";

    [Ref(typeof(BagSkillArgs))]
    public string bagSkillName = "";

    /// <summary>The skill this one replaces when it is taken.</summary>
    [Ref(typeof(SkillArgs))]
    public string skillNameToRemove = "";

    /// <summary>Applied without being chosen, and never offered.</summary>
    public bool isAutoLoad;

    /// <summary>Granted by a launch spore for a time, and never offered.</summary>
    public bool isLaunchSpore;

    [Ref(typeof(ModiferArgs))]
    public List<string> listModiferName { get; set; } = [];

    [Ref(typeof(LaunchModiferArgs))]
    public List<string> listLaunchModiferName { get; set; } = [];

    [Ref(typeof(SummonModifierArgs))]
    public List<string> listSummonModifierName { get; set; } = [];

    [Ref(typeof(LaunchSporeData))]
    public List<string> listLaunchSporeName { get; set; } = [];

    public void Init()
    {
        ReadEffects(hitTriggerName, hitZoneName, hitStatusName, hitRelaunchName, hitAuraName, _battleEffectKeys, hitSurroundName, sporeName);
        listModiferName = ListAssetsParser.ParseListedString(modiferName);
        listLaunchModiferName = ListAssetsParser.ParseListedString(launchModiferName);
        listSummonModifierName = ListAssetsParser.ParseListedString(summonModifierName);
        listLaunchSporeName = ListAssetsParser.ParseListedString(launchSporeName);
    }
}
