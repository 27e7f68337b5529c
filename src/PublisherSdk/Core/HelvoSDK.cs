namespace Gridhold.PublisherSdk;

/// <summary>The publisher's services. Without the native part they answer, and show nothing.</summary>
public static partial class HelvoSDK
{
    /// <summary>The language code of the device.</summary>
    public static string UTGetLanguage() => Device.Language;

    /// <summary>The version of the live operations' document; empty without one.</summary>
    public static string OPStrategyVersion() => "";

    public static void OPOpenPrivacy() { }

    public static void OPOpenTerms() { }

    public static void AIHelpLanguage(string? language) { }

    /// <summary>Opens the help desk at an entry.</summary>
    public static void AIHelpOpenRPA(string processId) { }
}
