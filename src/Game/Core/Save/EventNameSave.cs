namespace Gridhold;

public static class EventNameSave
{
    /// <summary>The player's progress couldn't be written. It carries nothing.</summary>
    public const string EVENT_SAVE_FAILED = "EVENT_SAVE_FAILED";
}
