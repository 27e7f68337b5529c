/*
 * Asks the native part for a Facebook login and remembers success as a flag in HVStorage. The
 * token isn't kept here: GetToken asks the native part for it on each call.
 */
namespace Gridhold.PublisherSdk;

/// <summary>The login with a Facebook account.</summary>
public sealed class HVOFBLoginNew : SdkService<HVOFBLoginNew>
{
    private const string IS_LOGIN = "HV_FB_IS_LOGIN";
    private const double FAREWELL = 2;

    public void FBLogin(Action<bool> action)
    {
        HVLog.Log_FBLogin("Logging in");
        HVOLoginModle.Ask(FB_LOGIN, login =>
        {
            HVLog.Log_FBLogin(login.IsSuccess ? "Logged in" : "Refused");
            // Only success writes the flag, so a refusal leaves an earlier login standing.
            if (login.IsSuccess) HVStorage.Instance.SetInt(IS_LOGIN, 1);
            action(login.IsSuccess);
        });
    }

    /// <summary>Takes two seconds, in which the screen is covered.</summary>
    public void FBLogout()
    {
        HelvoSDK.ShellLoading(true);
        HelvoSDK.After(FAREWELL, static () =>
        {
            Forget();
            HelvoSDK.ShellLoading(false);
        });
    }

    public bool IsLogin() => HVStorage.Instance.GetInt(IS_LOGIN, 0) == 1;

    public string GetToken() => HelvoSDK.Invoke(FB_GET_TOKEN);

    /// <summary>
    /// Works at once and without a cover, for callers that handle the cover themselves. With the
    /// flag at 0, HVOLogin.Init doesn't log in again.
    /// </summary>
    internal static void Forget()
    {
        HVLog.Log_FBLogin("Logged out");
        HVStorage.Instance.SetInt(IS_LOGIN, 0);
        HelvoSDK.Invoke(FB_LOGOUT);
    }
}
