namespace Gridhold.PublisherSdk;

/// <summary>A notification that the device shows while the game is closed, with its texts in some languages.</summary>
public sealed class HVOPSPushModel
{
    public string NODE = "";
    public int ID;

    /// <summary>Of one group only the latest is shown.</summary>
    public string GROUP = "";

    public string LOOP = "";
    public string INFO = "", INFO_cn = "", INFO_de = "", INFO_it = "", INFO_ru = "", INFO_tc = "";
}
