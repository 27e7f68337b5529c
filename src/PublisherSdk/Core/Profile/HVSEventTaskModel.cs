namespace Gridhold.PublisherSdk;

/// <summary>A task that runs, and what has happened since it began.</summary>
public sealed class HVSEventTaskModel(string task_id, Dictionary<string, string> extraParamDics)
{
    public string task_id = task_id;
    public int task_period_lv_complete, task_period_lv_start;
    public float task_period_iap_amount;
    public int task_period_iap_times, task_period_video_times, task_period_ngs_times;
    public long task_start_time;
    public Dictionary<string, string> extraParamDics = extraParamDics;
}
