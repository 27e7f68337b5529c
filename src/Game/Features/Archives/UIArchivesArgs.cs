/*
 * Carries the chosen race and its texts to the page.
 */
namespace Gridhold;

public sealed class UIArchivesArgs : UIBaseArgs
{
    /// <summary>The race shown.</summary>
    public int currentIndex = 1;

    public List<ArchivesItemArgs> listArchivesArgs = [];
}
