namespace Gridhold;

/// <summary>One attribute of a gear.</summary>
public sealed class BattleGearInfoSlot : Component
{
    private const string ATTR = "_attr_";

    [Authored] private readonly Label textTitle = null!;
    [Authored] private readonly Label textValue = null!;
    [Authored] private readonly Image icon = null!;

    public void Refresh(AttributeType attributeType, string value) =>
        Refresh("mapping/attr/mapping_attr_" + Utility.ConvertCamelToSnake(attributeType.ToString()), value);

    public void Refresh(string key, string value)
    {
        textTitle.Text = LocalizationUtility.GetLocalizationMapping(key);
        GameAssetsManager.Instance.AssignIcon("shared_attribute_" + key[(key.LastIndexOf(ATTR, StringComparison.Ordinal) + ATTR.Length)..], icon);
        textValue.Text = value;
    }
}
