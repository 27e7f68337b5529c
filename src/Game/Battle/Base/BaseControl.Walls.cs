/*
 * Keeps the ring of wall pieces in step with the open cells. MeasureBase stores the rectangle
 * around these cells, CreateWall adds the pieces missing one cell outside a given rectangle, and
 * ClearWall removes pieces of an old one. DictWallGridCoord is the shared record: a cell found in
 * it is not built again, so a piece must be removed before another kind can take its place. A
 * preview swaps the base's own ring for one around the whole board without touching the stored
 * bounds, and OnRefreshBaseWall brings the own ring back.
 */
namespace Gridhold;

/// <summary>The ring of walls: one cell outside the rectangle around all open cells.</summary>
public sealed partial class BaseControl
{
    /// <summary>
    /// Bounds of the open cells, not of the walls, which stand at min - 1 and max + 1. MeasureBase
    /// sets them.
    /// </summary>
    private int maxY;
    private int minY;
    private int minX;
    private int maxX;

    /// <summary>The pieces by the cell they stand on, "x,y".</summary>
    public Dictionary<string, BaseWall> DictWallGridCoord { get; } = [];

    /// <summary>
    /// Holds as long as the enum lists its corners after the edges, beginning with CornerTopLeft.
    /// </summary>
    public static bool IsCorner(BaseWallDirection direction) => direction >= BaseWallDirection.CornerTopLeft;

    public static (int X, int Y) GetAdjustCoordinates(int x, int y, BaseWallDirection direction)
    {
        (int dx, int dy) = Step(direction);
        return (x + dx, y + dy);
    }

    /// <summary>
    /// Built from baseName, which Init must set before the first ring is created.
    /// </summary>
    public string GetBattleBaseCornerSpriteName() => baseName + "_wall_corner";

    public string GetBattleBaseEdgeSpriteName() => baseName + "_wall_edge";

    public string GetBattleBaseDecalEdgeSpriteName() => "battle_base_decal_edge";

    public string GetBattleBaseDecalCornerSpriteName() => "battle_base_decal_corner";

    public void OnCreateBase()
    {
        MeasureBase();
        CreateWall(minX, maxX, minY, maxY, false);
        RecenterBaseCam();
    }

    /// <summary>Cells were opened, or a preview has ended.</summary>
    public void OnRefreshBaseWall()
    {
        (int oldMinX, int oldMaxX, int oldMinY, int oldMaxY) = (minX, maxX, minY, maxY);
        // The old bounds are saved first because ClearWall compares them with the fields that this
        // call overwrites.
        MeasureBase();
        // Clearing comes before creating. If maxX grows from 5 to 6, column 6 goes with its
        // corners, and CreateWall then puts edges at its ends and a new column at 7. A corner left
        // there would block the edge.
        ClearWall(oldMinX, oldMaxX, oldMinY, oldMaxY, false);
        CreateWall(minX, maxX, minY, maxY, false);
        OnRefreshBaseShieldSize();
        RecenterBaseCam();
    }

    /// <summary>While a tile is held, the ring shows how far the base can grow.</summary>
    public void OnBaseExpandPreview()
    {
        // The own ring goes entirely, though its bounds stay stored for the refresh that follows
        // the preview.
        ClearWall(minX, maxX, minY, maxY, true);
        CreateWall(0, BattleGridControl.GRID_WIDTH - 1, 0, BattleGridControl.GRID_HEIGHT - 1, true);
    }

    /// <summary>
    /// Leaves the base without a ring until OnRefreshBaseWall creates it again.
    /// </summary>
    public void OnBaseExpandPreviewEnd() => ClearWall(0, BattleGridControl.GRID_WIDTH - 1, 0, BattleGridControl.GRID_HEIGHT - 1, true);

    public void RecenterBaseCam()
    {
        Vector2 a = BattleGridControl.Instance.GetWorldPosFromAxis(minX, minY);
        Vector2 b = BattleGridControl.Instance.GetWorldPosFromAxis(maxX, maxY);
        // The middle between the two outer cells, lowered by one unit: cells at (0, 0) and (4, 6)
        // give (2, 2).
        CameraManager.Instance.OnBaseTileRefresh(((a + b) / 2f) - Vector2.UnitY);
    }

    /// <summary>Takes away the sides of an old ring that have moved; of a preview, all.</summary>
    public void ClearWall(int oldMinX, int oldMaxX, int oldMinY, int oldMaxY, bool isPreview)
    {
        if (isPreview || oldMaxX != maxX) ClearColumn(oldMaxX + 1);
        if (isPreview || oldMinX != minX) ClearColumn(oldMinX - 1);
        if (isPreview || oldMinY != minY) ClearRow(oldMinY - 1);
        if (isPreview || oldMaxY != maxY) ClearRow(oldMaxY + 1);

        void ClearColumn(int x)
        {
            // Runs one cell past both ends to take the corners too. Where a row and a column
            // overlap, the second removal finds nothing and does no harm.
            for (int y = oldMinY - 1; y <= oldMaxY + 1; y++) RemoveWall(x, y);
        }

        void ClearRow(int y)
        {
            for (int x = oldMinX - 1; x <= oldMaxX + 1; x++) RemoveWall(x, y);
        }
    }

