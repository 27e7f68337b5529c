namespace Gridhold.Engine;

/// <summary>
/// Makes a <see cref="ScrollView"/> on the same object fit for very many equal cells: only those in sight exist. Cells are
/// copies of <see cref="Cell"/> and named "cell" and their index.
/// </summary>
public sealed class RecyclingList : Component
{
    private readonly List<(int Index, SceneObject Cell)> used = [];
    private readonly Stack<SceneObject> free = new();
    private ScrollView? view;
    private int itemCount;
    private Vector2 cellSize = new(100f);
    private float spacing;
    private int columns = 1;
    private Tween? jump;

    /// <summary>The authored cell that is copied; it is switched off itself.</summary>
    [Authored(Optional = true)]
    public SceneObject? Cell { get; set; }

    /// <summary>Makes a cell under the given parent, in place of copies of <see cref="Cell"/>.</summary>
    public Func<SceneObject, SceneObject>? CreateCell { get; set; }

    /// <summary>Fills a cell with the row of this index.</summary>
    public Action<SceneObject, int>? Bind { get; set; }

    /// <summary>Takes effect with <see cref="Reload"/>.</summary>
    public int ItemCount { get => itemCount; set => itemCount = Math.Max(0, value); }

    public Vector2 CellSize { get => cellSize; set => cellSize = Vector2.Max(value, Vector2.One); }

    public float Spacing { get => spacing; set => spacing = value; }

    /// <summary>Cells side by side in each row; with more than one, several stand in a row of a vertical list.</summary>
    public int Columns { get => columns; set => columns = Math.Max(1, value); }

    private ScrollView View
    {
        get
        {
            if (view is not null) return view;
            view = GetComponent<ScrollView>() ?? throw new InvalidOperationException($"{Object.Path} needs a scroll view for its recycling list");
            view.Moved += Arrange;
            return view;
        }
    }

    /// <summary>0 for lists that lie on their side.</summary>
    private int Axis => View.Vertical ? 1 : 0;

    private float Step => cellSize[Axis] + spacing;

    /// <summary>Binds everything anew. Starts at the beginning unless the place is to be kept.</summary>
    public void Reload(bool keepPlace = false)
    {
        jump?.Kill();
        while (used.Count > 0) Free(used.Count - 1);
        SceneObject content = View.Content ?? throw new InvalidOperationException($"{Object.Path} has no content to put cells into");
        if (Cell is not null) Cell.Active = false;
        int rows = (itemCount + columns - 1) / columns;
        Vector2 size = content.Rect!.Size;
        size[Axis] = Math.Max(0f, (rows * Step) - spacing);
        content.Rect.Size = size;
        if (!keepPlace) View.NormalizedPosition = new Vector2(0f, 1f);
        View.Settle();
        Arrange();
    }

    /// <summary>Binds the cells in sight again.</summary>
    public void RefreshVisible()
    {
        for (int i = 0; i < used.Count; i++) Bind?.Invoke(used[i].Cell, used[i].Index);
    }

    /// <summary>The cell of an index if it is in sight.</summary>
    public SceneObject? CellAt(int index)
    {
        foreach ((int at, SceneObject cell) in used)
        {
            if (at == index) return cell;
        }
        return null;
    }

    /// <summary>Brings a row to the start of the view.</summary>
    public void JumpTo(int index, float seconds = 0f, Action? onComplete = null)
    {
        jump?.Kill();
        Vector2 target = View.Offset;
        float end = Math.Max(0f, View.Content!.Rect!.Size[Axis] - View.ViewSize[Axis]);
        target[Axis] = Math.Clamp(Math.Max(0, index) / columns * Step, 0f, end);
        if (seconds <= 0f)
        {
            View.Offset = target;
            onComplete?.Invoke();
            return;
        }
        float start = View.Offset[Axis];
        Tween scroll = Tween.Value(start, target[Axis], seconds, value =>
        {
            Vector2 offset = View.Offset;
            offset[Axis] = value;
            View.Offset = offset;
        }).SetEase(Ease.InOutSine).SetRealTime().SetTarget(Object);
        jump = onComplete is null ? scroll : scroll.OnComplete(onComplete);
    }

    protected internal override void OnDestroy()
    {
        if (view is not null) view.Moved -= Arrange;
    }

    private void Arrange()
    {
        if (itemCount == 0 || View.Content is not { } content) return;
        float start = View.Offset[Axis];
        int first = Math.Max(0, (int)MathF.Floor(start / Step)) * columns;
        int last = Math.Min(itemCount - 1, (((int)MathF.Floor((start + View.ViewSize[Axis]) / Step) + 1) * columns) - 1);
        for (int i = used.Count - 1; i >= 0; i--)
        {
            if (used[i].Index < first || used[i].Index > last) Free(i);
        }
        for (int index = first; index <= last; index++)
        {
            if (CellAt(index) is null) Use(content, index);
        }
    }

    private void Free(int at)
    {
        SceneObject cell = used[at].Cell;
        used.RemoveAt(at);
        if (cell.IsDestroyed) return;
        cell.Active = false;
        free.Push(cell);
    }

    private void Use(SceneObject content, int index)
    {
        SceneObject? cell = null;
        while (free.Count > 0 && (cell = free.Pop()).IsDestroyed) cell = null;
        cell ??= CreateCell?.Invoke(content) ?? Cell?.Clone(content)
            ?? throw new InvalidOperationException($"{Object.Path} has no cell to copy");
        used.Add((index, cell));
        cell.Name = $"cell {index}";
        cell.Active = true;
        RectLayout rect = cell.AddRect();
        rect.AnchorMin = rect.AnchorMax = new Vector2(0f, 1f);
        rect.Size = cellSize;
        Vector2 place = new(index % columns * (cellSize.X + spacing), index / columns * (cellSize.Y + spacing));
        if (Axis == 0) place = new Vector2(index / columns * (cellSize.X + spacing), index % columns * (cellSize.Y + spacing));
        rect.AnchoredPosition = new Vector2(place.X + (rect.Pivot.X * cellSize.X), -place.Y - ((1f - rect.Pivot.Y) * cellSize.Y));
        Bind?.Invoke(cell, index);
    }
}
