using System.Globalization;

namespace Gridhold;

/// <summary>The dance floor.</summary>
public sealed class UIRaveParty : UIBase
{
    [Authored] private readonly Label textTitle = null!;
    [Authored] private readonly Label textLevel = null!;
    [Authored] private readonly Label textCount = null!;
    [Authored] private readonly Label textNextLevel = null!;
    [Authored] private readonly TimeViewBase timeViewBase = null!;
    [Authored] private readonly GridLayout board = null!;
    [Authored] private readonly List<RavePartySlot> listSlot = [];
    [Authored] private readonly SceneObject objNextReward = null!;
    [Authored] private readonly SceneObject objNextGlow = null!;
    [Authored] private readonly RavePartyNextLevelInfo nextLevelInfo = null!;
    [Authored] private readonly RavePartyRewardInfo rewardInfo = null!;

    private static RavePartyActivity Party => RavePartyActivity.Instance;

    protected override void OnCreate()
    {
        EventManager.StartListening<UIRavePartyArgs>(EventNameRaveParty.RAAVE_PARTY_REFRESH_UI, RefreshUI);
        EventManager.StartListening<UIRavePartyArgs>(EventNameRaveParty.RAAVE_PARTY_REFRESH_LEVEL, RefreshLevelData);
        EventManager.StartListening<EventArgs>(EventNameRaveParty.RAAVE_PARTY_REFRESH_COUNT, RefreshCount);
        EventManager.StartListening<RavePartyLevelRewardArgs>(EventNameRaveParty.RAAVE_PARTY_REFRESH_LEVEL_REWARD, RefreshLevelReward);
        EventManager.StartListening<EventArgs>(EventNameRaveParty.RAAVE_PARTY_REFRESH_TAKE_LEVEL, RefreshNextReward);
        EventManager.StartListening<EventArgs>(EventNameRaveParty.RAVE_PARTY_OVER, OnOver);
        EventManager.StartListening<UIActivityArgs>(EventNameActivity.EVENT_ACTIVITY_CLOSE_POPUP, RefreshCount);
    }

    private void RefreshUI(UIRavePartyArgs state)
    {
        rewardInfo.Object.Active = nextLevelInfo.Object.Active = false;
        textTitle.Text = LocalizationUtility.GetLocalization(GameData.allActivity.dictActivityData[Party.GetActivityName()].displayName);
        timeViewBase.Refresh(Party.GetSecondsLeft(), null);
        RefreshLevelData(state);
        RefreshCount(null);
    }

    private void RefreshLevelData(UIRavePartyArgs state)
    {
        textLevel.Text = LocalizationUtility.GetLocalization("page/rave_party/page_rave_party_tier", Text(state.level));
        int count = state.dictRavePartySlot.Count;
        // As square as it gets, and as large as there is room.
        board.Columns = (int)MathF.Ceiling(MathF.Sqrt(count));
        float size = (board.Object.Rect!.Width - ((board.Columns - 1) * board.Spacing.X)) / board.Columns;
        board.CellSize = new Vector2(MathF.Min(size, 300f));
        for (int i = 0; i < listSlot.Count; i++)
        {
            listSlot[i].Object.Active = i < count;
            if (i < count) listSlot[i].Init(i, state.dictRavePartySlot[i]);
        }
        RefreshNextReward(null);
    }

    private void RefreshCount(EventArgs? args) => textCount.Text = Utility.FormatTextColor(ItemSystem.Instance.GetItemNum(RavePartyActivity.KEY), 1);

    private void RefreshNextReward(EventArgs? args)
    {
        int next = Party.GetNextRewardLevel();
        objNextReward.Active = next > 0;
        if (next < 0) return;
        textNextLevel.Text = LocalizationUtility.GetLocalization("page/rave_party/page_rave_party_tier_reward", Text(next));
        objNextGlow.Active = Party.GetCurrentLevel() >= next;
    }

    private void RefreshLevelReward(RavePartyLevelRewardArgs args)
    {
        nextLevelInfo.Object.Active = true;
        nextLevelInfo.Refresh(args.listReward);
    }

    private void OnOver(EventArgs? args)
    {
        if (Object.ActiveInHierarchy) CloseUI();
    }

    private void OnClickInfo() => Party.OnClickInfo();

    private void OnClickPack() => Party.OnClickPack();

    private void OnClickExchange() => Party.OnClickExchange();

    private void OnClickTask() => Party.OnClickTask();

    private void OnClickLevelReward()
    {
        rewardInfo.Object.Active = true;
        rewardInfo.Refresh();
    }

    private void OnClickNextLevelReward() => Party.OnClickNextLevelReward(objNextReward);

    private static string Text(int num) => num.ToString(CultureInfo.InvariantCulture);
}
