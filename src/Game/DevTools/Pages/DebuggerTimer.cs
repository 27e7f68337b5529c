/*
 * Shows the account's register and login times with a running tick counter, and moves the login
 * time back. OnEnable fills the labels and listens to the time tick until OnDisable. The OnSetTo
 * handlers go through Move, which writes loginTime and redraws.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>The times of the account, and a way to have been away for longer.</summary>
public sealed class DebuggerTimer : Component
{
    [Authored] private readonly Label textTickTotalSec = null!;
    [Authored] private readonly Label textNetTime = null!;
    [Authored] private readonly Label textRegisterTime = null!;
    [Authored] private readonly Label textLoginTime = null!;

    private static UserAccount Account => GameData.userData.userAccount;

    protected override void OnEnable()
    {
        // Account reads through userData, so without it nothing is drawn and no tick is listened
        // to until the next enabling.
        if (GameData.userData is null) return;
        Refresh();
        Log.Info("StartOnTick");
        EventManager.StartListening<TimeArgs>(EventNameTime.EVENT_TIME_TICK, OnTick);
    }

    protected override void OnDisable() => EventManager.StopListening<TimeArgs>(EventNameTime.EVENT_TIME_TICK, OnTick);

    private void OnTick(TimeArgs args) => textTickTotalSec.Text = Utility.GetTimeFormat(args.secPassedSinceStart);

    private void OnSyncNetTime()
    {
        if (CloudAccount.Exists) TimeManager.Instance.GetNetTime(time => textNetTime.Text = Format(time), null, null).Forget();
    }

    private void OnSetToLastDay() => Move(static time => time.AddDays(-1));

    private void OnSetToLastWeek() => Move(static time => time.AddDays(-7));

    private void OnSetToLastMonth() => Move(static time => time.AddMonths(-1));

    private void Move(Func<DateTime, DateTime> back)
    {
        // Each press starts from the stored time, so presses add up: Wednesday 12:00 becomes
        // Tuesday 12:05, then Monday 12:10.
        DateTime time = back(Utility.ConvertTimespanToDateTime(Account.loginTime)).AddMinutes(5);
        // The zero offset takes the clock value as UTC, which keeps the machine's time zone out of
        // the stored seconds.
        Account.loginTime = new DateTimeOffset(time, TimeSpan.Zero).ToUnixTimeSeconds();
        Refresh();
    }

    private void Refresh()
    {
        textRegisterTime.Text = Format(Account.registerTime);
        textLoginTime.Text = Format(Account.loginTime);
    }

    private static string Format(long time) => Utility.ConvertTimespanToDateTime(time).ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture);
}
