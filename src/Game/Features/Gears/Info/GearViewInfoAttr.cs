/*
 * Shows one attribute row: a name, a value, an optional gain and an optional info button. Both
 * public Init overloads turn their enum into a text key and end in the private one, which sets the
 * name and hides the button. RefreshValue and SetInfoClick fill in the rest, so a click must be
 * set after Init, and again after any later Init.
 */
namespace Gridhold;

/// <summary>Rows of the gear info that are no plain attribute.</summary>
public enum AttributeViewType
{
    GearDamage = 0,
    GearAttackRange = 1,
    GearSpeed = 2,
    GearSummonDamage = 3,
    GearSummonName = 4,
    GearPawnDamage = 5,
    GearPawnHealth = 6,
    Custom = 7,
}

/// <summary>One number of a gear, with what the next step adds.</summary>
public sealed class GearViewInfoAttr : Component
{
    [Authored] private readonly Label textAttrName = null!;
    [Authored] private readonly Label textAttrValue = null!;
    [Authored] private readonly Label textAddValue = null!;
    [Authored] private readonly SceneObject objGap = null!;
    [Authored] private readonly SceneObject objBtnInfo = null!;
    [Authored] private readonly Button btnInfo = null!;

    /// <summary>
    /// The member's own name makes the key, so renaming one in code also changes which text is
    /// looked up.
    /// </summary>
    public void Init(AttributeType attributeType) => Init(Utility.ConvertCamelToSnake(attributeType.ToString()));

    public void Init(AttributeViewType viewType) => Init(viewType switch
    {
        AttributeViewType.GearDamage or AttributeViewType.GearSummonDamage or AttributeViewType.GearPawnDamage => "damage",
        AttributeViewType.GearAttackRange => "attack_range",
        AttributeViewType.GearSpeed => "attack_speed",
        AttributeViewType.GearSummonName => "summon_name",
        AttributeViewType.GearPawnHealth => "health",
        _ => "custom",
    });

    public void RefreshValue(string value, string addValue, bool showAddValue)
    {
        textAttrValue.Text = value;
        // Without a gain the label is emptied, as a reused row would keep the old one.
        textAddValue.Text = showAddValue ? "+" + addValue : "";
    }

    public void SetSlotGap(bool isOn) => objGap.Active = isOn;

    public void SetInfoClick(Action action)
    {
        objBtnInfo.Active = true;
        // Rows are filled again on later refreshes; without this, one touch would run the action
        // several times.
        btnInfo.OnClick.RemoveAll();
        btnInfo.OnClick.Add(action);
    }

    public void SetInfoClick_PawnHealth() => SetInfoClick(() => TooltipManager.Instance.ShowTooltipText(
        [LocalizationUtility.GetLocalization("page/gear/page_gear_health_info")], objBtnInfo, objBtnInfo.Position, Direction.Top));

    private void Init(string attribute)
    {
        textAttrName.Text = LocalizationUtility.GetLocalizationMapping("mapping/attr/mapping_attr_" + attribute);
        objBtnInfo.Active = false;
    }
}
