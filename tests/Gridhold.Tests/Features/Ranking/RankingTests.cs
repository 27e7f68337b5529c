/*
 * Plays the leaderboards against a service that runs inside the game. Start brings up that service
 * and then the game, Open loads the page into the rows that the checks read, and Commit writes
 * rows to the service past the page. The tests of the rewards open their popup directly and
 * compare gems, red dots and the save.
 */
using Gridhold.LocalServices;

namespace Gridhold.Tests;

/// <summary>The leaderboards as the player meets them, with the service inside the game.</summary>
public sealed class RankingTests : UiTest
{
    private const string Board = "personal.power.rankings";

    private static UserRanking Ranking => GameData.userData.userRanking;

    private static int Gems => ItemSystem.Instance.GetItemNum(ConstantItem.GEM);

    /// <summary>
    /// Holds what the last load brought. A change at the service shows here only after Open or
    /// RefreshUI.
    /// </summary>
    private static List<RankingUserInfo> Rows => RankingData.listPowerRankingInfo;

    [Fact]
    public void The_player_stands_among_others_and_gives_three_hearts_a_day()
    {
        Start();
        Open();
        RankingUserInfo own = Rows.Single(static row => row.IsPlayer);
        Assert.Equal((PowerSystem.Instance.totalAllPower, Rows.IndexOf(own) + 1), (own.score[0], own.rank));
        Assert.Equal(Enumerable.Range(1, Rows.Count), Rows.Select(static row => row.rank));
        Assert.True(IsShown("playerSlot"));

        List<string?> tips = Tips();
        RankingSystem ranking = RankingSystem.Instance;
        List<RankingUserInfo> others = Rows.FindAll(static row => !row.IsPlayer);
        int arrived = 0;
        // Five tries, three hearts. The second try is refused because this player was just liked;
        // on the chapter board the same player can be liked again, which uses up the third heart,
        // and the last try meets the daily limit. Hence three arrivals and two different tips.
        ranking.OnClickLike(others[0].userID, () => arrived++);
        ranking.OnClickLike(others[0].userID, () => arrived++);
        ranking.OnClickLike(others[1].userID, () => arrived++);
        ranking.ChangeRankingType(RankingType.Chapter, static () => { });
        Run(1);
        ranking.OnClickLike(others[0].userID, () => arrived++);
        ranking.OnClickLike(others[2].userID, () => arrived++);
        Run(1);
        Assert.Equal(3, arrived);
        Assert.Equal([Text("page/ranking/page_ranking_liked"), Text("page/ranking/page_ranking_liked_count")], tips);

        // The heart is in the row that everyone reads.
        (string id, int likes) = (others[0].userID, others[0].likes);
        // The rows kept in the list are from the first load and don't know of the heart yet. The
        // one given on the chapter board must not show here, so the count grows by 1 and not by 2.
        ranking.RefreshUI();
        Run(1);
        Assert.Equal(likes + 1, Rows.Single(row => row.userID == id).likes);
        // The daily reset forgets who was liked, so the same player can be chosen again.
        Ranking.OnResetDaily();
        Assert.True(ranking.CheckCanLike(id));
    }

    [Fact]
    public void A_new_name_keeps_the_hearts_that_were_received()
    {
        Start();
        // Puts the player on the board under an old name with 7 hearts. Joining again must replace
        // name, picture and score but carry the hearts over.
        Commit(RankingSDK.PlayerID, [1], """{"userName":"Old","userAvatar":"avatar_002","likes":7}""");
        GameData.userData.userProfile.userName = "New \"one\"";
        bool isDone = false;
        RankingSDK.JoinPowerRanking(() => isDone = true);
        Run(0.5);
        Assert.True(isDone);
        HVUserRankInfo? row = null;
        HVRaninSDK.Instance.FetchUserRank([Board], RankingSDK.PlayerID, Room, (_, _, _, list) => row = list![0]);
        Run(0.5);
        // Compared as text, so the quotes in the name have to be escaped; otherwise they would end
        // the string early and spoil the row for its readers.
        Assert.Equal($$"""{"userName":"New \"one\"","userAvatar":"{{GameData.userData.userProfile.userAvatar}}","likes":7}""", row!.extends_info);
        Assert.Equal(RankingSDK.GetPowerScore(), row.scores);
    }

