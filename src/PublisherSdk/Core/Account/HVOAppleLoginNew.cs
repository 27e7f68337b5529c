namespace Gridhold.PublisherSdk;

/// <summary>The login with an Apple account. Its token is kept on the device.</summary>
public sealed class HVOAppleLoginNew : SdkService<HVOAppleLoginNew>
{
    private const string TOKEN = "HVO_APPLE_TOKEN_KEY";

    private const double FAREWELL = 2;

    public void AppleLogin(Action<bool> action)
    {
        HelvoSDK.ShellLoading(true);
        HVOLoginModle.Ask(APPLE_LOGIN, login =>
        {
            HelvoSDK.ShellLoading(false);
            if (login.IsSuccess) SecretPrefs.SetString(TOKEN, login.token);
            action(login.IsSuccess);
        });
    }

    public void AppleLogout()
    {
        HelvoSDK.ShellLoading(true);
        HelvoSDK.After(FAREWELL, static () =>
        {
            SecretPrefs.SetString(TOKEN, SdkTexts.None);
            HelvoSDK.ShellLoading(false);
        });
    }

    public bool IsCanUse() => HVUInvoke.IsYes(APPLE_LOGIN_IS_CAN_USE);

    public bool IsLogin() => GetToken().Length > 0;

    public string GetToken() => SecretPrefs.GetString(TOKEN);
}
