namespace Gridhold.PublisherSdk;

/// <summary>What the game may ask and tell about an item and the time of its group.</summary>
public sealed partial class HVOPSItem
{
    internal const string ParameterPrefix = "ops_params_";

    private HVOPSLoopModel? State => m_HVOPSItemModel is { } item ? HVDUserData.GetInstance().GetEffectiveTime(item.GROUP) : null;

    private long Now => HVUTime.Instance.GetStrategyTime(m_HVOPSItemModel?.IsLocalZone() ?? true);

    public Dictionary<string, string>? GetItems() => m_HVOPSItemModel?.GetItem();

    /// <summary>Puts other contents in place of the document's, until the document is loaded anew.</summary>
    public void SetItems(string items) => m_HVOPSItemModel?.ITEM = items;

    public Dictionary<string, string>? GetInfos() => m_HVOPSItemModel?.GetInfo();

    /// <summary>How often it may be taken; 0 without a limit.</summary>
    public int GetTimes() => HVUtil.ParseInt(m_HVOPSItemModel?.TIMES_ACTION);

    public int GetCompleteTimes() => State?.times ?? 0;

    public bool IsFirstShow() => State is { showCount: 0 };

    /// <summary>All items may be taken at any time that they are offered.</summary>
    public bool IsTimeAction() => true;

    public bool IsPurchase() => m_HVOPSItemModel is { } item && HVOPStrategy.Instance.GetBuyID(item.ACTION, item.PRICE) is { } product
        && HVDUserData.GetInstance().m_List_PurchaseSuccessID.Contains(product);

    public long GetStartTime() =>
        m_HVOPSItemModel is { } item && HVOPSLoopType.GetOPSInitTime(item.IsLocalZone(), item.OPS_OPEN_TIME) is > 0 and var open ? open : State?.startTime ?? -1;

    public long GetOutsideEndTime() => State?.outsideEndTime ?? -1;

    /// <summary>Seconds until its window ends, or -1 without an end.</summary>
    public long GetEndTime()
    {
        if (State is not { isPauseStartTime: false, endTime: >= 1 } state || state.id != m_HVOPSItemModel!.ID) return -1;
        long left = state.endTime - HVUTime.Instance.GetStrategyTime(state.isLocalZone);
        return left < 0 && state.isPauseCDTime ? -1 : left;
    }

    /// <summary>Seconds since its window has opened, or -1.</summary>
    public long GetActivateExperienceTime() => State is { } state ? Math.Max(Now - state.startTime, -1) : -1;

    public long GetExperienceTime() => State is null ? -1 : Math.Max(Now - GetStartTime(), -1);

    /// <summary>Keeps a text with the group until its next cycle.</summary>
    public void SaveExtraParams(string value) => HVDUserData.GetInstance().SetParams(ParameterPrefix + m_HVOPSItemModel?.GROUP, value);

    public void SaveExtraParamsByID(string value) => HVDUserData.GetInstance().SetParams(ParameterPrefix + m_HVOPSItemModel?.ID, value);

    public string GetExtraParams(string defaultValue) => HVDUserData.GetInstance().GetParams(ParameterPrefix + m_HVOPSItemModel?.GROUP, defaultValue);

    public string GetExtraParamsByID(string defaultValue) => HVDUserData.GetInstance().GetParams(ParameterPrefix + m_HVOPSItemModel?.ID, defaultValue);

    public void StartActivation()
    {
        if (m_HVOPSItemModel is not { } item || State is not null) return;
        HVDUserData.GetInstance().m_List_EffectiveTime.Add(new HVOPSLoopModel { id = item.ID, group = item.GROUP, startTime = Now, isLocalZone = item.IsLocalZone() });
    }

    public void CloseActivation()
    {
        if (m_HVOPSItemModel is { } item) HVDUserData.GetInstance().RemoveEffectiveTime(item.GROUP);
    }

    /// <summary>Begins a window that waits for the game, with its own length or another one.</summary>
    public void Staged_StartCountdown(int customEndTime = -2)
    {
        if (m_HVOPSItemModel is { } item) HVOPSLoopType.Instance.ContinueStartTime(item, customEndTime);
    }

    public void Staged_Close()
    {
        if (m_HVOPSItemModel is { } item) HVOPSLoopType.Instance.ContinueCDTime(item);
    }

    /// <summary>Puts the next window behind the end of this cycle.</summary>
    public void ForcedEnd()
    {
        if (State is not { } state) return;
        state.startTime = state.outsideEndTime;
        Trace("forced_end", state);
    }

    public void SetNextDayEffectiveTime(long utcTime)
    {
        if (State is not { } state) return;
        state.startTime = state.endTime = state.outsideEndTime = HVUTime.SetNextDay(utcTime);
        Trace("next_day", state);
    }

    /// <summary>Starts a countdown of the game's own, which the group keeps.</summary>
    public void SetInternalCDTime(int seconds)
    {
        if (State is { } state) state.internalEndTime = HVUTime.Instance.GetStrategyTime(state.isLocalZone) + seconds;
    }

    public long GetInternalCountdown() => State is { } state ? Math.Max(state.internalEndTime - HVUTime.Instance.GetStrategyTime(state.isLocalZone), 0) : 0;

    /// <summary>Of an item that is a list: the first that this player may have.</summary>
    public HVOPSItem? GetHVOPSItem() => m_HVOPSItemModel?.Style == HVCOPSStyle.proList ? GetHVOPSItemList().FirstOrDefault() : null;

    /// <summary>The items that this one names, as far as this player may have them.</summary>
    public List<HVOPSItem> GetHVOPSItemList() =>
        [.. (GetItems() ?? []).Keys.Select(HVOPStrategy.Instance.GetOPSItemByName).OfType<HVOPSItemModel>().Select(item => new HVOPSItem(m_Node, item) { m_OpsNodeParams = m_OpsNodeParams })];

    private void Trace(string type, HVOPSLoopModel state) => HVDEvent.Instance.on100Race(m_HVOPSItemModel!.ID, type, state.startTime);
}
