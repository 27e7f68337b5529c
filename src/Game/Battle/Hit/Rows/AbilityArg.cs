/*
 * Holds one ability as text columns together with the parsed forms that Init makes of them. The
 * text is the source: Init splits each hit column into a list of names and turns _triggerArgs into
 * the object that the condition needs. The lists have private setters and stay empty until Init
 * has run, so it must follow the filling of the fields and come before any use of the lists.
 */
namespace Gridhold;

/// <summary>A row of "unit_ability_data": a hit that an event of its unit, or a condition, sets off.</summary>
public sealed class AbilityArg
{
    public string abilityKey = "";

    [TextRef]
    public string displayName = "";

    [TextRef]
    public string contentKey = "";

    /// <summary>The unit loses it the first time it fires.</summary>
    public bool removeOnTriggered;

    /// <summary>
    /// Decides together with dynamicTriggerType how _triggerArgs is parsed.
    /// </summary>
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

    /// <summary>
    /// Names of rows, not the rows themselves; whoever applies the hit has to look them up.
    /// </summary>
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

    [Ref(typeof(HitSurroundArgs))]
    public List<string> listHitSurroundName { get; private set; } = [];

    [Ref(typeof(SporeArgs))]
    public List<string> listSporeName { get; private set; } = [];

    [Ref(typeof(BattleEffectArgs))]
    public List<string> listBattleEffectKeys { get; private set; } = [];

    /// <summary>
    /// Asks DynamicTrigger, as SporeArgs does, so both kinds of row agree on which types are
    /// conditions.
    /// </summary>
    public static bool IsTriggerTypeDynamic(AbilityTriggerType type) => DynamicTrigger.IsDynamic(type);

    /// <summary>
    /// Running it again after a column has changed replaces the lists and triggerArgs from the
    /// current text.
    /// </summary>
    public void Init()
    {
        listHitTriggerName = ListAssetsParser.ParseListedString(hitTriggerName);
        listHitZoneName = ListAssetsParser.ParseListedString(hitZoneName);
        listHitStatusName = ListAssetsParser.ParseListedString(hitStatusName);
        listHitRelaunchName = ListAssetsParser.ParseListedString(hitRelaunchName);
        listHitAuraName = ListAssetsParser.ParseListedString(hitAuraName);
        listHitSurroundName = ListAssetsParser.ParseListedString(hitSurroundName);
        listSporeName = ListAssetsParser.ParseListedString(sporeName);
        listBattleEffectKeys = ListAssetsParser.ParseListedString(battleEffectKeys);
        triggerArgs = DynamicTrigger.Parse(abilityTriggerType, dynamicTriggerType, _triggerArgs);
    }
}

/// <summary>Who receives an ability's hit.</summary>
public enum AbilityTargetType
{
    /// <summary>
    /// The numbers are written out, so reordering the members does not change what a stored number
    /// means.
    /// </summary>
    Self = 0,
    Basement = 1,
    Asign = 2,
    Area = 3,
}
