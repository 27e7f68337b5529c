namespace Gridhold.PublisherSdk;

/// <summary>
/// Where the game asks what to show. A request goes this way: <see cref="HVOPSNode"/> finds the place in the strategy
/// document and asks its condition and caps; <see cref="HVOPSCandidates"/> leaves out what may not be offered now and draws
/// one item of the rest by weight; <see cref="HVOPSItem"/> shows it and does what it is for.
/// </summary>
public sealed class HVOPSMgr : SdkService<HVOPSMgr>
{
    private readonly HVOPSNode shared = new(null);

    public HVOPSNode GetHVOPSNode() => shared;

    /// <summary>What is to be shown at this place now, or none.</summary>
    public HVOPSItem? GetOPSItem(string nodeName, string? opsNodeParams)
    {
        shared.OpsNodeParams = opsNodeParams;
        return shared.GetOPSItem(nodeName);
    }

    public List<HVOPSItem> GetOPSItemList(string nodeName, string? opsNodeParams)
    {
        shared.OpsNodeParams = opsNodeParams;
        return shared.GetOPSItemList(nodeName);
    }

    /// <summary>Whether the place exists and may have something to offer.</summary>
    public bool GetOPSLegitimate(string nodeName) =>
        HVUTime.Instance.GetLocalTime() > 0 && HVOPStrategy.Instance.GetOPSNodeByName(nodeName)?.STRATEGY.Length > 0;
}
