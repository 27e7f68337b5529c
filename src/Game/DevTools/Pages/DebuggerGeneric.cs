namespace Gridhold;

/// <summary>Fetches a new token of the cloud functions. Nobody gets to see more of it than its end.</summary>
public sealed class DebuggerGeneric : Component
{
    [Authored] private readonly Label textToken = null!;

    private void OnGetJWEToken()
    {
        if (CloudAccount.Exists) TokenManager.Instance.OnRefreshToken(() => textToken.Text = Utility.GetMasked(TokenManager.Token), static () => { }, static () => { }).Forget();
    }
}
