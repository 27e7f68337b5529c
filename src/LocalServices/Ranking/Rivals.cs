using Newtonsoft.Json;

namespace Gridhold.LocalServices;

/// <summary>Captains who fill the leaderboards and get stronger day by day, each at a pace of their own.</summary>
public sealed class Rivals
{
    public List<Ladder> ladders = [];
    public List<Rival> captains = [];

    public bool Has(string user) => captains.Exists(captain => captain.id == user);

    /// <summary>Their rows on a leaderboard, some days after it was opened.</summary>
    public IEnumerable<RankInfo> On(string ranking, double days, double player)
    {
        if (ladders.Find(ladder => ladder.ranking == ranking) is not { } ladder) yield break;
        foreach (Rival captain in captains)
        {
            yield return new RankInfo
            {
                UserId = captain.id,
                Scores = { ladder.ScoresOf(captain, Math.Max(days, 0), player) },
                ExtendsInfo = JsonConvert.SerializeObject(new { userName = captain.name, userAvatar = captain.avatar, likes = (int)captain.daysAhead }),
            };
        }
    }
}
