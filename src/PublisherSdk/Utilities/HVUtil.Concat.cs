using System.Text;

namespace Gridhold.PublisherSdk;

public static partial class HVUtil
{
    private static readonly StringBuilder shared = new();

    /// <summary>An empty builder for a text that is made at once. There is one, for the main loop.</summary>
    public static StringBuilder StrBuilder => shared.Clear();

    /// <summary>Joins texts, on any thread. What is missing adds nothing.</summary>
    public static string Concat(params ReadOnlySpan<string?> texts) => string.Concat(texts);

    /// <summary>The same under the name that older games call it by.</summary>
    public static string Concat_Old(params ReadOnlySpan<string?> texts) => string.Concat(texts);

    /// <summary>Joins the parts of a key: `name_1`.</summary>
    public static string ConcatKey(params IEnumerable<string?> parts) => string.Join(SdkTexts.KeySeparator, parts);

    /// <summary>Splits off at most a number of parts; the last keeps the rest.</summary>
    public static string[] GetStringBySplit(string text, char symbol, int count) => text.Split(symbol, count);
}
