/*
 * Reads the text files in all their languages and reports what doesn't fit through the fault
 * callback. It goes on after a fault, so one run lists them all.
 */
using System.Text.RegularExpressions;

namespace Gridhold;

/// <summary>Every text exists in all languages, with the same placeholders in each.</summary>
internal sealed partial class TextCheck : ContentCheck
{
    public override void Run(Action<string> fault)
    {
        List<LocalizationFile.Entry> entries = [.. Content.Paths("texts").SelectMany(static path => LocalizationFile.Read(path))];
        // Gathered from all files before the check starts, because a text may name a mapping from
        // another file or from further down.
        HashSet<string> keys = [.. entries.Select(entry => entry.Key)];
        foreach (LocalizationFile.Entry entry in entries)
        {
            string place = $"{entry.File}({entry.Line}): {entry.Key}";
            string[] missing = [.. Localizer.Languages.Where(language => !entry.Texts.ContainsKey(language))];
            if (missing.Length > 0) fault($"{place} lacks {string.Join(' ', missing)}");
            // English is the yardstick. If it is missing, nothing is expected, and every other
            // language that has placeholders is reported as well.
            string wanted = Placeholders(entry.Texts.GetValueOrDefault("en", ""));
            foreach ((string language, string text) in entry.Texts)
            {
                if (Placeholders(text) != wanted) fault($"{place} has other placeholders in {language} than in en");
            }
            foreach (string mapping in entry.Mappings.Where(mapping => !keys.Contains(mapping))) fault($"{place} names {mapping}, which doesn't exist");
        }
    }

    /// <summary>
    /// Order and repetition don't count, since languages place words differently: "{1} of {0}, {1}"
    /// becomes "{0} {1}".
    /// </summary>
    private static string Placeholders(string text) =>
        string.Join(' ', Placeholder().Matches(text).Select(match => match.Value).Distinct().Order(StringComparer.Ordinal));

    [GeneratedRegex(@"\{\d+\}")]
    private static partial Regex Placeholder();
}
