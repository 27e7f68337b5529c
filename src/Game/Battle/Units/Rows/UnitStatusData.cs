namespace Gridhold;

/// <summary>A status on a unit: it changes one attribute while it lasts.</summary>
public sealed class UnitStatusData
{
    /// <summary>The area or aura that gave the status and takes it back; 0 for all others.</summary>
    public int identifier;
    public bool isStackable;
    public string statusName = "";
    public BuffDurationType buffDurationType;
    public BattleActorStatusTag buffStatusTag;
    public float durationTime;
    public AttributeType attributeType;
    public ValueType valueType;
    public float value;
    public string vfxTriggerName = "";
    public string vfxStayName = "";

    public UnitStatusData() { }

    public UnitStatusData(HitStatusArgs row)
    {
        statusName = row.hitStatusName;
        buffStatusTag = row.specialTag;
        buffDurationType = row.buffDurationType;
        durationTime = row.duration;
        attributeType = row.attributeType;
        valueType = row.valueType;
        value = row.statusEffectType == StatusEffectType.Debuff ? -row.value : row.value;
        vfxStayName = row.vfxStayName;
        vfxTriggerName = row.vfxTriggerName;
        isStackable = row.stackable;
    }
}
