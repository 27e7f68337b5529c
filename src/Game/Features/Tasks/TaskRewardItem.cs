namespace Gridhold;

/// <summary>A chest on a bar of task points.</summary>
public sealed class TaskRewardItem
{
    public int pointNeeded;
    public string reward = "";
    public int rewardNum;
    public bool isClaimed;
    public bool isClaimable;
}
