namespace Gridhold;

public static class LocalizationUtility
{
    public static string GetLocalization(string key) => TemplateTexts.Get(key);

    public static string GetLocalization(string key, params string[] strs) => string.Format(GetLocalization(key), strs);

    public static string GetLocalizationMapping(string key) => TemplateTexts.Exists(key) ? TemplateTexts.Get(key) : "";
}