    [Fact]
    public void Rows_from_outside_cannot_break_the_page()
    {
        Start();
        string[] infos =
        [
            "", "null", "[1]", "{\"userName\":", "\"text\"", new string('[', 3000),
            "{}", """{"userName":5,"userAvatar":{},"likes":"many"}""",
            """{"userName":"<size=900>\u0000\ud800\u202e\n<color=red>","userAvatar":"../../secret","likes":99999999999999999999999}""",
            $$"""{"userName":"{{new string('W', 3500)}}","userAvatar":null,"likes":-5}""",
            $$"""{"userName":"Z{{new string('\u0301', 900)}}","userAvatar":"avatar_999","likes":9223372036854775807}""",
        ];
        // The ids run from 90 to 99 and on to 910. Even ones get the highest possible score, odd
        // ones 500 scores slightly below it, so both huge numbers and very long lists reach the
        // page.
        for (int i = 0; i < infos.Length; i++) Commit($"9{i}", i % 2 == 0 ? [int.MaxValue] : [.. Enumerable.Repeat(int.MaxValue - i, 500)], infos[i]);
        Open();
        // The first six infos are empty, broken or no JSON object, and their rows are dropped. The
        // five objects stay, even with fields of the wrong kind.
        Assert.Equal(5, Rows.Count(static row => row.userID.Length == 2 || row.userID == "910"));
        // Hearts given as text, as -5 or as a number beyond an int must all end up between 0 and
        // 2147483647.
        Assert.All(Rows, static row => Assert.InRange(row.likes, 0, int.MaxValue));
        // Only names may be longer than their place: they end in an ellipsis.
        Assert.All(CutTexts.In(UIMain.Instance.Object), static text => Assert.Contains("textUserName", text));
        // Liking someone at the upper end leaves them there.
        RankingSystem.Instance.OnClickLike("910", static () => { });
        Run(0.5);
        Open();
        // One heart more than 2147483647 would wrap round to a negative number.
        Assert.Equal(int.MaxValue, Rows.Single(static row => row.userID == "910").likes);
    }

    [Fact]
    public void Without_an_answer_the_page_says_so_and_tries_again()
    {
        Start();
        // Kept so that the working service can be put back below.
        Func<HttpCall, Task<HttpReply>> service = Http.Sender;
        Http.Sender = static _ => Task.FromResult(new HttpReply(0, [], "cut"));
        Open();
        Assert.False(IsShown("msg_loading"));
        Assert.True(IsShown("textEmpty"));
        Http.Sender = service;
        // Choosing a tab loads the list again, so the page recovers without being closed.
        Find("ui_ranking").GetComponentInChildren<FooterSub>()!.OnTab(0);
        Run(1);
        Assert.NotEmpty(Rows);
        Assert.False(IsShown("textEmpty"));
    }

