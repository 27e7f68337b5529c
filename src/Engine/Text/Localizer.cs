namespace Gridhold.Engine;

/// <summary>The language that is shown; it decides about fonts and line breaks.</summary>
public static class Localizer
{
    /// <summary>The codes of the languages the game speaks.</summary>
    public static readonly IReadOnlyList<string> Languages =
        ["en", "de", "es", "fr", "it", "ja", "ko", "nl", "pt", "ru", "th", "zhs", "zht"];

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
}
