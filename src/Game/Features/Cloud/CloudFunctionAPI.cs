namespace Gridhold;

/// <summary>Where the cloud functions are.</summary>
public static class CloudFunctionAPI
{
    /// <summary>Where requests go as long as no address is set. The game answers them itself; no network knows this name.</summary>
    public const string Inside = "https://cloud.invalid/";

    private static readonly Dictionary<string, string> functionUrls = new()
    {
        [CloudFunctionNames.F_TOKEN] = "vardo_token",
        [CloudFunctionNames.F_GET_TIME] = "time",
        [CloudFunctionNames.F_VERSION] = "version",
        [CloudFunctionNames.F_ACCOUNT] = "account",
        [CloudFunctionNames.F_PROGRESS_SYNC] = "progress",
        [CloudFunctionNames.F_MAIL] = "mail",
    };

    /// <summary>The address that tells one service from another. At each of them a player has another account.</summary>
    public static string Service => ServiceAddress.Complete(GameConfig.main.cloudServiceUrl, Inside);

    public static string GetFunctionUrl(string functionName)
    {
        if (!functionUrls.TryGetValue(functionName, out string? path)) throw new ArgumentException($"Function {functionName} not found.");
        GameConfigAsset config = GameConfig.main;
        bool hasOwnHost = functionName == CloudFunctionNames.F_TOKEN && config.cloudTokenUrl.Length > 0;
        string address = hasOwnHost ? ServiceAddress.Complete(config.cloudTokenUrl, Inside) : Service;
        return $"{address}{path}?spm={Uri.EscapeDataString(config.cloudSpm.GetValueOrDefault(functionName, ""))}";
    }
}
