namespace Gridhold;

/// <summary>A unit in the handbook.</summary>
public sealed class UIHandbookItemArgs : UIBaseArgs
{
    public UnitArgs unitArgs = null!;
    public bool isUnlock;
    public bool haveReward;
}
