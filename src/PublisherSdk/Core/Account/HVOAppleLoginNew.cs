namespace Gridhold.PublisherSdk;

/// <summary>The login with an Apple account. Its token is kept among the <see cref="SecretPrefs"/>, which the game has to open before.</summary>
public sealed class HVOAppleLoginNew : SdkService<HVOAppleLoginNew>
{
    private const string TOKEN = "HVO_APPLE_TOKEN_KEY";
    private const double FAREWELL = 2;

    public void AppleLogin(Action<bool> action)
    {
        HelvoSDK.ShellLoading(true);
        Ask(isLoggedIn =>
        {
            HelvoSDK.ShellLoading(false);
            action(isLoggedIn);
        });
    }

    public void AppleLogout()
    {
        HelvoSDK.ShellLoading(true);
        HelvoSDK.After(FAREWELL, static () =>
        {
            HVLog.Log_AppleLogin("Logged out");
            SecretPrefs.SetString(TOKEN, SdkTexts.None);
            HelvoSDK.ShellLoading(false);
        });
    }

    public bool IsCanUse() => HVUInvoke.IsYes(APPLE_LOGIN_IS_CAN_USE);

    public bool IsLogin() => GetToken().Length > 0;

    public string GetToken() => SecretPrefs.GetString(TOKEN);

    /// <summary>Logs in without covering the screen.</summary>
    internal static void Ask(Action<bool> onAnswer)
    {
        HVLog.Log_AppleLogin("Logging in");
        HVOLoginModle.Ask(APPLE_LOGIN, login =>
        {
            HVLog.Log_AppleLogin(login.IsSuccess ? "Logged in" : "Refused");
            if (login.IsSuccess) SecretPrefs.SetString(TOKEN, login.token);
            onAnswer(login.IsSuccess);
        });
    }
}
