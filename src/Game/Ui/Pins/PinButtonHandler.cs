/*
 * Binds a button's dot to its PinNode and shows isPined through pinObject. OnStart binds at once
 * if the graph is built, otherwise it hides the dot until the rest event arrives. From then on the
 * node calls UpdatePinView on each report.
 */
namespace Gridhold;

/// <summary>The red dot on a button.</summary>
public sealed class PinButtonHandler : Component, IPointerClick
{
    private PinNode? pinNode;

    /// <summary>The dot's name in "all_pin".</summary>
    public string pinNodeData { get; set; } = "";

    [Authored] private readonly SceneObject pinObject = null!;

    protected override void OnStart()
    {
        EventManager.StartListening<PinRestArgs>(EventNamePin.EVENT_ON_REST_PIN, RefreshPinView);
        if (PinSystem.Exists && PinSystem.Instance.pinGraph.Count > 0) RefreshPinView(null);
        else pinObject.Active = false;
    }

    protected override void OnEnable()
    {
        // Another button may have taken the node's single callback in the meantime, so the state
        // is read afresh.
        if (pinNode is not null) UpdatePinView(pinNode.isPined);
    }

    protected override void OnDestroy()
    {
        // The callback is cleared only while it is still this button's; one bound later keeps its
        // own.
        if (pinNode?.PinUI_Update == UpdatePinView) pinNode.PinUI_Update = null;
    }

    void IPointerClick.OnPointerClick(PointerEvent pointer)
    {
        if (pinNode is { selfResolve: true }) pinNode.SetNewPinState(false);
    }

    private void RefreshPinView(PinRestArgs? args)
    {
        // On a miss pinNode becomes null, which OnEnable, OnDestroy and the click check for.
        if (!PinSystem.Instance.pinGraph.TryGetValue(pinNodeData, out pinNode))
        {
            Log.Error($"=== PinButtonHandler: there is no pin {pinNodeData} ===");
            pinObject.Active = false;
            return;
        }
        pinNode.PinUI_Update = UpdatePinView;
        UpdatePinView(pinNode.isPined);
    }

    private void UpdatePinView(bool state) => pinObject.Active = state;
}
