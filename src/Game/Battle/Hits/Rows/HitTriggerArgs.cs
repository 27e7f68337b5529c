namespace Gridhold;

/// <summary>A row of "hit_trigger_data": a change at once, such as damage or healing, to the actors around a hit.</summary>
public sealed class HitTriggerArgs
{
    public string hitTriggerName = "";
    public TargetingTeamType targetingTeamType;
    public TargetType targetType;
    public float range;
    public int targetNum;
    public AttributeType attributeType;
    public ValueType valueType;
    public float value;
    public DamageType damageType;
    public bool isPushback;

    /// <summary>On each actor reached.</summary>
    [Ref(typeof(VFXAsset))]
    public string vfxTrigger = "";

    /// <summary>Once at the hit, as large as the range.</summary>
    [Ref(typeof(VFXAsset))]
    public string vfxAreaTrigger = "";
}
