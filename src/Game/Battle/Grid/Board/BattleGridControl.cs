/*
 * Holds the cell data of a 5 by 7 board and the dictionaries of its bricks, and converts between
 * cells and world positions. A world position is the cell plus the board offset; the way back
 * subtracts the offset and rounds. The conversions do not check the range, but GetGridArgs does.
 */
namespace Gridhold;

/// <summary>The merge board of the running battle: its cells, and the bricks that stand on them.</summary>
public sealed class BattleGridControl : Singleton<BattleGridControl>
{
    public const int GRID_WIDTH = 5;
    public const int GRID_HEIGHT = 7;
    public const float GRID_SIZE = 1f;

    /// <summary>
    /// The first index is x, from 0 to 4, and the second is y, from 0 to 6.
    /// </summary>
    public BattleGridArgs[,] gridArgs = new BattleGridArgs[GRID_WIDTH, GRID_HEIGHT];
    public Dictionary<string, BattleBrickArgs> listBrickArgs = [];
    public Dictionary<string, BattleBrickObject> listBrickObject = [];

    public int boardOffsetX { get; } = -2;

    public int boardOffsetY { get; } = -2;

    public Task Init() => Task.CompletedTask;

    public void LoadUserBrickDataAndInit()
    {
    }

    public void InitInitialGearMerge()
    {
    }

    public void InitFiretGridGear()
    {
    }

    public void StartBattle()
    {
    }

    public void EndBattle()
    {
    }

    public void SetGridCustomLock(int x, int y)
    {
    }

    public BattleBrickObject? GetMappingBrick(int x, int y) => null;

    /// <summary>
    /// Gives null off the board, as for x = 5 or y = -1, so a caller may probe neighbours
    /// unchecked.
    /// </summary>
    public BattleGridArgs? GetGridArgs(int x, int y) =>
        x is < 0 or >= GRID_WIDTH || y is < 0 or >= GRID_HEIGHT ? null : gridArgs[x, y];

    public BattleGridArgs? GetFirstUnlockedGridArgs() => null;

    public List<BattleGridArgs> GetAllUnlockedGridList() => [];

    public List<BattleGridArgs> GetBaseSquareFrameGridArgsList() => [];

    public int GetExtendableGridCount() => 0;

    public string? GetFreeExtendableGridName() => null;

    public string? GetADExtendableGridName() => null;

    public int GetAffectGearCount(DamageType damageType) => 0;

    public int GetAffectGearCount(string gearName) => 0;

    /// <summary>
    /// Hands out the live array, so writing to it changes the board.
    /// </summary>
    public BattleGridArgs[,] GetGridData() => gridArgs;

    /// <summary>
    /// Cell (0, 0) lies at (-2, -2) and cell (4, 6) at (2, 4).
    /// </summary>
    public Vector2 GetWorldPosFromAxis(int x, int y) => new(x + boardOffsetX, y + boardOffsetY);

    public Vector2 GetBoradOffset() => new(boardOffsetX, boardOffsetY);

    /// <summary>
    /// The result may lie off the board. An exact half goes to the even cell: world x 0.5 gives 2.5
    /// and cell 2, while 1.5 gives 3.5 and cell 4.
    /// </summary>
    public void GetAxisFromWorldPos(Vector2 worldPos, out int x, out int y)
    {
        x = (int)MathF.Round(worldPos.X - boardOffsetX, MidpointRounding.ToEven);
        y = (int)MathF.Round(worldPos.Y - boardOffsetY, MidpointRounding.ToEven);
    }
}
