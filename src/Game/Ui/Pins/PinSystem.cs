namespace Gridhold;

/// <summary>
/// The tree of red dots. All are on at the start; the features report their own off when nothing waits there.
/// </summary>
public sealed class PinSystem : Singleton<PinSystem>
{
    private readonly HashSet<string> unknown = [];
    private bool isTestPinOn;

    public Dictionary<string, PinNode> pinGraph { get; private set; } = [];

    /// <summary>The dots that the developers' switch turns on and off.</summary>
    public List<string> testPinNodes { get; set; } = [];

    public void Init()
    {
        Dictionary<string, PinNodeData> all = GameData.allPin.allPin;
        pinGraph = all.ToDictionary(pin => pin.Key, pin => CreatePin(pin.Value));
        foreach ((string pinID, PinNodeData data) in all)
        {
            if (!data.isRoot) pinGraph[pinID].parentNode = pinGraph[data.parentNode!.name];
            if (!data.isLeaf) pinGraph[pinID].childNodes = [.. data.childNodes.Select(child => pinGraph[child.name])];
        }
        EventManager.StartListening<PinUpdateArgs>(EventNamePin.EVENT_ON_UPDATE_PIN, OnPinUpdate);
        EventManager.TriggerEvent<PinRestArgs>(EventNamePin.EVENT_ON_REST_PIN, null);
    }

    public void SwitchTestPin()
    {
        isTestPinOn = !isTestPinOn;
        foreach (string pinID in testPinNodes) pinGraph.GetValueOrDefault(pinID)?.SetNewPinState(isTestPinOn);
    }

    public static PinNode CreatePin(PinNodeData data) => new() { isPined = true, selfResolve = data.selfResolve };

    private void OnPinUpdate(PinUpdateArgs args)
    {
        if (pinGraph.TryGetValue(args.pinID, out PinNode? node)) node.SetNewPinState(args.newState);
        else if (unknown.Add(args.pinID)) Log.Warning($"=== PinSystem: there is no pin {args.pinID} ===");
    }
}
