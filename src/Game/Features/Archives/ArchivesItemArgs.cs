namespace Gridhold;

/// <summary>A text of the archives, as this player knows it.</summary>
public sealed class ArchivesItemArgs : UIBaseArgs
{
    public ArchivesArgs archivesArgs = null!;
    public bool isUnlock;

    /// <summary>The player's progress has opened it, and nobody has read it yet.</summary>
    public bool isNew;

    public bool isBegin;
    public bool isEnd;
}
