/*
 * Shows one task with its progress, its rewards and the state of its button. Init draws everything
 * from the table's slot and the player's record of it, and keeps the slot for the click. Claiming
 * itself is left to the callback.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>A task of an event.</summary>
public sealed class ActivityTaskSlot : Component
{
    [Authored] private readonly Label textName = null!;
    [Authored] private readonly Label textPro = null!;
    [Authored] private readonly SlicedBar imgBar = null!;
    [Authored] private readonly SceneObject rewards = null!;
    [Authored] private readonly ItemViewSlot itemTemplate = null!;
    [Authored] private readonly SceneObject btnClaim = null!;
    [Authored] private readonly SceneObject btnNoClaim = null!;
    [Authored] private readonly SceneObject hubTake = null!;

    private ActivityTaskSlotData slot = new();
    private Action<ActivityTaskSlotData>? onClaim;

    public void Init(ActivityTaskSlotData slot, UserTaskArgs task, ActivityViewType view, Action<ActivityTaskSlotData> onClaim)
    {
        (this.slot, this.onClaim) = (slot, onClaim);
        textName.Text = LocalizationUtility.GetLocalization(GameData.allTaskBase.dictTaskBaseData[slot.taskBaseName].displayName, slot.targetNum.ToString(CultureInfo.InvariantCulture));
        // Capped for display, as the count can run past the target: 7 of 5 reads "5/5".
        textPro.Text = $"{Math.Min(task.doneNum, slot.targetNum)}/{slot.targetNum}";
        // The cast comes before the division, so 2 of 5 fills 0.4 and not 0.
        imgBar.OnSetFill(Math.Clamp((float)task.doneNum / slot.targetNum, 0f, 1f));
        // Clears the rewards of an earlier Init, or they would pile up.
        rewards.DestroyChildren();
        foreach (RewardArgs reward in ActivitySystem.GetTaskRewards(slot, view)) itemTemplate.Clone(rewards).Init(reward.reward, reward.num);
        bool isDone = task.doneNum >= slot.targetNum;
        hubTake.Active = task.isClaim;
        // Just one of the three marks shows: taken, ready to claim, or not done yet.
        btnClaim.Active = !task.isClaim && isDone;
        btnNoClaim.Active = !task.isClaim && !isDone;
    }

    private void OnClickClaim() => onClaim?.Invoke(slot);
}
