namespace Gridhold;

/// <summary>What a talent gives, before and after a new rank.</summary>
public sealed class TalentGrowthView : Component
{
    [Authored] private readonly Label oldValue = null!;
    [Authored] private readonly Label newValue = null!;

    public void Show(int slotIndex, (float Old, float New) value)
    {
        oldValue.Text = TalentUtil.GetAdditionText(slotIndex, value.Old);
        newValue.Text = TalentUtil.GetAdditionText(slotIndex, value.New);
    }
}
