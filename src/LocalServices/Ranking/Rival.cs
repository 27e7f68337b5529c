namespace Gridhold.LocalServices;

/// <summary>A captain on the leaderboards who is not a player.</summary>
public sealed class Rival
{
    public string id = "";
    public string name = "";
    public string avatar = "";
    public double pace;

    /// <summary>Days they had played before the player came.</summary>
    public double daysAhead;
}
