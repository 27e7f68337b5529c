namespace Gridhold.PublisherSdk;

/// <summary>How often the player has met each placement node, and whether it may be used again.</summary>
public sealed partial class HVOPersona : SdkService<HVOPersona>
{
    private readonly Dictionary<string, HVOCalculationModel> nodes = [];

    /// <summary>Applies the caps of a node. Each request that the first two let through counts for the gap between hits.</summary>
    public bool AnalyzingCalculation(string nodeName, HVOPSNodeModel node)
    {
        if (nodeName.Length == 0 || node.GetCalculationDics().Count == 0) return true;
        if (!nodes.TryGetValue(nodeName, out HVOCalculationModel? stats))
        {
            nodes[nodeName] = stats = new HVOCalculationModel { hitTimes = Cap(node, HVCOPSCalculation.initTimes) ?? 0 };
        }

        int taken = GetShowTimes().GetValueOrDefault(nodeName);
        if (Cap(node, HVCOPSCalculation.maxTimes) is { } most && taken >= most) return Refuse(HVCOPSCalculation.maxTimes, most, taken);

        long rest = (HVUTime.Instance.GetSystemTime() - stats.lastShowTime) / 1000;
        if (stats.lastShowTime > 0 && rest > 0 && Cap(node, HVCOPSCalculation.cdSeconds) is { } pause && rest < pause) return Refuse(HVCOPSCalculation.cdSeconds, pause, rest);

        SetHitByNode(nodeName);
        if (Cap(node, HVCOPSCalculation.hitGapTimes) is { } gap and not 0 && stats.hitTimes % gap != 0) return Refuse(HVCOPSCalculation.hitGapTimes, gap, stats.hitTimes);
        return true;
    }

    /// <summary>Something of the node was shown.</summary>
    public void SetShowByNode(string node) => Stats(node).lastShowTime = HVUTime.Instance.GetSystemTime();

    /// <summary>A request got as far as the gap between hits.</summary>
    public void SetHitByNode(string node) => Stats(node).hitTimes++;

    /// <summary>The player has taken something of the node. These counts last for the day.</summary>
    public void SetClickByNode(string node)
    {
        Dictionary<string, int> taken = GetShowTimes();
        taken[node] = taken.GetValueOrDefault(node) + 1;
    }

    private HVOCalculationModel Stats(string node) => nodes.TryGetValue(node, out HVOCalculationModel? stats) ? stats : nodes[node] = new HVOCalculationModel();

    /// <summary>A cap that is no number would be a fault of the document; it doesn't apply then.</summary>
    private static int? Cap(HVOPSNodeModel node, HVCOPSCalculation cap)
    {
        if (!node.GetCalculationDics().TryGetValue(cap.ToString(), out string? text)) return null;
        if (HVUtil.IsInt(text)) return HVUtil.ParseInt(text);
        HVLog.Log_Warning("The node ", node.NODE, " has a cap that is no number: ", text);
        return null;
    }

    private static bool Refuse(HVCOPSCalculation cap, int allowed, long found)
    {
        HVLog.Log_Strategy_1($"{cap} is {allowed}, reached are {found}");
        return false;
    }
}
