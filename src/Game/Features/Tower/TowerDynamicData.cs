namespace Gridhold;

/// <summary>How a floor of the current tower looks.</summary>
public sealed class TowerDynamicData
{
    /// <summary>One of the three kinds of rooms, from 1.</summary>
    public int roomType;
}
