/*
 * Lays one debug view over each node of a flow field and keeps the views in a grid with the node
 * coordinates as indices. Init loads the template and fills the grid; Refresh then pairs a view
 * with its node again through its world position. OnMouse, OnReset and OnClear work on the same
 * grid, so coordinates are only valid once Init has finished.
 */
namespace Gridhold;

/// <summary>Draws the flow field for developers.</summary>
public sealed class MapNodeDebugControl : Singleton<MapNodeDebugControl>
{
    private MapNodeDebugView[,] views = new MapNodeDebugView[0, 0];
    private FlowField? flowField;
    private MapNodeDebugView? selected;

    public async void Init(FlowField field, SceneObject parent)
    {
        flowField = field;
        Template template = (await GameAssets.GetPrefabAsync("debug_map_node"))!;
        views = new MapNodeDebugView[field.gridXY.x, field.gridXY.y];
        foreach (NodeArgs node in field.nodeArray)
        {
            var view = template.Instantiate<MapNodeDebugView>(parent);
            view.Object.Position = node.worldPos;
            views[node.gridXY.x, node.gridXY.y] = view;
        }
        Refresh();
    }

    public void Refresh()
    {
        if (flowField is null) return;
        foreach (MapNodeDebugView view in views) view.Refresh(flowField.GetNodeFromWorldPos(view.Object.Position));
    }

    /// <summary>Marks the node under the pointer.</summary>
    public void OnMouse(int x, int y)
    {
        // OnClear destroys the views but leaves this reference set, hence the test for a living
        // object.
        if (Alive(selected)) selected.selector.Active = false;
        selected = views[x, y];
        selected.selector.Active = true;
    }

    public void OnReset()
    {
        foreach (MapNodeDebugView view in views) view.selector.Active = false;
    }

    public void OnClear()
    {
        foreach (MapNodeDebugView view in views) view.Object.Destroy();
        // With an empty grid, a later Refresh or OnReset loops over nothing.
        views = new MapNodeDebugView[0, 0];
    }
}
