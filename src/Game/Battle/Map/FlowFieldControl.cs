/*
 * Ties a FlowField to the game: Init builds the nodes, applies the map's costs and calculates the
 * directions. Later changes of cost, such as MarkBase, reach the directions only through
 * OnRecalculateFlowField.
 */
namespace Gridhold;

/// <summary>The flow field of the open level.</summary>
public sealed class FlowFieldControl : Singleton<FlowFieldControl>
{
    private MapNodeDebugControl? debugControl;

    public FlowField flowField { get; private set; } = null!;

    public void Init(
        (int x, int y) gridXY,
        float nodeRadius,
        float offsetX,
        float offsetY,
        OrderedDictionary<int, List<string>> nodeDict,
        MapNodeDebugControl? debug)
    {
        flowField = new FlowField(nodeRadius, gridXY, offsetX, offsetY);
        flowField.OnCreateNode();
        flowField.UpdateCostField(nodeDict);
        debugControl = debug;
        // Has to precede the calculation, which ends by refreshing the debug view.
        debug?.Init(flowField, Object);
        OnRecalculateFlowField();
    }

    public void OnRecalculateFlowField()
    {
        // The way leads to the node at the world's origin. Its pass prices the nodes, and
        // CreateFlowField then compares those prices, so the order matters.
        flowField.UpdateIntegrationField(flowField.GetNodeFromWorldPos(Vector2.Zero));
        flowField.CreateFlowField();
        if (Alive(debugControl)) debugControl.Refresh();
    }

    /// <summary>Marks the cells under the base as it stands now, so that the field leads to its walls.</summary>
    public void RefreshBaseNode()
    {
        if (BaseControl.Exists)
        {
            BaseControl.Instance.GetMinMaxWallPoint(out Vector2 minPos, out Vector2 maxPos);
            MarkBase(minPos, maxPos);
        }
        OnRecalculateFlowField();
    }

    public void MarkBase(Vector2 minPos, Vector2 maxPos)
    {
        (int x, int y) min = flowField.GetNodeFromWorldPos(minPos).gridXY;
        (int x, int y) max = flowField.GetNodeFromWorldPos(maxPos).gridXY;
        // The maximum is exclusive: with min.x 9 and max.x 13, columns 9 to 12 are marked, and 9
        // and 12 count as edge.
        for (int x = min.x; x < max.x; x++)
        {
            for (int y = min.y; y < max.y; y++)
            {
                bool isEdge = x == min.x || x == max.x - 1 || y == min.y || y == max.y - 1;
                flowField.nodeArray[x, y].SetCost((byte)(isEdge ? NodeCostType.Base : NodeCostType.Target));
            }
        }
    }

    /// <summary>
    /// Leaves an empty node array, so Init has to run again before a world position is looked up.
    /// </summary>
    public void OnClear() => flowField.OnClearNode();
}
