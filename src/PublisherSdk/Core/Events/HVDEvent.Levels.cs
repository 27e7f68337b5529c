/*
 * Follows one level at a time and reports its course. onLvStart must come first: it starts the
 * frame count and the clock, and stores the level, its attempt and its extras, which PostLevel
 * adds to the later events. Those events take no level of their own, so a new start redirects them
 * all. Along the way the player's counters in Data are kept: some only for main topics, others for
 * the second topic too. Platform callbacks pause and resume the clock.
 */
using System.Globalization;

namespace Gridhold.PublisherSdk;

/// <summary>The life of a level: start, revives, and one of its ends.</summary>
public sealed partial class HVDEvent
{
    /// <summary>What the start may say that every later event of the level repeats.</summary>
    private static readonly string[] remembered = ["lv_extra1", "lv_extra2", "lv_extra3", "lv_extra4", "lv_extra5", "lv_extra6"];

    private readonly FrameRates frames = new();
    private readonly PlayClock clock = new();
    private (int Level, string Topic, string Mode, int Attempt) level = (0, "", "", 0);
    private (string Key, string Text)[] levelExtras = [];
    private int failedWave, revives;
    /// <summary>
    /// Starts at -1, so that a first value of 0 is reported as well.
    /// </summary>
    private int highPurchase = -1;

    public void onLvStart(int lv, string lv_topic, string lv_mode, Extras? extraSets = null)
    {
        frames.Start();
        clock.Start();
        if (IsMain(lv_topic))
        {
            Data.m_EventTaskLists.ForEach(static task => task.task_period_lv_start++);
            // Replaying level 5 after reaching 12 leaves this at 12.
            Data.u_lv_maxStart = Math.Max(Data.u_lv_maxStart, lv);
            Data.AddLvTimesStartPre(lv);
        }
        if (IsCounted(lv_topic))
        {
            Data.u_lv_times_start++;
            Data.today_lv_times_start++;
            Data.AddLvMainStart();
        }
        revives = 0;
        if (extraSets?.GetValueOrDefault(EventKeys.Tag) is string tag) Data.u_tag = tag;
        // Rebuilt at each start, so nothing carries over from the level before. What is missing or
        // isn't a string is stored as SdkTexts.None.
        levelExtras = [.. remembered.Select(key => (key, extraSets?.GetValueOrDefault(key) as string ?? SdkTexts.None))];
        level = (lv, lv_topic, lv_mode, Data.AddLvTimesSuccess(lv, lv_topic, lv_mode));
        PostGAEvent(Event("lv_start", (EventKeys.Level, lv), (EventKeys.Topic, lv_topic), (EventKeys.Mode, lv_mode), (EventKeys.Attempt, level.Attempt)), extraSets);
        CheckHighPurchase();
    }

    public void onLvComplete(Extras? extraSets = null)
    {
        Data.current_playTimes++;
        if (IsMain(level.Topic))
        {
            // Only a new record gets in here, so replays don't report the stocks again. A record
            // at level 10 does, while one that goes from 9 straight to 11 doesn't.
            if (level.Level > Data.u_lv_max)
            {
                Data.u_lv_max = Data.u_lv_maxComplte = level.Level;
                if (level.Level % STOCKTAKING == 0) HelvoSDK.GetInstance()?.StartRoutine(ReportStocks());
            }
            Data.m_EventTaskLists.ForEach(static task => task.task_period_lv_complete++);
        }
        if (IsCounted(level.Topic))
        {
            Data.c_iap_gap_lv++;
            Data.c_lv_times_winning++;
            Data.today_lv_times_complete++;
            Data.u_lv_times_complete++;
            Data.AddLvMainComplete();
        }
        // The event isn't touched by this, because its attempt was copied into level at the start.
        Data.SetlvTimesSuccess(level.Level, level.Topic, level.Mode);
        PostEnd("lv_complete", extraSets);
        CheckHighPurchase();
        // The event still tells what it took.
        if (IsCounted(level.Topic)) Data.c_lv_consume = Data.c_lv_times_failed = 0;
    }

