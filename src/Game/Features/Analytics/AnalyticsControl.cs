/*
 * Sets up reporting after the login and ties the analytics session to the life of the app. Init
 * starts client only when online and with an address; until then client drops what it is sent, so
 * the logging methods can call it without asking. Pausing ends the session and resuming begins
 * another.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>
/// Tells how players fare: a service for analytics, if there is an address for one, and the publisher's own. Offline nobody
/// is told anything.
/// </summary>
public sealed partial class AnalyticsControl : Singleton<AnalyticsControl>
{
    private readonly AnalyticsClient client = new();

    private static UserData User => GameData.userData;

    private static UserAnalytics Counts => User.userAnalytics;

    private static bool IsOnline => GameConfig.main.productMode != ProductMode.DevOffline;

    /// <summary>Belongs after the login, when the player has a number.</summary>
    public void Init(bool isNewRegisterUser)
    {
        // Leaving here keeps client without an address, which silences its events offline.
        if (!IsOnline)
        {
            Log.Info("=== AnalyticsControl: init analytics (dev offline) ===");
            return;
        }
        string address = ServiceAddress.Complete(GameConfig.main.analyticsUrl, "");
        if (address.Length > 0)
        {
            client.Start(address.TrimEnd('/'), GameConfig.main.amplitudeAppKey, User.userAccount.userID.ToString(CultureInfo.InvariantCulture));
            App.PauseChanged += OnPause;
            App.Quitting += client.EndSession;
        }
        // Has to follow client.Start, or the REGISTER event would be dropped.
        if (isNewRegisterUser) OnRegister();
    }

    public void OnRegister() => client.Send("REGISTER", ("install_store", Utility.GetStoreName()), ("user_id", User.userAccount.userID));

    public void OnLogin()
    {
        // Both counters rise even if nothing can be sent. The event itself carries loginDay, not
        // these counts.
        Counts.loginCount++;
        Counts.loginCountDaily++;
        client.Send(
            "LOGIN",
            ("user_id", User.userAccount.userID),
            ("install_store", Utility.GetStoreName()),
            ("is_paying_user", User.userTag.isPayUser),
            ("LOGIN DAY", Counts.loginDay));
        Log.Info("=== AnalyticsControl: on login ===");
    }

    protected override void OnDestroy()
    {
        // Removing a handler that was never added does nothing, so this also suits a run in which
        // client was not started.
        App.PauseChanged -= OnPause;
        App.Quitting -= client.EndSession;
        base.OnDestroy();
    }

    private void OnPause(bool isPaused)
    {
        if (isPaused) client.EndSession();
        else client.StartSession();
    }
}
