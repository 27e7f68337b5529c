/*
 * Turns a JSON string into one of four value types by handing it to ValueReader. DataAssets.Read
 * adds this converter to its settings, and exceptions thrown here reach its error handler, which
 * logs them and leaves the field out.
 */
using Newtonsoft.Json;

namespace Gridhold.Engine;

/// <summary>Lets data assets write pairs, colours and curves as templates do: "1,2", "#RRGGBB", "0:0 1:1".</summary>
internal sealed class ValueConverter : JsonConverter
{
    public override bool CanWrite => false;

    public override bool CanConvert(Type type)
    {
        // Unwraps nullable types, so that Rgba? is converted just as Rgba is.
        type = Nullable.GetUnderlyingType(type) ?? type;
        return type == typeof(Vector2) || type == typeof(Rgba) || type == typeof(Curve) || type == typeof(ColorGradient);
    }

    public override object? ReadJson(JsonReader reader, Type type, object? existing, JsonSerializer serializer)
    {
        if (reader.TokenType == JsonToken.Null) return null;
        if (reader.Value is not string text) throw new JsonSerializationException($"A {type.Name} is written as text");
        try
        {
            return ValueReader.Read(type, text);
        }
        catch (FormatException exception)
        {
            (int line, int column) = reader is IJsonLineInfo place ? (place.LineNumber, place.LinePosition) : (0, 0);
            throw new JsonSerializationException(exception.Message, reader.Path, line, column, exception);
        }
    }

    public override void WriteJson(JsonWriter writer, object? value, JsonSerializer serializer) => throw new NotSupportedException();
}
