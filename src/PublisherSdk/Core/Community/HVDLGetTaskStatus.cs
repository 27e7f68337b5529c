namespace Gridhold.PublisherSdk;

/// <summary>Who has followed an invitation.</summary>
public sealed class HVDLGetTaskStatus
{
    public string code = "", task_id = "";
    public HVDLGetTaskStatusConfig config = new();
}
