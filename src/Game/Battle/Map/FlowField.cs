using System.Globalization;

namespace Gridhold;

/// <summary>
/// The walking grid with the way to the base in every node. Ground enemies never search for a path: each follows the
/// direction of the node it stands on.
/// </summary>
public sealed class FlowField(float nodeRadius, (int x, int y) gridXY, float offsetX, float offsetY)
{
    private readonly Queue<NodeArgs> queue = new();

    public NodeArgs[,] nodeArray = new NodeArgs[0, 0];
    public readonly (int x, int y) gridXY = gridXY;
    public readonly float nodeRadius = nodeRadius;
    public readonly float nodeDiameter = nodeRadius * 2f;
    public readonly float offsetX = offsetX;
    public readonly float offsetY = offsetY;
    public NodeArgs? targetNode;

    public void OnCreateNode()
    {
        nodeArray = new NodeArgs[gridXY.x, gridXY.y];
        for (int x = 0; x < gridXY.x; x++)
        {
            for (int y = 0; y < gridXY.y; y++)
            {
                var centre = new Vector2(
                    (nodeDiameter * x) + nodeRadius + offsetX,
                    (nodeDiameter * y) + nodeRadius + offsetY);
                nodeArray[x, y] = new NodeArgs(centre, (x, y));
            }
        }
    }

    /// <summary>Applies the costs of a map. A cell that stands under two costs keeps the later one.</summary>
    public void UpdateCostField(OrderedDictionary<int, List<string>> nodeDict)
    {
        foreach ((int cost, List<string> cells) in nodeDict)
        {
            foreach (string cell in cells) NodeOfCell(cell).SetCost((byte)cost);
        }
    }

    /// <summary>Labels every node with the price of its cheapest way to the target.</summary>
    public void UpdateIntegrationField(NodeArgs target)
    {
        // Costs may have risen since the last pass (the base grows), and labels only ever go down within one.
        foreach (NodeArgs node in nodeArray)
        {
            node.bestCost = NodeArgs.Unreached;
            node.bestDirection = NodeDirectionUtility.None;
        }
        targetNode = target;
        target.cost = (byte)NodeCostType.Target;
        target.bestCost = 0;
        queue.Clear();
        queue.Enqueue(target);
        while (queue.TryDequeue(out NodeArgs? node))
        {
            foreach (NodeDirectionUtility direction in NodeDirectionUtility.CardinalDirections)
            {
                NodeArgs? neighbor = GetNodeAtRelativePos(node.gridXY, direction);
                if (neighbor is null || neighbor.cost == (byte)NodeCostType.Block) continue;
                int sum = Math.Min(node.bestCost + neighbor.cost, NodeArgs.Unreached - 1);
                if (sum >= neighbor.bestCost) continue;
                neighbor.bestCost = (ushort)sum;
                queue.Enqueue(neighbor);
            }
        }
    }

    /// <summary>Points every node at its best neighbour.</summary>
    public void CreateFlowField()
    {
        foreach (NodeArgs node in nodeArray) Point(node);
    }

    public List<NodeArgs> GetNeighborNodeList((int x, int y) nodeIndex, IReadOnlyList<NodeDirectionUtility> directions)
    {
        var nodes = new List<NodeArgs>();
        foreach (NodeDirectionUtility direction in directions)
        {
            if (GetNodeAtRelativePos(nodeIndex, direction) is { } node) nodes.Add(node);
        }
        return nodes;
    }

    public NodeArgs? GetNodeAtRelativePos((int x, int y) orignPos, (int x, int y) relativePos) =>
        GetNode(orignPos.x + relativePos.x, orignPos.y + relativePos.y);

    public NodeArgs? GetNode(int x, int y) =>
        x >= 0 && x < nodeArray.GetLength(0) && y >= 0 && y < nodeArray.GetLength(1) ? nodeArray[x, y] : null;

    /// <summary>The node under a point; off the grid, the nearest one at its edge.</summary>
    public NodeArgs GetNodeFromWorldPos(Vector2 worldPos) =>
        nodeArray[Index(worldPos.X, offsetX, gridXY.x), Index(worldPos.Y, offsetY, gridXY.y)];

    public void OnClearNode()
    {
        nodeArray = new NodeArgs[0, 0];
        targetNode = null;
    }

    private int Index(float position, float offset, int count)
    {
        float share = Math.Clamp((position - offset) / (nodeDiameter * count), 0f, 1f);
        return Math.Clamp((int)MathF.Floor(share * count), 0, count - 1);
    }

    private NodeArgs NodeOfCell(string cell)
    {
        int comma = cell.IndexOf(',', StringComparison.Ordinal);
        if (comma > 0
            && int.TryParse(cell.AsSpan(0, comma), CultureInfo.InvariantCulture, out int x)
            && int.TryParse(cell.AsSpan(comma + 1), CultureInfo.InvariantCulture, out int y)
            && GetNode(x, y) is { } node)
        {
            return node;
        }
        throw new FormatException($"\"{cell}\" is no cell of the {gridXY.x} by {gridXY.y} grid");
    }

    private void Point(NodeArgs node)
    {
        int best = node.bestCost;
        NodeArgs? chosen = null;
        bool isDiagonal = false;
        foreach (NodeDirectionUtility direction in NodeDirectionUtility.AllDirections)
        {
            if (GetNodeAtRelativePos(node.gridXY, direction) is not { } neighbor) continue;
            bool isLower = neighbor.bestCost < best;
            // Among equals a straight step is shorter than a diagonal one.
            bool isStraighter = isDiagonal && neighbor.bestCost == best && !NodeDirectionUtility.IsAdjacent(direction);
            if (!isLower && !isStraighter) continue;
            best = neighbor.bestCost;
            node.bestDirection = direction;
            isDiagonal = NodeDirectionUtility.IsAdjacent(direction);
            chosen = neighbor;
        }
        if (chosen is { cost: 0 or 2 }) node.bestDirection = NodeDirectionUtility.None;
    }
}
