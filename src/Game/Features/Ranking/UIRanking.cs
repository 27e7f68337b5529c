/*
 * Shows a power or a chapter leaderboard, and a pin that follows RankingPinControl. A tab click
 * goes through OnTab to RankingSystem, which gets a callback that shows the board and scrolls it
 * to the top. The refresh event reads the chosen type back from RankingSystem, then shows and
 * fills that board. The listeners live from OnCreate to OnDestroy.
 */
namespace Gridhold;

/// <summary>The leaderboards, one for each tab.</summary>
public sealed class UIRanking : UIBase
{
    [Authored] private readonly FooterSub footerSub = null!;
    [Authored] private readonly RankView powerView = null!;
    [Authored] private readonly RankView chapterView = null!;
    [Authored] private readonly SceneObject objPin = null!;

    protected override void OnCreate()
    {
        footerSub.Init(() => OnTab(RankingType.Power), () => OnTab(RankingType.Chapter), null, null);
        EventManager.StartListening<EventArgs>(EventNameRanking.EVENT_RANKING_INIT, OnInit);
        EventManager.StartListening<EventArgs>(EventNameRanking.EVENT_RANKING_REFRESH_UI, OnRefresh);
        EventManager.StartListening<EventArgs>(EventNameRanking.EVENT_RANKING_REFRESH_PIN, OnRefreshPin);
    }

    protected override void OnDestroy()
    {
        EventManager.StopListening<EventArgs>(EventNameRanking.EVENT_RANKING_INIT, OnInit);
        EventManager.StopListening<EventArgs>(EventNameRanking.EVENT_RANKING_REFRESH_UI, OnRefresh);
        EventManager.StopListening<EventArgs>(EventNameRanking.EVENT_RANKING_REFRESH_PIN, OnRefreshPin);
    }

    private void OnInit(EventArgs? args)
    {
        // null equals neither type, so both boards are hidden before the first tab is chosen.
        Show(null);
        footerSub.OnTab(0);
        OnRefreshPin(null);
    }

    private void OnRefreshPin(EventArgs? args) => objPin.Active = RankingPinControl.IsGlobalPinActive();

    private void OnTab(RankingType type) => RankingSystem.Instance.ChangeRankingType(type, () =>
    {
        Show(type);
        View(type).ScrollToTop();
    });

    /// <summary>The board of the chosen tab has come.</summary>
    private void OnRefresh(EventArgs? args)
    {
        // The event's args aren't used: the type comes from RankingSystem, so the board filled is
        // the one chosen there now.
        RankingType type = RankingSystem.Instance.GetRankingType();
        Show(type);
        View(type).Init();
    }

    /// <summary>
    /// Only Chapter has a branch of its own; Power and the rest share powerView.
    /// </summary>
    private RankView View(RankingType type) => type == RankingType.Chapter ? chapterView : powerView;

    private void Show(RankingType? type)
    {
        powerView.Object.Active = type == RankingType.Power;
        chapterView.Object.Active = type == RankingType.Chapter;
    }

    private void OnPopupReward() => PopupManager.Instance.OnPopup(new PopupRankRewardArgs { target = "popup_rank_reward" });
}
