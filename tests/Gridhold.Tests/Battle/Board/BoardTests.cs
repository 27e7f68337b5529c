/*
 * Checks the rules of the board without any bricks or input: which cells a shape covers, which
 * cells are open, locked or blocked, where gears and tiles fit, and which tiles are offered. The
 * constructor creates the cells, sets the start block and then opens it, in that order. Most tests
 * work on this block of nine open cells in a board of 5 columns and 7 rows, while the test of
 * offered tiles opens everything and locks its own cells.
 */
namespace Gridhold.Tests;

public sealed class BoardTests : GameTest
{
    private readonly BattleGridControl board;

    public BoardTests()
    {
        board = new SceneObject("[Board]").AddComponent<BattleGridControl>();
        board.CreateCells();
        // The upper bounds are exclusive: columns 1 to 3 and rows 2 to 4 open, which leaves 35 - 9
        // = 26 cells to extend.
        BattleData.SetStartGrid(1, 4, 2, 5);
        board.UnlockInitialGrid();
    }

    /// <summary>
    /// The cells are compared as one string, so their order counts as well. The values 8 and 14
    /// cover the origin alone.
    /// </summary>
    [Theory]
    [InlineData(GearShape.Solo, "0,0")]
    [InlineData(GearShape.Ver2, "0,0 0,1")]
    [InlineData(GearShape.Ver3, "0,0 0,1 0,-1")]
    [InlineData(GearShape.Hor2, "0,0 1,0")]
    [InlineData(GearShape.Hor3, "0,0 1,0 -1,0")]
    [InlineData(GearShape.Square, "0,0 1,0 0,1 1,1")]
    [InlineData(GearShape.T1, "0,0 0,-1 1,0 -1,0")]
    [InlineData(GearShape.T2, "0,0 0,1 1,0 -1,0")]
    [InlineData(GearShape.CTopLeft1, "0,0 0,-1 1,0")]
    [InlineData(GearShape.CBottomRight1, "0,0 0,1 -1,0")]
    [InlineData(GearShape.CTopRight1, "0,0 -1,0 0,-1")]
    [InlineData(GearShape.CBottomLeft1, "0,0 0,1 1,0")]
    [InlineData(GearShape.Z, "0,0 -1,1 0,1 1,0")]
    [InlineData((GearShape)8, "0,0")]
    [InlineData((GearShape)14, "0,0")]
    public void A_shape_covers_its_cells_the_origin_first(GearShape shape, string cells) =>
        Assert.Equal(cells, string.Join(' ', board.GetXYListByShape(0, 0, shape).Select(cell => $"{cell.x},{cell.y}")));

    [Fact]
    public void A_new_board_opens_its_middle_block_only()
    {
        Assert.Equal(9, board.GetAllUnlockedGridList().Count);
        Assert.Equal(26, board.GetExtendableGridCount());
        Assert.Equal((1, 2), (board.GetFirstUnlockedGridArgs()!.x, board.GetFirstUnlockedGridArgs()!.y));
    }

    /// <summary>
    /// A cell number is the world coordinate plus 2, rounded half to even: 0.5 gives 2.5 and column
    /// 2, while 1.5 gives 3.5 and row 4. -2.5 gives -0.5, which still rounds to 0.
    /// </summary>
    [Theory]
    [InlineData(0.5f, 1.5f, 2, 4)]
    [InlineData(-2.5f, -2.4f, 0, 0)]
    [InlineData(1.5f, 0f, 4, 2)]
    public void Halfway_points_belong_to_the_even_cell(float x, float y, int column, int row)
    {
        board.GetAxisFromWorldPos(new Vector2(x, y), out int foundX, out int foundY);
        Assert.Equal((column, row), (foundX, foundY));
    }

    [Fact]
    public void A_tile_blocks_the_gaps_it_leaves_within_the_bounds()
    {
        board.OnUnlockGrid(0, 3, GearShape.Solo);
        Assert.True(board.gridArgs[0, 2].isBlock);
        Assert.True(board.gridArgs[0, 4].isBlock);
        Assert.False(board.gridArgs[0, 4].isLock);
        // The open cells now span columns 0 to 3 and rows 2 to 4. The 12 cells in that rectangle
        // are open or blocked, and the other 35 - 12 = 23 stay locked.
        Assert.Equal(23, board.gridArgs.Cast<BattleGridArgs>().Count(cell => cell.isLock));
        board.OnUnBlockGrid(0, 2, GearShape.Solo);
        Assert.True(board.gridArgs[0, 2].available);
    }

