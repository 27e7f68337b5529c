namespace Gridhold.PublisherSdk;

/// <summary>The mode of all levels whose number ends in one of some digits.</summary>
public sealed class HVOLvModel
{
    public string LVSUFFIX = "", CONDITION = "", MODE = "";
}
