/*
 * Fills one fund's card from a FundEntranceArgs and sends taps on to FundSystem. UIFund clones the
 * card and calls Init at once; the pin refresh and the tap rely on the fund that Init stores. The
 * red dot is read from FundPinControl, so that has to be up to date before the cards are built.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>The card of a fund.</summary>
public sealed class FundEntrance : Component
{
    [Authored] private readonly Label textFundName = null!;
    [Authored] private readonly Label textFundSubTitle = null!;
    [Authored] private readonly Label textProgress = null!;
    [Authored] private readonly SlicedBar barProgress = null!;
    [Authored] private readonly SceneObject objActive = null!;
    [Authored] private readonly SceneObject objInactive = null!;
    [Authored] private readonly SceneObject objPin = null!;
    [Authored] private readonly SceneObject objTime = null!;
    [Authored] private readonly TextTimerHandler textTimer = null!;

    private FundData fundData = null!;

    public void Init(FundEntranceArgs args)
    {
        fundData = args.Data;
        int tiers = fundData.listTierPassDataItem.Count;
        textFundName.Text = LocalizationUtility.GetLocalization(fundData.fundDisplayName);
        textFundSubTitle.Text = LocalizationUtility.GetLocalization(fundData.subTitleLocKey);
        textProgress.Text = LocalizationUtility.GetLocalization("page/fund/page_fund_progress", args.progress.ToString(CultureInfo.InvariantCulture), tiers.ToString(CultureInfo.InvariantCulture));
        // The cast keeps the fraction: 3 tiers reached of 12 fill 0.25 of the bar, where whole
        // numbers would give 0.
        barProgress.OnSetFill((float)args.progress / tiers);
        objActive.Active = FundSystem.Instance.IsFundVIP(fundData.fundName);
        objInactive.Active = !objActive.Active;
        objTime.Active = args.showTime;
        if (args.showTime) textTimer.OnCount(args.endTime, 0, "", null);
        OnRefreshPin();
    }

    /// <summary>
    /// Init calls this too. Later UIFund calls it alone, so a claim changes the dot without
    /// rebuilding the card.
    /// </summary>
    public void OnRefreshPin() => objPin.Active = FundPinControl.Instance.GetPinActive(fundData.fundName);

    private void OnClick() => FundSystem.Instance.OnPopupFund(fundData.fundName);
}
