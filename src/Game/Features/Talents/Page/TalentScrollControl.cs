using System.Collections;

namespace Gridhold;

/// <summary>More than nine hundred milestones, of which only those in sight exist. The first is at the bottom.</summary>
public sealed class TalentScrollControl : Component
{
    private const float JumpSeconds = 1f;

    [Authored] private readonly RecyclingList scroller = null!;

    private List<TalentScrollData> dataList = [];

    /// <summary>The first milestone that the player hasn't begun.</summary>
    public int jumpIndex { get; private set; } = -1;

    public void Init(List<TalentScrollData> list)
    {
        dataList = [.. Enumerable.Reverse(list)];
        int begun = list.FindLastIndex(static milestone => milestone.fillValue > 0f);
        jumpIndex = list.Count - 1 - Math.Min(begun + 1, list.Count - 1);
        scroller.ItemCount = dataList.Count;
        scroller.Bind = (cell, index) => cell.GetComponent<TalentScrollView>()!.SetData(dataList[index]);
        scroller.Reload();
        StartRoutine(Jump());
    }

    private IEnumerator Jump()
    {
        // Not through hundreds of cells: the eye follows the last few.
        scroller.JumpTo(Math.Max(0, jumpIndex - 20));
        yield return null;
        scroller.JumpTo(jumpIndex, JumpSeconds);
        yield return null;
        scroller.RefreshVisible();
    }
}
