namespace Gridhold;

/// <summary>A row of "tower_data".</summary>
public sealed class TowerArgs
{
    public string towerName = "";
}
