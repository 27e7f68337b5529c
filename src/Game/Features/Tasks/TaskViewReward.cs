/*
 * Shows one bar of points and shares its chests out to the slots, whose taps come back through
 * OnClaim to TaskSystem with the type kept by Init.
 */
namespace Gridhold;

/// <summary>A bar of task points with its chests.</summary>
public sealed class TaskViewReward : Component
{
    [Authored] private readonly Label textPoint = null!;
    [Authored] private readonly SlicedBar imgBar = null!;
    [Authored] private readonly List<TaskViewRewardSlot> listViewRewardSlot = [];
    [Authored] private readonly SceneObject btnClaim = null!;

    private TaskType taskType;

    public void Init(int point, int maxPoint, List<TaskRewardItem> listRewardArgs, TaskType taskType)
    {
        this.taskType = taskType;
        textPoint.SetNumber(point);
        imgBar.OnSetFill(Math.Clamp((float)point / maxPoint, 0f, 1f), 0.4f);
        // Goes by the authored slots, so the list needs at least as many chests as there are
        // slots.
        for (int i = 0; i < listViewRewardSlot.Count; i++) listViewRewardSlot[i].Init(listRewardArgs[i], OnClaim);
        btnClaim.Active = listRewardArgs.Exists(static chest => chest is { isClaimed: false, isClaimable: true });
    }

    /// <summary>
    /// Sends the type only, not the chest that was tapped.
    /// </summary>
    private void OnClaim() => TaskSystem.Instance.OnCompleteProgressReward(taskType);
}
