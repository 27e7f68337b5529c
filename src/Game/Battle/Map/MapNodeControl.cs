/*
 * Owns the flow field of the open map and answers questions about its nodes. OnEnableMapNode adds
 * the base's cells to the map's costs and gives them to a new FlowFieldControl, which builds the
 * grid. An edit has to change both the node and the lists in MapControl's LevelData, because
 * ApplyEdit writes those lists over the nodes again. Directions stay as they were until
 * OnRecalculateFlowField runs.
 */
namespace Gridhold;

/// <summary>The walking grid of the map: 22 by 40 nodes of one world unit, with the base in the middle.</summary>
public sealed class MapNodeControl : Singleton<MapNodeControl>
{
    public const int row = 22;
    public const int col = 40;
    /// <summary>
    /// Minus half of 22 columns, as offsetY is minus half of 40, which centres the grid on the
    /// world's origin.
    /// </summary>
    public const float offsetX = -11f;
    public const float offsetY = -20f;
    public const float nodeRadius = 0.5f;
    private const byte FREE = (byte)NodeCostType.Normal;

    /// <summary>
    /// The node at the world's origin, where FlowFieldControl aims: (0 + 11) / 1 = 11 and (0 + 20)
    /// / 1 = 20.
    /// </summary>
    private static readonly (int x, int y) target = (11, 20);
    /// <summary>
    /// Also settles ties in GetClosestAvailableGridAtPos: of equally near free neighbours, the
    /// western one is found first.
    /// </summary>
    private static readonly NodeDirectionUtility[] searchOrder =
        [NodeDirectionUtility.West, NodeDirectionUtility.East, NodeDirectionUtility.North, NodeDirectionUtility.South];

    private MapNodeDebugControl? debugControl;

    public FlowFieldControl? flowFieldControl { get; private set; }

    /// <summary>
    /// Null before a map is opened; edits then do nothing and lookups give null, an empty list or
    /// the point passed in.
    /// </summary>
    private FlowField? Field => Alive(flowFieldControl) ? flowFieldControl.flowField : null;

    public void Init()
    {
        if (GameConfig.main.isFlowFieldNodeDebug)
        {
            debugControl = new SceneObject("debug", Object).AddComponent<MapNodeDebugControl>();
        }
    }

    /// <summary>Takes the costs of a newly opened map.</summary>
    public void OnEnableMapNode(OrderedDictionary<int, List<string>> nodeDict)
    {
        if (Alive(flowFieldControl)) flowFieldControl.Object.Destroy();
        flowFieldControl = new SceneObject("node", Object).AddComponent<FlowFieldControl>();
        // Before Init, which applies the costs. The cells go into the level's own dictionary, so
        // later edits apply them again too.
        AddCenterBlock(nodeDict);
        flowFieldControl.Init((row, col), nodeRadius, offsetX, offsetY, nodeDict, debugControl);
    }

    public void OnDisableMapNode()
    {
        if (Alive(debugControl)) debugControl.OnClear();
        if (Alive(flowFieldControl)) flowFieldControl.OnClear();
    }

    public void OnRecalculateFlowField()
    {
        if (Alive(flowFieldControl)) flowFieldControl.OnRecalculateFlowField();
    }

    /// <summary>The point itself where one can stand, otherwise the middle of the nearest free node.</summary>
    public Vector2 GetClosestAvailableGridAtPos(Vector2 worldPos)
    {
        if (Field is not { } field) return worldPos;
        NodeArgs start = field.GetNodeFromWorldPos(worldPos);
        if (start.cost == FREE) return worldPos;
        var visited = new bool[row, col];
        var queue = new Queue<NodeArgs>([start]);
        visited[start.gridXY.x, start.gridXY.y] = true;
        // Spreads outwards ring by ring, also through blocked nodes, so nearest means fewest
        // straight steps and not that one could walk there.
        while (queue.TryDequeue(out NodeArgs? node))
        {
            foreach (NodeDirectionUtility direction in searchOrder)
            {
                if (field.GetNodeAtRelativePos(node.gridXY, direction) is not { } neighbor) continue;
                ref bool isVisited = ref visited[neighbor.gridXY.x, neighbor.gridXY.y];
                if (isVisited) continue;
                if (neighbor.cost == FREE) return neighbor.worldPos;
                isVisited = true;
                queue.Enqueue(neighbor);
            }
        }
        // No node is free, so the middle of the starting node has to do.
        return start.worldPos;
    }