    /// <summary>Adds the pieces that a ring lacks, counter-clockwise from its top left corner.</summary>
    public void CreateWall(int minX, int maxX, int minY, int maxY, bool isPreview)
    {
        CreateViewObject(minX, maxY, BaseWallDirection.CornerTopLeft, isPreview);
        for (int y = maxY; y >= minY; y--) CreateViewObject(minX, y, BaseWallDirection.Left, isPreview);
        CreateViewObject(minX, minY, BaseWallDirection.CornerBottomLeft, isPreview);
        for (int x = minX; x <= maxX; x++) CreateViewObject(x, minY, BaseWallDirection.Bottom, isPreview);
        CreateViewObject(maxX, minY, BaseWallDirection.CornerBottomRight, isPreview);
        for (int y = minY; y <= maxY; y++) CreateViewObject(maxX, y, BaseWallDirection.Right, isPreview);
        CreateViewObject(maxX, maxY, BaseWallDirection.CornerTopRight, isPreview);
        for (int x = maxX; x >= minX; x--) CreateViewObject(x, maxY, BaseWallDirection.Top, isPreview);
        OnShowWallAnimation();
    }

    public void OnShowWallAnimation()
    {
        // Runs over the whole ring, so pieces that were already standing are shown again along
        // with the new ones.
        foreach (BaseWall wall in DictWallGridCoord.Values) wall.OnShowAnimation();
    }

    public List<BaseWall> GetBaseWallList() => [.. DictWallGridCoord.Values];

    /// <summary>The corners of the rectangle that the walls span: the hit box, and where enemies walk to.</summary>
    public void GetMinMaxWallPoint(out Vector2 minPos, out Vector2 maxPos)
    {
        // The starting values work for walls within 100 units of the origin, and the ring must
        // exist: without pieces, min stays above max. During a preview the result spans the whole
        // board.
        minPos = new Vector2(100f);
        maxPos = new Vector2(-100f);
        foreach (BaseWall wall in DictWallGridCoord.Values)
        {
            minPos = Vector2.Min(minPos, wall.Object.Position);
            maxPos = Vector2.Max(maxPos, wall.Object.Position);
        }
    }

    private void MeasureBase()
    {
        (minX, minY, maxX, maxY) = (int.MaxValue, int.MaxValue, int.MinValue, int.MinValue);
        foreach (BattleGridArgs cell in BattleGridControl.Instance.GetBaseSquareFrameGridArgsList())
        {
            (minX, minY) = (Math.Min(minX, cell.x), Math.Min(minY, cell.y));
            (maxX, maxY) = (Math.Max(maxX, cell.x), Math.Max(maxY, cell.y));
        }
    }

    /// <summary>
    /// Takes the open cell and a direction; the piece is recorded under the neighbouring cell in
    /// that direction.
    /// </summary>
    private void CreateViewObject(int x, int y, BaseWallDirection direction, bool isPreview)
    {
        (int wallX, int wallY) = GetAdjustCoordinates(x, y, direction);
        string key = Key(wallX, wallY);
        if (DictWallGridCoord.ContainsKey(key)) return;
        BaseWall? wall = Assets.Get<Template>("battle_base_wall")?.Instantiate(groupBase).GetComponent<BaseWall>();
        if (wall is null)
        {
            Log.Error("=== BaseControl: the template battle_base_wall has no wall ===");
            // The cell stays unrecorded, so the next CreateWall tries it again.
            return;
        }
        // Corners overlap the cell they stand at; edges stand clear of it.
        (int dx, int dy) = Step(direction);
        // From a cell at (2, 3), a right edge stands at (3, 3) and a top right corner at (2.5,
        // 3.5).
        Vector2 pos = BattleGridControl.Instance.GetWorldPosFromAxis(x, y) + (new Vector2(dx, dy) * (IsCorner(direction) ? CELL_SIZE : 1f));
        string sprite = IsCorner(direction) ? GetBattleBaseCornerSpriteName() : GetBattleBaseEdgeSpriteName();
        string decal = IsCorner(direction) ? GetBattleBaseDecalCornerSpriteName() : GetBattleBaseDecalEdgeSpriteName();
        wall.Init(wallX, wallY, sprite, decal, pos, direction, isPreview);
        DictWallGridCoord[key] = wall;
    }

    private void RemoveWall(int x, int y)
    {
        // Removing the entry and killing the piece go together, so OnKill is not called twice for
        // one piece; an empty cell is ignored.
        if (DictWallGridCoord.Remove(Key(x, y), out BaseWall? wall)) wall.OnKill();
    }

    private static string Key(int x, int y) => $"{x},{y}";

    private static (int X, int Y) Step(BaseWallDirection direction) => direction switch
    {
        BaseWallDirection.Top => (0, 1),
        BaseWallDirection.Bottom => (0, -1),
        BaseWallDirection.Left => (-1, 0),
        BaseWallDirection.Right => (1, 0),
        BaseWallDirection.CornerTopLeft => (-1, 1),
        BaseWallDirection.CornerTopRight => (1, 1),
        BaseWallDirection.CornerBottomLeft => (-1, -1),
        _ => (1, -1),
    };
}
