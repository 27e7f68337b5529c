namespace Gridhold.PublisherSdk;

/// <summary>Orders kept lines of the log by the numbers they begin with.</summary>
public sealed class HVUStringComparer : IComparer<string>
{
    private const int Digits = 6;

    public int Compare(string? x, string? y) => Number(x).CompareTo(Number(y));

    private static int Number(string? line)
    {
        ReadOnlySpan<char> text = line;
        if (text.StartsWith(HVUText.HighlightStart)) text = text[HVUText.HighlightStart.Length..];
        return int.TryParse(text[..Math.Min(Digits, text.Length)], out int number) ? number : 0;
    }
}
