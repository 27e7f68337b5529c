/*
 * Settles where a released brick ends up: back in the shop, merged into an equal, laid as a tile,
 * or placed on the board. StopDrag reads currentGrid, the cell last aimed at, and hands over to
 * DropTile or DropGear; no aimed cell means the shop. Outcomes are announced as battle actions
 * through the SendEvent methods. A branch merge and an ad tile are finished in callbacks, so the
 * held brick may be gone by then.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>What a drop does.</summary>
public sealed partial class BattleInputControl
{
    /// <summary>Decides over a brick that the finger has let go, or that was taken from it.</summary>
    public void StopDrag(BattleBrickObjectUI held, bool isCancelled = false)
    {
        isOnDrag = false;
        bool isTile = held.args.gearType == GearType.Tile;
        if (isTile) BaseControl.Instance.OnBaseExpandPreviewEnd();
        if (currentGrid is not { } cell)
        {
            if (isTile)
            {
                BaseControl.Instance.OnRefreshBaseWall();
                // Down in the shop it was put back on purpose.
                if (!isCancelled && held.Object.Position.Y > Shop.Object.ToWorld(Shop.Object.Rect!.Max).Y) TellWhereTilesGo();
            }
            held.OnBackToShop();
            SendEvent_GearMoveFailure();
        }
        else if (isTile) DropTile(held, cell.x, cell.y);
        else DropGear(held, cell.x, cell.y);
    }

    public void SendEvent_GearMoveSuccess()
    {
        AudioControl.Instance.PlaySFX("sfx_battle_grid_place");
        Send(BattleActionType.GearMoveSuccess);
    }

    public void SendEvent_GearMoveFailure() => Send(BattleActionType.GearMoveFailure);

    public void SendEvent_TileExtendSuccess()
    {
        AudioControl.Instance.PlaySFX("sfx_battle_grid_place");
        Send(BattleActionType.TileExtendSuccess);
    }

    public void SendEvent_TileExtendFailure() => Send(BattleActionType.TileExtendFailure);

    public void SendEvent_GearMergeSuccess()
    {
        // The counters rise with the event, so it must be sent once per merge.
        BattleData.mergeCount++;
        GameData.userData.userStats.OnBattleMerge();
        AudioControl.Instance.PlaySFX("sfx_battle_grid_merge");
        Send(BattleActionType.GearMergeSuccess);
    }

    /// <summary>Marks the first place of a lesson where the brick fits.</summary>
    public void SetTutorialHelper(BattleBrickObjectUI selectBrickObjectUI)
    {
        if (!isTutorialHelper) return;
        GearShape shape = selectBrickObjectUI.args.shape;
        if (shape is not (GearShape.Solo or GearShape.Ver2 or GearShape.Ver3)) return;
        // Ver3 is tried in row 3, the other two in row 2; columns 1 to 3 are searched upwards and
        // the first fit wins.
        int y = shape == GearShape.Ver3 ? 3 : 2;
        for (int x = 1; x <= 3; x++)
        {
            if (!Grid.CheckGridAvailableByShape(x, y, shape)) continue;
            // Written the way OnTutorialHelper parses it, for example "2,3"; both sides use the
            // invariant culture.
            BattleGridHelperControl.Instance.OnTutorialHelper(
                [.. Grid.GetXYListByShape(x, y, shape).Select(static cell => string.Create(CultureInfo.InvariantCulture, $"{cell.x},{cell.y}"))]);
            return;
        }
    }

    private static void Send(BattleActionType action) =>
        EventManager.TriggerEvent(EventNameAction.EVENT_ON_BATTLE_ACTION, new BattleActionArgs { battleAction = action });

    private static void TellWhereTilesGo() => TipManager.Instance.OnTip(LocalizationUtility.GetLocalization("tip/tip_battle_tile_place"));

    private void DropTile(BattleBrickObjectUI held, int x, int y)
    {
        GearShape shape = held.args.shape;
        if (!Grid.CanLayTile(x, y, shape))
        {
            TellWhereTilesGo();
            Refuse();
        }
        else if (GearUtil.isAdShape(shape))
        {
            // The cells open only when the Open callback comes; Refuse puts the tile back.
            if (CrewHelp.IsReady) CrewHelp.Ask(AdType.BattleTileExpand, Open, Refuse);
            else
            {
                TipManager.Instance.OnTip(LocalizationUtility.GetLocalization("tip/ad_fail"));
                Refuse();
            }
        }
        else Open();

        void Open()
        {
            Grid.OnUnlockGrid(x, y, shape);
            Grid.OnUnBlockGrid(x, y, shape);
            Grid.RefreshGridView();
            // When Open runs as a callback, the held brick may have been destroyed; the cells are
            // opened all the same.
            if (Alive(held)) held.OnUsed();
            SendEvent_TileExtendSuccess();
            BaseControl.Instance.OnRefreshBaseWall();
        }

        void Refuse()
        {
            held.OnBackToShop();
            SendEvent_TileExtendFailure();
            BaseControl.Instance.OnRefreshBaseWall();
        }
    }

    private void DropGear(BattleBrickObjectUI held, int x, int y)
    {
        GearShape shape = held.args.shape;
        // One closed cell under the shape refuses the whole drop, before any brick is touched.
        if (Grid.CheckIsContainLockOrBlockGrid(x, y, shape))
        {
            held.OnBackToShop();
            SendEvent_GearMoveFailure();
            BattleUtil.CheckCanMergeGear();
            return;
        }
        List<BattleBrickObject> covered = GetTargetWithMapingGridList(shape, x, y);
        // A merge comes before making room: with a partner among the covered bricks, the others
        // stay where they are.
        if (covered.Find(brick => brick.CheckMergeable(held.args)) is { } target)
        {
            Merge(held, target);
            return;
        }
        // Whoever stood there makes room.
        foreach (BattleBrickObject brick in covered)
        {
            // They leave the board first, so that their cells are free when the held brick is
            // placed.
            Grid.OnRemoveBrickFromBoard(brick);
            Shop.OnAddBrickToShop(brick.args);
        }
        held.OnUsed();
        // One success event goes out per drop: on empty cells before the brick is placed, in a
        // swap once it stands.
        if (covered.Count == 0) SendEvent_GearMoveSuccess();
        Grid.OnPlaceBrickToBoard(x, y, held, pointerUpWorldPosition);
        if (covered.Count > 0) SendEvent_GearMoveSuccess();
        BattleUtil.CheckCanMergeGear();
    }

    private void Merge(BattleBrickObjectUI held, BattleBrickObject target)
    {
        // Only the step to a Gear's last level asks for a branch: at level 4 the popup opens, at
        // level 3 the merge happens at once.
        if (!BattleUtil.IsReadyToBranch(target.args.gearType, target.args.level))
        {
            held.OnUsed();
            SendEvent_GearMergeSuccess();
            target.OnMerge();
            return;
        }
        BattleUtil.AskForBranch(target.args.gearName, branch =>
        {
            // The answer comes through a callback, so either brick may be gone; the event and its
            // counters go out regardless.
            if (Alive(held)) held.OnUsed();
            SendEvent_GearMergeSuccess();
            if (Alive(target)) target.OnMergeMaxLevel(branch);
        }, held.OnBackToShop);
    }
}
