namespace Gridhold.PublisherSdk;

/// <summary>
/// Leads each group of offers through its cycle: it opens when one of its items is first served, closes, rests, and opens
/// again or not. All that is known of it stands in the player's record.
/// </summary>
public sealed partial class HVOPSLoopType : SdkService<HVOPSLoopType>
{
    /// <summary>An item of the group is served: its window opens unless it is open already.</summary>
    public void Init(HVOPSItemModel item)
    {
        long now = Now(item);
        HVOPersona.Instance.SetOPSTAG(item.ID, HVOPersona.Activated);
        long close = GetOPSCloseTime(item, now), outside = GetOPSOutsideEndTime(item, now);
        if (State(item) is not { } state)
        {
            state = new HVOPSLoopModel
            {
                id = item.ID,
                group = item.GROUP,
                isPauseStartTime = item.IsPauseDuration(),
                isPauseCDTime = item.IsPauseLoopCD(),
                startTime = now,
                endTime = close,
                outsideEndTime = Math.Max(close, outside),
                isLocalZone = item.IsLocalZone(),
            };
            HVDUserData.GetInstance().m_List_EffectiveTime.Add(state);
            Trace(item, "opens", state);
        }
        else if (state.endTime < 1)
        {
            (state.endTime, state.outsideEndTime) = (close, outside);
        }
    }

    /// <summary>Moves the group on when its time has come. Runs before each decision about one of its items.</summary>
    public void Reset(HVOPSItemModel item)
    {
        long now = Now(item);
        if (State(item) is not { isPauseStartTime: false, isPauseCDTime: false } state || now <= 0) return;

        if (item.IsLoop() && state.outsideEndTime > 0 && state.outsideEndTime < now)
        {
            Tell("has ended its cycle", state);
            HVDUserData.GetInstance().RemoveEffectiveTime(item.GROUP);
            ClearGroupExtras(item);
        }
        else if (state.endTime > 0 && state.endTime < now)
        {
            if (item.IsLoop()) Advance(item, state, now);
            else Tell("is over", state);
        }
        else if (state.isResetActivate && state.startTime > 0 && state.startTime < now)
        {
            state.isResetActivate = false;
            state.startTime = now;
            if (HasLength(item)) state.endTime = now + item.Ops_Duration();
            state.times = state.showCount = 0;
            Trace(item, "opens again", state);
        }
    }

    /// <summary>The player has taken an item. A group that waits for the game begins its rest now.</summary>
    public void Complete(HVOPSItemModel item)
    {
        if (State(item) is not { } state || Now(item) < 1) return;
        state.times++;
        if (!state.isPauseStartTime && !state.isPauseCDTime) return;
        state.isPauseStartTime = state.isPauseCDTime = false;
        ContinueCDTime(item);
    }

    /// <summary>The game lets a waiting window begin.</summary>
    /// <param name="customEndTime">Seconds until it ends, or below -1 for the item's own length.</param>
    public void ContinueStartTime(HVOPSItemModel item, int customEndTime)
    {
        if (State(item) is not { } state) return;
        long now = Now(item);
        state.isPauseStartTime = false;
        state.startTime = now;
        (state.endTime, state.outsideEndTime) = customEndTime < -1
            ? (GetOPSCloseTime(item, now), GetOPSOutsideEndTime(item, now))
            : (now + customEndTime, now + customEndTime);
        Trace(item, "is opened by the game", state);
    }

    /// <summary>The game closes a window, and its rest begins.</summary>
    public void ContinueCDTime(HVOPSItemModel item)
    {
        if (State(item) is not { } state) return;
        state.startTime = state.endTime = state.outsideEndTime = GetOPSOutsideEndTime_CD(item, Now(item));
        state.isPauseCDTime = false;
        Trace(item, "is closed by the game", state);
    }

    /// <summary>A name of <see cref="E_OPSState"/>, or nothing for a group that never opened.</summary>
    public string GetState(string groupId)
    {
        if (HVDUserData.GetInstance().GetEffectiveTime(groupId) is not { } state) return SdkTexts.None;
        long now = HVUTime.Instance.GetStrategyTime(state.isLocalZone);
        E_OPSState found = state.isPauseStartTime ? E_OPSState.wait
            : state.startTime < now && now < state.endTime ? E_OPSState.conduct
            : state.isPauseCDTime ? E_OPSState.end
            : E_OPSState.CD;
        return found.ToString();
    }

    /// <summary>Every item may have a schedule.</summary>
    public static bool IsQualified(HVOPSItemModel item) => true;

    /// <summary>Gives a looping group its next window.</summary>
    private static void Advance(HVOPSItemModel item, HVOPSLoopModel state, long now)
    {
        if (Close(item) < 1 || item.TimesShow() > 0)
        {
            // A group of which nothing was shown needs no rest; its empty window is moved on again next time.
            bool rests = item.Ops_Duration() > 0 || item.Loop_Cd() < 1 || state.isExecuteOnce;
            state.startTime = now + (rests ? item.Loop_Cd() : 0);
            state.endTime = state.startTime + item.Ops_Duration();
        }
        else
        {
            bool isLocal = item.IsLocalZone();
            state.startTime = GetOPSNextTime(isLocal, state.startTime, item.OPS_OPEN_TIME);
            state.endTime = state.outsideEndTime = GetOPSOutsideEndTimeByNext(item, state.endTime);
            state.times = state.showCount = 0;
            state.isResetActivate = true;
        }
        state.isExecuteOnce = false;
        Trace(item, "moves on", state);
    }

    /// <summary>A new cycle knows nothing of the last one: neither of this item nor of those it is compared with.</summary>
    private static void ClearGroupExtras(HVOPSItemModel item)
    {
        ClearItemExtras(item);
        if (item.Style != HVCOPSStyle.proContrastive) return;
        foreach (string linked in item.GetItem().Keys)
        {
            if (HVOPStrategy.Instance.GetOPSItemByName_2(linked) is { } other) ClearItemExtras(other);
        }
    }

    private static void ClearItemExtras(HVOPSItemModel item)
    {
        HVDUserData user = HVDUserData.GetInstance();
        user.RemoveParams(HVOPSItem.ParameterPrefix + item.GROUP);
        user.RemoveParams(HVOPSItem.ParameterPrefix + item.ID);
        HVOPersona.Instance.RemoveOPSTag(item.ID, HVOPersona.Activated);
    }

    private static HVOPSLoopModel? State(HVOPSItemModel item) => HVDUserData.GetInstance().GetEffectiveTime(item.GROUP);

    private static long Now(HVOPSItemModel item) => HVUTime.Instance.GetStrategyTime(item.IsLocalZone());

    /// <summary>Each step of a race is reported, too.</summary>
    private static void Trace(HVOPSItemModel item, string what, HVOPSLoopModel state)
    {
        Tell(what, state);
        HVDEvent.Instance.on100Race(item.ID, what.Replace(' ', '_'), state.startTime);
    }

    private static void Tell(string what, HVOPSLoopModel state) => HVLog.Log_Strategy_1(
        state.group, " ", what, state.isLocalZone ? " (local time): " : " (UTC): ", Date(state.startTime), " to ", Date(state.endTime), ", cycle to ", Date(state.outsideEndTime));

    private static string Date(long time) => time > 0 ? HVUTime.TimestampToDateString(time) : "no end";
}
