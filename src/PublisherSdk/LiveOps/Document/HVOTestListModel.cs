namespace Gridhold.PublisherSdk;

/// <summary>A test that puts players into groups by weight.</summary>
public sealed class HVOTestListModel
{
    public string ID = "", TYPE = "", CONDITION = "", ACTION = "";

    public IReadOnlyList<HVOMathModel> GetConditionDics() => HVUtil.ParseMathDic(CONDITION);

    /// <summary>The groups and their weights.</summary>
    public IReadOnlyDictionary<string, string> GetActionDics() => HVUtil.ParseDic(ACTION);
}
