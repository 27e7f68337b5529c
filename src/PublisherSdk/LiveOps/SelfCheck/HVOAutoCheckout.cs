namespace Gridhold.PublisherSdk;

/// <summary>Looks over the strategy document for all that the live operations would misread.</summary>
public sealed partial class HVOAutoCheckout : SdkService<HVOAutoCheckout>
{
    private readonly List<StrategyFault> faults = [];

    /// <summary>What the last look has found.</summary>
    public IReadOnlyList<StrategyFault> Faults => faults;

    /// <returns>The number of faults. Each is written to the SDK's log, too.</returns>
    public int StartCheckout()
    {
        HVOPStrategy strategy = HVOPStrategy.Instance;
        faults.Clear();
        HVLog.Log_AutoCheckout(1, "The strategy is checked");
        Check("VERSION", [strategy], static _ => "", VersionFaults);
        Check("OPSNODE", strategy.GetNode(), static node => node.NODE, NodeFaults);
        Check("OPSITEMLIST", strategy.GetItemList(), static item => item.ID, ItemFaults);
        Check("EVENTLIST", strategy.GetEventList(), static rule => rule.ID, RuleFaults);
        Check("LVLIST", strategy.GetLvList(), static level => level.LVSUFFIX, LevelFaults);
        Check("PUSHLIST", strategy.GetPushList(), static push => push.NODE, PushFaults);
        Check("IAPLIST", strategy.GetIAPList(), static product => product.PRICE, ProductFaults);
        HVLog.Log_AutoCheckout(1, $"The strategy has {faults.Count} faults");
        return faults.Count;
    }

    private void Check<T>(string list, IReadOnlyList<T> entries, Func<T, string> name, Func<T, IEnumerable<string>> check)
    {
        int before = faults.Count;
        for (int i = 0; i < entries.Count; i++)
        {
            foreach (string message in check(entries[i]))
            {
                // Strategies are planned in tables, where the first entry stands under the heading.
                var fault = new StrategyFault(list, i + 2, name(entries[i]), message);
                faults.Add(fault);
                HVLog.Log_AutoCheckout(-1, fault.ToString());
            }
        }
        HVLog.Log_AutoCheckout(4, list, faults.Count == before ? " is right" : " has faults");
    }

    private static IEnumerable<string> VersionFaults(HVOPStrategy strategy)
    {
        if (string.IsNullOrWhiteSpace(strategy.GetVersion())) yield return "there is no version";
        if (string.IsNullOrWhiteSpace(strategy.GetGameName())) yield return "there is no name of the game";
    }
}
