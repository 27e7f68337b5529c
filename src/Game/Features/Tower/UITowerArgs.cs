namespace Gridhold;

/// <summary>The tower as its page shows it.</summary>
public sealed class UITowerArgs : UIBaseArgs
{
    public string currentTowerName = "";

    /// <summary>Floors cleared.</summary>
    public int currentTowerProgress;

    /// <summary>The great reward waits at the top.</summary>
    public bool isClaimable;

    /// <summary>It was taken, and there is no tower behind this one.</summary>
    public bool isClaimed;

    public Dictionary<int, TowerDynamicData> towerDynamicDataDict = [];
}
