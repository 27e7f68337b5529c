/*
 * Changes the state of the cells in gridArgs and answers where bricks and tiles fit. Bricks need
 * available cells; tiles need extendable ones, locked or blocked, next to a cell that is neither.
 * OnUnlockGrid unlocks a tile's cells and then blocks the gaps within the new bounds, which
 * OnUnBlockGrid can open later. Apart from UnlockAllGrid, the changes here touch only the records,
 * so the views show them after a refresh.
 */
namespace Gridhold;

/// <summary>Opening cells, and asking about them.</summary>
public sealed partial class BattleGridControl
{
    public void UnlockAllGrid()
    {
        foreach (BattleGridArgs cell in gridArgs)
        {
            cell.Unlock();
            gridView[cell.x, cell.y]?.RefreshView(cell);
        }
    }

    public void UnlockInitialGrid()
    {
        // The end values are exclusive: a start of 2 and an end of 5 open columns 2, 3 and 4.
        for (int x = BattleData.gridStartX; x < BattleData.gridEndX; x++)
        {
            for (int y = BattleData.gridStartY; y < BattleData.gridEndY; y++) gridArgs[x, y].Unlock();
        }
    }

    /// <summary>A tile was laid: its cells open, and the gaps it leaves inside the board's bounds are blocked.</summary>
    public void OnUnlockGrid(int originX, int originY, GearShape shape)
    {
        // Indexes the array directly, so a cell off the board throws; CanLayTile rules that out
        // beforehand.
        foreach ((int dx, int dy) in GearShapes.Cells(shape)) gridArgs[originX + dx, originY + dy].Unlock();
        // Has to follow the unlocking, because the bounds come from the unlocked cells. With (2,
        // 2) open and a tile on (3, 2) and (3, 3), the bounds grow to 2..3 both ways and (2, 3)
        // becomes a blocked gap.
        UnlockGridsWithinBounds();
    }

    public void UnlockGridsWithinBounds()
    {
        if (!TryGetBounds(out int left, out int bottom, out int right, out int top)) return;
        for (int x = left; x <= right; x++)
        {
            for (int y = bottom; y <= top; y++)
            {
                // Cells that are open or blocked already keep their state, and with it the mark
                // that a brick covers them.
                if (!gridArgs[x, y].isLock) continue;
                // OnBlock leaves isLock alone, so it is cleared here; isBlock then keeps the cell
                // extendable.
                gridArgs[x, y].isLock = false;
                gridArgs[x, y].OnBlock();
            }
        }
    }

    public void OnUnBlockGrid(int originX, int originY, GearShape shape)
    {
        foreach ((int dx, int dy) in GearShapes.Cells(shape)) gridArgs[originX + dx, originY + dy].OnUnBlock();
    }

    /// <summary>Leaves one cell open, so that a lesson has only one answer.</summary>
    public void SetGridCustomLock(int x, int y)
    {
        foreach (BattleGridArgs cell in gridArgs) cell.Lock();
        gridArgs[x, y].Unlock();
    }

    public bool CheckGridAvailableByShape(int originX, int originY, GearShape shape)
    {
        foreach ((int dx, int dy) in GearShapes.Cells(shape))
        {
            // Off the board the cell is null and fails the pattern, so a brick can't jut over the
            // edge.
            if (GetGridArgs(originX + dx, originY + dy) is not { available: true }) return false;
        }
        return true;
    }

    /// <summary>
    /// Tries each cell as the origin and stops at the first that fits.
    /// </summary>
    public bool HasRoomFor(GearShape shape) => gridArgs.Cast<BattleGridArgs>().Any(cell => CheckGridAvailableByShape(cell.x, cell.y, shape));

    public bool HasRoomForTile(GearShape shape) => gridArgs.Cast<BattleGridArgs>().Any(cell => CanLayTile(cell.x, cell.y, shape));

    /// <summary>Tiles go beside open cells, and onto none of them.</summary>
    public bool CanLayTile(int originX, int originY, GearShape shape) =>
        CheckIsAllGridLockOrBlock(originX, originY, shape) && CheckIsContainUnlockOrUnblockAdjacentGrid(originX, originY, shape);

    /// <summary>A cell outside the board counts as locked.</summary>
    public bool CheckIsContainLockOrBlockGrid(int originX, int originY, GearShape shape)
    {
        foreach ((int dx, int dy) in GearShapes.Cells(shape))
        {
            if (GetGridArgs(originX + dx, originY + dy) is not { isExtendable: false }) return true;
        }
        return false;
    }

    public bool CheckIsAllGridLockOrBlock(int originX, int originY, GearShape shape)
    {
        foreach ((int dx, int dy) in GearShapes.Cells(shape))
        {
            // A cell off the board fails here as well, so a tile can't hang over the edge,
            // although CheckIsContainLockOrBlockGrid counts the same cell as locked.
            if (GetGridArgs(originX + dx, originY + dy) is not { isExtendable: true }) return false;
        }
        return true;
    }

    public bool CheckIsContainUnlockOrUnblockAdjacentGrid(int originX, int originY, GearShape shape)
    {
        foreach ((int dx, int dy) in GearShapes.Cells(shape))
        {
            foreach (BattleGridArgs? neighbour in GetAdjacentGrid(originX + dx, originY + dy))
            {
                // The tile's own cells can turn up as neighbours, but once
                // CheckIsAllGridLockOrBlock has passed they are all extendable and don't match. A
                // cell under a brick does count, since availability isn't asked.
                if (neighbour is { isExtendable: false }) return true;
            }
        }
        return false;
    }

