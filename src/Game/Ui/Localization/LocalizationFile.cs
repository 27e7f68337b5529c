namespace Gridhold;

/// <summary>
/// Reads a file of content/texts: a key between brackets, then a line for each language, its code first. Its page of
/// rules is content/texts/README.md.
/// </summary>
public static class LocalizationFile
{
    /// <summary>One text with all its languages, and the line of its key.</summary>
    public sealed record Entry(string Key, Dictionary<string, string> Texts, List<string> Mappings, string File, int Line);

    /// <param name="only">The language that is wanted; the others are passed over.</param>
    public static List<Entry> Read(string path, string? only = null)
    {
        var entries = new List<Entry>();
        string file = Content.Display(path);
        int number = 0;
        foreach (string line in File.ReadLines(path))
        {
            number++;
            if (line.Length == 0 || line[0] == '#') continue;
            if (line[0] == '[' && line[^1] == ']')
            {
                entries.Add(new Entry(line[1..^1], [], [], file, number));
                continue;
            }
            int blank = line.IndexOf(' ', StringComparison.Ordinal);
            if (blank < 0 || entries.Count == 0)
            {
                Log.Error($"{file}({number}): this line is neither a key in brackets nor a language with its text");
                continue;
            }
            if (only is not null && !line.AsSpan(0, blank).SequenceEqual(only) && !line.StartsWith("with ", StringComparison.Ordinal)) continue;
            (string code, string text) = (line[..blank], line[(blank + 1)..].Replace("\\n", "\n", StringComparison.Ordinal));
            if (code == "with") entries[^1].Mappings.Add(text);
            else if (!Localizer.Languages.Contains(code)) Log.Error($"{file}({number}): {code} is no language of the game");
            else if (!entries[^1].Texts.TryAdd(code, text)) Log.Error($"{file}({number}): {entries[^1].Key} has two texts for {code}");
        }
        return entries;
    }
}
