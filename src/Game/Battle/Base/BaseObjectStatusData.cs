namespace Gridhold;

/// <summary>A status on the base and the seconds it has left.</summary>
public sealed class BaseObjectStatusData
{
    public AttributeType attributeType;
    public BuffDurationType buffDurationType;
    public float duration;
}
