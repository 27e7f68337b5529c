using System.Text;

namespace Gridhold.Engine;

/// <summary>
/// Thai has no spaces between words. Lines may break where a syllable surely starts or ends: before the vowels that are
/// written first, and after those that only stand last.
/// </summary>
public static class ThaiBreaks
{
    private const char Break = '\u200B';

    public static string Insert(string text)
    {
        int first = 0;
        while (first < text.Length && !IsThai(text[first])) first++;
        if (first == text.Length || text.Contains(Break, StringComparison.Ordinal)) return text;
        var result = new StringBuilder(text, 0, first, text.Length * 2);
        for (int i = first; i < text.Length; i++)
        {
            if (i > 0 && IsThai(text[i]) && IsThai(text[i - 1]) && (Starts(text[i]) || Ends(text[i - 1])) && !Sticks(text[i]))
            {
                result.Append(Break);
            }
            result.Append(text[i]);
        }
        return result.ToString();
    }

    private static bool IsThai(char letter) => letter is >= '\u0E01' and <= '\u0E5B';

    private static bool Starts(char letter) => letter is >= 'เ' and <= 'ไ';

    private static bool Ends(char letter) => letter is 'ะ' or 'ำ' or 'ๆ' or 'ฯ' or '์';

    /// <summary>Marks and vowels that belong to the letter before them.</summary>
    private static bool Sticks(char letter) => letter is 'ะ' or 'ั' or 'า' or 'ำ' or (>= 'ิ' and <= 'ฺ') or 'ๆ' or 'ฯ' or (>= '็' and <= '๎');
}
