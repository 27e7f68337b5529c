namespace Gridhold;

/// <summary>A row of "bag_skill_data": a bonus that a brick gives the bricks beside it.</summary>
public sealed class BagSkillArgs
{
    public string skillName = "";
    public BagSkillEffectType skillEffectType;
    public AttributeType attributeType;
    public ValueType valueType;
    public float value;

    [TemplateRef]
    [Ref(typeof(VFXAsset))]
    public string vfxBagSkill = "";

    [TemplateRef]
    [Ref(typeof(VFXAsset))]
    public string vfxGrid = "";

    public BagSkillArgs Clone() => (BagSkillArgs)MemberwiseClone();
}
