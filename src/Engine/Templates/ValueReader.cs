/*
 * Turns the text of an attribute into a value of the wanted type. Read is the main way in and
 * decides by type: nullable types, assets, enums and lists have their own branches, and the rest
 * goes through a table of parsers. That table begins with the basic types and learns others from
 * their public static Parse method. Items calls Read for each element, so a list can hold whatever
 * Read understands.
 */
using System.Collections;
using System.Collections.Concurrent;
using System.Globalization;
using System.Reflection;

namespace Gridhold.Engine;

/// <summary>Reads the values that attributes can hold. A text that doesn't fit raises a <see cref="FormatException"/>.</summary>
internal static class ValueReader
{
    /// <summary>
    /// A null entry means the type was searched and has no usable Parse, so the search isn't
    /// repeated. If two threads miss the same type at once, both make an equivalent parser and
    /// either may stay.
    /// </summary>
    private static readonly ConcurrentDictionary<Type, Func<string, object>?> parsers = new()
    {
        [typeof(string)] = static text => text,
        [typeof(bool)] = static text => text switch
        {
            "true" or "1" => true,
            "false" or "0" => false,
            _ => throw new FormatException($"\"{text}\" is neither true nor false"),
        },
        [typeof(int)] = static text => int.Parse(text, NumberStyles.Integer, CultureInfo.InvariantCulture),
        [typeof(long)] = static text => long.Parse(text, NumberStyles.Integer, CultureInfo.InvariantCulture),
        [typeof(float)] = static text => Number(text),
        [typeof(double)] = static text => double.Parse(text, NumberStyles.Float, CultureInfo.InvariantCulture),
        [typeof(Vector2)] = static text => Vector(text),
        [typeof(Rgba)] = static text => Styles.Color(text),
    };

    /// <summary>
    /// The style allows no thousands separators, so "1,2" fails here instead of becoming 12; Vector
    /// relies on the comma being free to part two numbers.
    /// </summary>
    public static float Number(string text) => float.Parse(text, NumberStyles.Float, CultureInfo.InvariantCulture);

    /// <summary>"1,2", or "1" for both.</summary>
    public static Vector2 Vector(string text)
    {
        string[] parts = text.Split(',');
        return parts.Length switch
        {
            1 => new Vector2(Number(parts[0])),
            2 => new Vector2(Number(parts[0]), Number(parts[1])),
            _ => throw new FormatException($"\"{text}\" is no pair of numbers"),
        };
    }

    public static object? Read(Type type, string text)
    {
        // Empty text means null only for nullable value types. A string? is plain string at run
        // time and keeps its empty text.
        if (Nullable.GetUnderlyingType(type) is { } inner) return text.Length == 0 ? null : Read(inner, text);
        if (type == typeof(Sprite)) return Asset<Sprite>(text);
        if (type == typeof(AudioClip)) return Asset<AudioClip>(text);
        if (type == typeof(Template)) return Asset<Template>(text);
        if (type.IsEnum) return Choice(type, text);
        if (type.IsArray) return Items(type.GetElementType()!, text);
        // An array already is an IReadOnlyList, so only List needs the copying below.
        if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(IReadOnlyList<>)) return Items(type.GetGenericArguments()[0], text);
        if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>))
        {
            var list = (IList)Activator.CreateInstance(type)!;
            foreach (object? item in Items(type.GetGenericArguments()[0], text)) list.Add(item);
            return list;
        }
        if (!parsers.TryGetValue(type, out Func<string, object>? parser)) parsers[type] = parser = OwnParser(type);
        return parser is null ? throw new FormatException($"Templates can't write a {type.Name}") : parser(text);
    }

    private static T? Asset<T>(string address) where T : class
    {
        // An empty address is a deliberate "none"; an address that leads to nothing is an error.
        if (address.Length == 0) return null;
        return Assets.Get<T>(address) ?? throw new FormatException($"There is no {typeof(T).Name.ToLowerInvariant()} {address}");
    }

    private static object Choice(Type type, string text)
    {
        // Hyphens go and spaces become the commas that Enum.TryParse expects between flags:
        // "top-left" matches TopLeft, and "bold italic" is read as Bold and Italic together.
        string name = text.Replace("-", "", StringComparison.Ordinal).Replace(' ', ',');
        return Enum.TryParse(type, name, true, out object? value) ? value
            : throw new FormatException($"\"{text}\" is none of {string.Join(", ", Enum.GetNames(type))}");
    }

    /// <summary>Items stand apart by spaces, or by ";" where they have spaces themselves.</summary>
    private static Array Items(Type type, string text)
    {
        // "1,2 3,4" gives two vectors, "a b; c" the texts "a b" and "c". Since empty parts are
        // dropped, "a b;" is a single item with a space, and empty text gives an empty array.
        char gap = text.Contains(';', StringComparison.Ordinal) ? ';' : ' ';
        string[] parts = text.Split(gap, StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
        var items = Array.CreateInstance(type, parts.Length);
        for (int i = 0; i < parts.Length; i++) items.SetValue(Read(type, parts[i]), i);
        return items;
    }

    private static Func<string, object>? OwnParser(Type type)
    {
        MethodInfo? parse = type.GetMethod("Parse", BindingFlags.Public | BindingFlags.Static, [typeof(string)]);
        if (parse is null || !type.IsAssignableFrom(parse.ReturnType)) return null;
        return text =>
        {
            try
            {
                return parse.Invoke(null, [text])!;
            }
            catch (TargetInvocationException exception) when (exception.InnerException is FormatException inner)
            {
                throw new FormatException(inner.Message, inner);
            }
        };
    }
}
