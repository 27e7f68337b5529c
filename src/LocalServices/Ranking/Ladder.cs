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

    public uint[] ScoresAfter(double days)
    {
        uint steps = (uint)Math.Min(first + (perDay * days), most);
        return levelsPerChapter == 0 ? [steps] : [1 + (steps / levelsPerChapter), 1 + (steps % levelsPerChapter)];
    }
}
