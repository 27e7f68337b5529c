namespace Gridhold;

/// <summary>A countdown on a page. What is sized by its text follows the text.</summary>
public sealed class TimeViewBase : Component
{
    [Authored] public TextTimerHandler textTimer = null!;
    [Authored] public SceneObject rectTransform = null!;

    /// <summary>Counts down from so many seconds and then runs the action.</summary>
    public void Refresh(int time, Action? action)
    {
        textTimer.OnCount(time, 0, "", action);
        StartRoutine(TimerTick.NextFrame(RefreshLayout));
    }

    private void RefreshLayout() => UILayout.ForceRebuild(rectTransform);
}
