/*
 * Keeps a small pool of markers and lays them over the cells that a held brick would cover.
 * BattleInputControl calls OnHelper when the aimed cell changes; the markers are then cleared and
 * set again from GetMarkers, which asks the board whether the shape fits. A marker is free as long
 * as its object is inactive, so Place takes one from the pool and OnReset gives them all back.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>Marks the cells under a held brick, so that the player sees at once where it fits.</summary>
public sealed class BattleGridHelperControl : Singleton<BattleGridHelperControl>
{
    private const int MarkerCount = 6;

    private readonly List<BattleGridHelperView> listHelper = [];

    public async void Init()
    {
        listHelper.Clear();
        Template marker = (await GameAssets.GetPrefabAsync("battle_grid_helper"))!;
        // The prefab loads asynchronously, and the board may have been torn down by then; no
        // markers must be made on a destroyed parent.
        if (IsDestroyed) return;
        for (int i = 0; i < MarkerCount; i++) listHelper.Add(marker.Instantiate<BattleGridHelperView>(Object));
        OnReset();
    }

    public void OnReset()
    {
        foreach (BattleGridHelperView helper in listHelper) helper.Object.Active = false;
    }

    public BattleGridHelperView? GetInactiveHelper() => listHelper.Find(static helper => !helper.Object.Active);

    public static bool IsGridAvailable(BattleGridArgs? gridArgs) => gridArgs is { isExtendable: false };

    public void OnHelper(BattleBrickObjectUI selectBrickObjectUI, BattleGridArgs? currentGrid)
    {
        OnReset();
        if (currentGrid is null) return;
        BattleBrickArgs held = selectBrickObjectUI.args;
        foreach ((BattleGridArgs cell, BattleGridHelperType kind) in GetMarkers(held.gearType, held.shape, currentGrid.x, currentGrid.y))
        {
            // An empty pool ends the marking early: of a shape with more than six cells, the rest
            // would stay unmarked.
            if (GetInactiveHelper() is not { } helper) return;
            helper.OnRefresh(kind);
            Place(helper, cell.x, cell.y);
        }
    }

    /// <summary>What each cell under a shape shows. Other bricks are no hindrance to a gear: it merges with them or takes their place.</summary>
    public static List<(BattleGridArgs cell, BattleGridHelperType kind)> GetMarkers(GearType gearType, GearShape shape, int x, int y)
    {
        BattleGridControl grid = BattleGridControl.Instance;
        bool isTile = gearType == GearType.Tile;
        bool fits = isTile
            ? grid.CheckIsAllGridLockOrBlock(x, y, shape) && grid.CheckIsContainUnlockOrUnblockAdjacentGrid(x, y, shape)
            : !grid.CheckIsContainLockOrBlockGrid(x, y, shape);
        List<(BattleGridArgs, BattleGridHelperType)> markers = [];
        foreach ((int dx, int dy) in GearShapes.Cells(shape))
        {
            if (grid.GetGridArgs(x + dx, y + dy) is not { } cell) continue;
            // A gear wants cells that aren't extendable, a tile those that are. When a gear
            // doesn't fit, its open cells get OnHold and its extendable ones Unavailable.
            markers.Add((cell, cell.isExtendable != isTile ? BattleGridHelperType.Unavailable
                : fits ? BattleGridHelperType.Available
                : BattleGridHelperType.OnHold));
        }
        return markers;
    }

    /// <summary>Points a lesson's cells out, each written as "x,y".</summary>
    public void OnTutorialHelper(List<string> listGridCoord)
    {
        // There is no reset here: a lesson's markers come from what OnHelper left free in the same
        // pool.
        foreach (string coord in listGridCoord)
        {
            if (GetInactiveHelper() is not { } helper) return;
            string[] parts = coord.Split(',');
            helper.OnTutorial();
            Place(helper, int.Parse(parts[0], CultureInfo.InvariantCulture), int.Parse(parts[1], CultureInfo.InvariantCulture));
        }
    }

    private static void Place(BattleGridHelperView helper, int x, int y)
    {
        helper.Object.Position = BattleGridControl.Instance.GetWorldPosFromAxis(x, y);
        helper.Object.Active = true;
    }
}
