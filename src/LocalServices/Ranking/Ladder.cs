namespace Gridhold.LocalServices;

/// <summary>How far one comes on a leaderboard.</summary>
public sealed class Ladder
{
    public string ranking = "";
    public double first;
    public double perDay;
    public double most;

    /// <summary>Progress is told as chapter and level if a chapter has levels, otherwise as one number.</summary>
    public uint levelsPerChapter;

    /// <summary>With this, the numbers are shares of the player's score, and rivals gain so much of their own each day.</summary>
    public double growthPerDay;

    /// <param name="days">Since the board was opened.</param>
    /// <param name="player">What the player's score is measured by; 0 before there is one.</param>
    public uint[] ScoresOf(Rival rival, double days, double player)
    {
        double score = growthPerDay > 0
            ? player * (first + (perDay * rival.daysAhead * rival.pace)) * (1 + (growthPerDay * days * rival.pace))
            : first + (perDay * (rival.daysAhead + days) * rival.pace);
        uint steps = (uint)Math.Min(score, most);
        return levelsPerChapter == 0 ? [steps] : [1 + (steps / levelsPerChapter), 1 + (steps % levelsPerChapter)];
    }
}
