using Newtonsoft.Json;

namespace Gridhold.PublisherSdk;

/// <summary>Reads what comes from outside as JSON.</summary>
internal static class NativeJson
{
    /// <summary>What is null counts as left out.</summary>
    private static readonly JsonSerializerSettings format = new() { NullValueHandling = NullValueHandling.Ignore };

    /// <summary>The record, or none when the text isn't one. The text itself is never logged: it may hold a token.</summary>
    public static T? Read<T>(string text) where T : class
    {
        try
        {
            return JsonConvert.DeserializeObject<T>(text, format);
        }
        catch (JsonException)
        {
            HVLog.Log_Warning("An answer can't be read as ", typeof(T).Name);
            return null;
        }
    }
}
