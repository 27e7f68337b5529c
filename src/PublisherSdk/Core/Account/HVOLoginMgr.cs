/*
 * Sends each call to Apple on iOS and to Facebook on Android; on other platforms Init does
 * nothing.
 */
namespace Gridhold.PublisherSdk;

/// <summary>Logs in with the provider that belongs to the platform.</summary>
public sealed class HVOLoginMgr : SdkService<HVOLoginMgr>
{
    public void Init()
    {
        if (HelvoSDK.UTIsIOS()) HVOAppleLogin.Instance.Init();
        else if (HelvoSDK.UTIsAndroid()) HVOFBLogin.Instance.Init();
    }

    /// <summary>
    /// Without a provider the action still hears FailLogin at once, so no caller is left waiting.
    /// </summary>
    public void Login(Action<HVOELoginStatus> action)
    {
        if (HelvoSDK.UTIsIOS()) HVOAppleLogin.Instance.Login(action, true, HVOAppleLogin.PATIENCE);
        else if (HelvoSDK.UTIsAndroid()) HVOFBLogin.Instance.Login(action, true, HVOFBLogin.PATIENCE);
        else action(HVOELoginStatus.FailLogin);
    }

    /// <summary>
    /// Signing out exists only for Android. Elsewhere, iOS included, the callback hears false and
    /// the login stays.
    /// </summary>
    public void SignOut(onBoolCallback? action)
    {
        if (HelvoSDK.UTIsAndroid()) HVOFBLogin.Instance.SignOut(action);
        else action?.Invoke(false);
    }
}
