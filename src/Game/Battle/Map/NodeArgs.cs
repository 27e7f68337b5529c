namespace Gridhold;

/// <summary>One cell of the walking grid.</summary>
public sealed class NodeArgs(Vector2 worldPos, (int x, int y) gridXY)
{
    /// <summary>The label of a node that the target can't be reached from.</summary>
    public const ushort Unreached = ushort.MaxValue;

    public readonly Vector2 worldPos = worldPos;
    public readonly (int x, int y) gridXY = gridXY;
    public byte cost = (byte)NodeCostType.Normal;
    public ushort bestCost = Unreached;
    public NodeDirectionUtility bestDirection = NodeDirectionUtility.None;

    /// <summary>How many mines lie here or fly here.</summary>
    public int mineCount;

    public void SetCost(byte value) => cost = value;

    public void ResetCost() => cost = (byte)NodeCostType.Normal;
}
