namespace Gridhold.PublisherSdk;

/// <summary>What needs the strategy document, which isn't here yet.</summary>
public sealed partial class HelvoSDK
{
    public static string OPStrategyVersion() => "";

    public static void OPSInit() { }

    /// <summary>Buys what the strategy sells at this price.</summary>
    /// <param name="item">What the game gives for it. With it a purchase that is paid late, even in a later run, still arrives.</param>
    public static void IapBuy(string price, string type, onIAPCallback? callback, string item = "") => callback?.Invoke(HVResultIapType.failed);
}

public sealed partial class HVUIAP
{
    /// <summary>Gives what a live-ops item sold.</summary>
    public void IapDone(string strategyMsg, string? nodeParams, IReadOnlyDictionary<string, object>? extraSets) { }
}