    /// <summary>
    /// Of the five stages only stage 1 is unclaimed, so one tap must bring exactly 10 gems and put
    /// out the dots on the tab and on the home screen.
    /// </summary>
    [Fact]
    public void Each_stage_pays_once()
    {
        // The player has finished five chapters.
        Start(static player => player.userRanking.chapterStage.AddRange(
            Enumerable.Range(0, 5).Select(static stage => new UserRankStageData { stage = stage, agentSeed = 123456, isClaimed = stage != 1 })));
        // The dots lead from the home screen to the reward.
        Assert.True(PinSystem.Instance.pinGraph["pin_ranking"].isPined);
        PopupManager.Instance.OnPopup(new PopupRankRewardArgs { target = "popup_rank_reward" });
        Run(0.7);
        PopupRankReward popup = Find("popup_rank_reward").GetComponent<PopupRankReward>()!;
        popup.Object.GetComponentInChildren<FooterSub>()!.OnTab(1);
        Run(0.3);
        Assert.True(IsShown("objPinChapter"));
        int before = Gems;
        Player.Tap(Find("btnClaim"));
        Run(0.5);
        Assert.False(IsShown("btnClaim"));
        Assert.Equal(before + 10, Gems);
        // What came is shown over the popup, not under it.
        Assert.StartsWith("ui_reward", HitTest.At(Screen.Size / 2f)!.Path[(UIMain.Instance.groupPopup.Path.Length + 1)..]);
        Assert.False(IsShown("objPinChapter"));
        Assert.False(PinSystem.Instance.pinGraph["pin_ranking"].isPined);
        // The save is forced to the disk before it is read back. The claim and the gems must both
        // be in it, or a restart could pay twice or not at all.
        ReadWrite.Flush();
        UserData saved = ReadWrite.ReadUserData()!;
        Assert.True(saved.userRanking.chapterStage[1].isClaimed);
        Assert.Equal(Gems, saved.userItem.userItemDict[ConstantItem.GEM]);
    }

    [Fact]
    public void All_stages_of_a_board_can_be_taken_at_once()
    {
        // Stage 0 is already claimed and stages 1 and 2 are open, so taking them together pays 2
        // times 10 gems.
        Start(static player => player.userRanking.powerStage.AddRange([new() { stage = 0, isClaimed = true }, new() { stage = 1 }, new() { stage = 2 }]));
        PopupManager.Instance.OnPopup(new PopupRankRewardArgs { target = "popup_rank_reward" });
        Run(0.7);
        int before = Gems;
        Player.Tap(Find("btnClaimAll"));
        Run(0.5);
        Assert.Equal((before + 20, false, false), (Gems, IsShown("btnClaim"), IsShown("btnClaimAll")));
    }

    /// <summary>
    /// A dash stands only between two scores: none gives an empty text, and one stands alone.
    /// </summary>
    [Theory]
    [InlineData("", new int[0])]
    [InlineData("12345", new[] { 12345 })]
    [InlineData("4-9", new[] { 4, 9 })]
    public void Scores_are_told_with_dashes(string expected, int[] scores) => Assert.Equal(expected, RankingSDK.GetScoreString(scores));

    /// <summary>
    /// Every server has its own room. The id comes from the loaded player, so this can be read only
    /// after Start.
    /// </summary>
    private static string Room => $"power_{GameData.userData.userServer.serverID}";

    private static string Text(string key) => LocalizationUtility.GetLocalization(key);

    private void Start(Action<UserData>? change = null)
    {
        // The service has to be there before the game makes its first calls. The caller's change
        // runs after the chapter is set and may override it.
        LocalNetwork.Start();
        StartToHome(change: player =>
        {
            player.userProgress.normalProgress.chapter = 6;
            change?.Invoke(player);
        });
    }

    private void Open()
    {
        RankingSystem.Instance.Open();
        Run(1.5);
    }

    private void Commit(string user, List<int> scores, string info)
    {
        bool isDone = false;
        // Takes over the service's verdict, so a refused row fails here and not later in a
        // puzzling place.
        HVRaninSDK.Instance.CommitRankingScore(user, Board, scores, Room, info, (isSuccess, _, _) => isDone = isSuccess);
        Run(0.1);
        Assert.True(isDone);
    }

    private static List<string?> Tips()
    {
        var tips = new List<string?>();
        // Collects only from now on; tips shown during the start are not in the list.
        EventManager.StartListening<UITipArgs>(EventNameTip.EVENT_TIP_ON_UI, tip => tips.Add(tip.textTip));
        return tips;
    }
}
