namespace Gridhold.PublisherSdk;

/// <summary>A test that puts players into groups by weight.</summary>
public sealed class HVOTestListModel
{
    public string ID = "", TYPE = "", CONDITION = "", ACTION = "";
}
