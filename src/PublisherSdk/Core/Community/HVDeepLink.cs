using Newtonsoft.Json;

namespace Gridhold.PublisherSdk;

/// <summary>Invitations: shares links, and remembers which friends have followed them.</summary>
public sealed class HVDeepLink : SdkService<HVDeepLink>
{
    private const string COMPLETED = "HVDeepLink_completed_users", SUCCESS = "200";

    private IDeepLink? listener;

    public HVDeepLink() => HelvoSDK.CallBack += OnNativeAnswer;

    /// <summary>The invitations that the game has: to install it, and to reach a level.</summary>
    public string TASK_INSTALL { get; set; } = "install";

    public string TASK_LEVEL { get; set; } = "level";

    public void setListener(IDeepLink deepLink) => listener = deepLink;

    public void DLShare(string text, string url, string task_id) => HVUInvoke.Send(DL_SHARE, ("text", text), ("url", url), ("task_id", task_id));

    /// <summary>Forgets friends for whom the game has given its thanks.</summary>
    public void A_UpdateCompleteUser(string task_id, List<string> cpt_users)
    {
        Dictionary<string, List<string>> completed = Load();
        if (!completed.TryGetValue(task_id, out List<string>? users)) return;
        users.RemoveAll(cpt_users.Contains);
        Save(completed);
    }

    private static Dictionary<string, List<string>> Load() =>
        NativeJson.Read<Dictionary<string, List<string>>>(Prefs.GetString(COMPLETED)) ?? [];

    private static void Save(Dictionary<string, List<string>> completed) => Prefs.SetString(COMPLETED, JsonConvert.SerializeObject(completed));

    private void OnNativeAnswer(int code, string msg)
    {
        if (code == OP_SHARE) listener?.Share(msg == SdkTexts.Yes);
        if (code != DL_SENDER_GET_TASK_STATUS || NativeJson.Read<HVDLGetTaskStatus>(msg) is not { code: SUCCESS } status) return;

        Dictionary<string, List<string>> completed = Load();
        completed[status.task_id] = [.. completed.GetValueOrDefault(status.task_id, []).Union(status.config.cpt_users)];
        Save(completed);
        if (status.task_id == TASK_INSTALL) listener?.A_TaskComplete_Instance(completed[status.task_id]);
        else if (status.task_id == TASK_LEVEL) listener?.A_TaskComplete_Level(completed[status.task_id]);
    }
}
