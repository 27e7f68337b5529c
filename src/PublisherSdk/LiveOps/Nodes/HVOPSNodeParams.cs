namespace Gridhold.PublisherSdk;

public static class HVOPSNodeParams
{
    /// <summary>Whether an entry serves a request. One with parameters serves only these, one without serves all.</summary>
    /// <param name="nodeParams">What the game has told with its request.</param>
    /// <param name="model">What the entry is for, such as `{params=first|second}`.</param>
    public static bool AnalyzingNodeParams(string? nodeParams, string model) =>
        string.IsNullOrEmpty(nodeParams) ? model.Length == 0 : HVUtil.ParseMathDic(model).All(atom => atom.GetValueStrs().Contains(nodeParams));
}
