namespace Gridhold.Engine;

/// <summary>Places rectangles on pages, the high ones first, row by row.</summary>
internal sealed class AtlasPacker
{
    /// <summary>Free pixels around each rectangle, so that neighbours don't shine through.</summary>
    public const int Padding = 4;

    private readonly List<(int Width, int Height)> pages = [];

    public IReadOnlyList<(int Width, int Height)> Pages => pages;

    /// <summary>Returns page and upper left corner for each size.</summary>
    public (int Page, int X, int Y)[] Pack(IReadOnlyList<(int Width, int Height)> sizes)
    {
        var places = new (int, int, int)[sizes.Count];
        int[] order = [.. Enumerable.Range(0, sizes.Count).OrderByDescending(i => sizes[i].Height).ThenBy(i => i)];
        int widest = Widest(sizes);
        int x = Padding, y = Padding, row = 0, right = 0;
        foreach (int i in order)
        {
            (int width, int height) = sizes[i];
            if (x + width + Padding > widest) (x, y, row) = (Padding, y + row, 0);
            if (y + height + Padding > Texture.MaxSide)
            {
                pages.Add((right, y));
                (x, y, row, right) = (Padding, Padding, 0, 0);
            }
            places[i] = (pages.Count, x, y);
            x += width + (2 * Padding);
            row = Math.Max(row, height + (2 * Padding));
            right = Math.Max(right, x);
        }
        pages.Add((right, y + row));
        return places;
    }

    /// <summary>The width that makes the page about square, within what a texture may measure.</summary>
    private static int Widest(IReadOnlyList<(int Width, int Height)> sizes)
    {
        long area = sizes.Sum(size => (size.Width + (2L * Padding)) * (size.Height + (2L * Padding)));
        int largest = sizes.Count == 0 ? 0 : sizes.Max(static size => size.Width);
        return Math.Min(Texture.MaxSide, Math.Max(largest, (int)Math.Sqrt(area)) + (2 * Padding));
    }
}
