using System.Globalization;
using Newtonsoft.Json;

namespace Gridhold.Engine;

/// <summary>Small settings of this device, by key. Changes reach the disk at the end of the frame without being asked to.</summary>
public static class Prefs
{
    private const string Path = "prefs.json";

    private static Storage? storage;
    private static SortedDictionary<string, string> values = [];
    private static bool isChanged;

    /// <summary>Writes texts by their paths. A game that has files of its own to write with the settings puts itself here.</summary>
    public static Func<Storage, Dictionary<string, string>, Task> Writer { get; set; } = static (storage, texts) => storage.WriteLater(texts);

    public static bool Has(string key) => Values.ContainsKey(key);

    public static int GetInt(string key, int fallback = 0) =>
        int.TryParse(GetString(key), CultureInfo.InvariantCulture, out int value) ? value : fallback;

    public static void SetInt(string key, int value) => SetString(key, value.ToString(CultureInfo.InvariantCulture));

    public static float GetFloat(string key, float fallback = 0f) =>
        float.TryParse(GetString(key), CultureInfo.InvariantCulture, out float value) ? value : fallback;

    public static void SetFloat(string key, float value) => SetString(key, value.ToString("R", CultureInfo.InvariantCulture));

    public static string GetString(string key, string fallback = "") => Values.GetValueOrDefault(key) ?? fallback;

    /// <summary>Sets a text. An empty key is ignored.</summary>
    public static void SetString(string key, string value)
    {
        if (key.Length == 0 || Values.GetValueOrDefault(key) == value) return;
        Values[key] = value;
        isChanged = true;
    }

    public static void Delete(string key) => isChanged |= Values.Remove(key);

    /// <summary>Starts writing what changed.</summary>
    public static void Save()
    {
        if (!isChanged || storage is null) return;
        isChanged = false;
        Writer(storage, new() { [Path] = JsonConvert.SerializeObject(values, Formatting.Indented) }).Forget();
    }

    private static SortedDictionary<string, string> Values
    {
        get
        {
            if (storage == Storage.Current) return values;
            Save();
            storage = Storage.Current;
            isChanged = false;
            return values = new SortedDictionary<string, string>(
                storage.Load(Path, JsonConvert.DeserializeObject<Dictionary<string, string>>) ?? [], StringComparer.Ordinal);
        }
    }
}
