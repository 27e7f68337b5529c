using System.Globalization;

namespace Gridhold.PublisherSdk;

/// <summary>
/// Draws one of the items that compete for a place. Items whose time is running go before all others: only when there is
/// none of them the rest is drawn from.
/// </summary>
public static class HVOPSCandidates
{
    private enum Verdict
    {
        /// <summary>Not to be offered now.</summary>
        Out,

        /// <summary>May be offered, but its time hasn't begun.</summary>
        Idle,

        /// <summary>Its time is running.</summary>
        Running,
    }

    /// <param name="strategy">Items and their weights.</param>
    /// <returns>The item, or none when nothing is to be shown.</returns>
    public static HVOPSItemModel? Draw(IReadOnlyDictionary<string, string> strategy)
    {
        if (HVUTime.Instance.GetLocalTime() <= 0)
        {
            HVLog.Log_Strategy("Nothing is offered before the time is known");
            return null;
        }
        var items = new Dictionary<string, HVOPSItemModel?>();
        var running = new Dictionary<string, string>();
        var idle = new Dictionary<string, string>();
        foreach ((string id, string text) in strategy)
        {
            if (id == StrategyTexts.ShowNothing) continue;
            int weight = HVUtil.ParseInt(text);
            // Its condition may be a roll of the dice, so it is asked once.
            HVOPSItemModel? item = items[id] = HVOPStrategy.Instance.GetOPSItemByName(id);
            (Verdict verdict, string reason) = Judge(item, weight);
            HVLog.Log_Strategy_1(id, ": ", reason);
            if (verdict == Verdict.Running) running[id] = Math.Abs((long)weight).ToString(CultureInfo.InvariantCulture);
            if (verdict == Verdict.Idle) idle[id] = text;
        }
        Dictionary<string, string> pool = running.Count > 0 ? running : idle;
        if (strategy.TryGetValue(StrategyTexts.ShowNothing, out string? nothing))
        {
            pool[StrategyTexts.ShowNothing] = Math.Abs((long)HVUtil.ParseInt(nothing)).ToString(CultureInfo.InvariantCulture);
        }
        return items.GetValueOrDefault(HVUtil.getWeightItem(pool));
    }

    /// <summary>The first rule that applies decides.</summary>
    private static (Verdict Verdict, string Reason) Judge(HVOPSItemModel? item, int weight)
    {
        if (weight == 0) return (Verdict.Out, "has no weight");
        if (item is null) return (Verdict.Out, "no such item, or not for this player");
        if (item.GROUP.Length == 0) return (Verdict.Out, "has no group");
        if (item.Style is HVCOPSStyle.ngs or HVCOPSStyle.banner && HelvoSDK.UserHasRemoveAds()) return (Verdict.Out, "the player sees no ads");
        if (item.Style == HVCOPSStyle.banner && !HelvoSDK.AdIsBanner()) return (Verdict.Out, "no banner is loaded");

        HVOPSLoopType.Instance.Reset(item);
        return HVDUserData.GetInstance().GetEffectiveTime(item.GROUP) is { } state ? JudgeRunning(item, state) : JudgeIdle(item, weight);
    }

    private static (Verdict Verdict, string Reason) JudgeRunning(HVOPSItemModel item, HVOPSLoopModel state)
    {
        long now = HVUTime.Instance.GetStrategyTime(state.isLocalZone);
        if (state.times >= item.TimesAction() && item.IsCloseByAction()) return (Verdict.Out, "was taken often enough");
        if (state.showCount >= item.TimesShow()) return (Verdict.Out, "was shown often enough");
        if (state.id.Length > 0 && state.id != item.ID && item.IsFilter()) return (Verdict.Out, "another one of its group has its turn");
        if (state.isPauseStartTime) return (Verdict.Running, "waits for the game to begin");
        // What never ends has begun, even if the clock ran ahead then.
        if (now < state.startTime && state.endTime >= 1) return (Verdict.Out, "its time hasn't come");
        if (state.isPauseCDTime) return (Verdict.Running, "waits for the game to end it");
        if (state.endTime >= 1 && now > state.endTime) return (Verdict.Out, "its time is over");
        return (Verdict.Running, "its time is running");
    }

    private static (Verdict Verdict, string Reason) JudgeIdle(HVOPSItemModel item, int weight)
    {
        long now = HVUTime.Instance.GetStrategyTime(item.IsLocalZone());
        if (HVOPSLoopType.GetOPSInitTime(item.IsLocalZone(), item.OPS_OPEN_TIME) is >= 1 and var open && now < open) return (Verdict.Out, "isn't open yet");
        if (HVOPSLoopType.GetOPSInitTime(item.IsLocalZone(), item.OPS_CLOSE_TIME) is >= 1 and var close && now > close) return (Verdict.Out, "is closed");
        return weight < 0 ? (Verdict.Out, "only competes while its time is running") : (Verdict.Idle, "can begin");
    }
}
