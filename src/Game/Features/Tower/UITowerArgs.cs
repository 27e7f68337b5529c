namespace Gridhold;

/// <summary>The tower as its page shows it.</summary>
public sealed class UITowerArgs : UIBaseArgs
{
    public string currentTowerName = "";

    /// <summary>Floors cleared.</summary>
    public int currentTowerProgress;

    /// <summary>The great reward waits at the top.</summary>
    public bool isClaimable;

    public Dictionary<int, TowerDynamicData> towerDynamicDataDict = [];
}
