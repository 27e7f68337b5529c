using System.Text;

namespace Gridhold.Engine;

/// <summary>
/// Marks where lines may break in scripts that the general rules get wrong. Thai has no spaces between words: it may break
/// where a syllable surely starts or ends, which is before the vowels that are written first, and after those that only
/// stand last. Korean has spaces and breaks there, not between any two syllables.
/// </summary>
public static class LineBreaks
{
    private const char Break = '\u200B';
    private const char Join = '\u2060';

    public static string Mark(string text)
    {
        int first = 0;
        while (first < text.Length && !IsThai(text[first]) && !IsKorean(text[first])) first++;
        if (first == text.Length || text.Contains(Break, StringComparison.Ordinal)) return text;
        var result = new StringBuilder(text, 0, first, text.Length * 2);
        for (int i = first; i < text.Length; i++)
        {
            if (i > 0 && IsKorean(text[i]) && IsKorean(text[i - 1])) result.Append(Join);
            else if (i > 0 && IsThai(text[i]) && IsThai(text[i - 1]) && (Starts(text[i]) || Ends(text[i - 1])) && !Sticks(text[i])) result.Append(Break);
            result.Append(text[i]);
        }
        return result.ToString();
    }

    /// <summary>Whether there is nothing but a mark of this class, which isn't drawn.</summary>
    internal static bool IsMark(ReadOnlySpan<int> characters) => characters is [Break or Join];

    /// <summary>Whether a line that ends between two such characters tears a word.</summary>
    internal static bool IsWordPart(int character) =>
        character is Join or (>= '가' and <= '힣') || (character < 0x1100 && Rune.IsValid(character) && Rune.IsLetterOrDigit(new Rune(character)));

    /// <summary>Signs that never begin a line: they stay at the word before them.</summary>
    internal static bool ClosesWord(int character) => character is ':' or ';' or ',' or '.' or '!' or '?' or '%' or ')' or '’' or '…' or '\u00A0' or '\u202F';

    private static bool IsKorean(char letter) => letter is >= '가' and <= '힣';

    private static bool IsThai(char letter) => letter is >= '\u0E01' and <= '\u0E5B';

    private static bool Starts(char letter) => letter is >= 'เ' and <= 'ไ';

    private static bool Ends(char letter) => letter is 'ะ' or 'ำ' or 'ๆ' or 'ฯ' or '์';

    /// <summary>Marks and vowels that belong to the letter before them.</summary>
    private static bool Sticks(char letter) => letter is 'ะ' or 'ั' or 'า' or 'ำ' or (>= 'ิ' and <= 'ฺ') or 'ๆ' or 'ฯ' or (>= '็' and <= '๎');
}
