namespace Gridhold;

/// <summary>A captain on a leaderboard.</summary>
public sealed class RankingUserInfo
{
    public int rank;
    public string? userName;
    public string userID = "";
    public string? userAvatar;
    public int likes;

    /// <summary>The total power, or chapter and level.</summary>
    public List<int> score = [];

    public bool IsPlayer => userID == RankingSDK.PlayerID;
}