    /// <summary>The cell, or none outside the board.</summary>
    public BattleGridArgs? GetGridArgs(int x, int y) => IsOnBoard(x, y) ? gridArgs[x, y] : null;

    public BattleGridView? GetGridView(int x, int y) => IsOnBoard(x, y) && Alive(gridView[x, y]) ? gridView[x, y] : null;

    public List<(int x, int y)> GetXYListByShape(int originX, int originY, GearShape shape)
    {
        List<(int, int)> cells = [];
        foreach ((int dx, int dy) in GearShapes.Cells(shape)) cells.Add((originX + dx, originY + dy));
        return cells;
    }

    /// <summary>
    /// Keeps a null for each cell off the board, so the entries match the shape's cells one to one.
    /// </summary>
    public List<BattleGridArgs?> GetGridArgsListByShape(int originX, int originY, GearShape shape)
    {
        List<BattleGridArgs?> cells = [];
        foreach ((int dx, int dy) in GearShapes.Cells(shape)) cells.Add(GetGridArgs(originX + dx, originY + dy));
        return cells;
    }

    public List<BattleGridView> GetGridViewListByShape(int originX, int originY, GearShape shape)
    {
        List<BattleGridView> views = [];
        foreach ((int dx, int dy) in GearShapes.Cells(shape))
        {
            (int x, int y) = (originX + dx, originY + dy);
            // Only a cell off the board is logged; one without a view is skipped silently, so the
            // list can be shorter than the shape.
            if (!IsOnBoard(x, y)) Log.Warning($"Getting Invalid Grid At: ({x} , {y})");
            else if (GetGridView(x, y) is { } view) views.Add(view);
        }
        return views;
    }

    /// <summary>Left, right, below, above; none where the board ends.</summary>
    public BattleGridArgs?[] GetAdjacentGrid(int x, int y) =>
        [GetGridArgs(x - 1, y), GetGridArgs(x + 1, y), GetGridArgs(x, y - 1), GetGridArgs(x, y + 1)];

    /// <summary>
    /// Goes row by row from y = 0, so with (3, 1) and (0, 2) unlocked it returns (3, 1). A blocked
    /// gap counts as unlocked here.
    /// </summary>
    public BattleGridArgs? GetFirstUnlockedGridArgs()
    {
        for (int y = 0; y < GRID_HEIGHT; y++)
        {
            for (int x = 0; x < GRID_WIDTH; x++)
            {
                if (!gridArgs[x, y].isLock) return gridArgs[x, y];
            }
        }
        return null;
    }

    /// <summary>
    /// Blocked gaps and cells under bricks are in the list, as only isLock is asked.
    /// </summary>
    public List<BattleGridArgs> GetAllUnlockedGridList() => [.. gridArgs.Cast<BattleGridArgs>().Where(static cell => !cell.isLock)];

    /// <summary>Every cell of the rectangle around the open ones.</summary>
    public List<BattleGridArgs> GetBaseSquareFrameGridArgsList()
    {
        List<BattleGridArgs> cells = [];
        // With every cell locked there are no bounds, and the list comes back empty.
        if (!TryGetBounds(out int left, out int bottom, out int right, out int top)) return cells;
        for (int x = left; x <= right; x++)
        {
            for (int y = bottom; y <= top; y++) cells.Add(gridArgs[x, y]);
        }
        return cells;
    }

    public int GetExtendableGridCount() => gridArgs.Cast<BattleGridArgs>().Count(static cell => cell.isExtendable);

    public BattleGridArgs[,] GetGridData() => gridArgs;

    /// <summary>
    /// Cells are one unit wide and the result is a cell's centre, which GetAxisFromWorldPos relies
    /// on when it rounds.
    /// </summary>
    public Vector2 GetWorldPosFromAxis(int x, int y) => new(x + boardOffsetX, y + boardOffsetY);

    public Vector2 GetBoradOffset() => new(boardOffsetX, boardOffsetY);

    public void GetAxisFromWorldPos(Vector2 worldPos, out int x, out int y)
    {
        // With an offset of -2.5, a world x of 0.8 gives 3.3 and so column 3. Exact halves go to
        // the even number, 2.5 to 2 and 3.5 to 4. The result isn't clamped and may lie off the
        // board.
        x = (int)MathF.Round(worldPos.X - boardOffsetX, MidpointRounding.ToEven);
        y = (int)MathF.Round(worldPos.Y - boardOffsetY, MidpointRounding.ToEven);
    }

    public BattleGridArgs? GetGridArgsByWorldPosition(float posX, float posY)
    {
        GetAxisFromWorldPos(new Vector2(posX, posY), out int x, out int y);
        return GetGridArgs(x, y);
    }

    private static bool IsOnBoard(int x, int y) => x is >= 0 and < GRID_WIDTH && y is >= 0 and < GRID_HEIGHT;

    /// <summary>The bounds of all cells that are not locked.</summary>
    private bool TryGetBounds(out int left, out int bottom, out int right, out int top)
    {
        (left, bottom, right, top) = (GRID_WIDTH, GRID_HEIGHT, -1, -1);
        // The start values lie beyond the opposite ends, so the first unlocked cell replaces all
        // four.
        foreach (BattleGridArgs cell in gridArgs)
        {
            if (cell.isLock) continue;
            (left, right) = (Math.Min(left, cell.x), Math.Max(right, cell.x));
            (bottom, top) = (Math.Min(bottom, cell.y), Math.Max(top, cell.y));
        }
        // Still -1 if every cell is locked; the bounds then mean nothing and must not be used.
        return right >= 0;
    }
}
