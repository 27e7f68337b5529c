using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;

namespace Gridhold.Tests;

public sealed partial class LocalizationTests : GameTest
{
    private static void Learn(string key, string text, params string[] mappings)
    {
        AllLocalization all = GameData.allLocalization;
        var args = new LocalizationArgs { key = key, content = text, mappingList = mappings.Length > 0 ? [.. mappings] : null };
        (key.Contains("mapping/") ? all.dictLocalizationDataMapping : all.dictLocalizationDataUI)[key] = args;
    }

    [Fact]
    public void Names_fill_the_first_placeholders_and_values_the_rest()
    {
        GameData.allLocalization = new();
        Learn("mapping/enemy", "the {0}", "mapping/race");
        Learn("mapping/race", "Zreep");
        Learn("greet", "{0} attacks wave {1}", "mapping/enemy");
        Learn("plain", "{0} {{x}}");
        Assert.Equal("the Zreep attacks wave 7", LocalizationUtility.GetLocalization("greet", "7"));
        Assert.Equal("{0} {{x}}", LocalizationUtility.GetLocalization("plain"));
        Assert.Equal("1 {x}", LocalizationUtility.GetLocalization("plain", "1"));
        Assert.Equal("the Zreep", LocalizationUtility.GetLocalization("mapping/enemy"));
        Assert.Equal("", LocalizationUtility.GetLocalization("mapping/nobody"));

        ExpectError("格式化失败，key: greet");
        Assert.Equal("{0} attacks wave {1}", LocalizationUtility.GetLocalization("greet"));
        ExpectError("找不到 key :nowhere ===");
        Assert.Equal("", LocalizationUtility.GetLocalization("nowhere"));
        ExpectError("the names lead back to the text");
        Learn("mapping/round", "{0}", "mapping/round");
        LocalizationUtility.GetLocalizationMapping("mapping/round");
    }

    /// <summary>A key that nobody has written shows an empty text to the player.</summary>
    [Fact]
    public void Every_text_that_code_asks_for_exists()
    {
        GameData.allLocalization = new();
        GameData.allLocalization.Init();
        var missing = new List<string>();
        foreach (string file in Directory.GetFiles(Path.Combine(SourceFolder(), "src", "Game"), "*.cs", SearchOption.AllDirectories))
        {
            foreach (Match match in Key().Matches(File.ReadAllText(file)))
            {
                string key = match.Groups[1].Value;
                if (!TemplateTexts.Exists(key)) missing.Add($"{Path.GetFileName(file)}: {key}");
            }
        }
        Assert.True(missing.Count == 0, string.Join('\n', missing));
    }

    private static string SourceFolder([CallerFilePath] string file = "") => Path.GetFullPath(Path.Combine(Path.GetDirectoryName(file)!, "..", "..", ".."));

    // Whole literals only; keys put together from parts end with a slash or an underscore.
    [GeneratedRegex("(?<![$@])\"((?:generic|tip|msg|popup|page|dynamic|feature)/[a-z0-9_/]*[a-z0-9])\"(?! \\+)")]
    private static partial Regex Key();
}
