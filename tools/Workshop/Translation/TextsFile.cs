namespace Gridhold.Workshop;

/// <summary>Puts texts into a file of content/texts and leaves every other line as it is.</summary>
public static class TextsFile
{
    private static readonly List<string> order = [.. Localizer.Languages];

    /// <param name="texts">By language. One that is there already stays, unless <paramref name="overwrite"/> is set.</param>
    /// <returns>Whether the file has changed.</returns>
    public static bool Put(string path, string key, IReadOnlyDictionary<string, string> texts, bool overwrite)
    {
        // The file is read again at the last moment: someone may have written in it while the service was thinking.
        string before = File.ReadAllText(path);
        List<string> lines = [.. before.Split('\n')];
        int head = lines.IndexOf($"[{key}]");
        if (head < 0) return false;
        foreach ((string language, string text) in texts.OrderBy(static text => order.IndexOf(text.Key)))
        {
            string line = $"{language} {text.Replace("\n", "\\n", StringComparison.Ordinal)}";
            int at = head + 1;
            int place = at;
            for (; at < lines.Count && !lines[at].StartsWith('['); at++)
            {
                string code = lines[at].Split(' ')[0];
                if (code == language) break;
                if (code == "with" || (order.Contains(code) && order.IndexOf(code) < order.IndexOf(language))) place = at + 1;
            }
            if (at == lines.Count || lines[at].StartsWith('[')) lines.Insert(place, line);
            else if (overwrite) lines[at] = line;
        }
        string after = string.Join('\n', lines);
        if (after == before) return false;
        string beside = path + ".new";
        using (var writer = new StreamWriter(File.Create(beside))) writer.Write(after);
        File.Move(beside, path, overwrite: true);
        return true;
    }
}
