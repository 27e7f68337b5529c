/*
 * Plain data without logic: hits, auras, zones and surrounds point to such a row by its name, so
 * renaming one means changing the cells that refer to it as well.
 */
namespace Gridhold;

/// <summary>A row of "hit_status_data": a status that a hit puts on units.</summary>
public sealed class HitStatusArgs
{
    public string hitStatusName = "";
    public bool stackable;
    public BattleActorStatusTag specialTag;
    public StatusEffectType statusEffectType;
    public TargetType targetType;
    public BuffDurationType buffDurationType;
    public float range;
    public int targetNum;
    public float duration;
    public AttributeType attributeType;
    public ValueType valueType;
    public float value;
    [Ref(typeof(VFXAsset))]
    public string vfxTriggerName = "";

    [Ref(typeof(VFXAsset))]
    public string vfxStayName = "";
}
