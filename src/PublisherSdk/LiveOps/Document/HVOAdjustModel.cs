namespace Gridhold.PublisherSdk;

/// <summary>What is reported, or changed in the player's record, once a condition holds.</summary>
public sealed class HVOAdjustModel
{
    public string ID = "", TYPE = "", ONCE = "", CONDITION = "", PLATFORM = "", TOKEN = "", ACTION = "";

    public IReadOnlyList<HVOMathModel> GetConditionDics() => HVUtil.ParseMathDic(CONDITION);

    /// <summary>The parameters to send, or the changes to make.</summary>
    public IReadOnlyList<HVOMathModel> GetActionDics() => HVUtil.ParseMathDic(ACTION);
}
