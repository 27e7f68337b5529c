using System.Globalization;

namespace Gridhold.Engine;

/// <summary>The language that is shown; it decides about fonts, line breaks and the decimal sign.</summary>
public static class Localizer
{
    /// <summary>The codes of the languages the game speaks.</summary>
    public static readonly IReadOnlyList<string> Languages =
        ["en", "de", "es", "fr", "it", "ja", "ko", "nl", "pt", "ru", "th", "zhs", "zht"];

    private static readonly NumberFormatInfo withComma = new() { NumberDecimalSeparator = "," };

    private static string language = "en";

    public static event Action? Changed;

    public static string Language
    {
        get => language;
        set
        {
            if (language == value) return;
            language = value;
            Changed?.Invoke();
        }
    }

    /// <summary>How players write numbers. Only for what they read: files and saves have a point in every language.</summary>
    public static NumberFormatInfo Numbers =>
        language is "de" or "es" or "fr" or "it" or "nl" or "pt" or "ru" ? withComma : NumberFormatInfo.InvariantInfo;
}
