/*
 * The arena's main page, which passes data from ArenaSystem on to its views. It is driven by
 * events: each refresh brings a full UIArenaArgs, which is kept and handed to the opponent and
 * reward views when they open. The log view reads the saved log itself. Taps go back to
 * ArenaSystem, whose events then update the page.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>The arena: the league's table, and the ways to opponents, past fights and rewards.</summary>
public sealed class UIArena : UIBase
{
    [Authored] private readonly ArenaViewRank viewRank = null!;
    [Authored] private readonly ArenaViewLog viewLog = null!;
    [Authored] private readonly ArenaViewPrepare viewPrepare = null!;
    [Authored] private readonly ArenaViewReward viewReward = null!;
    [Authored] private readonly TextTimerHandler textTimerHandler = null!;
    [Authored] private readonly Image imgRank = null!;
    [Authored] private readonly Label textRank = null!;
    [Authored] private readonly Label textToken = null!;
    [Authored] private readonly SceneObject objRewardReady = null!;

    /// <summary>
    /// The data of the last refresh. Until the first one arrives it is an empty default.
    /// </summary>
    private UIArenaArgs args = new();

    protected override void OnCreate()
    {
        // ArenaSystem opens the page first and sends the refresh after it, so the listeners must
        // be in place once the page is created.
        EventManager.StartListening<UIArenaArgs>(ArenaEventName.EVENT_ARENA_REFRESH_UI, Refresh);
        EventManager.StartListening<EventArgs>(ArenaEventName.EVENT_ARENA_REFRESH_OPPONENT, OnRefreshOpponent);
        EventManager.StartListening<EventArgs>(ArenaEventName.EVENT_ARENA_CLOSE_UI, SystemClose);
        EventManager.StartListening<EventArgs>(ArenaEventName.EVENT_REFRESH_TOKEN, OnRefreshToken);
    }

    private void Refresh(UIArenaArgs args)
    {
        this.args = args;
        int rank = ArenaSystem.GetPlayerRank();
        GameAssetsManager.Instance.AssignIcon(ArenaSystem.GetRankIconName(rank), imgRank);
        textRank.Text = LocalizationUtility.GetLocalization(ArenaSystem.GetRankLocKey(rank));
        textTimerHandler.OnCount(TimeManager.Instance.GetSecondsUntilNextWeek(), 0, "", null);
        objRewardReady.Active = args.rankArgs.isDailyClaimable;
        // The ticket count isn't part of the arguments; it is read from the items, here and after
        // a purchase.
        OnRefreshToken(null);
        viewRank.Refresh(args.rankArgs);
    }

    private void OnRefreshToken(EventArgs? _) => textToken.Text = ItemSystem.Instance.GetItemNum(ConstantItem.TOKEN_PVP).ToString(CultureInfo.InvariantCulture);

    /// <summary>
    /// RefreshOpponent sends the refresh before this event, so args already holds the new
    /// opponents. In the other order the old ones would be shown again.
    /// </summary>
    private void OnRefreshOpponent(EventArgs? _) => OnPrepare();

    private void OnPrepare() => viewPrepare.Open(args.mainArgs);

    private void OnLog() => viewLog.Open();

    /// <summary>
    /// Passes on the place fixed when the daily reward was set, which may differ from the place in
    /// the table now.
    /// </summary>
    private void OnRewardInfo() => viewReward.Open(args.rankArgs.userDailyRank, args.rankArgs.isDailyClaimable);

    private void OnClickBuy() => ArenaSystem.Instance.OnClickBuy();

    private void OnClose() => CloseUI();

    /// <summary>
    /// Runs when a fight starts. The views for opponents and log, from which fights begin, are
    /// closed first, so they don't stand open when the page returns.
    /// </summary>
    private void SystemClose(EventArgs? _)
    {
        viewPrepare.Close();
        viewLog.Close();
        CloseUI();
    }
}
