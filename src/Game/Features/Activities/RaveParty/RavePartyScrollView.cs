using System.Globalization;

namespace Gridhold;

/// <summary>What the floor of a level holds.</summary>
public sealed class RavePartyScrollView : Component
{
    [Authored] private readonly Label textLevel = null!;
    [Authored] private readonly SceneObject container = null!;
    [Authored] private readonly ItemViewSlot slotTemplate = null!;

    public void SetData(RavePartyScrollData data)
    {
        textLevel.Text = LocalizationUtility.GetLocalization("page/rave_party/page_rave_party_tier_summary", data.level.ToString(CultureInfo.InvariantCulture));
        container.DestroyChildren();
        foreach (ItemViewSlotArgs item in data.listItem) slotTemplate.Clone(container).Init(item.itemName, item.num);
    }
}
