namespace Gridhold.LocalServices;

/// <summary>A player's scores on one leaderboard, as they were sent.</summary>
internal sealed class LeaderboardRow
{
    public string app = "";
    public string ranking = "";
    public string geo = "";
    public string user = "";
    public List<uint> scores = [];

    /// <summary>The first score of the first one sent.</summary>
    public uint begin;

    public string extendsInfo = "";
}
