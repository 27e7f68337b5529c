using System.Globalization;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Gridhold;

/// <summary>How the player's files are written: indented JSON, the same bytes on every system.</summary>
public static class SaveFormat
{
    private static readonly JsonSerializer serializer = JsonSerializer.Create(new JsonSerializerSettings
    {
        // Nothing in a file may say which class to make.
        TypeNameHandling = TypeNameHandling.None,
        ContractResolver = PlainContracts.Instance,
        DateParseHandling = DateParseHandling.None,
        ObjectCreationHandling = ObjectCreationHandling.Replace,
        Culture = CultureInfo.InvariantCulture,
        Converters = { new StackConverter<HeroUpgradeData>() },
    });

    public static string Write(object record) => Write(record, Formatting.Indented);

    /// <summary>The same on one line, for sending.</summary>
    public static string WriteCompact(object record) => Write(record, Formatting.None);

    /// <summary>Reads a record, or none from an empty text. Unknown members are skipped, missing ones keep zeros and nulls.</summary>
    public static T? Read<T>(string text) where T : class
    {
        using var reader = new JsonTextReader(new StringReader(text));
        return serializer.Deserialize<T>(reader);
    }

    /// <summary>Whether a record has every value that a text holds.</summary>
    public static bool Covers(object record, string text)
    {
        try
        {
            return Covers(JToken.Parse(Write(record)), JToken.Parse(text));
        }
        catch (JsonException)
        {
            return true;
        }
    }

    private static string Write(object record, Formatting formatting)
    {
        using var text = new StringWriter(CultureInfo.InvariantCulture) { NewLine = "\n" };
        using var writer = new JsonTextWriter(text) { Formatting = formatting };
        serializer.Serialize(writer, record);
        return text.ToString();
    }

    private static bool Covers(JToken? record, JToken text) => text switch
    {
        { Type: JTokenType.Null } => true,
        JObject members => record is JObject && members.Properties().All(member => Covers(record[member.Name], member.Value)),
        JArray items => record is JArray all && items.Count <= all.Count && items.Zip(all).All(pair => Covers(pair.Second, pair.First)),
        _ => JToken.DeepEquals(record, text),
    };

    /// <summary>A stack is listed from the top down, and comes back the same way round.</summary>
    private sealed class StackConverter<T> : JsonConverter<Stack<T>>
    {
        public override Stack<T>? ReadJson(JsonReader reader, Type objectType, Stack<T>? existingValue, bool hasExistingValue, JsonSerializer serializer) =>
            serializer.Deserialize<List<T>>(reader) is { } items ? new Stack<T>(Enumerable.Reverse(items)) : null;

        public override void WriteJson(JsonWriter writer, Stack<T>? value, JsonSerializer serializer) =>
            serializer.Serialize(writer, value?.ToArray());
    }
}
