using Newtonsoft.Json;

namespace Gridhold.PublisherSdk;

/// <summary>What games and the SDK want archived. A desktop keeps it among its settings; there is no cloud behind it.</summary>
internal sealed class DesktopArchive
{
    private const string KEY = "sdk_archive";

    private readonly Dictionary<string, string> entries = NativeJson.Read<Dictionary<string, string>>(Prefs.GetString(KEY)) ?? [];

    /// <summary>All of it: "key=value&amp;key=value", each part escaped.</summary>
    public string All => string.Join('&', entries.Select(static entry => $"{Uri.EscapeDataString(entry.Key)}={Uri.EscapeDataString(entry.Value)}"));

    public string Get(string key) => entries.GetValueOrDefault(key, SdkTexts.None);

    public void Set(string key, string value)
    {
        if (Get(key) == value) return;
        entries[key] = value;
        Prefs.SetString(KEY, JsonConvert.SerializeObject(entries));
    }
}
