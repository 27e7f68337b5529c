/*
 * Turns a level into a JSON tree and walks it recursively, spreading the root and nested lists
 * over several lines while a value without deeper nesting stays on one.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Gridhold.Workshop;

/// <summary>Writes a level with one line for each list, so that a changed map makes a readable difference.</summary>
public static class MapWriter
{
    public static void Write(LevelRawData level, TextWriter writer)
    {
        // Disposing the JSON writer also closes the caller's writer, so nothing can be written to
        // it afterwards.
        using var json = new JsonTextWriter(writer) { Formatting = Formatting.Indented };
        Write(JObject.FromObject(level), json);
        json.WriteWhitespace("\n");
    }

    private static void Write(JToken token, JsonTextWriter json)
    {
        // Looks two levels down because an object's children are properties, with their lists
        // below them. [1,2] is flat; [[1,2],[3,4]] isn't, but each of its items is. The root has
        // no parent and is spread out even when flat.
        bool isFlat = !token.Any(child => child is JObject or JArray || child.Any(value => value is JObject or JArray));
        if (token is not JContainer || (isFlat && token.Parent is not null))
        {
            json.WriteRawValue(token.ToString(Formatting.None).Replace("\",\"", "\", \"", StringComparison.Ordinal));
        }
        else if (token is JArray array)
        {
            json.WriteStartArray();
            foreach (JToken item in array) Write(item, json);
            json.WriteEndArray();
        }
        else
        {
            json.WriteStartObject();
            foreach (JProperty property in ((JObject)token).Properties())
            {
                json.WritePropertyName(property.Name);
                Write(property.Value, json);
            }
            json.WriteEndObject();
        }
    }
}
