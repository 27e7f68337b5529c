using System.Globalization;
using Newtonsoft.Json;

namespace Gridhold;

/// <summary>What the service says about this version of the game.</summary>
public sealed class CheckVersionArgs
{
    public string? platform;
    public bool isUnknownUser;

    /// <summary>This version may not be played any more.</summary>
    public bool isUpdateNeeded;

    public string version = Device.AppVersion;
    public string latestVersion = "0.0.0";
    public string forcedVersion = "0.0.0";
}

/// <summary>Asks at each start whether this version may still be played, and whether there is a newer one.</summary>
public sealed class CloudVersion : Singleton<CloudVersion>
{
    public CheckVersionArgs checkVersionArgs { get; private set; } = new();

    public void Init() => checkVersionArgs = new();

    /// <summary>A version that may not be played any more is told so before <paramref name="onUpdateNeeded"/> runs.</summary>
    public Task OnCheckLatestVersion(Action onPass, Action onUpdateNeeded, Action onNetworkError, Action onTimeout) => Ask(
        new { action = "CheckVersion", platform = "android", checkVersionArgs.version, isDev = CloudFunction.IsDev },
        content =>
        {
            CheckVersionArgs reply = JsonConvert.DeserializeObject<CheckVersionArgs>(content) ?? throw new InvalidDataException("The reply is empty");
            (checkVersionArgs.isUpdateNeeded, checkVersionArgs.latestVersion, checkVersionArgs.forcedVersion) = (reply.isUpdateNeeded, reply.latestVersion ?? "", reply.forcedVersion ?? "");
            if (!reply.isUpdateNeeded)
            {
                onPass();
                return;
            }
            MessageManager.Instance.OnUpdate(MsgLocKey.MSG_LOC_UPDATE_VERSION_FORCED, checkVersionArgs.version, checkVersionArgs.forcedVersion);
            onUpdateNeeded();
        },
        () =>
        {
            onNetworkError();
            Log.Info("=== ConfigManager: no key found or network error ===");
        },
        onTimeout);

    /// <summary>Whether someone whom the service doesn't know may play this version.</summary>
    public Task OnHandleUnknownUserVersion(Action onPass, Action onBlock, Action onTimeout)
    {
        Log.Info("=== ConfigManager:  unkown user version check ===");
        return Ask(new { action = "CheckUnknownUser" }, content => (bool.TryParse(content, out bool mayPlay) && mayPlay ? onPass : onBlock)(), null, onTimeout);
    }

    /// <summary>The player may take a newer version, but needn't.</summary>
    public bool OnCheckLatestVersion() =>
        !checkVersionArgs.isUpdateNeeded && IsVersionLess(checkVersionArgs.version, checkVersionArgs.latestVersion);

    public void OnOpenMsgVersion() =>
        MessageManager.Instance.OnUpdate(MsgLocKey.MSG_LOC_UPDATE_VERSION_FORCED, checkVersionArgs.version, checkVersionArgs.latestVersion);

    /// <summary>Compares number by number. What is missing or no number counts as 0.</summary>
    public static bool IsVersionLess(string v1, string v2)
    {
        int[] a = Numbers(v1), b = Numbers(v2);
        for (int i = 0; i < Math.Max(a.Length, b.Length); i++)
        {
            int difference = a.ElementAtOrDefault(i) - b.ElementAtOrDefault(i);
            if (difference != 0) return difference < 0;
        }
        return false;
    }

    private static Task Ask(object request, Action<string> onSuccess, Action? onConflict, Action onTimeout) => CloudFunction.PostCloudFunctionAsync(
        CloudFunctionAPI.GetFunctionUrl(CloudFunctionNames.F_VERSION), JsonConvert.SerializeObject(request), onSuccess, onConflict, onTimeout, onTimeout, needLoading: true);

    private static int[] Numbers(string version) => Array.ConvertAll(
        version.Split('.'), static part => int.TryParse(part, NumberStyles.None, CultureInfo.InvariantCulture, out int number) ? number : 0);
}
