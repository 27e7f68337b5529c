using System.Collections;

namespace Gridhold;

/// <summary>
/// The game's clock in Unix seconds: the moment that was known last, plus the real time since. It ticks once a second,
/// also while the game stands still.
/// </summary>
public sealed partial class TimeManager : Singleton<TimeManager>
{
    private const int TenMinutes = 600;

    public int secPassedInGame;

    /// <summary>Seconds between the last save and this start.</summary>
    public long secAFK;

    /// <summary>Seconds of the last stay in the background.</summary>
    public long secTempAFK;

    /// <summary>The moment of the login.</summary>
    public long loginTimespan;

    public long tempAFKTimespan;

    /// <summary>The real time at which <see cref="loginTimespan"/> was taken.</summary>
    private double stampedAt;

    public void Init()
    {
        Stamp(Clock.UnixSeconds);
        StartRoutine(Tick());
    }

    public long GetCurrentTimeSpan() => loginTimespan + (long)(GameTime.RealNow - stampedAt);

    public void SetTempAFK() => tempAFKTimespan = GetCurrentTimeSpan();

    public void UpdateTempAFKTime() => secTempAFK = Math.Max(0, GetCurrentTimeSpan() - tempAFKTimespan);

    /// <summary>Seconds since the last save; 0 if there is none, or if the clock was set back.</summary>
    public int GetAFKSeconds(long timespan)
    {
        long saveTime = GameData.userData.userAccount.saveTime;
        return saveTime == 0 ? 0 : (int)Math.Clamp(timespan - saveTime, 0, int.MaxValue);
    }

    /// <summary>Time away, by the service's clock or the device's where no service tells it.</summary>
    public void UpdateAFKTime() => secAFK = GetAFKSeconds(GetCurrentTimeSpan());

    public void UpdateLoginTime() => GameData.userData.userAccount.SetUserLoginTime(loginTimespan);

    public bool CheckIsPass10Min() => GameData.userData.userStats.totalPlayTime % TenMinutes == 0;

    /// <summary>It is this moment now, whatever the clock said before.</summary>
    public void Stamp(long now)
    {
        loginTimespan = Utility.ConvertDateTimeToTimespan(Clock.Fit(ConvertFromTimeSpan(now)));
        stampedAt = GameTime.RealNow;
    }

    private IEnumerator Tick()
    {
        while (true)
        {
            // A second after this tick: time that was slept through brings one tick, not many.
            yield return Pause.Real(1);
            secPassedInGame++;
            GameData.userData.userStats.totalPlayTime++;
            if (CheckIsPass10Min()) Log.Info("=== TimeManager: another 10 minutes have passed ===");
            EventManager.TriggerEvent(EventNameTime.EVENT_TIME_TICK, new TimeArgs { secPassedSinceStart = secPassedInGame });
        }
    }
}
