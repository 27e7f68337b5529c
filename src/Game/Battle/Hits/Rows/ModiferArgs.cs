namespace Gridhold;

/// <summary>A row of "modifer_data": a change to a bullet's values, applied when it hits.</summary>
public sealed class ModiferArgs
{
    public string modiferName = "";
    public AttributeType attributeType;
    public ValueType valueType;
    public float value;
}
