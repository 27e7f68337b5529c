/*
 * Splits a list of lines into pages of 20 and draws one page at a time. ShowUI stores the list
 * with its tags and goes to the first page. The page buttons all go through Turn, which alone
 * changes the page and redraws it.
 */
namespace Gridhold.PublisherSdk;

/// <summary>Shows long texts in pages.</summary>
public sealed class HVUILogSV : Component
{
    private const int PageSize = 20;

    [Authored] private readonly ScrollView scroll = null!;
    [Authored] private readonly SceneObject listLines = null!;
    [Authored] private readonly Label lineTemplate = null!;
    [Authored] private readonly SceneObject paging = null!;
    [Authored] private readonly Label textPage = null!;

    private List<string> lines = [];
    /// <summary>
    /// Null where there is nothing in the log to remove; clearing then only closes the viewer.
    /// </summary>
    private List<string>? tags;
    private int page;

    /// <summary>
    /// Counted from 0: 20 lines give 19 / 20 = 0, 21 lines give 1, and an empty list gives 0.
    /// </summary>
    private int LastPage => Math.Max(lines.Count - 1, 0) / PageSize;

    public void ShowUI(List<string> list, List<string>? tagList)
    {
        (lines, tags) = (list, tagList);
        Turn(0);
    }

    private void OnClickClose() => Object.Active = false;

    private void OnClickUp() => scroll.VerticalPosition = 1f;

    private void OnClickDown() => scroll.VerticalPosition = 0f;

    /// <summary>
    /// Copies the lines of all pages, their ends untrimmed.
    /// </summary>
    private void OnClickShare() => Device.CopyText(string.Concat(lines));

    /// <summary>Forgets the lines that are shown, where they come from the log.</summary>
    private void OnClickClear()
    {
        if (tags is not null) HVUText.Instance.RemoveText(tags);
        Object.Active = false;
    }

    private void OnClickPageUp() => Turn(page - 1);

    private void OnClickPageDown() => Turn(page + 1);

    private void OnFirstPage() => Turn(0);

    private void OnLastPage() => Turn(LastPage);

    private void Turn(int to)
    {
        // A step past either end stays on the nearest page.
        page = Math.Clamp(to, 0, LastPage);
        listLines.DestroyChildren();
        foreach (string line in lines.Skip(page * PageSize).Take(PageSize)) lineTemplate.Clone(listLines).Text = line.TrimEnd();
        paging.Active = LastPage > 0;
        textPage.Text = $"{page + 1} / {LastPage + 1}";
        OnClickUp();
    }
}
