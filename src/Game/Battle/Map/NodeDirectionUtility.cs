namespace Gridhold;

/// <summary>One of the nine directions of the flow field. There is one instance of each, so they compare by identity.</summary>
public sealed class NodeDirectionUtility
{
    public static readonly NodeDirectionUtility None = new(0, 0);
    public static readonly NodeDirectionUtility North = new(0, 1);
    public static readonly NodeDirectionUtility South = new(0, -1);
    public static readonly NodeDirectionUtility East = new(1, 0);
    public static readonly NodeDirectionUtility West = new(-1, 0);
    public static readonly NodeDirectionUtility NorthEast = new(1, 1);
    public static readonly NodeDirectionUtility NorthWest = new(-1, 1);
    public static readonly NodeDirectionUtility SouthEast = new(1, -1);
    public static readonly NodeDirectionUtility SouthWest = new(-1, -1);

    public static readonly IReadOnlyList<NodeDirectionUtility> CardinalDirections = [North, East, South, West];

    public static readonly IReadOnlyList<NodeDirectionUtility> CardinalAndIntercardinalDirections =
        [North, NorthEast, East, SouthEast, South, SouthWest, West, NorthWest];

    public static readonly IReadOnlyList<NodeDirectionUtility> AllDirections =
        [None, North, NorthEast, East, SouthEast, South, SouthWest, West, NorthWest];

    private NodeDirectionUtility(int x, int y) => Vector = (x, y);

    public (int x, int y) Vector { get; }

    public static implicit operator (int x, int y)(NodeDirectionUtility direction) => direction.Vector;

    public static implicit operator Vector2(NodeDirectionUtility direction) =>
        new(direction.Vector.x, direction.Vector.y);

    /// <summary>The direction of a step to a neighbour; none for any other vector, standing still included.</summary>
    public static NodeDirectionUtility? GetDirectionFromVectorXY((int x, int y) vector)
    {
        foreach (NodeDirectionUtility direction in CardinalAndIntercardinalDirections)
        {
            if (direction.Vector == vector) return direction;
        }
        return null;
    }

    /// <summary>True for the diagonals.</summary>
    public static bool IsAdjacent(NodeDirectionUtility direction) => direction.Vector is { x: not 0, y: not 0 };
}
