namespace Gridhold.Engine;

/// <summary>What lies over what in the world, from back to front.</summary>
public enum SortingLayer
{
    Default,
    TerrainTop,
    Flyer,
}
