using Newtonsoft.Json;

namespace Gridhold;

/// <summary>The key to the cloud functions: fetched at every start, and again when it has expired. Nobody else sees it.</summary>
public sealed class TokenManager : Singleton<TokenManager>
{
    private const string Key = "token";
    private const string Source = "token_source";

    internal static string Token => SecretPrefs.GetString(Key);

    /// <summary>Each request carries the last token, so one of another service has to go first.</summary>
    public void Init()
    {
        SecretPrefs.Open(GameConfig.main.tokenPassword, GameConfig.main.tokenSalt);
        string source = CloudFunctionAPI.GetFunctionUrl(CloudFunctionNames.F_TOKEN);
        if (Prefs.GetString(Source) != source) SecretPrefs.Delete(Key);
        Prefs.SetString(Source, source);
    }

    public Task OnRefreshToken(Action onSuccess, Action onFailure, Action onTimeout)
    {
        Log.Info("=== TokenManager:  requesting a new token ===");
        return CloudFunction.GetCloudFunctionAsync(
            CloudFunctionAPI.GetFunctionUrl(CloudFunctionNames.F_TOKEN),
            content =>
            {
                SecretPrefs.SetString(Key, Read(content));
                Log.Info("=== TokenManager: new token obtained ===");
                onSuccess();
            },
            () =>
            {
                Log.Info("=== TokenManager: fail to get new token ===");
                onFailure();
            },
            onTimeout);
    }

    public void OnTokenExpired()
    {
        Log.Info("=== TokenManager: token expired, requesting a new one ===");
        OnRefreshToken(static () => { }, static () => { }, static () => { }).Forget();
    }

    /// <summary>A token stands in a header, so it can't have blanks or line ends.</summary>
    private static string Read(string content)
    {
        string? token = JsonConvert.DeserializeObject<TokenArgs>(content)?.token;
        return !string.IsNullOrEmpty(token) && token.All(static letter => letter is > ' ' and < '\x7f')
            ? token
            : throw new InvalidDataException("The reply holds no token");
    }
}

public sealed class TokenArgs
{
    public string? token;
}
