namespace Gridhold;

/// <summary>The layers of the ground; the value is the drawing order.</summary>
public enum TerrainLayer
{
    BG = 0,
    Tile = BG,
    Hole = 1,
    Surface = 2,
    Detail = 3,
    Cliff = 4,
    Scatter = 5,
    Decor = 6,

    /// <summary>Drawn over whoever walks behind it.</summary>
    Block = 7,
}
