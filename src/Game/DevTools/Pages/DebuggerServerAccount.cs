using Newtonsoft.Json;

namespace Gridhold;

/// <summary>Registers the player once more, or looks at another account.</summary>
public sealed class DebuggerServerAccount : Component
{
    private void OnRegisterNewAccount()
    {
        if (CloudAccount.Exists) CloudAccount.Instance.OnRegisterNewAccount(static _ => { }, static () => { }, static () => { }).Forget();
    }

    private void OnFetchAccount()
    {
        string body = JsonConvert.SerializeObject(new
        {
            action = "Fetch",
            platform = "Global",
            openID = "",
            udid = GameConfig.main.debugAccount,
            characterDict = new Dictionary<int, UserCharacter>(),
        });
        CloudFunction.PostCloudFunctionAsync(
            CloudFunctionAPI.GetFunctionUrl(CloudFunctionNames.F_ACCOUNT),
            body,
            static content => Log.Info($"=== DebuggerAccount: sucessfully fetch a user. result: {content}==="),
            null,
            null,
            null,
            needLoading: true).Forget();
    }
}
