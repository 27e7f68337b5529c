/*
 * Loads the texts of the system's language and sorts them by key into three tables, which
 * LocalizationUtility reads. Init sets the language, reads the files and then gives TemplateTexts
 * its lookups; until it has run, the tables are empty.
 */
namespace Gridhold;

/// <summary>All texts of the player's language: what pages say, what stories tell, and names that fill other texts.</summary>
public sealed class AllLocalization
{
    private const string MappingMark = "mapping/";
    private const string PlotMark = "plot/";

    public Dictionary<string, LocalizationArgs> dictLocalizationDataUI = [];
    public Dictionary<string, LocalizationArgs> dictLocalizationDataPlot = [];
    public Dictionary<string, LocalizationArgs> dictLocalizationDataMapping = [];

    public void Init()
    {
        string language = Utility.GetSystemLanguageCode();
        Localizer.Language = language;
        foreach (string path in Content.Paths("texts"))
        {
            foreach (LocalizationFile.Entry entry in LocalizationFile.Read(path, language))
            {
                // A text that lacks this language is kept with empty content, so its key is still
                // found and the lookup can warn about it.
                var args = new LocalizationArgs
                {
                    key = entry.Key,
                    content = entry.Texts.GetValueOrDefault(language, ""),
                    mappingList = entry.Mappings.Count > 0 ? entry.Mappings : null,
                };
                // The first entry of a key wins; a later one is logged and dropped.
                if (!TableOf(entry.Key).TryAdd(entry.Key, args)) Log.Error($"{entry.File}({entry.Line}): {entry.Key} is there twice");
            }
        }
        TemplateTexts.Get = LocalizationUtility.GetLocalization;
        TemplateTexts.Exists = key => TableOf(key).ContainsKey(key);
    }

    /// <summary>
    /// The mapping mark counts anywhere in the key and is tested first, so "plot/mapping/x" is a
    /// mapping while "plot/x" is a plot text.
    /// </summary>
    private Dictionary<string, LocalizationArgs> TableOf(string key) =>
        key.Contains(MappingMark, StringComparison.Ordinal) ? dictLocalizationDataMapping
        : key.StartsWith(PlotMark, StringComparison.Ordinal) ? dictLocalizationDataPlot : dictLocalizationDataUI;
}
