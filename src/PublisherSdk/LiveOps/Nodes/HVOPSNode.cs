using System.Globalization;

namespace Gridhold.PublisherSdk;

/// <summary>Turns the name of a place in the game into the item that is shown there, or into nothing.</summary>
public sealed class HVOPSNode(string? opsNodeParams)
{
    private readonly Dictionary<(string Node, string Id, string Group), HVOPSItem> items = [];

    /// <summary>Tells requests for one place apart. Entries of the document may serve only some.</summary>
    public string? OpsNodeParams { get; set; } = opsNodeParams;

    public HVOPSItem? GetOPSItem(string nodeName)
    {
        HVLog.m_NodeName = nodeName;
        try
        {
            return Find(nodeName);
        }
        finally
        {
            HVLog.m_NodeName = "";
        }
    }

    /// <summary>The items of the numbered places `name_1`, `name_2` and so on, as far as there are such.</summary>
    public List<HVOPSItem> GetOPSItemList(string nodeName)
    {
        if (!HVLog.m_IsLockNode) HVLog.m_NodeListName = nodeName + "_list";
        var found = new List<HVOPSItem>();
        for (int number = 1; ; number++)
        {
            string name = HVUtil.ConcatKey(nodeName, number.ToString(CultureInfo.InvariantCulture));
            if (HVOPStrategy.Instance.GetOPSNodeByName(name) is null) break;
            if (GetOPSItem(name) is { } item) found.Add(item);
        }
        if (!HVLog.m_IsLockNode) HVLog.m_NodeListName = "";
        HVUInvoke.Instance._RefreshPoco(nodeName, [.. found.Select(static item => item.m_HVOPSItemModel!.ID)]);
        return found;
    }

    /// <summary>Starts the clock of everything that the place lists, shown or not.</summary>
    public void SetOPSItemActivate(string nodeName)
    {
        if (HVOPStrategy.Instance.GetOPSNodeByName(nodeName) is not { } node) return;
        HVLog.Log_Strategy_Color(1, "Activating ", nodeName);
        foreach (string id in node.GetStrategyDics().Keys)
        {
            HVOPSItemModel? item = HVOPSCandidates.Draw(new Dictionary<string, string> { [id] = "1" });
            if (item is not null && !IsPaidAway(item)) HVOPSLoopType.Instance.Init(item);
        }
    }

    /// <summary>Draws from items and their weights.</summary>
    /// <returns>The item's id; nothing when nothing is to be shown.</returns>
    public static string AnalyzingStrategy(IReadOnlyDictionary<string, string> strategyDics) => HVOPSCandidates.Draw(strategyDics)?.ID ?? "";

    private HVOPSItem? Find(string nodeName)
    {
        List<HVOPSNodeModel> entries = HVOPStrategy.Instance.GetNode().FindAll(entry => entry.NODE == nodeName);
        if (entries.Count == 0) HVLog.Log_Strategy("There is no node ", nodeName);
        foreach (HVOPSNodeModel entry in entries)
        {
            if (!HVOPSNodeParams.AnalyzingNodeParams(OpsNodeParams, entry.NODE_PARAMS))
            {
                HVLog.Log_Strategy_1(nodeName, " is for ", entry.NODE_PARAMS, ", not for ", OpsNodeParams);
                continue;
            }
            if (Resolve(entry, []) is not { } choice) continue;
            if (choice.IsFinal) break;
            if (choice.Item is not { } item) continue;
            if (IsPaidAway(item)) break;
            HVLog.Log_Strategy(nodeName, " shows ", item.ID, " of ", entry.STRATEGY);
            HVOPSLoopType.Instance.Init(item);
            return GetOrCreateItem(nodeName, item);
        }
        HVLog.Log_Strategy(nodeName, " shows nothing");
        return null;
    }

    /// <summary>Asks one entry. None means that it isn't for this player.</summary>
    /// <param name="asked">The nodes on the way here: one that sends back to them has no answer.</param>
    private static Choice? Resolve(HVOPSNodeModel node, HashSet<HVOPSNodeModel> asked)
    {
        asked.Add(node);
        if (!HVOPSCondition.Instance.AnalyzingCondition(node.GetConditionDics())) return null;
        if (!HVOPersona.Instance.AnalyzingCalculation(node.NODE, node)) return Choice.Nothing;

        if (node.GetCalculationDics().TryGetValue(nameof(HVCOPSCalculation.glPart), out string? first))
        {
            Choice other = ResolveOther(first, asked) ?? Choice.Nothing;
            if (other.Item is not null || other.IsFinal) return other;
        }
        var own = new Choice(HVOPSCandidates.Draw(node.GetStrategyDics()));
        if (own.Item is not null || !node.GetCalculationDics().TryGetValue(nameof(HVCOPSCalculation.defaultFill), out string? last)) return own;
        return ResolveOther(last, asked) is { Item: not null } filled ? filled : Choice.Nothing;
    }

    private static Choice? ResolveOther(string name, HashSet<HVOPSNodeModel> asked)
    {
        if (HVOPStrategy.Instance.GetOPSNodeByName(name) is { } node && !asked.Contains(node)) return Resolve(node, asked);
        HVLog.Log_Warning("The strategy sends on to the node ", name, ", which is missing or has sent here itself");
        return null;
    }

    /// <summary>Those who have paid see no ads between pages and no banners.</summary>
    private static bool IsPaidAway(HVOPSItemModel item) =>
        item.Style is HVCOPSStyle.ngs or HVCOPSStyle.banner && (HelvoSDK.UserHasRemoveAds() || HelvoSDK.UserStatusSub());

    /// <summary>The same choice at the same place is the same item again.</summary>
    private HVOPSItem GetOrCreateItem(string nodeName, HVOPSItemModel model)
    {
        var key = (nodeName, model.ID, model.GROUP);
        if (!items.TryGetValue(key, out HVOPSItem? item)) items[key] = item = new HVOPSItem(nodeName, model) { m_OpsNodeParams = OpsNodeParams ?? "" };
        return item;
    }

    /// <summary>What a node has chosen. Without an item the next entry is asked, unless the choice is final.</summary>
    private readonly record struct Choice(HVOPSItemModel? Item, bool IsFinal = false)
    {
        public static Choice Nothing { get; } = new(null, true);
    }
}
