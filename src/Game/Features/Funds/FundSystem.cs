/*
 * Runs the funds from the saved UserFund and keeps a list of FundEntranceArgs that the page, the
 * popup and the pins share. Init restores or ends funds, builds that list, and then counts
 * progress into it. Opening the page or a popup refreshes the times in the same objects before
 * they are shown. A pass is an ordinary item named after its fund, so owning it is a question of
 * the item count.
 */
namespace Gridhold;

/// <summary>
/// The funds: rewards along what the player does anyway, on a free track and on one that a pass opens. Funds end, and others
/// take their place, only when the game starts.
/// </summary>
public sealed partial class FundSystem : Singleton<FundSystem>
{
    private const int Day = 86400;

    /// <summary>Tavern funds end together, every so many days.</summary>
    private const int WINDOW_DAYS = 14;

    /// <summary>A fund that would be shorter than that gets the next window as well.</summary>
    private const int MIN_WINDOW = (3 * Day) - 1;

    private readonly UIFundArgs uiFundArgs = new();

    private UserFund userFund = null!;
    /// <summary>
    /// Set by OnPopupFund and read by OnClaimFund, which takes no name: a claim goes to the fund
    /// whose popup was opened last.
    /// </summary>
    private string currentFundName = "";

    public IReadOnlyList<FundEntranceArgs> Unlocked => uiFundArgs.listUnlockedFund;

    public void Init()
    {
        userFund = GameData.userData.userFund;
        // Only a player without funds gets the first two; later ones come from CheckFundUnlock.
        if (userFund.dictFund.Count == 0)
        {
            UnlockFund("fund_tavern_1");
            UnlockFund("fund_talent_1");
        }
        // The order matters: end times are fitted before CheckFundUnlock judges them, and progress
        // is counted into the list which that call builds.
        FitEnds();
        CheckFundUnlock();
        CheckFundProgress();
        foreach ((string fund, FundData row) in GameData.allFund.dictFundData) IAPControl.Instance.SetLateGoods(row.iap, () => OnPassPaid(fund));
        AddComponent<FundPinControl>().Init();
    }

    public void Open() => OpenPage().Forget();

    public void CloseUI() => EventManager.TriggerEvent(EventNameFund.EVENT_FUND_CLOSE_UI);

    public void OnPopupFund(string fundName)
    {
        currentFundName = fundName;
        // The popup starts its countdown from the seconds left, so they are worked out anew before
        // it opens.
        RefreshTime();
        PopupManager.Instance.OnPopup(new PopupFundArgs { target = "popup_fund", fundArgs = Find(fundName) });
        CloseUI();
    }

    /// <summary>Begins a fund from scratch. Its pass is good for one run.</summary>
    public void UnlockFund(string fundName)
    {
        if (!GameData.allFund.dictFundData.TryGetValue(fundName, out FundData? row))
        {
            Log.Error("FundSystem.UnlockFund: fundName not found: " + fundName);
            return;
        }
        userFund.dictFund.Remove(fundName);
        var fund = new UserFundData { endTime = -1 };
        userFund.dictFund.Add(fundName, fund);
        // A pass left from an earlier run would open the paid track for nothing.
        ItemSystem.Instance.EmptyItem(GetPass(fundName));
        // Other kinds keep the end of -1 until OnClaimFund sets one on completion.
        if (row.fundType != FundType.Tavern) return;
        GameData.userData.userTavern.fundSummonCount = 0;
        int boundary = TimeManager.Instance.GetSecondUntilNextInterval(WINDOW_DAYS);
        // At least three full days to the boundary are enough. With two days left the fund runs 16
        // instead. The sum is made as a long and capped, so it can't overflow the int.
        fund.endTime = boundary - TimeManager.Instance.GetCurrentTimeSpan() > MIN_WINDOW ? boundary : (int)Math.Min(int.MaxValue, boundary + ((long)WINDOW_DAYS * Day));
    }

    public void CheckFundUnlock()
    {
        long now = TimeManager.Instance.GetCurrentTimeSpan();
        List<string> next = [];
        // A copy is walked, since ended funds are removed on the way.
        foreach ((string name, UserFundData fund) in userFund.dictFund.ToArray())
        {
            FundData? row = GameData.allFund.dictFundData.GetValueOrDefault(name);
            // A talent fund stays while anything is unclaimed, whatever its end time, and after
            // that until its end. A fund without a data row always goes, and nothing follows it.
            if (row is not null && ((row.fundType == FundType.Talent && !IsClaimed(name, fund, row)) || fund.endTime > now)) continue;
            // Packed before anything new begins, because UnlockFund empties the pass and sets the
            // summon count to 0.
            TermOf(name).Keep(fund.endTime, Pack(name, fund));
            userFund.dictFund.Remove(name);
            if (row is { isLoop: true }) next.Add(name);
            else if (row is { nextFundName.Length: > 0 }) next.Add(row.nextFundName);
        }
        // Begun after the loop, so that each ended fund is packed with the old summon count.
        next.ForEach(UnlockFund);
        uiFundArgs.listUnlockedFund = [.. userFund.dictFund.Keys.Select(static name => new FundEntranceArgs
        {
            fundName = name,
            showTime = GameData.allFund.dictFundData[name].fundType == FundType.Tavern,
        })];
        RefreshTime();
    }

    /// <summary>Counts the tiers that are reached. None is ever lost again.</summary>
    public void CheckFundProgress()
    {
        foreach (FundEntranceArgs fund in uiFundArgs.listUnlockedFund)
        {
            int count = fund.Data.fundType == FundType.Talent ? GameData.userData.userTalent.advancedLevel : GameData.userData.userTavern.fundSummonCount;
            // With nodes 10, 20 and 30 a count of 25 finds index 1, so 2 tiers; below 10 it finds
            // -1, so 0.
            fund.progress = Math.Max(fund.progress, fund.Data.listTierPassDataItem.FindLastIndex(tier => count >= tier.node) + 1);
        }
    }

    /// <summary>Nothing is left on the free track, nor on the other one once its pass is bought.</summary>
    private bool IsClaimed(string name, UserFundData fund, FundData row) =>
        fund.isComplete && (!IsFundVIP(name) || fund.rewardProgressVIP >= row.listTierPassDataItem.Count);

    private static string GetPass(string fundName) => "item_pass_" + fundName;

    /// <summary>
    /// Throws unless exactly one unlocked fund has the name.
    /// </summary>
    private FundEntranceArgs Find(string fundName) => uiFundArgs.listUnlockedFund.Single(fund => fund.fundName == fundName);

    private void RefreshTime()
    {
        long now = TimeManager.Instance.GetCurrentTimeSpan();
        // Saved ends are points in time, the pages' are seconds left: an end of 1000 at time 400
        // gives 600, a past one 0.
        foreach (FundEntranceArgs fund in uiFundArgs.listUnlockedFund) fund.endTime = fund.User.endTime == -1 ? -1 : (int)Math.Max(0, fund.User.endTime - now);
    }

    private async Task OpenPage()
    {
        // The page has to be open before the refresh event is sent, or its listener would miss it.
        await UIMain.Instance.OpenUI("fund", UIPageType.Normal);
        HeaderControl.OnShowUIHideHub("ui_fund", ["coin", "gem"]);
        RefreshTime();
        CheckFundProgress();
        FundPinControl.Instance.UpdatePinData();
        EventManager.TriggerEvent(EventNameFund.EVENT_FUND_REFRESH_UI, uiFundArgs);
        AnalyticsControl.Instance.OnLogIAPShow(HVCString.storeNode_other);
    }
}
