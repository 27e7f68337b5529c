namespace Gridhold.PublisherSdk;

/// <summary>What is reported, or changed in the player's record, once a condition holds.</summary>
public sealed class HVOAdjustModel
{
    public string ID = "", TYPE = "", ONCE = "", CONDITION = "", PLATFORM = "", TOKEN = "", ACTION = "";
}
