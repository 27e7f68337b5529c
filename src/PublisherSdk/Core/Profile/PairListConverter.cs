/*
 * Turns dictionaries into an array of Pair records and back, so that writing and reading share one
 * shape.
 */
using Newtonsoft.Json;

namespace Gridhold.PublisherSdk;

/// <summary>Stores a dictionary as a list of pairs with "key" and "value". Of equal keys the first counts.</summary>
internal sealed class PairListConverter<TKey, TValue> : JsonConverter<Dictionary<TKey, TValue>> where TKey : notnull
{
    public override void WriteJson(JsonWriter writer, Dictionary<TKey, TValue>? pairs, JsonSerializer serializer) =>
        serializer.Serialize(writer, pairs?.Select(static pair => new Pair(pair.Key, pair.Value)).ToArray() ?? []);

    /// <summary>
    /// Builds a new dictionary and ignores the existing one; a JSON null gives an empty one.
    /// </summary>
    public override Dictionary<TKey, TValue> ReadJson(
        JsonReader reader, Type type, Dictionary<TKey, TValue>? existing, bool hasExisting, JsonSerializer serializer)
    {
        Dictionary<TKey, TValue> pairs = [];
        foreach (Pair pair in serializer.Deserialize<Pair[]>(reader) ?? [])
        {
            // Drops null and empty keys, while an int key of 0 stays.
            if (pair.key is not (null or "")) pairs.TryAdd(pair.key, pair.value);
        }
        return pairs;
    }

    private sealed record Pair(TKey? key, TValue value);
}
