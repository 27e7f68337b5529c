/*
 * Asks the device for permission and schedules or removes notifications through HelvoSDK.Invoke,
 * whose answers come back by way of HVUCallback. AddNotific asks for the permission first; only in
 * the answer is the entry looked up by its node, checked, put in place of its group and sent to
 * the device. A scheduled id is also marked in Prefs, and IsNotific reads that mark without asking
 * the device.
 */
using System.Collections;

namespace Gridhold.PublisherSdk;

/// <summary>Notifications that the device shows while the game is closed. The strategy document holds their texts.</summary>
public sealed partial class HVOPush : SdkService<HVOPush>
{
    private const string TitleKey = "title", TextKey = "text";

    /// <summary>One-shot notifications only come in these hours.</summary>
    private const int FirstHour = 8, LastHour = 22;

    public void PushRequestPermission(onStrCallback? callback)
    {
        // Elsewhere nothing is asked: the callback gets a yes at once, and no event is reported.
        if (!HelvoSDK.UTIsIOS())
        {
            callback?.Invoke(SdkTexts.Yes);
            return;
        }
        // Registered before the call below, so that the answer finds its listener.
        HVUCallback.Instance.AddOnce(HInternalCode.PUSH_REQUEST_PERMISSION, answer =>
        {
            callback?.Invoke(answer);
            string result = answer == SdkTexts.Yes ? "granted" : answer == SdkTexts.No ? "denied" : "unknown";
            HVLog.Log_Push("The permission is ", result);
            HVDEvent.Instance.onEventOn("push_permission", result);
        });
        HelvoSDK.Invoke(HInternalCode.PUSH_REQUEST_PERMISSION);
    }

    /// <summary>Whether the player allows notifications.</summary>
    public void PushCheckNotific(onBoolCallback callback)
    {
        HVUCallback.Instance.AddOnce(HInternalCode.PUSH_CHECK_NOTIFIC, answer => callback(answer == SdkTexts.Yes));
        HelvoSDK.Invoke(HInternalCode.PUSH_CHECK_NOTIFIC);
    }

    /// <summary>Schedules a notification in place of the others of its group.</summary>
    public void AddNotific(string node, int startSeconds, int intervalSeconds) => PushCheckNotific(isAllowed =>
    {
        if (HVOPStrategy.Instance.GetPushList().Find(entry => entry.NODE == node) is not { } push) return;
        // Schedule returns the reason for a refusal, so null means success, and only then is a
        // show reported.
        string? refusal = isAllowed ? Schedule(push, startSeconds, intervalSeconds) : "the player allows none";
        HVLog.Log_Push(node, refusal is null ? " is scheduled" : " isn't scheduled: ", refusal);
        if (refusal is null) HVDEvent.Instance.onOpsShow(Write(push.ID), nameof(HVCOPSStyle.localPush), node, SdkTexts.None, null);
    });

    public void CancelNotific(string node) => Cancel(push => push.NODE == node);

    public bool IsNotific(int noticeId) => Prefs.GetInt(HVDConstant.PUSH_KEY + Write(noticeId)) == 1;

    /// <returns>Why it can't be scheduled, or none.</returns>
    private string? Schedule(HVOPSPushModel push, int startSeconds, int intervalSeconds)
    {
        int hour = HVUTime.GetHourByTimeStamp(HVUTime.Instance.GetTimestampToLocal() + startSeconds);
        // Hours 8 to 22 pass, so 22:59 is still allowed. At 21:30 a delay of 7200 seconds gives
        // hour 23 and is refused.
        if (push.LOOP == StrategyTexts.Off && hour is < FirstHour or > LastHour) return $"it would come at {hour} o'clock";
        bool repeats = push.LOOP == StrategyTexts.On;
        Dictionary<string, string> texts = GetPushListInfo(push);
        // Comes after the hour check, so a refusal for the hour leaves the group's earlier
        // notifications in place.
        Cancel(other => other.GROUP == push.GROUP);
        if (push.ID < 0) return "its id is negative";
        if (string.IsNullOrEmpty(texts.GetValueOrDefault(TitleKey)) || string.IsNullOrEmpty(texts.GetValueOrDefault(TextKey))) return "it has no text";
        // A repeating notification needs at least 61 seconds, any other at least 1.
        if (startSeconds < 1 || (repeats && startSeconds <= 60)) return "it would come at once";

        HelvoSDK.Invoke(HInternalCode.PUSH_ADD_NOTICE, HVUtil.GetJsonByHashtable(new Dictionary<string, object>
        {
            ["id"] = push.ID,
            ["title"] = texts[TitleKey],
            ["text"] = texts[TextKey],
            ["interval"] = intervalSeconds,
            ["delay"] = startSeconds,
            ["repeat"] = repeats ? SdkTexts.Yes : SdkTexts.No,
        }));
        Prefs.SetInt(HVDConstant.PUSH_KEY + Write(push.ID), 1);
        return null;
    }

    private static void Cancel(Predicate<HVOPSPushModel> which)
    {
        foreach (HVOPSPushModel push in HVOPStrategy.Instance.GetPushList().FindAll(which))
        {
            // Schedule refuses negative ids, so they have nothing to remove.
            if (push.ID >= 0) HelvoSDK.Invoke(HInternalCode.PUSH_REMOVE_ONE_NOTICE, Write(push.ID));
        }
    }

    /// <summary>
    /// Culture-invariant, because the result is part of a Prefs key that must read the same later.
    /// </summary>
    private static string Write(int id) => id.ToString(System.Globalization.CultureInfo.InvariantCulture);
}
