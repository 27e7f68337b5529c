/*
 * Connects the tabs, the level list and the three red dots to ChallengeSystem. OnCreate subscribes
 * to its events; a tab click goes to the system, which records the mode and answers with a refresh
 * event carrying that mode's levels. The three refresh events share one handler, as the mode is
 * already in the list they bring.
 */
namespace Gridhold;

/// <summary>The lists of the harder modes, one for each tab.</summary>
public sealed class UIChallenge : UIBase
{
    [Authored] private readonly FooterSub footerSub = null!;
    [Authored] private readonly ChallengeScrollControl scrollControl = null!;
    [Authored] private readonly SceneObject objHardPin = null!;
    [Authored] private readonly SceneObject objHellPin = null!;
    [Authored] private readonly SceneObject objNightmarePin = null!;

    protected override void OnCreate()
    {
        ChallengeSystem system = ChallengeSystem.Instance;
        // The order fixes the tab numbers: 0 is Hard, 1 Hell and 2 Nightmare.
        footerSub.Init(system.ClickHard, system.ClickHell, system.ClickNightmare, null);
        EventManager.StartListening<EventArgs>(EventNameChallenge.EVENT_CHALLENGE_INIT_UI, OnInit);
        EventManager.StartListening<EventArgs>(EventNameChallenge.EVENT_CHALLENGE_BATTLE_END_REFRESH, OnBattleEndRefresh);
        EventManager.StartListening<EventArgs>(EventNameChallenge.EVENT_CHALLENGE_CLAIM_REWARD, OnClaimReward);
        EventManager.StartListening<EventArgs>(EventNameChallenge.EVENT_CHALLENGE_CLOSE_UI, OnCloseUI);
        EventManager.StartListening<UIChallengeArgs>(EventNameChallenge.EVENT_CHALLENGE_REFRESH_HARD_UI, OnRefresh);
        EventManager.StartListening<UIChallengeArgs>(EventNameChallenge.EVENT_CHALLENGE_REFRESH_HELL_UI, OnRefresh);
        EventManager.StartListening<UIChallengeArgs>(EventNameChallenge.EVENT_CHALLENGE_REFRESH_NIGHTMARE_UI, OnRefresh);
    }

    private void OnInit(EventArgs? args)
    {
        footerSub.OnTab(0);
        OnRefreshPin();
    }

    /// <summary>Back from a battle, the player sees the mode just fought.</summary>
    private void OnBattleEndRefresh(EventArgs? args)
    {
        // The tab is the distance from Hard, so Hard gives 0. The modes must therefore be numbered
        // in tab order without gaps.
        footerSub.OnTab(ChallengeSystem.Instance.GetChapterMode() - ChapterMode.Hard);
        OnRefreshPin();
    }

    private void OnRefresh(UIChallengeArgs args) => scrollControl.Init(args.listLevel);

    private void OnClaimReward(EventArgs? args)
    {
        // The claimed row was changed in place, so redrawing the visible cells is enough; Init
        // would also jump the list to another row.
        scrollControl.Refresh();
        OnRefreshPin();
    }

    private void OnCloseUI(EventArgs? args) => CloseUI();

    private void OnRefreshPin()
    {
        // The dots cover all three modes, not just the open tab, so a reward elsewhere stays
        // visible.
        objHardPin.Active = ChallengeSystem.Instance.HasReward(ChapterMode.Hard);
        objHellPin.Active = ChallengeSystem.Instance.HasReward(ChapterMode.Hell);
        objNightmarePin.Active = ChallengeSystem.Instance.HasReward(ChapterMode.Nightmare);
    }
}
