using System.Globalization;

namespace Gridhold.PublisherSdk;

/// <summary>Short ways into the live operations and to notifications.</summary>
public sealed partial class HelvoSDK
{
    private bool m_IsFirstMainList = true;

    /// <summary>The version of the strategy document.</summary>
    public static string OPStrategyVersion() => HVOPStrategy.Instance.GetVersion() + HVOPStrategy.Instance.GetAbbreviation();

    public static HVOPSItem? OPSGetItem(string node) => new HVOPSNode(null).GetOPSItem(node);

    public static void OPSActionShow(HVOPSItem? item) => item?.ActionShow();

    public static void OPSActionClick(HVOPSItem? item, onAdCallback callback) => item?.ActionClick(callback);

    /// <summary>Starts the clocks of the offers, once the time is known.</summary>
    public static void OPSInit() => new HVOPSNode(null).SetOPSItemActivate(LiveOpsNodes.Main);

    public static void OPSSetUserProperty(string name, int value) => HVUInvoke.Instance._OPSSetUserProperty(name, value);

    public static int GetParameterPortraitByInt(string key) => HVOPSUserPortrait.Instance.GetUserPortraitByInt(key);

    public static float GetParameterPortraitByFloat(string key) => HVOPSUserPortrait.Instance.GetUserPortraitByFloat(key);

    public static string GetParameterPortraitByString(string key) => HVOPSUserPortrait.Instance.GetUserPortraitByStr(key) ?? SdkTexts.None;

    public static void SetUserPortrait(string action) => HVOPSUserPortrait.Instance.SetUserPortraitByFormat(action);

    /// <summary>Which variant of a level this player gets; 1 is the usual one.</summary>
    public static int GetLVMode(int lv) => HVOPSLvList.Instance.GetLvSuffix(lv);

    /// <summary>What pops up in the lobby: what was never shown, and from the second time on the main offer too.</summary>
    public List<HVOPSItem> OPSPopMainList(string? opsNodeParams)
    {
        // All of it is one decision, so the log keeps it under one name.
        (HVLog.m_IsLockNode, HVLog.m_NodeListName) = (true, LiveOpsNodes.PopList);
        var node = new HVOPSNode(opsNodeParams);
        List<HVOPSItem> list = node.GetOPSItemList(LiveOpsNodes.PopList).FindAll(static item => item.IsFirstShow());
        bool wantsMain = !m_IsFirstMainList || list.Count == 0;
        m_IsFirstMainList = false;
        if (wantsMain && node.GetOPSItem(LiveOpsNodes.PopMain) is { } main
            && !list.Exists(item => item.m_HVOPSItemModel?.ID == main.m_HVOPSItemModel?.ID))
        {
            list.Add(main);
        }
        (HVLog.m_IsLockNode, HVLog.m_NodeListName) = (false, "");
        return list;
    }

    public static void PushCheckNotific(onBoolCallback callback) => HVOPush.Instance.PushCheckNotific(callback);

    public static void PushRequestPermission(onStrCallback? callback) => HVOPush.Instance.PushRequestPermission(callback);

    public static void PushAddNotific(string node, int startSeconds, int intervalSeconds) =>
        HVOPush.Instance.AddNotific(node, startSeconds, intervalSeconds);

    public static void PushCancelNotific(string node) => HVOPush.Instance.CancelNotific(node);

    public static void PushGotoSetting() => Invoke(PUSH_GOTO_SETTING);

    /// <summary>The player has opened a notification.</summary>
    private static void OnPushOpened(string id)
    {
        if (HVOPStrategy.Instance.GetPushModel(id) is not { } push) return;
        string number = push.ID.ToString(CultureInfo.InvariantCulture);
        HVDEvent.Instance.onOpsClick(number, nameof(HVCOPSStyle.localPush), push.NODE, SdkTexts.None);
        HVDEvent.Instance.onOpsSuccess(number, nameof(HVCOPSStyle.localPush), push.NODE, SdkTexts.None);
    }
}
