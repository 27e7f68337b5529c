namespace Gridhold.PublisherSdk;

/// <summary>The last step of a login: what the provider gave has to open an account.</summary>
public sealed class HVOAccount : SdkService<HVOAccount>
{
    public void Login(string token, Action<HVOELoginStatus> action) =>
        action(token.Length > 0 ? HVOELoginStatus.Success : HVOELoginStatus.FailAccount);
}
