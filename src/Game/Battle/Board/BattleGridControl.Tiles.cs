namespace Gridhold;

/// <summary>Tiles that would fit the board.</summary>
public sealed partial class BattleGridControl
{
    private static readonly string[] FreeTiles = ["tile_ver2", "tile_hor2"];

    // Seen from the cell that every test starts at, so the long ones don't stand on their origin.
    private static readonly (string name, (int dx, int dy) second, (int dx, int dy) third)[] AdTiles =
    [
        ("tile_ver3", (0, 1), (0, 2)),
        ("tile_hor3", (1, 0), (2, 0)),
        ("tile_cbottom_left1", (1, 0), (0, 1)),
        ("tile_cbottom_right1", (-1, 0), (0, 1)),
        ("tile_ctop_left1", (1, 0), (0, -1)),
        ("tile_ctop_right1", (-1, 0), (0, -1)),
    ];

    /// <summary>A tile of two cells where there is room for one, else a single cell; none on a full board.</summary>
    public string? GetFreeExtendableGridName()
    {
        List<string> fitting = [];
        bool isAny = false;
        foreach (BattleGridArgs cell in gridArgs)
        {
            if (!cell.isExtendable) continue;
            isAny = true;
            if (IsExtendable(cell, (0, 1)) && !fitting.Contains(FreeTiles[0])) fitting.Add(FreeTiles[0]);
            if (IsExtendable(cell, (1, 0)) && !fitting.Contains(FreeTiles[1])) fitting.Add(FreeTiles[1]);
        }
        if (!isAny) return null;
        return fitting.Count == 0 ? "tile_solo" : Rng.Rules.Pick(fitting);
    }

    /// <summary>A tile of three cells, which costs an ad; none when there is no room.</summary>
    public string? GetADExtendableGridName()
    {
        List<string> fitting = [];
        foreach (BattleGridArgs cell in gridArgs)
        {
            if (!cell.isExtendable) continue;
            foreach ((string name, (int, int) second, (int, int) third) in AdTiles)
            {
                if (!fitting.Contains(name) && IsExtendable(cell, second) && IsExtendable(cell, third)) fitting.Add(name);
            }
        }
        if (fitting.Count == 0) return null;
        Log.Info("=== BattleGridControl 准备开始筛选广告格子 ===");
        foreach (string name in fitting) Log.Info($"=== BattleGridControl 可能获取的格子：{name} ===");
        return Rng.Rules.Pick(fitting);
    }

    private bool IsExtendable(BattleGridArgs cell, (int dx, int dy) offset) =>
        GetGridArgs(cell.x + offset.dx, cell.y + offset.dy) is { isExtendable: true };
}
