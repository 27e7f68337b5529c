namespace Gridhold;

/// <summary>The way through the cloud: a token, the account, the time, and whether this version may be played.</summary>
public sealed partial class InitManager
{
    /// <summary>Logs in, and sees what a new day brings. Without an answer the start ends here, and the player may try again.</summary>
    private async Task<bool> OnSetupAuth()
    {
        if (GameConfig.main.productMode == ProductMode.DevOffline)
        {
            TimeManager.Instance.UpdateAFKTime();
            GameData.CheckDateTime();
            return true;
        }
        Log.Info("=== InitManager: 2.init auth ===");
        OnSendLoadingEvent(0.2f, isShowHintText: true);
        await TokenManager.Instance.OnRefreshToken(static () => { }, OnNetError, OnTimeout);
        if (isTimeOut || !Alive(this) || !await Login()) return false;
        UserAccount account = GameData.userData.userAccount;
        long lastLogin = account.loginTime;
        if (!await TimeManager.Instance.GetNetTime(null, OnNetError, OnTimeout)) return false;
        // Days are counted from the login before this one.
        account.loginTime = lastLogin;
        GameData.CheckDateTime();
        OnSendLoadingEvent(0.3f, isShowHintText: true);
        if (!await CheckVersion()) return false;
        Log.Info("=== InitManager: version checked ===");
        OnSendLoadingEvent(0.4f);
        return true;
    }

    /// <summary>Only a plain no ends the start. Without an answer the player may play.</summary>
    private static async Task<bool> CheckVersion()
    {
        bool mayPlay = true;
        await CloudVersion.Instance.OnCheckLatestVersion(static () => { }, () => mayPlay = false, static () => { }, static () => { });
        return mayPlay;
    }

    private Task<bool> Login()
    {
        var end = new TaskCompletionSource<bool>();
        Add<CloudControl>("[Cloud]").Init(Succeed, () => Fail(OnNetError), () => Fail(OnTimeout));
        return end.Task;

        void Succeed(bool isNewRegisterUser)
        {
            AnalyticsControl.Instance.Init(isNewRegisterUser);
            AnalyticsControl.Instance.OnLogin();
            end.SetResult(true);
        }

        void Fail(Action tell)
        {
            tell();
            end.SetResult(false);
        }
    }

    private void OnNetError() => OnTimeout();

    private void OnTimeout()
    {
        isTimeOut = true;
        MessageManager.Instance.OnTimeout();
    }
}
