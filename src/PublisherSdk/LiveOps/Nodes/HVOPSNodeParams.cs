namespace Gridhold.PublisherSdk;

public static class HVOPSNodeParams
{
    /// <summary>Whether an entry serves a request. One with parameters serves only these, one without serves all.</summary>
    /// <param name="nodeParams">What the game has told with its request.</param>
    /// <param name="model">What the entry is for, such as `{params=first|second}`.</param>
    public static bool AnalyzingNodeParams(string? nodeParams, string model) =>
        string.IsNullOrEmpty(nodeParams) ? model.Length == 0 : HVUtil.ParseMathDic(model).All(atom => GetCompareResult_Equal(nodeParams, atom.VALUE));

    /// <summary>Whether a value is one of the choices.</summary>
    public static bool GetCompareResult_Equal(string value, string comparedValue) =>
        comparedValue.Length > 0 && comparedValue.Split(StrategyTexts.ChoiceSeparator).Contains(value);
}