    public void onLvRevive(Extras? extraSets = null)
    {
        revives++;
        if (IsCounted(level.Topic)) Data.u_lv_times_revive++;
        PostLevel("lv_revive", extraSets, (EventKeys.Wave, failedWave > 0 ? failedWave : null), (EventKeys.Revives, revives));
    }

    public void onLvFailed(Extras? extraSets = null)
    {
        if (IsCounted(level.Topic))
        {
            Data.c_lv_times_failed++;
            Data.c_lv_times_winning = 0;
            Data.u_lv_times_failed++;
        }
        // The wave may come as a number or as text. Without one, -1 makes onLvRevive pass null
        // instead of a wave.
        failedWave = extraSets?.GetValueOrDefault(EventKeys.Wave) is IConvertible wave ? HVUtil.ParseInt(wave.ToString(CultureInfo.InvariantCulture)) : -1;
        PostEnd("lv_failed", extraSets);
    }

    public void onLvQuit(Extras? extraSets = null) => PostEnd("lv_quit", extraSets);

    public void onLvError(Extras? extraSets = null) => PostLevel("lv_error", extraSets);

    /// <summary>Something was used up in the running level.</summary>
    public void onLVUse(string lv_topic, int value, bool isProp)
    {
        if (!IsCounted(lv_topic)) return;
        // The topic comes from the caller, but the amount is booked on the level last started.
        // Props count in both the general and the prop total.
        Data.c_lv_consume += value;
        Data.AddLvConsumePre(level.Level, value);
        if (isProp) Data.AddLvPropConsumePre(level.Level, value);
    }

    private static bool IsMain(string topic) => topic is SdkTexts.None or SdkTexts.MainTopic;

    private static bool IsCounted(string topic) => IsMain(topic) || topic == SdkTexts.SecondTopic;

    /// <summary>
    /// Ends the frame count, which only onLvStart begins again. If a failed level is revived and
    /// then completed, the frame summary is in lv_failed, and lv_complete gets SdkTexts.None.
    /// </summary>
    private void PostEnd(string name, Extras? extraSets) =>
        PostLevel(name, extraSets, (EventKeys.Revives, revives), (EventKeys.Frames, frames.End()));

    private void PostLevel(string name, Extras? extraSets, params ReadOnlySpan<(string Key, object? Value)> parameters)
    {
        Dictionary<string, object> @event = Event(name, parameters);
        if (level.Level > 0) @event[EventKeys.Level] = level.Level;
        if (level.Topic.Length > 0) @event[EventKeys.Topic] = level.Topic;
        if (level.Mode.Length > 0) @event[EventKeys.Mode] = level.Mode;
        foreach ((string key, string text) in levelExtras)
        {
            if (text.Length > 0) @event[key] = text;
        }
        @event[EventKeys.Attempt] = level.Attempt;
        // A play time given by the game wins over the clock's. Comparing with true also covers
        // extras that are null.
        if (extraSets?.ContainsKey(EventKeys.PlayTime) != true) @event[EventKeys.PlayTime] = clock.Seconds;
        PostGAEvent(@event, extraSets);
    }

    private void OnPlatformCallback(int code, string msg)
    {
        switch (code)
        {
            // The clock is paused under the code that caused it, and the matching resume must name
            // that same code, not its own.
            case HCode.EV_KEY_HOME or HCode.EV_VIDEO_START:
                clock.Pause(code);
                break;
            case HCode.EV_KEY_HOME_RESUME:
                clock.Resume(HCode.EV_KEY_HOME);
                break;
            case HCode.EV_VIDEO_COMPLTE:
                clock.Resume(HCode.EV_VIDEO_START);
                break;
        }
    }

    /// <summary>Reports when the analytics expects something else of this player than before.</summary>
    private void CheckHighPurchase() => HelvoSDK.After(0.1, () =>
    {
        // Read when the delay is over, so the comparison uses the value of that moment and not of
        // the call.
        int value = HVOFirebaseMgr.Instance.GetHighPurchase();
        if (value == highPurchase) return;
        highPurchase = value;
        onEventOn(nameof(HVDUserData.hv_firebase_iap_prediction), value);
    });
}
