/*
 * One press adds ten summons to the tavern's fund counter, has the progress checked and reports
 * the new total.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>Lets the tavern's fund advance without a summon.</summary>
public sealed class FundDebug : DebuggerSharedMenu
{
    private const int SUMMONS = 10;

    private void OnAddResearchTimes()
    {
        UserTavern tavern = GameData.userData.userTavern;
        tavern.fundSummonCount += SUMMONS;
        // Runs before the popup's event, so that its listeners find the progress already checked.
        FundSystem.Instance.CheckFundProgress();
        EventManager.TriggerEvent(EventNameFund.EVENT_FUND_REFRESH_POPUP);
        TipManager.Instance.OnTip(string.Create(CultureInfo.InvariantCulture, $"Summons: {tavern.fundSummonCount}"));
    }
}
