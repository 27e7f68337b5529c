/*
 * Carries the chosen race and its entries from HandbookSystem to UIHandbook.
 */
namespace Gridhold;

public sealed class UIHandbookArgs : UIBaseArgs
{
    /// <summary>The race shown.</summary>
    public int currentIndex = 1;

    public List<UIHandbookItemArgs> listHandbookItemArgs = [];
}
