/*
 * Lists the unlocked funds as cards and is driven by events from FundSystem and FundPinControl. A
 * refresh rebuilds the cards from the list it brings, while a pin event just updates the dots of
 * those that stand.
 */
namespace Gridhold;

/// <summary>The funds that run, each with its card.</summary>
public sealed class UIFund : UIBase
{
    [Authored] private readonly SceneObject containerFund = null!;
    [Authored] private readonly FundEntrance talentTemplate = null!;
    [Authored] private readonly FundEntrance tavernTemplate = null!;

    protected override void OnCreate()
    {
        EventManager.StartListening<UIFundArgs>(EventNameFund.EVENT_FUND_REFRESH_UI, OnRefresh);
        EventManager.StartListening<EventArgs>(EventNameFund.EVENT_FUND_CLOSE_UI, OnClose);
        EventManager.StartListening<EventArgs>(EventNameFund.EVENT_FUND_REFRESH_PIN, OnRefreshPin);
    }

    private void OnRefresh(UIFundArgs args)
    {
        // Old cards go first, or each refresh would add a second set.
        containerFund.DestroyChildren();
        foreach (FundEntranceArgs fund in args.listUnlockedFund)
        {
            (fund.Data.fundType == FundType.Talent ? talentTemplate : tavernTemplate).Clone(containerFund).Init(fund);
        }
    }

    private void OnClose(EventArgs args)
    {
        // The event also comes when a popup opens while this page isn't showing, for instance
        // after a claim; then there is nothing to close.
        if (Object.ActiveInHierarchy) CloseUI();
    }

    private void OnRefreshPin(EventArgs args)
    {
        foreach (FundEntrance card in containerFund.GetComponentsInChildren<FundEntrance>()) card.OnRefreshPin();
    }
}
