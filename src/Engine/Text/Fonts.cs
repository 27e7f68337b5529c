using SkiaSharp;
using Topten.RichTextKit;

namespace Gridhold.Engine;

/// <summary>
/// The system's fonts, chosen by language. Characters that the language's own font lacks (names of other players) come
/// from the next one that has them.
/// </summary>
public static class Fonts
{
    /// <summary>The family name by which a style asks for <see cref="Latin"/>.</summary>
    internal const string LatinFamily = "latin";

    // Noto first, for the same look everywhere; then what other systems bring along.
    private static readonly string[] general =
    [
        "Noto Sans", "Segoe UI", "Helvetica Neue", "Noto Sans Thai", "Leelawadee UI", "Thonburi",
        "Noto Sans CJK SC", "Microsoft YaHei", "PingFang SC", "Noto Color Emoji", "Noto Sans Symbols2", "Noto Sans Math", "DejaVu Sans",
    ];

    private static readonly Dictionary<(string Family, bool Bold), SKTypeface?> faces = [];
    private static readonly Dictionary<(int Character, bool Bold, string Language), SKTypeface> fallbacks = [];
    private static readonly Dictionary<string, string[]> chains = [];
    private static readonly Dictionary<nint, float> fatness = [];

    static Fonts() => FontFallback.CharacterMatcher = new Fallback();

    /// <summary>Whether the system has any font at all.</summary>
    public static bool Exist => SKFontManager.Default.FontFamilyCount > 0;

    /// <summary>Gives text blocks the fonts chosen here.</summary>
    internal static FontMapper Mapper { get; } = new LanguageMapper();

    /// <summary>The face for Latin, Greek and Cyrillic letters and for digits, the same in every language.</summary>
    public static SKTypeface Latin(bool bold) => First(general, bold);

    /// <summary>The main face of the current language.</summary>
    public static SKTypeface Face(bool bold) => First(Chain(Localizer.Language), bold);

    /// <summary>How much of the strong face's fat its characters bear: those of many strokes would run together.</summary>
    internal static float Fatness(SKTypeface face) => fatness.GetValueOrDefault(face.Handle, 1f);

    private static SKTypeface First(string[] families, bool bold)
    {
        foreach (string family in families)
        {
            if (Find(family, bold) is { } face) return face;
        }
        return SKFontManager.Default.MatchFamily(null, bold ? SKFontStyle.Bold : SKFontStyle.Normal) ?? SKTypeface.Default;
    }

    /// <summary>The families of a language, the preferred first.</summary>
    private static string[] Chain(string language)
    {
        if (chains.TryGetValue(language, out string[]? chain)) return chain;
        string[] own = language switch
        {
            "zhs" => ["Noto Sans CJK SC", "Microsoft YaHei", "PingFang SC"],
            "zht" => ["Noto Sans CJK TC", "Microsoft JhengHei", "PingFang TC"],
            "ja" => ["Noto Sans CJK JP", "Yu Gothic UI", "Hiragino Sans"],
            "ko" => ["Noto Sans CJK KR", "Malgun Gothic", "Apple SD Gothic Neo"],
            _ => [],
        };
        return chains[language] = [.. own, .. general];
    }

    /// <summary>A family in one weight, or none if it isn't installed: the library would quietly answer with another.</summary>
    private static SKTypeface? Find(string family, bool bold)
    {
        if (faces.TryGetValue((family, bold), out SKTypeface? face)) return face;
        face = SKFontManager.Default.MatchFamily(family, bold ? SKFontStyle.Bold : SKFontStyle.Normal);
        if (face is not null && !string.Equals(face.FamilyName, family, StringComparison.OrdinalIgnoreCase)) face = null;
        if (face is not null && family.Contains("CJK", StringComparison.Ordinal)) fatness[face.Handle] = 0f;
        if (face is not null && family.Contains("Thai", StringComparison.Ordinal)) fatness[face.Handle] = 0.4f;
        return faces[(family, bold)] = face;
    }

    private static SKTypeface FindFor(int character, bool bold)
    {
        string language = Localizer.Language;
        if (fallbacks.TryGetValue((character, bold, language), out SKTypeface? known)) return known;
        SKTypeface? found = null;
        foreach (string family in Chain(language))
        {
            found = Find(family, bold) ?? Find(family, false);
            if (found is not null && Has(found, character)) break;
            found = null;
        }
        found ??= SKFontManager.Default.MatchCharacter(character) ?? Face(bold);
        return fallbacks[(character, bold, language)] = found;
    }

    private static bool Has(SKTypeface face, int character)
    {
        using var font = new SKFont(face);
        return font.ContainsGlyph(character);
    }

    private sealed class LanguageMapper : FontMapper
    {
        public override SKTypeface TypefaceFromStyle(IStyle style, bool ignoreFontVariants) =>
            style.FontFamily == LatinFamily ? Latin(style.FontWeight >= 600) : Face(style.FontWeight >= 600);
    }

    private sealed class Fallback : ICharacterMatcher
    {
        public SKTypeface MatchCharacter(
            string familyName, int weight, int width, SKFontStyleSlant slant, string[] bcp47, int character) =>
            FindFor(character, weight >= 600);
    }
}
