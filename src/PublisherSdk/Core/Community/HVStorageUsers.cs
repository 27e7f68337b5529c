namespace Gridhold.PublisherSdk;

/// <summary>The friends who have followed one invitation.</summary>
public sealed class HVStorageUsers
{
    public string task_id = "";
    public List<string> cpt_users = [];
}
