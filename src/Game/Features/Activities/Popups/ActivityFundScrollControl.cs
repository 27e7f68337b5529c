namespace Gridhold;

/// <summary>The tiers of the party pass. The list opens just above what comes next.</summary>
public sealed class ActivityFundScrollControl : Component
{
    private const float JUMP_SECONDS = 0.2f;

    [Authored] private readonly RecyclingList scroller = null!;

    public void Init(List<ActivityFundScrollData> dataList)
    {
        scroller.Bind = (cell, index) => cell.GetComponent<ActivityFundScrollView>()!.SetData(dataList[index]);
        scroller.ItemCount = dataList.Count;
        scroller.Reload();
        scroller.JumpTo(GetJumpIndex(dataList), JUMP_SECONDS);
    }

    public static int GetJumpIndex(List<ActivityFundScrollData> dataList) => Math.Max(0, dataList.FindIndex(static tier => !tier.isNormalRewardClaimed) - 1);
}
