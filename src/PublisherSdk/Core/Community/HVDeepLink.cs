using Newtonsoft.Json;

namespace Gridhold.PublisherSdk;

/// <summary>Invitations: shares links, and remembers which friends have followed them.</summary>
public sealed class HVDeepLink : SdkService<HVDeepLink>
{
    private const string COMPLETED = "HVDeepLink_completed_users", SUCCESS = "200";

    private IDeepLink? listener;

    public HVDeepLink() => HelvoSDK.CallBack += OnNativeAnswer;

    /// <summary>For trying it out: tells the log which friends are remembered.</summary>
    public bool isTest { get; set; }

    /// <summary>The invitations that the game has: to install it, and to reach a level.</summary>
    public string TASK_INSTALL { get; set; } = "install";

    public string TASK_LEVEL { get; set; } = "level";

    public void setListener(IDeepLink deepLink) => listener = deepLink;

    /// <summary>Lets the player share a text. The listener hears whether it was.</summary>
    public void Share(string text) => HVUInvoke.Send(OP_SHARE, ("text", text), ("image", SdkTexts.None));

    /// <summary>Shares a link that tells which friends have followed it.</summary>
    public void DLShare(string text, string url, string task_id) => HVUInvoke.Send(DL_SHARE, ("text", text), ("url", url), ("task_id", task_id));

    /// <summary>Forgets friends for whom the game has given its thanks.</summary>
    public void A_UpdateCompleteUser(string task_id, List<string> cpt_users)
    {
        HVStorageUsersList completed = Load();
        if (completed.list.Find(task => task.task_id == task_id) is not { } task) return;
        task.cpt_users.RemoveAll(cpt_users.Contains);
        Save(completed);
    }

    private static HVStorageUsersList Load()
    {
        string text = HVStorage.Instance.GetString(COMPLETED, SdkTexts.None);
        if (NativeJson.Read<HVStorageUsersList>(text) is { list.Count: > 0 } completed) return completed;
        // Earlier versions kept each invitation under its own name.
        Dictionary<string, List<string>> earlier = NativeJson.Read<Dictionary<string, List<string>>>(text) ?? [];
        return new() { list = [.. earlier.Where(static task => task.Value.Count > 0).Select(static task => new HVStorageUsers { task_id = task.Key, cpt_users = task.Value })] };
    }

    private void Save(HVStorageUsersList completed)
    {
        string text = JsonConvert.SerializeObject(completed);
        HVStorage.Instance.SetString(COMPLETED, text);
        if (isTest) Log.Info($"Friends who have followed invitations: {text}");
    }

    private void OnNativeAnswer(int code, string msg)
    {
        if (code == OP_SHARE) listener?.Share(msg == SdkTexts.Yes);
        if (code != DL_SENDER_GET_TASK_STATUS || NativeJson.Read<HVDLGetTaskStatus>(msg) is not { code: SUCCESS } status) return;

        HVStorageUsersList completed = Load();
        HVStorageUsers? task = completed.list.Find(task => task.task_id == status.task_id);
        if (task is null) completed.list.Add(task = new() { task_id = status.task_id });
        task.cpt_users = [.. task.cpt_users.Union(status.config.cpt_users)];
        Save(completed);
        if (task.task_id == TASK_INSTALL) listener?.A_TaskComplete_Instance(task.cpt_users);
        else if (task.task_id == TASK_LEVEL) listener?.A_TaskComplete_Level(task.cpt_users);
    }
}
