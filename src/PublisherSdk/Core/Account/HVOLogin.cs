namespace Gridhold.PublisherSdk;

/// <summary>A login that ends in any case, and says how: the time must be known, then the provider and the account decide.</summary>
public abstract class HVOLogin<T> : SdkService<T> where T : HVOLogin<T>, new()
{
    /// <summary>Seconds until nobody waits any more.</summary>
    public const float PATIENCE = 8;

    protected abstract bool WasLoggedIn { get; }

    protected abstract string Token { get; }

    /// <summary>Logs in again who was logged in before, unseen.</summary>
    public void Init()
    {
        if (WasLoggedIn) Login(static _ => { }, false, PATIENCE);
    }

    public void Login(Action<HVOELoginStatus> action, bool showLoading, float timeOut)
    {
        var waits = new HVOLoginUtil();
        bool isWaiting = true;
        if (showLoading) HelvoSDK.ShellLoading(true);
        waits.GetFBTimeOut(() => End(HVOELoginStatus.FailTimeOut), timeOut);
        waits.GetUtcTime(isKnown =>
        {
            if (!isKnown) End(HVOELoginStatus.FailUTCTime);
            else if (isWaiting) AskProvider(OnAnswer);
        });

        void OnAnswer(bool isLoggedIn)
        {
            if (isLoggedIn) HVOAccount.Instance.Login(Token, End);
            else End(HVOELoginStatus.FailLogin);
        }

        void End(HVOELoginStatus status)
        {
            if (!isWaiting) return;
            isWaiting = false;
            waits.StopTimeOut();
            if (showLoading) HelvoSDK.ShellLoading(false);
            HVLog.Log_Account("Login: ", status.ToString());
            action(status);
        }
    }

    protected abstract void AskProvider(Action<bool> onAnswer);
}
