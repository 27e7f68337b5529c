namespace Gridhold;

/// <summary>
/// The tree of red dots. All are on at the start; the features report their own off when nothing waits there.
/// </summary>
public sealed class PinSystem : Singleton<PinSystem>
{
    /// <summary>Hear whether gears, tasks, the market or anything else wants attention, each time somebody has it checked.</summary>
    public Action<bool>? OnGearPinCheck, OnTaskPinCheck, OnMarketPinCheck, OnDefaultPinCheck;

    private readonly HashSet<string> unknown = [];

    public Dictionary<string, PinNode> pinGraph { get; private set; } = [];

    /// <summary>The dots that the developers' switch turns on and off; those above them follow.</summary>
    public List<PinNodeData> testPinNodes { get; private set; } = [];

    public bool TestPinState { get; private set; }

    public void Init()
    {
        Dictionary<string, PinNodeData> all = GameData.allPin.allPin;
        pinGraph = all.ToDictionary(pin => pin.Key, pin => CreatePin(pin.Value));
        foreach ((string pinID, PinNodeData data) in all)
        {
            if (!data.isRoot) pinGraph[pinID].parentNode = pinGraph[data.parentNode!.name];
            if (!data.isLeaf) pinGraph[pinID].childNodes = [.. data.childNodes.Select(child => pinGraph[child.name])];
        }
        testPinNodes = [.. all.Values.Where(static pin => pin.isLeaf)];
        EventManager.StartListening<PinUpdateArgs>(EventNamePin.EVENT_ON_UPDATE_PIN, OnPinUpdate);
        EventManager.TriggerEvent<PinRestArgs>(EventNamePin.EVENT_ON_REST_PIN, null);
    }

    public void SwitchTestPin()
    {
        TestPinState = !TestPinState;
        foreach (PinNodeData pin in testPinNodes) pinGraph[pin.name].SetNewPinState(TestPinState);
    }

    public void CheckMarketPin() => OnMarketPinCheck?.Invoke(false);

    public void CheckDefaultPin() => OnDefaultPinCheck?.Invoke(false);

    public static PinNode CreatePin(PinNodeData data) => new() { isPined = true, selfResolve = data.selfResolve };

    private void OnPinUpdate(PinUpdateArgs args)
    {
        if (pinGraph.TryGetValue(args.pinID, out PinNode? node)) node.SetNewPinState(args.newState);
        else if (unknown.Add(args.pinID)) Log.Warning($"=== PinSystem: there is no pin {args.pinID} ===");
    }
}
