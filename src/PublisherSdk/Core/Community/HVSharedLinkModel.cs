namespace Gridhold.PublisherSdk;

/// <summary>A link that was shared, and by whom.</summary>
public sealed class HVSharedLinkModel
{
    public string type = "", user_id = "", task_id = "", error = "";
}
