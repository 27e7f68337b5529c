/*
 * Tests the local ranking service through the calls that the game makes to the Sdk: score tables,
 * invented rivals and activities with rooms. Answers arrive by callback in a later update, so the
 * helpers Commit, Fetch and Rank send a call, let two updates pass and then assert that it
 * succeeded. Code that calls the Sdk directly has to tick in the same way before it reads a
 * result.
 */
using Gridhold.LocalServices;
using Newtonsoft.Json.Linq;

namespace Gridhold.Tests;

public sealed class LocalRankingTests : RankingTest
{
    /// <summary>
    /// These two tables come with rivals in them, while "own" is empty until somebody commits.
    /// </summary>
    private const string Power = "personal.power.rankings";
    private const string Chapters = "personal.chapter.rankings";

    public LocalRankingTests() => LocalNetwork.Start();

    [Fact]
    public void A_score_takes_its_place_and_outlives_the_program()
    {
        Assert.Empty(Places("own"));
        // Scores are compared number by number: [3, 1] beats [2, 9], and of the two equal rows the
        // earlier one stays ahead. Player 5 would lead with [9] but was committed under another
        // geo and doesn't show up.
        Commit("1", "own", [2, 9]);
        Commit("2", "own", [3, 1]);
        Commit("3", "own", [2, 9]);
        Commit("4", "own", [-1]);
        Commit("5", "own", [9], geo: "fr");
        // Starting the services again shows that the rows come back from storage.
        LocalNetwork.Start();
        Assert.Equal(["2", "1", "3", "4"], Places("own"));
        // The start counts from zero and the end is left out: 1 to 3 gives the second and third
        // rows.
        Assert.Equal(["1", "3"], Places("own", 1, 3));

        HVUserRankInfo row = Assert.Single(Rank("3", "own"));
        Assert.Equal((3u, "info 3", "own"), (row.rank, row.extends_info, row.ranking_id));
        // A new score replaces the old row, and [4, 0] now beats [3, 1].
        Commit("3", "own", [4, 0]);
        Assert.Equal(["3", "2", "1", "4"], Places("own"));
        Sdk.RemoveRankingUser("3", "own", null);
        Tick(2);
        Assert.Empty(Rank("3", "own"));
    }

    [Fact]
    public void Rivals_are_ahead_and_behind_and_get_better()
    {
        Commit("1", Power, [1500]);
        List<HVRankingInfo> before = Fetch(Power);
        // At least five rivals are ahead and four behind; a missing player has index -1 and fails
        // too.
        Assert.InRange(before.FindIndex(static row => row.user_id == "1"), 5, before.Count - 5);
        Assert.All(before.Where(static row => row.user_id != "1"), static row =>
        {
            JObject info = JObject.Parse(row.extends_info);
            Assert.NotEmpty((string)info["userName"]!);
            Assert.NotNull(GameDataAvatars().SelectToken($"listAvatarData[?(@.avatarName=='{(string)info["userAvatar"]!}')]"));
        });
        // Each row has exactly two scores, both within these ranges.
        Assert.All(Fetch(Chapters), static row => Assert.True(row.scores is [>= 1 and <= 7, >= 1 and <= 5]));

        // A like comes back as a new row of the one who was liked; it doesn't hold them up.
        HVRankingInfo best = before[0];
        Sdk.CommitRankingScore(best.user_id, Power, best.scores, "liked", null);
        Tick(2);
        Clock.Source = static () => StartTime.AddDays(10);
        List<HVRankingInfo> after = Fetch(Power);
        HVRankingInfo liked = after.Single(row => row.user_id == best.user_id);
        Assert.Equal("liked", liked.extends_info);
        Assert.True(liked.scores[0] > best.scores[0]);
        // The like has replaced the rival's row and not added a second one.
        Assert.Equal(before.Count, after.Count);
    }

