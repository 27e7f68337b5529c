/*
 * Clones one slot for each reward into the row and returns the size that the tooltip needs for
 * them.
 */
namespace Gridhold;

/// <summary>What a chest holds.</summary>
public sealed class TooltipViewItemReward : TooltipView
{
    private const int SlotWidth = 120;
    private const int Height = 188;

    [Authored] private readonly SceneObject items = null!;
    [Authored] private readonly ItemViewSlot slotTemplate = null!;

    protected override (int Width, int Height) Fill(TooltipContentArgs contentArgs)
    {
        foreach (RewardArgs reward in contentArgs.itemRewardList) slotTemplate.Clone(items).Init(reward.reward, reward.num);
        // Two rewards take 2 * 120 + 70 = 310, three take 430, and MaxWidth caps longer rows.
        return (Math.Min((SlotWidth * contentArgs.itemRewardList.Count) + 70, MaxWidth), Height);
    }
}
