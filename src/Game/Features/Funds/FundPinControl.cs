/*
 * Keeps a flag for each unlocked fund and derives the feature's shared dot from them. Going back
 * to the lobby or a FundClaimed action recomputes the flags, then announces them, in that order,
 * because listeners read the stored flags.
 */
namespace Gridhold;

/// <summary>The funds' red dots: a tier waits to be claimed.</summary>
public sealed class FundPinControl : Singleton<FundPinControl>
{
    private const string FUND_PIN_ID = "pin_fund";

    private readonly Dictionary<string, bool> pinDict = [];

    public void Init() => EventManager.StartListening<ActionArgs>(EventNameAction.EVENT_ON_ACTION, OnAction);

    public bool GetPinActive(string fundName) => pinDict.GetValueOrDefault(fundName);

    public void UpdatePinData()
    {
        // False is written as well, which is what puts a dot out after a claim.
        foreach (FundEntranceArgs fund in FundSystem.Instance.Unlocked) pinDict[fund.fundName] = FundSystem.Instance.IsDue(fund);
    }

    public void UpdatePinObj()
    {
        EventManager.TriggerEvent(EventNamePin.EVENT_ON_UPDATE_PIN, new PinUpdateArgs(FUND_PIN_ID, IsGlobalPinActive()));
        EventManager.TriggerEvent(EventNameFund.EVENT_FUND_REFRESH_PIN);
    }

    public bool IsGlobalPinActive() => GlobalFeatureData.CheckIsUnlock(FeatureType.Fund) && pinDict.ContainsValue(true);

    private void OnAction(ActionArgs args)
    {
        // Back in the lobby the tiers are counted again first, since IsDue compares against that
        // count. A claim leaves the count as it is.
        if (args.action == ActionType.OnBackToLobby) FundSystem.Instance.CheckFundProgress();
        else if (args.action != ActionType.FundClaimed) return;
        UpdatePinData();
        UpdatePinObj();
    }
}