    [Theory]
    [InlineData(GearShape.Hor2, 4, 3, false)] // over the edge
    [InlineData(GearShape.Solo, 0, 0, false)] // touches nothing open
    [InlineData(GearShape.Solo, 0, 3, true)]
    [InlineData(GearShape.Hor2, 0, 3, false)] // half of it is open already
    [InlineData(GearShape.Ver3, 4, 3, true)]
    public void A_tile_lies_on_closed_cells_beside_open_ones(GearShape shape, int x, int y, bool fits) =>
        Assert.Equal(fits, board.CheckIsAllGridLockOrBlock(x, y, shape) && board.CheckIsContainUnlockOrUnblockAdjacentGrid(x, y, shape));

    /// <summary>
    /// A cell that cannot be used itself is Unavailable. A usable cell is OnHold when the brick as
    /// a whole does not fit, and Available when it does. Cells beyond the board get no marker, so
    /// the square at 4,6 shows one instead of four.
    /// </summary>
    [Theory]
    [InlineData(GearType.Gear, GearShape.Solo, 2, 3, "2,3 Available")]
    [InlineData(GearType.Gear, GearShape.Square, 4, 6, "4,6 Unavailable")]
    [InlineData(GearType.Gear, GearShape.Hor2, 3, 3, "3,3 OnHold; 4,3 Unavailable")]
    [InlineData(GearType.Gear, GearShape.T1, 2, 0, "2,0 Unavailable; 3,0 Unavailable; 1,0 Unavailable")]
    [InlineData(GearType.Tile, GearShape.Hor2, 0, 3, "0,3 OnHold; 1,3 Unavailable")]
    [InlineData(GearType.Tile, GearShape.Solo, 0, 0, "0,0 OnHold")]
    [InlineData(GearType.Tile, GearShape.Solo, 0, 3, "0,3 Available")]
    public void Markers_show_cell_by_cell_where_a_brick_fits(GearType type, GearShape shape, int x, int y, string markers) =>
        Assert.Equal(markers, string.Join("; ", BattleGridHelperControl.GetMarkers(type, shape, x, y)
            .Select(marker => $"{marker.cell.x},{marker.cell.y} {marker.kind}")));

    [Fact]
    public void Covered_cells_take_a_gear_because_it_may_merge_or_swap()
    {
        // The cell is taken but neither locked nor blocked. The marker goes by the lock and the
        // block, so it stays Available although the plain check for free cells fails.
        board.gridArgs[2, 3].available = false;
        Assert.Equal(BattleGridHelperType.Available, BattleGridHelperControl.GetMarkers(GearType.Gear, GearShape.Solo, 2, 3)[0].kind);
        Assert.False(board.CheckGridAvailableByShape(2, 3, GearShape.Solo));
        Assert.False(board.CheckIsContainLockOrBlockGrid(2, 3, GearShape.Solo));
    }

    /// <summary>
    /// The free tile has at most two cells and the paid one needs three in a line. Two closed cells
    /// far apart, 0,6 and 4,6, allow only a solo tile.
    /// </summary>
    [Theory]
    [InlineData("0,6 4,6", "tile_solo", null)]
    [InlineData("0,5 0,6", "tile_ver2", null)]
    [InlineData("0,6 1,6", "tile_hor2", null)]
    [InlineData("0,4 0,5 0,6", "tile_ver2", "tile_ver3")]
    [InlineData("0,6 1,6 2,6", "tile_hor2", "tile_hor3")]
    [InlineData("", null, null)]
    public void Offered_tiles_fit_what_is_left(string closed, string? free, string? paid)
    {
        foreach (BattleGridArgs cell in board.gridArgs) cell.Unlock();
        // Each coordinate is a single digit, so the characters at 0 and 2 are the column and the
        // row: "4,6" gives 4 and 6.
        foreach (string cell in closed.Split(' ', StringSplitOptions.RemoveEmptyEntries)) board.gridArgs[cell[0] - '0', cell[2] - '0'].Lock();
        Assert.Equal(free, board.GetFreeExtendableGridName());
        Assert.Equal(paid, board.GetADExtendableGridName());
    }

    [Fact]
    public void The_frame_is_the_whole_rectangle_around_open_cells()
    {
        board.OnUnlockGrid(4, 3, GearShape.Solo);
        // Cell 4,3 widens the rectangle to columns 1 to 4 and rows 2 to 4, so 4 x 3 = 12 are
        // returned though only 10 were unlocked.
        Assert.Equal(12, board.GetBaseSquareFrameGridArgsList().Count);
    }
}
