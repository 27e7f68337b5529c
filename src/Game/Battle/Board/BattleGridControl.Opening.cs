/*
 * Fills the board with a fixed set of bricks. InitFiretGridGear walks OpeningBoard, takes each
 * gear's shape from its row and hands a fresh record to Place.
 */
namespace Gridhold;

/// <summary>The full board of the opening battle, which shows the player what a fortress can become.</summary>
public sealed partial class BattleGridControl
{
    /// <summary>
    /// A gear is placed once for each origin, so "901_drilling" forms a cross around (2, 3). Shapes
    /// must not overlap, or adding a cell to the grid mapping twice throws.
    /// </summary>
    private static readonly (string gear, int level, (int x, int y)[] origins)[] OpeningBoard =
    [
        ("101_gatling_5_1", 5, [(1, 4)]),
        ("101_gatling_5_2", 5, [(3, 2), (3, 4)]),
        ("109_silo_5_1", 5, [(0, 5)]),
        ("109_silo_5_2", 5, [(3, 0)]),
        ("110_pulse_5_1", 5, [(0, 0)]),
        ("110_pulse_5_2", 5, [(3, 5)]),
        ("201_drone_5_1", 5, [(0, 3)]),
        ("201_drone_5_2", 5, [(4, 3)]),
        ("106_tesla_5_1", 5, [(2, 0)]),
        ("106_tesla_5_2", 5, [(2, 5)]),
        ("901_drilling", 4, [(2, 3), (1, 3), (3, 3), (2, 4), (2, 2)]),
    ];

    public void InitFiretGridGear()
    {
        foreach ((string gear, int level, (int x, int y)[] origins) in OpeningBoard)
        {
            GearType type = GearUtil.TypeOf(gear);
            foreach ((int x, int y) in origins)
            {
                // A gear without a row is left out and the rest still go up.
                if (GearRows.Gear(type, gear) is not { } row) continue;
                // Created at its own cell's position, so the brick has no way to glide.
                Place(new BattleBrickArgs { gearName = gear, level = level, gearType = type, shape = row.shape, x = x, y = y },
                    GetWorldPosFromAxis(x, y));
            }
        }
    }
}
