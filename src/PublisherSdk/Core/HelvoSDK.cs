namespace Gridhold.PublisherSdk;

/// <summary>
/// The publisher's services, as the game and the SDK's own parts reach them. There is one in the program; it stays when the
/// game starts anew.
/// </summary>
public sealed partial class HelvoSDK : Component
{
    /// <summary>The one that runs the SDK's waits, or none before it has been created.</summary>
    public static HelvoSDK? GetInstance() => State.Instance.Facade;

    /// <summary>The language code of the device.</summary>
    public static string UTGetLanguage() => Device.Language;

    /// <summary>The version of the live operations' document; empty without one.</summary>
    public static string OPStrategyVersion() => "";

    public static void OPOpenPrivacy() { }

    public static void OPOpenTerms() { }

    public static void AIHelpLanguage(string? language) { }

    /// <summary>Opens the help desk at an entry.</summary>
    public static void AIHelpOpenRPA(string processId) { }

    protected override void OnCreate() => State.Instance.Facade ??= this;
}
