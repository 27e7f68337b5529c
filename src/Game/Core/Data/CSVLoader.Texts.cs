/*
 * Builds the dictionary of texts for the system's language. LoadLocalization gets the table's
 * lines from LoadTextAssetLinesAsync and has ParseCSVLine cut each one into cells. Blank lines,
 * lines with fewer than two cells and repeated keys are left out, so the first text of a key wins.
 */
namespace Gridhold;

/// <summary>Texts from a table of two columns, a key and its content.</summary>
public sealed partial class CSVLoader
{
    public async Task<Dictionary<string, LocalizationArgs>> LoadLocalization(string targetCSV)
    {
        var texts = new Dictionary<string, LocalizationArgs>();
        // A table that can't be loaded counts as one without lines, so the caller gets an empty
        // dictionary, not null.
        string[] lines = await LoadTextAssetLinesAsync($"localization_{Utility.GetSystemLanguageCode()}_{targetCSV}") ?? [];
        for (int line = 1; line < lines.Length; line++)
        {
            if (string.IsNullOrWhiteSpace(lines[line])) continue;
            if (ParseCSVLine(lines[line]) is not [var first, var second, ..])
            {
                Log.Error($"Invalid CSV format at line {line}: {lines[line]}");
                continue;
            }
            var text = new LocalizationArgs { key = first.Trim(), content = second.Trim() };
            if (!texts.TryAdd(text.key, text)) Log.Error($"Duplicate key found: {text.key}");
        }
        Log.Info($"=== CSVLoader: ui localization {texts.Count} items loaded ===");
        return texts;
    }

    /// <summary>The cells of a line. Between double quotes a comma is part of the text.</summary>
    public static string[] ParseCSVLine(string line)
    {
        var cells = new List<string>();
        int start = 0;
        bool isQuoted = false;
        // Goes one step past the end to close the last cell: "a,b" is cut at 1 and at 3.
        for (int i = 0; i <= line.Length; i++)
        {
            if (i < line.Length && line[i] == '"') isQuoted = !isQuoted;
            if (i < line.Length && (line[i] != ',' || isQuoted)) continue;
            cells.Add(line[start..i].Trim('"'));
            start = i + 1;
        }
        return [.. cells];
    }
}
