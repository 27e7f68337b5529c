using System.Collections;

namespace Gridhold;

/// <summary>Shows on the board what a lesson means: the cell, and the way there from the shop.</summary>
public sealed class TutUtilityHelper : Singleton<TutUtilityHelper>
{
    /// <summary>The shop puts itself in order after each brick that leaves it.</summary>
    private const double ShopSeconds = 0.4;

    private SceneObject? objHelper;
    private Routine? pointing;

    private static BattleGridControl Grid => BattleGridControl.Instance;

    public void OnForceShowGridHelper(int x, int y)
    {
        OnCancelGridHelper();
        if (Grid.GetGridView(x, y) is not { } cell || Assets.Get<Template>("battle_grid_helper") is not { } marker) return;
        objHelper = marker.Instantiate(cell.objRender);
        BattleGridHelperView view = objHelper.GetComponent<BattleGridHelperView>()!;
        view.Reset();
        view.OnTutorial();
        objHelper.TweenScale(1.12f, 0.5f).SetEase(Ease.InOutSine).SetLoops(-1, LoopKind.Yoyo);
    }

    public void OnCancelGridHelper()
    {
        if (Alive(objHelper)) objHelper.Destroy();
        objHelper = null;
    }

    /// <summary>A finger drags the next brick of the shop to where it belongs, until told to stop.</summary>
    public void OnPointFromShop()
    {
        OnStopPointing();
        pointing = StartRoutine(PointFromShop());
    }

    public void OnStopPointing()
    {
        pointing?.Stop();
        TutUtility.StopFingerAnimation();
    }

    private static IEnumerator PointFromShop()
    {
        BattleBrickObjectUI? shown = null;
        Vector2 place = default;
        while (true)
        {
            BattleBrickObjectUI? next = NextItem();
            // The row moves when a brick leaves it, and when the page slides in.
            if (next != shown || Alive(next) && Vector2.Distance(next.Object.Position, place) > 20f)
            {
                shown = next;
                TutUtility.StopFingerAnimation();
                yield return Pause.Real(ShopSeconds);
                if (Alive(next)) place = next.Object.Position;
                if (Alive(next) && Target(next) is { } target) TutUtility.StartFingerAnimation(next.Object.Position, target);
            }
            yield return null;
        }
    }

    /// <summary>A tile first: only the lesson of the deck comes while one lies in the shop.</summary>
    private static BattleBrickObjectUI? NextItem()
    {
        BattleBrickShopControl shop = BattleBrickShopControl.Instance;
        return shop.Items.FirstOrDefault(static item => item.args.gearType == GearType.Tile) ?? shop.Items.FirstOrDefault();
    }

    /// <summary>Onto its like, or into the first place where it fits.</summary>
    private static Vector2? Target(BattleBrickObjectUI item)
    {
        GearShape shape = item.args.shape;
        if (Grid.listBrickObject.Values.FirstOrDefault(brick => brick.CheckMergeable(item.args)) is { } partner) return PlaceOf(partner.args.x, partner.args.y);
        for (int y = 0; y < BattleGridControl.GRID_HEIGHT; y++)
        {
            for (int x = 0; x < BattleGridControl.GRID_WIDTH; x++)
            {
                bool fits = item.args.gearType == GearType.Tile
                    ? Grid.CheckIsAllGridLockOrBlock(x, y, shape) && Grid.CheckIsContainUnlockOrUnblockAdjacentGrid(x, y, shape)
                    : Grid.CheckGridAvailableByShape(x, y, shape);
                if (fits) return PlaceOf(x, y);
            }
        }
        return null;

        Vector2 PlaceOf(int x, int y) => CameraManager.Instance.WorldToScreenPos(Grid.GetWorldPosFromAxis(x, y) + BattleUtil.GetGearWorldPosOffset(shape));
    }
}
