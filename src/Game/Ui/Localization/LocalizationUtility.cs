/*
 * Finds texts in the tables of AllLocalization and fills in their placeholders. Fill is where the
 * work meets: it looks up the names that belong to a text through GetLocalizationMapping, which
 * may come back to Fill for names that have names of their own. The shared depth counter ends such
 * a chain if it runs in a circle. Lookups and formatting log their failures or return an empty or
 * unfilled text, so a bad text doesn't stop the caller.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>Texts by their keys.</summary>
public static class LocalizationUtility
{
    /// <summary>No text is built of texts that are built of texts deeper than this.</summary>
    private const int MaxDepth = 8;

    /// <summary>
    /// Counts the Fill calls that are open at the moment, and is back at zero once the outermost
    /// one returns.
    /// </summary>
    private static int depth;

    private static AllLocalization All => GameData.allLocalization;

    public static string GetLocalization(string key)
    {
        // This must follow the same rule as AllLocalization.TableOf, or mapping keys would be
        // sought in the wrong table.
        if (key.Contains("mapping/", StringComparison.Ordinal)) return GetLocalizationMapping(key);
        if (All.dictLocalizationDataUI.TryGetValue(key, out LocalizationArgs? args)) return GetMappingList(args);
        Log.Error($"=== LocalizationUtility: 找不到 key :{key} ===");
        return "";
    }

    /// <summary>Fills {0}, {1} and so on. Names that belong to the text come first.</summary>
    public static string GetLocalization(string key, params string[] strs) => Format(All.dictLocalizationDataUI, key, strs);

    public static string GetPlotLocalization(string key, params string[] strs) => Format(All.dictLocalizationDataPlot, key, strs);

    /// <summary>
    /// A missing name gives an empty text without a log; TextCheck is what reports such names.
    /// </summary>
    public static string GetLocalizationMapping(string key) =>
        All.dictLocalizationDataMapping.TryGetValue(key, out LocalizationArgs? args) ? GetMappingList(args) : "";

    /// <summary>The text with the names that belong to it.</summary>
    public static string GetMappingList(LocalizationArgs args)
    {
        if (args.content.Length == 0) Log.Warning($"=== UI Localization: 空内容，key: {args.key} ===");
        // Without names the content is returned as written, so placeholders and braces in it stay
        // untouched.
        return args.mappingList is null || args.content.Length == 0 ? args.content : Fill(args, []);
    }

    public static string GetDynamicLevelText(int level) =>
        GetLocalization("dynamic/level_x", level.ToString(CultureInfo.InvariantCulture));

    private static string Format(Dictionary<string, LocalizationArgs> table, string key, string[] strs)
    {
        if (table.TryGetValue(key, out LocalizationArgs? args)) return Fill(args, strs);
        Log.Error($"=== LocalizationUtility: 找不到 key : {key} 请检查本地化资源 ===");
        return "";
    }

    private static string Fill(LocalizationArgs args, string[] strs)
    {
        try
        {
            // The ninth nested call throws, is caught in that same call and returns its raw
            // content; the eight around it then go on with that. The finally block lowers the
            // counter on this path too.
            if (++depth > MaxDepth) throw new FormatException("the names lead back to the text");
            // With one name and strs of "5", {0} is the name and {1} is 5. The spread runs the
            // lookups right here, inside the try and while depth is raised.
            object[] values = [.. (args.mappingList ?? []).Select(GetLocalizationMapping), .. strs];
            return string.Format(CultureInfo.InvariantCulture, args.content, values);
        }
        catch (FormatException exception)
        {
            // Too few values for the placeholders also end here, and the player sees the unfilled
            // text.
            Log.Error($"=== UI Localization: 格式化失败，key: {args.key}, 错误: {exception.Message} ===");
            return args.content;
        }
        finally
        {
            depth--;
        }
    }
}
