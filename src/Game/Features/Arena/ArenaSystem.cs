using System.Globalization;

namespace Gridhold;

/// <summary>
/// The arena: a league of simulated players, a week long. Nothing runs while nobody looks. Each opening lets the hours pass
/// since the last one, and the first of a new week ends the season before.
/// </summary>
public sealed partial class ArenaSystem : Singleton<ArenaSystem>
{
    public const int SEASON_DURATION_HOUR = 168;
    public const int MAX_OPPONENT_NUM = 4;

    private const int HIGHEST_RANK = 4;

    /// <summary>The first so many go up; in a large league whoever stands behind twice as many goes down.</summary>
    private const int ZONE = 8;

    private List<ArenaPlayerArgs> dummyPlayerList = [];
    private ArenaPlayerArgs playerArgs = new();
    private List<ArenaPlayerArgs> currentOpponentList = [];
    private int dailyRank;
    private bool isDailyClaimable;

    private static UserArena User => GameData.userData.userArena;

    public static bool IsHighestRank => User.arenaRank >= HIGHEST_RANK;

    private static int SecondsLeft => TimeManager.Instance.GetSecondsUntilNextWeek();

    private static int HoursPassed => SEASON_DURATION_HOUR - (SecondsLeft / 3600);

    public void Init() { }

    public void Open() => OpenPage().Forget();

    public void CloseUI() => EventManager.TriggerEvent(ArenaEventName.EVENT_ARENA_CLOSE_UI);

    /// <summary>The header counts the season's score as the player's trophies.</summary>
    public static void ShowTrophies() => HeaderControl.OnUpdateHeaderItemNumDisplay(ConstantItem.TOKEN_TROPHY, User.score, User.score, false);

    public void RefreshUI() => EventManager.TriggerEvent(ArenaEventName.EVENT_ARENA_REFRESH_UI, new UIArenaArgs
    {
        mainArgs = new() { playerArgs = playerArgs, opponentList = currentOpponentList, scoreWin = GetScoreResult(true), scoreLose = GetScoreResult(false) },
        rankArgs = new() { rankedPlayerList = Ranked(), userDailyRank = dailyRank, isDailyClaimable = isDailyClaimable },
    });

    public static int GetPlayerRank() => User.arenaRank;

    public static int GetDummyPlayerNum() => User.arenaRank <= 1 ? 15 : 23;

    /// <summary>The text of a rank's name.</summary>
    public static string GetRankLocKey(int rank) => $"page/arena/page_arena_rank_{Known(rank) + 1}";

    public static string GetRankIconName(int rank) => $"arena_rank_{Known(rank) + 1}";

    /// <summary>A change of the score, green for who gains by the fight.</summary>
    public static string FormatScore(int change, bool isGood) =>
        string.Create(CultureInfo.InvariantCulture, $"<color={(isGood ? "green" : "red")}>{(change > 0 ? "+" : "")}{change}</color>");

    /// <summary>The player's place, from 0. Among equals the player comes first.</summary>
    public int GetPlayerLeaderboard() => Ranked().FindIndex(static player => player.isUser);

    /// <summary>Others to choose from, for nothing.</summary>
    public void RefreshOpponent()
    {
        User.currentOpponent = [];
        GetCurrentOpponentData();
        RefreshUI();
        EventManager.TriggerEvent(ArenaEventName.EVENT_ARENA_REFRESH_OPPONENT);
    }

    public void OnClickBuy() => PopupManager.Instance.OnPopup(new PopupBuyItemArgs
    {
        target = "popup_buy_item",
        rewardItemName = ConstantItem.TOKEN_PVP,
        costItemName = ConstantItem.GEM,
        costItemCount = 10,
        limitCount = 99,
        action = static _ => EventManager.TriggerEvent(ArenaEventName.EVENT_REFRESH_TOKEN),
    });

    public void ClaimDailyReward()
    {
        if (!isDailyClaimable) return;
        isDailyClaimable = false;
        RewardSystem.Instance.OnReward(GetDailyReward(User.arenaRank, dailyRank), RewardViewType.Overlay, null);
        RefreshUI();
    }

    private static int Known(int rank) => rank is >= 0 and <= HIGHEST_RANK ? rank : 0;

    private async Task OpenPage()
    {
        // Whoever comes for the first time has no season behind them.
        bool hasPlayed = User.dummyPlayerList.Count > 0;
        Prepare(isSettlement: User.isNewSeason);
        if (User.isNewSeason && User.seasonID >= 2 && hasPlayed)
        {
            SettleSeason();
            Prepare(isSettlement: false);
        }
        if (User.isNewSeason)
        {
            User.isNewSeason = false;
            ActionArgs.Raise(ActionType.ArenaUpdate);
        }
        if (User.isNewDay)
        {
            User.isNewDay = false;
            SetDailyReward();
        }
        ShowTrophies();
        await UIMain.Instance.OpenUI("arena", UIPageType.Normal);
        HeaderControl.OnShowUIHideHub("ui_arena", null);
        RefreshUI();
    }

    private void Prepare(bool isSettlement)
    {
        GetCurrentOpponentData();
        GetDummyPlayer(GetDummyPlayerNum(), isSettlement);
        GetUserArenaData();
        SetUserDummyLog();
    }

    /// <summary>
    /// The new rank, the end of the season and its reward are one step: they are saved together, and only then shown.
    /// </summary>
    private void SettleSeason()
    {
        Log.Info($"=== ArenaSystem:结算 ID = {User.seasonID} ===");
        int place = GetPlayerLeaderboard();
        var season = new PopupArenaSeasonArgs { target = "popup_arena_season", score = User.score, leaderboard = place + 1 };
        SetNextArenaRank(place);
        season.rank = User.arenaRank;
        User.SetNewSeason();
        User.isNewDay = false;
        List<RewardArgs> rewards = RewardSystem.Instance.OnReward(GetSeasonReward(User.arenaRank), RewardViewType.None, null);
        season.closeCallback = () => RewardSystem.Instance.OnRewardDisplay(rewards, null);
        PopupManager.Instance.OnPopup(season);
    }

    private static void SetNextArenaRank(int leaderboardRank)
    {
        if (leaderboardRank < ZONE) User.arenaRank++;
        else if (leaderboardRank >= 2 * ZONE) User.arenaRank--;
        User.arenaRank = Math.Clamp(User.arenaRank, 0, HIGHEST_RANK);
    }

    private void SetDailyReward()
    {
        dailyRank = GetPlayerLeaderboard() + 1;
        isDailyClaimable = true;
    }

    private List<ArenaPlayerArgs> Ranked() => [.. dummyPlayerList.Prepend(playerArgs).OrderByDescending(static player => player.score)];
}
