/*
 * Settles which language code the game uses and which font goes with it. GetSystemLanguageCode
 * prefers the saved code and otherwise derives one from the device and saves it; GetFontName later
 * reads that same preference. CheckContainLanguage only maps a code it is given and saves nothing.
 */
namespace Gridhold;

/// <summary>The player's language.</summary>
public static partial class Utility
{
    private const string LanguagePreference = "loc";

    /// <summary>The language code: once chosen from the device's language, it stays until the player takes another.</summary>
    public static string GetSystemLanguageCode()
    {
        string code = Prefs.GetString(LanguagePreference);
        Log.Info($"=== Utility : GetUserLanguageSetting:{code} ===");
        // A missing or unsupported code fails this test and is replaced below by one from the
        // device.
        if (Localizer.Languages.Contains(code)) return code;
        Log.Info($"=== Utility : SystemLanguage:{Device.Language} ===");
        code = CodeOf(Device.Language);
        Prefs.SetString(LanguagePreference, code);
        Log.Info($"=== Utility : SetUserLanguage:{code} ===");
        return code;
    }

    /// <summary>A language the game speaks for any two letters.</summary>
    public static string CheckContainLanguage(string languageCode)
    {
        // Plain "zh" doesn't tell the script, so the device's language decides: "zh-TW" gives
        // "zht", and one without a traditional mark gives "zhs".
        string code = languageCode == "zh" ? (IsTraditional(Device.Language) ? "zht" : "zhs") : languageCode;
        // The length is that of the argument, not of the result, so "zh" passes although its code
        // has three letters.
        if (languageCode.Length == 2 && Localizer.Languages.Contains(code))
        {
            Log.Info($"===== set language: {languageCode} =====");
            return code;
        }
        Log.Info($"===== user language: {languageCode} not support, set to English =====");
        return "en";
    }

    /// <summary>The letters a language needs.</summary>
    public static string GetFont(string languageCode) => languageCode switch
    {
        "de" or "es" or "fr" or "it" or "nl" or "pt" or "ru" => "latin",
        "zhs" or "zht" or "ja" or "ko" or "th" => languageCode,
        _ => "en",
    };

    /// <summary>
    /// Reads only the saved code, so a saved "de" gives "font_latin" and "ja" gives "font_ja".
    /// </summary>
    public static string GetFontName() => $"font_{GetFont(Prefs.GetString(LanguagePreference))}";

    /// <summary>Chinese of no stated kind is traditional.</summary>
    private static string CodeOf(string language)
    {
        // Both separators occur in language names: "pt-BR" and "pt_BR" each become "pt".
        string code = language.Split('-', '_')[0].ToLowerInvariant();
        if (code == "zh") return IsSimplified(language) ? "zhs" : "zht";
        return Localizer.Languages.Contains(code) ? code : "en";
    }

    /// <summary>
    /// Either the script or a region at the end is enough, as in "zh-Hans-HK" or "zh_CN".
    /// </summary>
    private static bool IsSimplified(string language) =>
        language.Contains("Hans", StringComparison.OrdinalIgnoreCase) || language.EndsWith("CN", StringComparison.OrdinalIgnoreCase)
        || language.EndsWith("SG", StringComparison.OrdinalIgnoreCase);

    private static bool IsTraditional(string language) =>
        language.Contains("Hant", StringComparison.OrdinalIgnoreCase) || language.EndsWith("TW", StringComparison.OrdinalIgnoreCase)
        || language.EndsWith("HK", StringComparison.OrdinalIgnoreCase);
}
