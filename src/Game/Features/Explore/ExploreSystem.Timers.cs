namespace Gridhold;

/// <summary>Searches go on whatever the player does meanwhile, also without the game.</summary>
public sealed partial class ExploreSystem
{
    /// <summary>The time in the background.</summary>
    public void OnApplyBackendTime()
    {
        ApplyTime(TimeManager.Instance.secTempAFK);
        UpdateTimer();
    }

    /// <param name="seconds">Less than none, after a clock was set back, counts as none.</param>
    public void ApplyTime(long seconds)
    {
        seconds = Math.Max(0, seconds);
        foreach (UserExploreData node in userExplore.listExplore)
        {
            if (!node.isCounting) continue;
            node.remainTimer = (int)Math.Max(int.MinValue, node.remainTimer - seconds);
            if (node.remainTimer > 0) continue;
            node.isReadyToClaim = true;
            node.isCounting = false;
            UpdateTimer();
        }
    }

    public void UpdateTimer() => EventManager.TriggerEvent(EventNameExplore.EVENT_EXPLORE_UPDATE_TIMER, Args);

    private void OnTick(TimeArgs args) => ApplyTime(1);
}
