namespace Gridhold.PublisherSdk;

/// <summary>The login with a Facebook account. Without the native part nobody can log in.</summary>
public sealed class HVOFBLoginNew
{
    public static HVOFBLoginNew Instance { get; } = new();

    public void FBLogin(Action<bool> callback) => callback(false);

    public void FBLogout() { }

    public string GetToken() => "";
}