    public List<NodeArgs> GetNeightbor(NodeArgs node) => Field?.GetNeighborNodeList(node.gridXY, searchOrder) ?? [];

    public NodeArgs? GetNodeFromWorldPos(Vector2 worldPos) => Field?.GetNodeFromWorldPos(worldPos);

    public NodeArgs? GetNodeFromXY(int x, int y) => Field?.GetNode(x, y);

    /// <summary>A free node in the middle half of the map, or none.</summary>
    public (int x, int y)? GetRandomAvailableNode()
    {
        var free = new List<(int x, int y)>();
        // Node centres from -5.5 to 4.5 across and, by the next loop, from -9.5 to 9.5 upwards.
        for (int x = 5; x <= 15; x++)
        {
            for (int y = 10; y <= 29; y++)
            {
                if (GetNodeFromXY(x, y) is { cost: FREE }) free.Add((x, y));
            }
        }
        return free.Count == 0 ? null : Rng.Rules.Pick(free);
    }

    /// <summary>Opens a node to walkers. Nobody finds the way before the next calculation.</summary>
    public void SetNodeAvailable(Vector2 worldPos, int range)
    {
        if (Field is not { } field) return;
        NodeArgs node = field.GetNodeFromWorldPos(worldPos);
        Log.Info($"=== SetNodeAvailable: 设置可用节点 {node.gridXY.x},{node.gridXY.y} ===");
        node.ResetCost();
        LevelRawData level = MapControl.Instance.LevelData;
        // Without this, ApplyEdit would find the cell still listed as blocked and close it again.
        level.RemoveNode((int)NodeCostType.Block, node.gridXY.x, node.gridXY.y);
        ApplyEdit(field, level);
    }

    /// <summary>Closes a node and those around it, the base's edge excepted.</summary>
    public void SetNodeBlock(Vector2 worldPos, int range)
    {
        if (Field is not { } field) return;
        (int x, int y) centre = field.GetNodeFromWorldPos(worldPos).gridXY;
        Log.Info($"=== SetNodeAvailable: 设置Block节点 {centre.x},{centre.y} ===");
        LevelRawData level = MapControl.Instance.LevelData;
        // A range of 0 closes the centre alone, 1 up to nine nodes; those off the grid are
        // skipped.
        for (int x = centre.x - range; x <= centre.x + range; x++)
        {
            for (int y = centre.y - range; y <= centre.y + range; y++)
            {
                if (field.GetNode(x, y) is not { } node) continue;
                // Neighbours already blocked are passed over, which keeps them from being listed
                // twice. The centre is closed even on the base's edge.
                if ((x, y) != centre && node.cost is (byte)NodeCostType.Base or (byte)NodeCostType.Block) continue;
                node.SetCost((byte)NodeCostType.Block);
                level.AddNode((int)NodeCostType.Block, x, y);
            }
        }
        ApplyEdit(field, level);
    }

    public void OnShowNodeGizmos() => ShowNodes(true);

    public void OnHideNodeGizmos() => ShowNodes(false);

    private void ShowNodes(bool isShown)
    {
        if (Alive(flowFieldControl)) flowFieldControl.Object.Active = isShown;
    }

    private void ApplyEdit(FlowField field, LevelRawData level)
    {
        // Goes through the lists in order, so a cell listed under two costs ends with the later
        // one, whatever was set on the node just before.
        field.UpdateCostField(level.nodeData ??= []);
        if (Alive(debugControl)) debugControl.Refresh();
    }

    /// <summary>Whatever the map says, the ship lands in its middle.</summary>
    private static void AddCenterBlock(OrderedDictionary<int, List<string>> nodeDict)
    {
        // Covers columns 9 to 12 and rows 19 to 22, which is -2 to 2 across and -1 to 3 upwards in
        // the world.
        for (int x = target.x - 2; x <= target.x + 1; x++)
        {
            for (int y = target.y - 1; y <= target.y + 2; y++)
            {
                NodeCostType cost = (x, y) == target ? NodeCostType.Target : NodeCostType.Base;
                LevelRawData.AddNodeToDict(nodeDict, (int)cost, x, y);
            }
        }
    }
}
