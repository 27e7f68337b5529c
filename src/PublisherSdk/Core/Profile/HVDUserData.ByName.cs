using System.Globalization;
using System.Reflection;

namespace Gridhold.PublisherSdk;

/// <summary>Its fields by their names, for the strategy's conditions, for gift codes and for developers.</summary>
public sealed partial class HVDUserData
{
    private static readonly Dictionary<string, FieldInfo?> fields = [];

    /// <summary>The field with this name, or none.</summary>
    public static FieldInfo? FindProfileField(string name)
    {
        if (!fields.TryGetValue(name, out FieldInfo? field))
        {
            fields[name] = field = typeof(HVDUserData).GetField(name, BindingFlags.Instance | BindingFlags.Public);
        }
        return field;
    }

    /// <summary>Sets a field from a text. Returns what it then holds, or none when there is no such field or the text doesn't fit.</summary>
    public string? AmendUserData(string name, string? value)
    {
        if (FindProfileField(name) is not { } field) return null;
        CultureInfo culture = CultureInfo.InvariantCulture;
        object? converted = Type.GetTypeCode(field.FieldType) switch
        {
            TypeCode.String => value ?? SdkTexts.None,
            TypeCode.Int32 when int.TryParse(value, culture, out int number) => number,
            TypeCode.Int64 when long.TryParse(value, culture, out long number) => number,
            TypeCode.Single when float.TryParse(value, culture, out float number) && float.IsFinite(number) => number,
            TypeCode.Double when double.TryParse(value, culture, out double number) && double.IsFinite(number) => number,
            _ => null,
        };
        if (converted is null) return null;
        field.SetValue(this, converted);
        return Convert.ToString(converted, culture);
    }
}
