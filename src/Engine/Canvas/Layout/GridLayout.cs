/*
 * Lays out children in equal cells, row by row, one axis per call. Measure tells a fitted parent
 * how much room the cells need, and Arrange sizes and places the children; both count only those
 * that take part. The horizontal pass must come first, because the number of rows depends on the
 * width it settles.
 */
namespace Gridhold.Engine;

/// <summary>Puts children of one size into rows from the upper left.</summary>
public sealed class GridLayout : LayoutGroup
{
    private Vector2 cellSize = new(100f);
    private Vector2 spacing;
    private int columns;
    private bool alignLastRow;

    public Vector2 CellSize { get => cellSize; set => Set(ref cellSize, value); }

    public Vector2 Spacing { get => spacing; set => Set(ref spacing, value); }

    /// <summary>Cells in a row; 0 for as many as fit.</summary>
    public int Columns { get => columns; set => Set(ref columns, value); }

    /// <summary>A last row with room left is aligned by itself instead of under the others.</summary>
    public bool AlignLastRow { get => alignLastRow; set => Set(ref alignLastRow, value); }

    internal override float Measure(int axis)
    {
        int count = Count();
        // With no fixed columns the wanted width is that of a single row, since the object's own
        // width is what is being asked for. The height then uses the columns that really fit.
        int across = Math.Min(Math.Max(1, count), axis == 0 && columns == 0 ? count : ColumnCount());
        // Rounds up: 7 children in 3 columns need (7 + 2) / 3 = 3 rows.
        int cells = axis == 0 ? across : (count + across - 1) / Math.Max(1, across);
        return Length(Math.Max(0, cells), axis) + Edges(axis).Both;
    }

    internal override void Arrange(int axis)
    {
        int count = Count();
        if (count == 0) return;
        int across = Math.Min(count, ColumnCount());
        int cells = axis == 0 ? across : (count + across - 1) / across;
        (float before, float both) = Edges(axis);
        float room = Object.Rect!.Size[axis] - both;
        float start = before + ((room - Length(cells, axis)) * Lead(axis));
        int index = 0;
        // Index of the first child in an incomplete last row, or count if nothing is to be aligned
        // apart. With 7 children in 3 columns it is 6.
        int full = alignLastRow && axis == 0 ? count - (count % across) : count;
        foreach (SceneObject child in Object.ChildList)
        {
            if (!UILayout.TakesPart(child)) continue;
            if (index == full) start = before + ((room - Length(count - full, axis)) * Lead(axis));
            int cell = axis == 0 ? index % across : index / across;
            // The size must be set before Place, which reckons the pivot from it.
            UILayout.SetSize(child.Rect!, axis, cellSize[axis]);
            Place(child, axis, start + (cell * (cellSize[axis] + spacing[axis])));
            index++;
        }
    }

    /// <summary>
    /// The last cell has no spacing after it: 3 cells of 100 with spacing 10 take 320.
    /// </summary>
    private float Length(int cells, int axis) => cells == 0 ? 0f : (cells * (cellSize[axis] + spacing[axis])) - spacing[axis];

    private int ColumnCount()
    {
        if (columns > 0) return columns;
        float room = Object.Rect!.Width - Padding.Width;
        // Adding one spacing makes up for the last cell having none: (320 + 10) / 110 gives 3. The
        // 0.01 keeps rounding errors from losing a column that just fits.
        return Math.Max(1, (int)((room + spacing.X + 0.01f) / Math.Max(1f, cellSize.X + spacing.X)));
    }

    private int Count()
    {
        int count = 0;
        foreach (SceneObject child in Object.ChildList)
        {
            if (UILayout.TakesPart(child)) count++;
        }
        return count;
    }
}
