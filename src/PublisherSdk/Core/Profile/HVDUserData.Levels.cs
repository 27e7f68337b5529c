/*
 * Keeps counts per level, per day and per first completion, and derives the sums that are read by
 * name. Starts and completions of main levels refresh their sums of days at once, whereas the sums
 * over levels wait for InitAllLvTimesStartPre or InitAllLvConsumePre. Attempts at a level are
 * counted by AddLvTimesSuccess until SetlvTimesSuccess closes the record.
 */
using System.Globalization;

namespace Gridhold.PublisherSdk;

/// <summary>How the player fares in the levels.</summary>
public sealed partial class HVDUserData
{
    /// <summary>
    /// Both are part of the stored records, so other values would make existing records read
    /// wrongly.
    /// </summary>
    private const string OPEN = "0", COMPLETED = "1";

    /// <summary>Counts a play of a level.</summary>
    public int AddLvTimes(int lv, string? topic) => USER_LIST_LV_TIMES.Raise(HVUtil.ConcatKey(topic, Text(lv)));

    /// <summary>
    /// Leaves the c_lv_times_start_pre fields as they were until InitAllLvTimesStartPre runs.
    /// </summary>
    public void AddLvTimesStartPre(int lv) => m_Dic_LvTimesStartPre.Raise(lv);

    public void AddLvConsumePre(int lv, int val) => m_Dic_LvConsumePre.Raise(lv, val);

    public void AddLvPropConsumePre(int lv, int val) => m_Dic_LvPropConsumePre.Raise(lv, val);

    public void AddLvMainStart()
    {
        // Has to come before the sums, or they would miss this start.
        m_LvMainStartList.Raise(Day(0));
        GetDayLvStart();
    }

    public void AddLvMainComplete()
    {
        m_LvMainCompleteList.Raise(Day(0));
        GetDayLvComplete();
    }

    /// <summary>The starts of the last three and seven days.</summary>
    public void GetDayLvStart()
    {
        m_Int_StartDays = Time.GetTotalDays();
        // Today counts as one of the days: on day 100 this adds days 100, 99 and 98, and a day
        // without an entry adds 0.
        u_lv_times_start_d3 = SumDays(m_LvMainStartList, 3);
        u_lv_times_start_d7 = SumDays(m_LvMainStartList, 7);
    }

    /// <summary>
    /// Worth calling on a new day too, as the sums don't move on by themselves.
    /// </summary>
    public void GetDayLvComplete()
    {
        m_Int_CompleteDays = Time.GetTotalDays();
        u_lv_times_complete_d3 = SumDays(m_LvMainCompleteList, 3);
        u_lv_times_complete_d7 = SumDays(m_LvMainCompleteList, 7);
    }

    /// <summary>Counts an attempt until the level has been completed once. Returns the attempts that took.</summary>
    public int AddLvTimesSuccess(int lv, string? lv_topic, string? lv_mode)
    {
        string key = LevelKey(lv, lv_topic, lv_mode);
        (bool isCompleted, int attempts) = Attempts(key);
        if (isCompleted) return attempts;
        // After two failed attempts the record holds 0 and 2, and this call makes it 0 and 3.
        USER_LIST_LV_SUCCESS[key] = HVUtil.ConcatKey(OPEN, Text(attempts + 1));
        return attempts + 1;
    }

    public void SetlvTimesSuccess(int lv, string? topic, string? mode)
    {
        string key = LevelKey(lv, topic, mode);
        // Keeps the attempts, so a second call changes nothing. Without any attempt the level is
        // completed with 0.
        USER_LIST_LV_SUCCESS[key] = HVUtil.ConcatKey(COMPLETED, Text(Attempts(key).Times));
    }

    /// <summary>The starts of the levels just below the highest one started.</summary>
    public void InitAllLvTimesStartPre()
    {
        // With 12 as the highest level started, this adds levels 11, 10 and 9.
        c_lv_times_start_pre3 = SumLevels(m_Dic_LvTimesStartPre, 3);
        c_lv_times_start_pre5 = SumLevels(m_Dic_LvTimesStartPre, 5);
        c_lv_times_start_pre7 = SumLevels(m_Dic_LvTimesStartPre, 7);
        c_lv_times_start_pre10 = SumLevels(m_Dic_LvTimesStartPre, 10);
        c_lv_times_start_pre20 = SumLevels(m_Dic_LvTimesStartPre, 20);
        c_lv_times_start_pre30 = SumLevels(m_Dic_LvTimesStartPre, 30);
    }

    public void InitAllLvConsumePre()
    {
        c_lv_consume_pre1 = SumLevels(m_Dic_LvConsumePre, 1);
        c_lv_consume_pre3 = SumLevels(m_Dic_LvConsumePre, 3);
        c_lv_consume_pre5 = SumLevels(m_Dic_LvConsumePre, 5);
        c_lv_consume_pre10 = SumLevels(m_Dic_LvConsumePre, 10);
        c_lv_prop_consume = m_Dic_LvPropConsumePre.GetValueOrDefault(u_lv_maxComplte);
    }

    /// <summary>
    /// The level comes first, then topic and mode; both callers must pass them in the same order to
    /// meet the same record.
    /// </summary>
    private static string LevelKey(int lv, params ReadOnlySpan<string?> parts) => HVUtil.ConcatKey([Text(lv), .. parts]);

    /// <summary>
    /// The invariant culture keeps keys the same whatever language the device is set to.
    /// </summary>
    private static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);

    private static string Day(int ago) => Text(Time.GetTotalDays() - ago);

    private static int SumDays(Dictionary<string, int> days, int count) =>
        Enumerable.Range(0, count).Sum(ago => days.GetValueOrDefault(Day(ago)));

    private int SumLevels(Dictionary<int, int> levels, int count) =>
        Enumerable.Range(1, count).Sum(below => levels.GetValueOrDefault(u_lv_maxStart - below));

    /// <summary>
    /// A missing record, or one with fewer than two parts, reads as open with no attempts.
    /// </summary>
    private (bool IsCompleted, int Times) Attempts(string key) =>
        USER_LIST_LV_SUCCESS.GetValueOrDefault(key)?.Split(SdkTexts.KeySeparator) is [var state, var times, ..]
            ? (state == COMPLETED, HVUtil.ParseInt(times))
            : (false, 0);
}
