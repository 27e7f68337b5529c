using System.Globalization;
using System.Reflection;

namespace Gridhold;

/// <summary>
/// Reads tables: a line per row, cells between commas, and a first line that names the fields of the row's class. A cell
/// that doesn't fit is reported and leaves its field alone; a row without a key, or with one that is taken, is left out.
/// </summary>
public sealed partial class CSVLoader : Singleton<CSVLoader>
{
    /// <summary>Tables mean the same on every device, whatever its own way to write numbers.</summary>
    private static readonly CultureInfo culture = CultureInfo.InvariantCulture;

    private static readonly Dictionary<Type, Func<string, object>> TypeConversionMap = new()
    {
        [typeof(bool)] = static text => bool.Parse(text),
        [typeof(int)] = static text => int.Parse(text, culture),
        [typeof(float)] = static text => float.Parse(text, culture),
        [typeof(double)] = static text => double.Parse(text, culture),
        [typeof(string)] = static text => text,
    };

    public Task<Dictionary<TKey, T>> LoadCSV<TKey, T>(string csvFileName, Func<T, TKey> keySelector) where TKey : notnull where T : class, new() =>
        Load(csvFileName, keySelector);

    /// <summary>The same before there is a scene.</summary>
    public static async Task<Dictionary<TKey, T>> Load<TKey, T>(string csvFileName, Func<T, TKey> keySelector) where TKey : notnull where T : class, new()
    {
        var rows = new Dictionary<TKey, T>();
        if (await LoadTextAssetLinesAsync(csvFileName) is not { } lines)
        {
            Log.Error($"=== CSVLoader: Failed to load CSV data from {csvFileName} ===");
            return rows;
        }
        string file = Content.Find("tables", csvFileName) is { } path ? Content.Display(path) : csvFileName;
        var index = new List<ContentRow>(lines.Length);
        FieldInfo?[] columns = Array.ConvertAll(lines[0].Split(','), static column => FieldOf(typeof(T), column));
        for (int line = 1; line < lines.Length; line++)
        {
            if (string.IsNullOrWhiteSpace(lines[line])) continue;
            T row = ParseRow<T>(lines[line], columns, line + 1);
            TKey key = keySelector(row);
            if (key is null or "") Log.Error($"=== CSVLoader: {file}({line + 1}): the row has no key ===");
            else if (!rows.TryAdd(key, row))
            {
                Log.Error($"=== CSVLoader: csv文件有错误，有重复的Key，FileName: {csvFileName}. Duplicate key found: {key} at row {line + 1}.  ===");
            }
            else index.Add(new ContentRow(key.ToString()!, row, file, line + 1));
        }
        RowSets.Add(typeof(T), index);
        Log.Info($"=== CSVLoader: {rows.Count} csv item loaded from {csvFileName} ===");
        return rows;
    }

    public static Task<string[]?> LoadTextAssetLinesAsync(string csvFileName)
    {
        Log.Info($"Start loading CSV: {csvFileName}");
        LoadHandle<TextAsset> handle = Assets.LoadNow<TextAsset>(csvFileName);
        if (handle.Result is not { } asset)
        {
            Log.Error($"Failed to load CSV file: {csvFileName}");
            return Task.FromResult<string[]?>(null);
        }
        string[] lines = asset.Text.TrimStart('\uFEFF').Replace("\r", "", StringComparison.Ordinal).Split('\n');
        handle.Release();
        Log.Info($"Finished loading CSV: {csvFileName}");
        return Task.FromResult<string[]?>(lines);
    }

    /// <summary>The field that a column fills, if the row's class has it.</summary>
    internal static FieldInfo? FieldOf(Type row, string column) => Array.Find(
        row.GetFields(BindingFlags.Public | BindingFlags.Instance), field => field.Name.Equals(column, StringComparison.OrdinalIgnoreCase));

    private static T ParseRow<T>(string line, FieldInfo?[] columns, int number) where T : new()
    {
        var row = new T();
        string[] cells = line.Split(',');
        for (int i = 0; i < Math.Min(columns.Length, cells.Length); i++)
        {
            if (columns[i] is not { } field) continue;
            try
            {
                field.SetValue(row, ConvertCell(cells[i], field.FieldType));
            }
            catch (Exception exception)
            {
                Log.Error($"=== CSVLoader: Error parsing field '{field.Name}' in row {number}: {exception.Message} ===");
            }
        }
        return row;
    }

    private static object ConvertCell(string cell, Type type)
    {
        // Only the exact name of a member will do; numbers would hide a mistake.
        if (type.IsEnum) return Enum.IsDefined(type, cell) ? Enum.Parse(type, cell) : throw new FormatException($"\"{cell}\" is no {type.Name}");
        return TypeConversionMap.TryGetValue(type, out Func<string, object>? convert) ? convert(cell) : Convert.ChangeType(cell, type, culture);
    }
}
