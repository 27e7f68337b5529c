using SDL;
using static SDL.SDL3;

namespace Gridhold.Engine;

/// <summary>What the machine tells about itself, and small services of it.</summary>
public static class Device
{
    public static string AppVersion { get; set; } = "1.0.0";

    /// <summary>"windows", "macos" or "linux".</summary>
    public static string Platform { get; set; } =
        OperatingSystem.IsWindows() ? "windows" : OperatingSystem.IsMacOS() ? "macos" : "linux";

    /// <summary>The system's language as a tag such as "en", "pt-BR" or "zh-TW".</summary>
    public static string Language { get; set; } = "en";

    /// <summary>Two capital letters, such as "DE".</summary>
    public static string Region { get; set; } = "US";

    /// <summary>The store that installed the game.</summary>
    public static string Installer { get; set; } = "Unknown";

    /// <summary>Who shows a web address. Without a window nobody does.</summary>
    public static Action<string> Browser { get; set; } = static _ => { };

    public static void CopyText(string text) => Clipboard.Text = text;

    /// <summary>Opens a web address in the browser. Any other kind could start a program, so it is refused.</summary>
    public static void OpenLink(string address)
    {
        bool isWeb = Uri.TryCreate(address, UriKind.Absolute, out Uri? uri) && (uri.Scheme == Uri.UriSchemeHttps || uri.Scheme == Uri.UriSchemeHttp);
        if (isWeb) Browser(uri!.AbsoluteUri);
        else Log.Warning($"{address} is no web address and isn't opened");
    }

    /// <summary>Begins a mail in the player's own program.</summary>
    public static void OpenMail(string address, string subject, string text) =>
        Browser($"mailto:{Uri.EscapeDataString(address)}?subject={Uri.EscapeDataString(subject)}&body={Uri.EscapeDataString(text)}");

    /// <summary>Whether the hand can feel something; a desktop has nothing to shake.</summary>
    public static bool CanVibrate { get; set; }

    /// <summary>Shakes a device that can.</summary>
    public static void Vibrate(float seconds = 0.05f) { }

    /// <summary>Asks the system for what the game wants to know of it. A window does so by itself.</summary>
    public static unsafe void Connect()
    {
        Browser = static address => SDL_OpenURL(address);
        using SDLPointerArray<SDL_Locale>? locales = SDL_GetPreferredLocales();
        if (locales is not { Count: > 0 }) return;
        string language = PtrToText(locales[0].language), region = PtrToText(locales[0].country);
        if (language.Length == 0) return;
        Language = region.Length == 0 ? language : $"{language}-{region}";
        if (region.Length == 2) Region = region.ToUpperInvariant();
    }

    private static unsafe string PtrToText(byte* text) => System.Runtime.InteropServices.Marshal.PtrToStringUTF8((nint)text) ?? "";
}
