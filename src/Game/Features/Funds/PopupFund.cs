/*
 * Shows one fund with a slot for each tier. OnOpen takes the shared FundEntranceArgs, rebuilds the
 * slots and calls RefreshUI, which later runs alone when the refresh event comes. Buying and
 * claiming go to FundSystem, which answers with events that refresh or close the popup.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>One fund: its tiers, what is due, and its pass.</summary>
public sealed class PopupFund : PopupBase
{
    private const float ScrollTime = 0.4f;

    [Authored] private readonly Label textFundName = null!;
    [Authored] private readonly Label textFundSubTitle = null!;
    [Authored] private readonly Label textFundPrice = null!;
    [Authored] private readonly Label textFundValue = null!;
    [Authored] private readonly SceneObject containerFund = null!;
    [Authored] private readonly ScrollView scrollRect = null!;
    [Authored] private readonly FundSlotView slotTemplate = null!;
    [Authored] private readonly SceneObject objBtnVIP = null!;
    [Authored] private readonly SceneObject objBtnClaim = null!;
    [Authored] private readonly Image imgFundFrame = null!;
    [Authored] private readonly SceneObject objTime = null!;
    [Authored] private readonly TextTimerHandler textTimerHandler = null!;

    /// <summary>
    /// Parallel to the fund's tier list: slot i shows tier i.
    /// </summary>
    private readonly List<FundSlotView> slots = [];
    private FundEntranceArgs fundArgs = null!;

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        fundArgs = (args as PopupFundArgs)!.fundArgs;
        FundData fund = fundArgs.Data;
        GameAssetsManager.Instance.AssignSpriteUI(FundUtil.GetFundPopupFrameName(fund.fundType), imgFundFrame);
        textFundName.Text = LocalizationUtility.GetLocalization(fund.fundDisplayName);
        textFundSubTitle.Text = LocalizationUtility.GetLocalization(fund.subTitleLocKey);
        textFundPrice.Text = IAPControl.Instance.GetLocalPriceString(fund.iap);
        textFundValue.Text = LocalizationUtility.GetLocalization("page/fund/page_fund_value") + string.Create(CultureInfo.InvariantCulture, $" {fund.fundValue}%");
        containerFund.DestroyChildren();
        // Destroying the children leaves their references here, and RefreshUI would go on to use
        // them, so both are emptied together.
        slots.Clear();
        foreach (TierPassDataItem _ in fund.listTierPassDataItem) slots.Add(slotTemplate.Clone(containerFund));
        RefreshUI();
        objTime.Active = fundArgs.showTime;
        if (fundArgs.showTime) textTimerHandler.OnCount(fundArgs.endTime, 0, "", null);
        // The first tier that isn't claimed comes into view.
        Tween.To(scrollRect, 1f - ((float)fundArgs.User.rewardProgress / slots.Count), ScrollTime, static view => view.VerticalPosition, static (view, place) => view.VerticalPosition = place);
    }

    public void RefreshUI()
    {
        // The buy button goes once the pass is owned, and the claim button shows while either
        // track has something due.
        objBtnVIP.Active = !FundSystem.Instance.IsFundVIP(fundArgs.fundName);
        objBtnClaim.Active = FundSystem.Instance.IsDue(fundArgs);
        for (int i = 0; i < slots.Count; i++) slots[i].Init(fundArgs, i, fundArgs.Data.listTierPassDataItem[i]);
    }

    protected override void OnCreate()
    {
        EventManager.StartListening<EventArgs>(EventNameFund.EVENT_FUND_REFRESH_POPUP, _ => RefreshUI());
        // Closes without opening the page, unlike CloseUI, because OnClaimFund brings this popup
        // back after the rewards.
        EventManager.StartListening<EventArgs>(EventNameFund.EVENT_FUND_CLOSE_POPUP, _ => OnClose());
    }

    private void OnPurchaseFund() => FundSystem.Instance.OnPurchaseFund(fundArgs.fundName);

    /// <summary>
    /// No name is passed: OnPopupFund noted this fund as the current one when it opened the popup.
    /// </summary>
    private void OnClaim() => FundSystem.Instance.OnClaimFund();

    /// <summary>
    /// Leaving by hand leads back to the page, which OnPopupFund had closed.
    /// </summary>
    private void CloseUI()
    {
        OnClose();
        FundSystem.Instance.Open();
    }
}
