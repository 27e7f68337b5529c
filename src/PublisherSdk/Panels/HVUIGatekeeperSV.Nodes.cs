/*
 * Runs a query against the placement nodes and shows the log it caused. QueryNode starts the
 * capture of the log in HVUText, lets Find fetch items in the way the dropdown says, passes each
 * to ExerciseItem, and then sends the captured text to the SDK's callback. SendDescription only
 * puts the current settings into words and runs nothing.
 */
namespace Gridhold.PublisherSdk;

/// <summary>Asks a placement node, and does with its items what the switches say.</summary>
public sealed partial class HVUIGatekeeperSV
{
    [Authored] private readonly TextInput inputNode = null!;
    [Authored] private readonly Dropdown choiceMode = null!;
    [Authored] private readonly Toggle toggleShow = null!;
    [Authored] private readonly Toggle toggleTake = null!;
    [Authored] private readonly Toggle toggleDetails = null!;

    /// <summary>
    /// The dropdown's index is cast straight to this enum, so the order of its options must match
    /// the order here.
    /// </summary>
    private enum QueryMode
    {
        OneItem,
        NumberedNodes,
        GroupOfItem,
        PopUps,
    }

    private QueryMode Mode => (QueryMode)choiceMode.Value;

    /// <summary>Everything that is logged meanwhile is shown afterwards.</summary>
    private void QueryNode(string name)
    {
        // An empty name ends the query in every mode, even PopUps, where Find doesn't use the
        // name.
        if (name.Length == 0) return;
        HVUText text = HVUText.Instance;
        (text.m_IsSubsecLog, text.m_SubsecLog) = (true, "");
        List<HVOPSItem> items = Find(name);
        if (items.Count == 0) HVLog.Log_Strategy_2(name, " gives no item");
        foreach (HVOPSItem item in items) ExerciseItem(item);
        // Capture ends before the text is handed over, so what the callback itself logs isn't
        // added.
        text.m_IsSubsecLog = false;
        HelvoSDK.CallBack?.Invoke(HUICode.EV_OPEN_GLQ, text.m_SubsecLog.Length > 0 ? text.m_SubsecLog : $"{name} gives {items.Count} items. The debug switch is off, so there is no log.");
    }

    /// <summary>
    /// Every mode turns a missing result into an empty list, so QueryNode can count and loop
    /// without null checks.
    /// </summary>
    private List<HVOPSItem> Find(string name) => Mode switch
    {
        QueryMode.NumberedNodes => HVOPSMgr.Instance.GetOPSItemList(name, null),
        QueryMode.GroupOfItem => HVOPSMgr.Instance.GetOPSItem(name, null)?.GetHVOPSItemList() ?? [],
        QueryMode.PopUps => HelvoSDK.GetInstance()?.OPSPopMainList(null) ?? [],
        _ => HVOPSMgr.Instance.GetOPSItem(name, null) is { } item ? [item] : [],
    };

    private void ExerciseItem(HVOPSItem item)
    {
        string id = item.m_HVOPSItemModel!.ID;
        // The switches are independent and act in a fixed order: show, list details, take.
        if (toggleShow.IsOn) item.ActionShow();
        if (toggleDetails.IsOn)
        {
            foreach ((string key, string value) in (IEnumerable<KeyValuePair<string, string>>)[.. item.GetInfos()!, .. item.GetItems()!]) HVLog.Log_Strategy_2(id, ": ", key, " = ", value);
        }
        if (toggleTake.IsOn) item.ActionClick((bool isDone) => HVLog.Log_Strategy_2(id, isDone ? " was taken" : " wasn't taken"));
    }

    /// <summary>Puts into words what a query would do.</summary>
    private void SendDescription()
    {
        // These cases mirror the modes in Find, and a change to one needs the same change in the
        // other.
        string what = Mode switch
        {
            QueryMode.NumberedNodes => $"every item of the nodes {inputNode.Text}_1, {inputNode.Text}_2…",
            QueryMode.GroupOfItem => $"the items that the item of {inputNode.Text} names",
            QueryMode.PopUps => "what pops up in the lobby",
            _ => $"the item of {inputNode.Text}",
        };
        // Switches that are off leave empty texts, which are filtered out before joining: show and
        // details alone give "show it, list its details".
        string[] acts = [toggleShow.IsOn ? "show it" : "", toggleTake.IsOn ? "take it" : "", toggleDetails.IsOn ? "list its details" : ""];
        HelvoSDK.CallBack?.Invoke(HUICode.EV_OPEN_GLQ, $"Ask for {what}; {string.Join(", ", acts.Where(static act => act.Length > 0))}");
    }
}