    [Theory]
    [InlineData(20_000)]
    [InlineData(55_000)]
    [InlineData(150_000)]
    public void A_player_begins_in_the_middle_and_climbs_with_power(int power)
    {
        Commit("1", Power, [power]);
        int begin = Places(Power).ToList().IndexOf("1");
        Assert.InRange(begin, 15, 25);
        Commit("1", Power, [power * 3]);
        // Three times the power must gain at least five places, yet leave three rivals ahead: from
        // index 20 to between 3 and 15.
        Assert.InRange(Places(Power).ToList().IndexOf("1"), 3, begin - 5);
    }

    [Fact]
    public void Activities_have_rooms_and_a_past()
    {
        long end = new DateTimeOffset(StartTime).ToUnixTimeSeconds() + 60;
        string? room = null;
        Sdk.JoinActivity("1", "a", end, "first", 5, "", (_, _, _, id) => room = id);
        Sdk.JoinActivity("2", "a", end, "second", 8, "", null);
        // The room's id arrives in these updates and is needed for the next call.
        Tick(2);
        List<HVActivtyRoomInfo>? players = null;
        HVFetchActivityResp? activity = null;
        // Begins as a list, so that the null below can only have come from the callback.
        List<HVHistoryRankingInfo>? past = [];
        Sdk.FetchActivityRoom("a", room, (_, _, _, list) => players = list);
        Sdk.FetchActivity("a", (_, _, _, result) => activity = result);
        Sdk.FetchActivityHistoryTop("a", (_, _, _, list) => past = list);
        Tick(2);
        // Both share one room, and the weaker score stands first, so the order here isn't by
        // score.
        Assert.Equal(["first", "second"], players!.Select(static player => player.extends_info));
        Assert.Equal((1, 2), (activity!.room_nums, activity.room_weight));
        Assert.Null(past);

        // One second past the end of the activity, which lay 60 seconds ahead.
        Run(61);
        Sdk.FetchActivityHistoryTop("a", (_, _, _, list) => past = list);
        Tick(2);
        // The history is ordered by score: 8 comes before 5.
        Assert.Equal(["2", "1"], Assert.Single(past!).player_list);
    }

    [Fact]
    public void Damaged_records_do_not_stop_it()
    {
        // The text breaks off before its closing brace, so it isn't valid JSON.
        Files.Write("services/ranking.json", "{ \"rows\": 5");
        Commit("1", "own", [1]);
        Assert.Equal(["1"], Places("own"));
    }

    private static JObject GameDataAvatars() => JObject.Parse(File.ReadAllText(Content.Find("data", "all_avatar")!));

    private void Commit(string user, string ranking, List<int> scores, string geo = "de")
    {
        // Stays false when the callback reports a failure or doesn't come at all.
        bool isDone = false;
        Sdk.CommitRankingScore(user, ranking, scores, geo, "info " + user, (isSuccess, _, _) => isDone = isSuccess);
        Tick(2);
        Assert.True(isDone);
    }

    private IEnumerable<string> Places(string ranking, int start = 0, int end = 100) => Fetch(ranking, start, end).Select(static row => row.user_id);

    private List<HVRankingInfo> Fetch(string ranking, int start = 0, int end = 100)
    {
        (bool IsSuccess, List<HVRankingInfo>? Rows) answer = default;
        Sdk.FetchRanking(ranking, start, end, (isSuccess, _, _, list) => answer = (isSuccess, list));
        Tick(2);
        Assert.True(answer.IsSuccess);
        // Success is asserted first, so an empty list means no rows and not a failed call.
        return answer.Rows ?? [];
    }

    private List<HVUserRankInfo> Rank(string user, string ranking)
    {
        (bool IsSuccess, List<HVUserRankInfo>? Rows) answer = default;
        Sdk.FetchUserRank([ranking], user, (isSuccess, _, _, list) => answer = (isSuccess, list));
        Tick(2);
        Assert.True(answer.IsSuccess);
        return answer.Rows ?? [];
    }
}
