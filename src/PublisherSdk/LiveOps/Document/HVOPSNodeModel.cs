namespace Gridhold.PublisherSdk;

/// <summary>A place in the game where something may be shown, and what competes for it.</summary>
public sealed class HVOPSNodeModel
{
    /// <summary>The name the game asks for. In the document it may be several, with commas.</summary>
    public string NODE = "";

    /// <summary>The parameters of a request that this entry serves; empty serves all.</summary>
    public string NODE_PARAMS = "";

    public string CONDITION = "";

    /// <summary>Caps and other nodes, by the names of <see cref="HVCOPSCalculation"/>.</summary>
    public string CALCULATION = "";

    /// <summary>Items and their weights.</summary>
    public string STRATEGY = "";

    private Dictionary<string, string>? calculation, strategy;

    public IReadOnlyList<HVOMathModel> GetConditionDics() => HVUtil.ParseMathDic(CONDITION);

    public IReadOnlyDictionary<string, string> GetCalculationDics() => calculation ??= HVUtil.ParseDic(CALCULATION);

    public IReadOnlyDictionary<string, string> GetStrategyDics() => strategy ??= HVUtil.ParseDic(STRATEGY);

    public HVOPSNodeModel WithName(string name) =>
        new() { NODE = name, NODE_PARAMS = NODE_PARAMS, CONDITION = CONDITION, CALCULATION = CALCULATION, STRATEGY = STRATEGY };
}
