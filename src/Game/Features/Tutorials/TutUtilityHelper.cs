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
        (Vector2 From, Vector2 To)? shown = null;
        while (true)
        {
            (Vector2 From, Vector2 To)? way = Way();
            if (way != shown)
            {
                TutUtility.StopFingerAnimation();
                // Bricks and view may still be on their way.
                yield return Pause.Real(ShopSeconds);
                if (Way() != way) continue;
                shown = way;
                if (way is { } known) TutUtility.StartFingerAnimation(known.From, known.To);
            }
            yield return Pause.Real(0.1);
        }
    }

    /// <summary>From the first brick on offer to where it belongs; none while the player has one in hand.</summary>
    private static (Vector2 From, Vector2 To)? Way()
    {
        if (BattleInputControl.Instance.HeldBrick is not null) return null;
        if (NextItem() is not { } item || Target(item) is not { } target) return null;
        return (Round(item.Object.Position), Round(target));

        static Vector2 Round(Vector2 place) => new(MathF.Round(place.X), MathF.Round(place.Y));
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
        if (BattleBrickShopControl.Instance.Items.FirstOrDefault(other => other != item && other.CheckMergeable(item.args)) is { } twin) return twin.Object.Position;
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
