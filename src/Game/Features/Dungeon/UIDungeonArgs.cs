namespace Gridhold;

/// <summary>What the page of the dungeons shows.</summary>
public sealed class UIDungeonArgs : UIBaseArgs
{
    /// <summary>0 for the other modes, 1 for the dungeons.</summary>
    public int tabIndex;

    public List<DungeonData> dungeonDataList = [];
}
