using Newtonsoft.Json;

namespace Gridhold.Workshop;

/// <summary>Where the translation service is, and the key to it. Both belong to the machine and never to the game.</summary>
public sealed record TranslationAccount(string Address, string Key)
{
    public const string AddressVariable = "GRIDHOLD_TRANSLATION_URL";
    public const string KeyVariable = "GRIDHOLD_TRANSLATION_KEY";

    /// <summary>Holds "Address" and "Key", for those who don't want them in their environment.</summary>
    public static string SettingsFile { get; } = Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.ApplicationData), "Gridhold", "translation.json");

    /// <summary>The account, or none and what is wrong with it. The key itself is never told.</summary>
    public static (TranslationAccount? Account, string Fault) Find(string settingsFile)
    {
        TranslationAccount? kept = null;
        try
        {
            if (File.Exists(settingsFile)) kept = JsonConvert.DeserializeObject<TranslationAccount>(File.ReadAllText(settingsFile));
        }
        catch (Exception exception) when (exception is JsonException or IOException or UnauthorizedAccessException)
        {
            return (null, $"{settingsFile} can't be read");
        }
        string address = Environment.GetEnvironmentVariable(AddressVariable) ?? kept?.Address ?? "";
        string key = Environment.GetEnvironmentVariable(KeyVariable) ?? kept?.Key ?? "";
        if (address.Length == 0 || key.Length == 0) return (null, $"Set {AddressVariable} and {KeyVariable}, or write \"Address\" and \"Key\" to {settingsFile}");
        if (!Uri.TryCreate(address, UriKind.Absolute, out Uri? uri) || (uri.Scheme != Uri.UriSchemeHttps && !(uri.Scheme == Uri.UriSchemeHttp && uri.IsLoopback)))
        {
            return (null, "The service's address must begin with https://, for the key goes there");
        }
        return key.All(static sign => sign is > ' ' and < '\x7F')
            ? (new TranslationAccount(address, key), "")
            : (null, "The key contains signs that no key has");
    }
}
