using System.Globalization;

namespace Gridhold.PublisherSdk;

/// <summary>Reports how long somebody really plays, for players whom a partner has sent and who are rewarded for it.</summary>
public sealed class MistplayTimeTrackingAdjust : SdkService<MistplayTimeTrackingAdjust>
{
    private const string PARTNER = "mistplay";

    /// <summary>Seconds that a tap counts as playing, and between two reports.</summary>
    private const double TAP = 30, REPORT = 300;

    private readonly string run = Guid.NewGuid().ToString();
    private double played, lastTap, nextReport = REPORT;
    private bool isTracking, isActive = true;

    public void Init()
    {
        isTracking = HVDUserData.GetInstance().mistplayAttribution == 1;
        if (!isTracking)
        {
            HVUCallback.Instance.AddListener(EV_GA_ADJUST_DEEPLINK, link =>
            {
                if (!link.Equals(PARTNER, StringComparison.OrdinalIgnoreCase)) return;
                isTracking = true;
                HVDUserData.GetInstance().mistplayAttribution = 1;
            });
        }
        HelvoSDK.GAAdjustTrackSubsessionStart();
    }

    public void Update()
    {
        if (!isTracking) return;
        if (Pointer.IsDown) (isActive, lastTap) = (true, GameTime.RealNow);
        if (GameTime.RealNow - lastTap > TAP) isActive = false;
        if (isActive) played += GameTime.RealDelta;
        if (played <= nextReport) return;
        nextReport = played + REPORT;
        ReportPlayTime();
    }

    /// <summary>Who leaves and comes back plays again from the next tap on.</summary>
    public void OnPauseChanged() => isActive = false;

    private void ReportPlayTime()
    {
        string token = HVOPStrategy.Instance.GetAdjustToken("play_time");
        HVLog.Log_Event(token.Length > 0 ? "Played for another while" : "There is no event for the play time");
        if (token.Length == 0) return;
        HVUInvoke.Send(GA_ADJUST_EVENT_PARAMETER, (EventKeys.Token, token), ("run", run), ("kind", "play_time"),
            ("time", Clock.Now.ToString(StrategyTexts.DateTimeFormat, CultureInfo.InvariantCulture)));
    }
}
