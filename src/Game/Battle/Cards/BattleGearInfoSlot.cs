namespace Gridhold;

/// <summary>One attribute of a gear, now and after its next merge.</summary>
public sealed class BattleGearInfoSlot : Component
{
    [Authored] private readonly Label textTitle = null!;
    [Authored] private readonly Label textValue = null!;
    [Authored] private readonly Label textNext = null!;
    [Authored] private readonly Image icon = null!;

    public void Refresh(AttributeType attributeType, string value, string next) =>
        Refresh("mapping/attr/mapping_attr_" + Utility.ConvertCamelToSnake(attributeType.ToString()), value, next);

    /// <summary>The next value shows only where the merge changes something.</summary>
    public void Refresh(string key, string value, string next)
    {
        textTitle.Text = LocalizationUtility.GetLocalization(key);
        GameAssetsManager.Instance.AssignIcon(GearUtil.GetAttributeIcon(key), icon);
        textValue.Text = value;
        textNext.Text = next == value ? "" : "→ " + next;
    }
}
