using System.Collections;

namespace Gridhold;

/// <summary>Remarks during a fight. They go by themselves and hold nothing up.</summary>
public sealed class PlotBattleBubbleView : Component
{
    /// <summary>Real ones: nobody reads faster in a faster fight.</summary>
    private const float ReadSeconds = 3f;
    private const float LeaveSeconds = 0.5f;

    [Authored] private readonly PlotBattleBubbleSlotView bubbleTemplate = null!;
    [Authored] private readonly SceneObject transContent = null!;

    public void OnNext(PlotItem item)
    {
        // A wait that another conversation has left behind must not push this one on.
        StopAllRoutines();
        transContent.DestroyChildren();
        PlotBattleBubbleSlotView bubble = bubbleTemplate.Clone(transContent);
        bubble.Init(item.avatarNPC, item.dialogKey);
        StartRoutine(WaitForNextStep(bubble));
    }

    private static IEnumerator WaitForNextStep(PlotBattleBubbleSlotView bubble)
    {
        yield return Pause.Real(ReadSeconds);
        // What warns of a boss's blow stays as long as there is something to do about it.
        while (Windup.IsAnyOn()) yield return null;
        bubble.OnHide();
        yield return Pause.Game(LeaveSeconds);
        PlotSystem.Instance.OnNextStep();
    }
}
