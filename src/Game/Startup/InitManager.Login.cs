namespace Gridhold;

/// <summary>The way through the cloud: a token, the account, the time.</summary>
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
        if (isTimeOut || !await Login()) return false;
        UserAccount account = GameData.userData.userAccount;
        long lastLogin = account.loginTime;
        if (!await TimeManager.Instance.GetNetTime(null, OnNetError, OnTimeout)) return false;
        // Days are counted from the login before this one.
        account.loginTime = lastLogin;
        GameData.CheckDateTime();
        OnSendLoadingEvent(0.3f, isShowHintText: true);
        return true;
    }

    private Task<bool> Login()
    {
        var end = new TaskCompletionSource<bool>();
        Add<CloudControl>("[Cloud]").Init(_ => end.SetResult(true), () => Fail(OnNetError), () => Fail(OnTimeout));
        return end.Task;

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
