namespace Gridhold;

/// <summary>A gear of the armory.</summary>
public sealed class AdGearArgs
{
    public string gearName = "";

    /// <summary>How often the crew has to help until it is done.</summary>
    public int adRequire;
}

public sealed class UIAdGearArgs : UIBaseArgs
{
    public Dictionary<int, AdGearArgs> adGearDict = [];
}
