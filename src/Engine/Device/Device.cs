namespace Gridhold.Engine;

/// <summary>What the machine tells about itself, and small services of it. The host fills in what it knows.</summary>
public static class Device
{
    public static string AppVersion { get; set; } = "1.0.0";

    /// <summary>"windows", "macos" or "linux".</summary>
    public static string Platform { get; set; } =
        OperatingSystem.IsWindows() ? "windows" : OperatingSystem.IsMacOS() ? "macos" : "linux";

    /// <summary>The system's language as a tag such as "en", "pt" or "zh-Hant".</summary>
    public static string Language { get; set; } = "en";

    /// <summary>Two capital letters, such as "DE".</summary>
    public static string Region { get; set; } = "US";

    /// <summary>The store that installed the game.</summary>
    public static string Installer { get; set; } = "Unknown";

    public static void CopyText(string text) { }

    /// <summary>Opens a web address in the browser; any other kind of address is refused.</summary>
    public static void OpenLink(string address) { }

    /// <summary>Shakes a device that can.</summary>
    public static void Vibrate(float seconds = 0.05f) { }
}
