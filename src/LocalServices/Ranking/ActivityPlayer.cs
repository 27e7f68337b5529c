namespace Gridhold.LocalServices;

/// <summary>A player who has joined an activity.</summary>
internal sealed class ActivityPlayer
{
    public string app = "";
    public string activity = "";

    /// <summary>Unix seconds. Each round of an activity has its own.</summary>
    public ulong endTime;

    public string room = "";
    public string user = "";
    public uint weight;
    public uint progress;
    public ulong score;
    public string extendsInfo = "";
}
