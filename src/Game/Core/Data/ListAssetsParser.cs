using Newtonsoft.Json;

namespace Gridhold;

/// <summary>
/// Cells of tables that hold more than one value. Rows are split at every comma, so lists join their items with "&amp;"
/// and "^" stands for a comma inside a cell.
/// </summary>
public static class ListAssetsParser
{
    public const char SPLIT_CHAR = '&';
    public const char PARAM_CHAR = '^';

    private static readonly JsonSerializerSettings settings = new() { TypeNameHandling = TypeNameHandling.None, ContractResolver = PlainContracts.Instance };

    public delegate T Decoder<out T>(string str);

    public delegate string Encoder<in T>(T go);

    public static List<string> ParseListedString(string? str) => string.IsNullOrEmpty(str) ? [] : [.. str.Split(SPLIT_CHAR)];

    public static List<T> ParseListedString<T>(string? str, Decoder<T> decoder) =>
        ParseListedString(str).ConvertAll(item => decoder(item));

    /// <summary>Reads a JSON cell, also as a spreadsheet quotes it.</summary>
    public static T DeserializeObject<T>(string jsonStr) => JsonConvert.DeserializeObject<T>(
        jsonStr.Trim('"').Replace("\"\"", "\"", StringComparison.Ordinal).Replace(PARAM_CHAR, ','), settings)!;

    public static string SerializeObject<T>(T go) => JsonConvert.SerializeObject(go, settings).Replace(',', PARAM_CHAR);

    public static string IEnumerableToListedString<T>(IEnumerable<T> elements, Encoder<T> processor) =>
        string.Join(SPLIT_CHAR, elements.Select(element => processor(element)));
}
