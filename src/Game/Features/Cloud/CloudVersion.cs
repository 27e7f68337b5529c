using System.Globalization;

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

/// <summary>Whether there is a newer version.</summary>
public sealed class CloudVersion : Singleton<CloudVersion>
{
    public CheckVersionArgs checkVersionArgs { get; private set; } = new();

    public void Init() => checkVersionArgs = new();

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

    private static int[] Numbers(string version) => Array.ConvertAll(
        version.Split('.'), static part => int.TryParse(part, NumberStyles.None, CultureInfo.InvariantCulture, out int number) ? number : 0);
}
