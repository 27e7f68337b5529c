namespace Gridhold.Engine;

/// <summary>
/// A scroll view for very many equal cells: only those in sight exist. Cells are copies of <see cref="Cell"/> named
/// "cell" and their index.
/// </summary>
public sealed class RecyclingList : Component
{
    /// <summary>The authored cell that is copied; hidden itself.</summary>
    public SceneObject? Cell { get; set; }

    /// <summary>Makes a cell, in place of copies of <see cref="Cell"/>.</summary>
    public Func<SceneObject, SceneObject>? CreateCell { get; set; }

    /// <summary>Fills a cell with the row of this index.</summary>
    public Action<SceneObject, int>? Bind { get; set; }

    public int ItemCount { get; set; }

    public Vector2 CellSize { get; set; } = new(100f);

    public float Spacing { get; set; }

    /// <summary>Cells side by side in each row.</summary>
    public int Columns { get; set; } = 1;

    /// <summary>Binds everything anew, keeping the place.</summary>
    public void Reload() { }

    /// <summary>Binds the cells in sight again.</summary>
    public void RefreshVisible() { }

    /// <summary>The cell of an index if it is in sight.</summary>
    public SceneObject? CellAt(int index) => null;

    /// <summary>Brings a row to the top of the view.</summary>
    public void JumpTo(int index, float seconds = 0f, Action? onComplete = null) => onComplete?.Invoke();
}
