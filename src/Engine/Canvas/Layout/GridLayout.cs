namespace Gridhold.Engine;

/// <summary>Puts children of one size into rows from the upper left.</summary>
public sealed class GridLayout : LayoutGroup
{
    private Vector2 cellSize = new(100f);
    private Vector2 spacing;
    private int columns;

    public Vector2 CellSize { get => cellSize; set => Set(ref cellSize, value); }

    public Vector2 Spacing { get => spacing; set => Set(ref spacing, value); }

    /// <summary>Cells in a row; 0 for as many as fit.</summary>
    public int Columns { get => columns; set => Set(ref columns, value); }
}
