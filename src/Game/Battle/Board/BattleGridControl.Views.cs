namespace Gridhold;

/// <summary>What the cells show.</summary>
public sealed partial class BattleGridControl
{
    public void RefreshGridView()
    {
        foreach (BattleGridArgs cell in gridArgs) gridView[cell.x, cell.y]?.RefreshView(cell);
    }

    public void OnShowAllLockGrid() => ForLocked(static view => view.OnShowLockGrid());

    public void OnHideAllLockGrid() => ForLocked(static view => view.OnHideLockGrid());

    public void ShowAllUnlockableGrid() => ForLocked(static view => view.OnShow());

    public void HideAllUnlockableGrid() => ForLocked(static view => view.OnHide());

    /// <summary>The cells that hang together with the middle one pop up, each in its own moment.</summary>
    public void OnAnimationShowGrid()
    {
        Queue<BattleGridArgs> next = new([gridArgs[GRID_WIDTH / 2, GRID_HEIGHT / 2]]);
        bool[,] seen = new bool[GRID_WIDTH, GRID_HEIGHT];
        while (next.TryDequeue(out BattleGridArgs? cell))
        {
            if (cell.isLock || seen[cell.x, cell.y]) continue;
            seen[cell.x, cell.y] = true;
            gridView[cell.x, cell.y]?.OnShowAnimation(Rng.Looks.Range(0f, 0.15f));
            foreach (BattleGridArgs? neighbour in GetAdjacentGrid(cell.x, cell.y))
            {
                if (neighbour is not null) next.Enqueue(neighbour);
            }
        }
    }

    private void ForLocked(Action<BattleGridView> action)
    {
        foreach (BattleGridArgs cell in gridArgs)
        {
            if (cell.isLock && gridView[cell.x, cell.y] is { } view) action(view);
        }
    }
}
