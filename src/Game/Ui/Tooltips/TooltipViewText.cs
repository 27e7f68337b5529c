namespace Gridhold;

/// <summary>Lines of text.</summary>
public sealed class TooltipViewText : TooltipView
{
    private const int MinWidth = 260;
    private const int LineHeight = 64;

    /// <summary>Between the text and the edges of the bubble.</summary>
    private const int SideMargin = 30;

    /// <summary>The height without lines.</summary>
    public int marginY = 80;

    [Authored] private readonly SceneObject lines = null!;
    [Authored] private readonly Label textTemplate = null!;

    protected override (int Width, int Height) Fill(TooltipContentArgs contentArgs)
    {
        var labels = new List<Label>();
        foreach (string content in contentArgs.contentList)
        {
            Label line = textTemplate.Clone(lines);
            line.Text = content;
            labels.Add(line);
        }
        int widest = labels.Count == 0 ? 0 : (int)MathF.Ceiling(labels.Max(line => line.PreferredWidth)) + (2 * SideMargin);
        int width = widest < MinWidth ? MinWidth : Math.Min(widest, MaxWidth);
        return (width, marginY + (LineHeight * labels.Sum(line => Rows(line, width - (2 * SideMargin)))));
    }

    /// <summary>A text that is wider than the bubble takes several rows.</summary>
    private static int Rows(Label line, int width) => (int)MathF.Round(line.HeightAt(width) / line.HeightAt(float.PositiveInfinity));
}
