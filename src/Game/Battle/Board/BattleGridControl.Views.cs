/*
 * Carries the state of the cells over to the views, which share their x and y. The show and hide
 * methods go through ForEach, which picks cells by their state at that moment, so hide the marks
 * before the cells change, or those that no longer match keep them.
 */
namespace Gridhold;

/// <summary>What the cells show.</summary>
public sealed partial class BattleGridControl
{
    public void RefreshGridView()
    {
        foreach (BattleGridArgs cell in gridArgs) gridView[cell.x, cell.y]?.RefreshView(cell);
    }

    /// <summary>Marks where tiles may lie, the gaps within the walls among it.</summary>
    public void OnShowAllLockGrid() => ForEach(static cell => cell.isExtendable, static view => view.OnShowLockGrid());

    public void OnHideAllLockGrid() => ForEach(static cell => cell.isExtendable, static view => view.OnHideLockGrid());

    /// <summary>
    /// Narrower than OnShowAllLockGrid: blocked gaps are left out.
    /// </summary>
    public void ShowAllUnlockableGrid() => ForEach(static cell => cell.isLock, static view => view.OnShow());

    public void HideAllUnlockableGrid() => ForEach(static cell => cell.isLock, static view => view.OnHide());

    /// <summary>The cells that hang together with the middle one pop up, each in its own moment.</summary>
    public void OnAnimationShowGrid()
    {
        // If the middle cell is locked, the search ends at once and nothing pops up.
        Queue<BattleGridArgs> next = new([gridArgs[GRID_WIDTH / 2, GRID_HEIGHT / 2]]);
        bool[,] seen = new bool[GRID_WIDTH, GRID_HEIGHT];
        while (next.TryDequeue(out BattleGridArgs? cell))
        {
            // Several neighbours can queue the same cell; the seen mark lets it pop up once and
            // brings the search to an end. Locked cells stop the spread, blocked gaps pass it on.
            if (cell.isLock || seen[cell.x, cell.y]) continue;
            seen[cell.x, cell.y] = true;
            gridView[cell.x, cell.y]?.OnShowAnimation(Rng.Looks.Range(0f, 0.15f));
            foreach (BattleGridArgs? neighbour in GetAdjacentGrid(cell.x, cell.y))
            {
                if (neighbour is not null) next.Enqueue(neighbour);
            }
        }
    }

    private void ForEach(Predicate<BattleGridArgs> fits, Action<BattleGridView> action)
    {
        foreach (BattleGridArgs cell in gridArgs)
        {
            if (fits(cell) && gridView[cell.x, cell.y] is { } view) action(view);
        }
    }
}
