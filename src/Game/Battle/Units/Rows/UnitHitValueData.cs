/*
 * Says which attribute changes and by how much.
 */
namespace Gridhold;

/// <summary>One change of one attribute.</summary>
public struct UnitHitValueData
{
    public AttributeType attributeType;
    public ValueType valueType;
    /// <summary>
    /// With Rate it is a share: AttackData turns 0.5 of a base damage of 40 into 20.
    /// </summary>
    public float value;

    public UnitHitValueData(AttributeType attributeType, ValueType valueType, float value)
    {
        this.attributeType = attributeType;
        this.valueType = valueType;
        this.value = value;
    }
}
