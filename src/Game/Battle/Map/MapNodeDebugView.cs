/*
 * Turns the state of one node into switched scene objects. MapNodeDebugControl calls Refresh with
 * the node under the view; its cost picks block, basement or target, and for all other costs its
 * direction picks arrow or stop.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>Shows one node: its label, and where it sends those who stand on it.</summary>
public sealed class MapNodeDebugView : Component
{
    [Authored]
    public TextRenderer label = null!;

    [Authored]
    public SceneObject arrow = null!;

    [Authored]
    public SceneObject stop = null!;

    [Authored]
    public SceneObject target = null!;

    [Authored]
    public SceneObject block = null!;

    [Authored]
    public SceneObject basement = null!;

    [Authored]
    public SceneObject selector = null!;

    public void Refresh(NodeArgs node)
    {
        label.Text = node.bestCost.ToString(CultureInfo.InvariantCulture);
        var cost = (NodeCostType)node.cost;
        // A node of cost 10 with direction North shows the arrow, and with None the stop; cost 255
        // shows the block alone.
        bool isWay = cost is not (NodeCostType.Block or NodeCostType.Base or NodeCostType.Target);
        bool isStop = node.bestDirection == NodeDirectionUtility.None;
        block.Active = cost == NodeCostType.Block;
        basement.Active = cost == NodeCostType.Base;
        target.Active = cost == NodeCostType.Target;
        arrow.Active = isWay && !isStop;
        stop.Active = isWay && isStop;
        arrow.LocalRotation = ((Vector2)node.bestDirection).ToRotation();
    }
}
