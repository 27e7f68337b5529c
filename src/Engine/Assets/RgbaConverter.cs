using Newtonsoft.Json;

namespace Gridhold.Engine;

/// <summary>Colours in data assets are written as "#RRGGBB" or "#RRGGBBAA".</summary>
internal sealed class RgbaConverter : JsonConverter<Rgba>
{
    public override Rgba ReadJson(JsonReader reader, Type objectType, Rgba existingValue, bool hasExistingValue, JsonSerializer serializer) =>
        Rgba.Parse((string)reader.Value!);

    public override void WriteJson(JsonWriter writer, Rgba value, JsonSerializer serializer) => throw new NotSupportedException();
}
