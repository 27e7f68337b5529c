namespace Gridhold;

/// <summary>What the popups around an event are opened with.</summary>
public class PopupActivityArgs : PopupArgs
{
    /// <summary>An <see cref="ActivityType"/>.</summary>
    public int activityID;

    public ActivityViewType activityViewType;
}

public sealed class PopupActivityPackArgs : PopupActivityArgs
{
    public string activityPackName = "";
}

public sealed class PopupActivityExchangeArgs : PopupActivityArgs
{
    public List<ActivityExchangeSlotArgs> listActivityExchangeSlotArgs = [];
}

public sealed class PopupActivityTaskArgs : PopupActivityArgs
{
    public List<ActivityTaskSlotData> listActivityTaskSlotArgs = [];
}
