namespace Gridhold;

/// <summary>A red dot. It shows while one of the dots below it does.</summary>
public sealed class PinNodeData
{
    public string name = "";

    /// <summary>Empty for a root.</summary>
    [Ref(typeof(PinNodeData))]
    public string parent = "";

    /// <summary>A tap on its button clears it.</summary>
    public bool selfResolve;

    public PinNodeData? parentNode { get; internal set; }

    public List<PinNodeData> childNodes { get; } = [];

    public bool isRoot => parentNode is null;

    public bool isLeaf => childNodes.Count == 0;
}

/// <summary>The data asset "all_pin".</summary>
public sealed class PinNodeAll_SO
{
    public List<PinNodeData> pinAssets = [];
}

public sealed class AllPin
{
    public Dictionary<string, PinNodeData> allPin { get; private set; } = [];

    public async Task Init()
    {
        allPin = await DataCollection.Load<PinNodeAll_SO, string, PinNodeData>("all_pin", all => all.pinAssets, row => row.name);
        foreach (PinNodeData pin in allPin.Values)
        {
            if (!allPin.TryGetValue(pin.parent, out PinNodeData? parent)) continue;
            pin.parentNode = parent;
            parent.childNodes.Add(pin);
        }
    }
}
