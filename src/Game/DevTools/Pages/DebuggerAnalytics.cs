namespace Gridhold;

/// <summary>Sends the publisher's services an event without its occasion.</summary>
public sealed class DebuggerAnalytics : Component
{
    private void OnDebugMixLogin()
    {
        Log.Info("=== OnDebugAnalytics: login ===");
        AnalyticsControl.Instance.OnLogin();
        TipManager.Instance.OnTip($"Logins: {GameData.userData.userAnalytics.loginCount}");
    }
}
