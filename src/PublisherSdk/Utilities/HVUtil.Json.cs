using System.Collections;
using System.Globalization;
using System.Text;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Gridhold.PublisherSdk;

/// <summary>The objects that go to the native side. All their values are texts.</summary>
public static partial class HVUtil
{
    /// <summary>Writes a table as a JSON object. A value that is a JSON object itself stays one.</summary>
    public static string GetJsonByHashtable(IDictionary table)
    {
        var json = new StringBuilder("{");
        foreach (DictionaryEntry entry in table)
        {
            if (json.Length > 1) json.Append(',');
            json.Append(Quote(Text(entry.Key))).Append(':').Append(entry.Value switch
            {
                null => "null",
                IDictionary inner => GetJsonByHashtable(inner),
                var value when IsJsonObject(Text(value)) => Text(value),
                var value => Quote(Text(value)),
            });
        }
        return json.Append('}').ToString();
    }

    /// <summary>Under this and the next name games of other versions ask for the same.</summary>
    public static string GetJsonByHashtable_2(IDictionary table) => GetJsonByHashtable(table);

    public static string GetJsonByHashtable_3(IDictionary table) => GetJsonByHashtable(table);

    /// <summary>Writes pairs as a JSON object, in their order.</summary>
    public static string GetJsonByList(IEnumerable<KeyValuePair<string?, string?>>? list) =>
        list is null ? "" : $"{{{string.Join(',', list.Select(static pair => $"{Quote(pair.Key ?? "")}:{Quote(pair.Value ?? "")}"))}}}";

    /// <summary>Writes what <see cref="ParseDic"/> reads.</summary>
    public static string GetJsonByDic(IReadOnlyDictionary<string, string>? groups) =>
        groups is null ? "" : string.Concat(groups.Select(static pair => $"{{{pair.Key}{StrategyTexts.PairSeparator}{pair.Value}}},"));

    private static string Text(object value) => Convert.ToString(value, CultureInfo.InvariantCulture) ?? "";

    private static string Quote(string text) => JsonConvert.ToString(text);

    // Only what is an object through and through may go in as it is: names and links come from outside.
    private static bool IsJsonObject(string text)
    {
        if (text.Length < 2 || text[0] != '{' || text[^1] != '}') return false;
        try
        {
            JObject.Parse(text);
            return true;
        }
        catch (JsonException)
        {
            return false;
        }
    }
}
