using System.Globalization;
using System.Text;

namespace Gridhold;

/// <summary>Makes the names of others fit to be shown: on one line, read in its own direction, and no taller than others.</summary>
public static class RankingName
{
    private const int LONGEST = 64;
    private const int MARKS_ON_A_LETTER = 3;
    private const int JOINER = 0x200D;
    private const int NON_JOINER = 0x200C;

    public static string Clean(string? name)
    {
        var clean = new StringBuilder();
        int marks = 0;
        foreach (Rune letter in (name ?? "").EnumerateRunes())
        {
            if (clean.Length >= LONGEST) break;
            UnicodeCategory kind = Rune.GetUnicodeCategory(letter);
            marks = kind is UnicodeCategory.NonSpacingMark or UnicodeCategory.EnclosingMark ? marks + 1 : 0;
            if (marks <= MARKS_ON_A_LETTER && letter != Rune.ReplacementChar && IsSeen(letter, kind)) clean.Append(letter);
        }
        string text = clean.ToString().Trim();
        return text.Length > 0 ? text : LocalizationUtility.GetLocalization("mapping/character/mapping_character_main");
    }

    /// <summary>Joiners aren't seen themselves, but scripts and emojis need them.</summary>
    private static bool IsSeen(Rune letter, UnicodeCategory kind) => kind switch
    {
        UnicodeCategory.Control or UnicodeCategory.LineSeparator or UnicodeCategory.ParagraphSeparator => false,
        UnicodeCategory.Format => letter.Value is JOINER or NON_JOINER,
        _ => true,
    };
}
