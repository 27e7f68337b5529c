/*
 * Turns touches into board moves between fights. A press only remembers the shop or board brick
 * under it; once the finger has gone beyond the threshold, PickUp takes that brick in hand, and a
 * release before that opens its information instead. While a brick is held, moves update the aimed
 * cell in currentGrid and the markers; the release goes through LetGo, and StopDrag settles the
 * drop. A board brick becomes a shop item when picked up, so that dragging deals with one kind
 * only. Fights, disabled input and a new press cancel a running drag.
 */
namespace Gridhold;

/// <summary>Arranging the board with one finger: drag, merge, swap, lay tiles, tap for information.</summary>
public sealed partial class BattleInputControl : Singleton<BattleInputControl>
{
    /// <summary>
    /// Distance from the first touch, in pointer units; at exactly 15 it still counts as a tap.
    /// </summary>
    private const float moveThreshold = 15f;
    /// <summary>
    /// Measured in the shop's local space, both sideways and up or down.
    /// </summary>
    private const float thumbReach = 90f;

    private bool isListening;
    /// <summary>
    /// Set once the finger has passed the threshold, whether or not it picked anything up.
    /// </summary>
    private bool isMoving;
    /// <summary>
    /// A release counts as a drop only while this is set.
    /// </summary>
    private bool isOnDrag;
    private bool isBrickMoved;
    private Vector2 initialFingerPosition;
    private Vector2 pointerUpWorldPosition;
    private BattleGridArgs? lastGrid;
    private BattleGridArgs? currentGrid;
    private BattleBrickObjectUI? selectBrickObjectUI;
    private BattleBrickObject? touchBrickObject;
    private BattleBrickObjectUI? touchBrickObjectUI;

    /// <summary>Lessons switch the drop markers on.</summary>
    public bool isTutorialHelper { get; private set; }

    /// <summary>Lessons may forbid to pick up what stands on the board.</summary>
    public bool isGridDragForbidden { get; private set; }

    /// <summary>The brick under the finger.</summary>
    public BattleBrickObjectUI? HeldBrick => Alive(selectBrickObjectUI) ? selectBrickObjectUI : null;

    private static BattleGridControl Grid => BattleGridControl.Instance;

    private static BattleBrickShopControl Shop => BattleBrickShopControl.Instance;

    public void Init()
    {
        Object.AddRect().Stretch();
        // Held bricks are drawn over the pages, and under popups.
        Object.GetOrAddComponent<Canvas>().Order = 450;
        Forget();
    }

    public void OnEnableInput()
    {
        // A second call would subscribe the handlers twice, and each touch would be handled
        // double.
        if (isListening) return;
        isListening = true;
        // The finger that closes a popup must not touch again what opened it.
        Forget();
        Pointer.Began += OnFingerDown;
        Pointer.Moved += OnFingerMove;
        Pointer.Ended += OnFingerUp;
    }

    public void OnDisableInput()
    {
        if (!isListening) return;
        isListening = false;
        Pointer.Began -= OnFingerDown;
        Pointer.Moved -= OnFingerMove;
        Pointer.Ended -= OnFingerUp;
        // Without its handlers a drag could not end by a release, so it is cancelled here.
        CancelDrag();
    }

    public void SetOnDrag(bool onDrag) => isOnDrag = onDrag;

    public void SetTutorialHeplerOn(bool isTutorialHelper) => this.isTutorialHelper = isTutorialHelper;

    public void SetGridUnDragable(bool isForbidden) => isGridDragForbidden = isForbidden;

    public void OnFingerDown(PointerEvent finger)
    {
        if (BattleData.isOnFight) return;
        // CancelDrag must come first: it needs the held brick, which Forget drops without sending
        // it back.
        CancelDrag();
        Forget();
        initialFingerPosition = finger.Position;
        touchBrickObjectUI = GetOnDragTargetUI(finger.Position);
        // A button over the board is meant, not the brick behind it.
        if (touchBrickObjectUI is null && !Pointer.IsOverUI()) touchBrickObject = GetTargetWithMapingGrid(finger.Position, -1, -1);
    }

    public void OnFingerMove(PointerEvent finger)
    {
        if (BattleData.isOnFight)
        {
            CancelDrag();
            return;
        }
        if (!isMoving)
        {
            if (Vector2.Distance(initialFingerPosition, finger.Position) <= moveThreshold) return;
            isMoving = true;
            PickUp(finger.Position);
        }
        if (HeldBrick is not { } held) return;
        if (!isBrickMoved)
        {
            isBrickMoved = true;
            BattleUtil.CheckCanUpgradeGear(held);
        }
        held.OnDrag(finger.Position);
        currentGrid = GetAim(held, finger.Position);
        // Markers are redrawn only when the aim changes; two nulls mean that there is still no
        // cell to aim at.
        if (currentGrid == lastGrid) return;
        lastGrid = currentGrid;
        BattleGridHelperControl.Instance.OnHelper(held, currentGrid);
        SetTutorialHelper(held);
    }

    public void OnFingerUp(PointerEvent finger)
    {
        // Kept before the reset, since a drag that picked up nothing must not open the
        // information.
        bool wasMoving = isMoving;
        isMoving = isBrickMoved = false;
        if (BattleData.isOnFight)
        {
            CancelDrag();
            return;
        }
        if (!isOnDrag)
        {
            if (!wasMoving) OpenInfo();
            return;
        }
        // DropGear passes this point on to the board, so it must be set before LetGo.
        pointerUpWorldPosition = ToWorld(finger.Position);
        LetGo();
    }

    /// <summary>Takes a shop brick out of its slot and into the hand.</summary>
    public void OnDrag(SceneObject brick)
    {
        Log.Info("=== BattleInputControl: OnDrag ===");
        currentGrid = null;
        isOnDrag = true;
        // Read before ToHand gives the brick a new parent; the emptied slot is then removed.
        SceneObject? slot = brick.Parent;
        ToHand(brick);
        if (slot is not null) Shop.OnRemoveSlot(slot);
    }

    /// <summary>The shop brick under the finger, or the one right beside it: a thumb is broader than a narrow brick.</summary>
    public BattleBrickObjectUI? GetOnDragTargetUI(Vector2 screenPosition)
    {
        if (!BattleBrickShopControl.Exists || !Shop.Object.ActiveInHierarchy) return null;
        BattleBrickObjectUI? nearest = null;
        // The sideways reach shrinks with each find. With bricks 40 and 60 to the side, the first
        // sets it to 40 and the second drops out; the vertical limit stays at 90.
        float distance = thumbReach;
        foreach (BattleBrickObjectUI item in Shop.Items)
        {
            if (item.IsLocked) continue;
            if (item.Covers(screenPosition)) return item;
            Vector2 offset = Vector2.Abs(Shop.Object.ToLocal(screenPosition) - Shop.Object.ToLocal(item.Object.Position));
            if (offset.X >= distance || offset.Y >= thumbReach) continue;
            distance = offset.X;
            nearest = item;
        }
        return nearest;
    }

    /// <summary>The board brick on a cell; -1 and -1 stand for the cell under a point of the screen.</summary>
    public static BattleBrickObject? GetTargetWithMapingGrid(Vector2 screenPosition, int x, int y)
    {
        if (x == -1 && y == -1) Grid.GetAxisFromWorldPos(ToWorld(screenPosition), out x, out y);
        return Grid.GetMappingBrick(x, y);
    }

    /// <summary>
    /// Lists a brick once, even if it covers several of the shape's cells; the order is that of the
    /// cells.
    /// </summary>
    public static List<BattleBrickObject> GetTargetWithMapingGridList(GearShape shape, int originX, int originY)
    {
        List<BattleBrickObject> bricks = [];
        foreach ((int dx, int dy) in GearShapes.Cells(shape))
        {
            if (Grid.GetMappingBrick(originX + dx, originY + dy) is { } brick && !bricks.Contains(brick)) bricks.Add(brick);
        }
        return bricks;
    }

    public BattleBrickObjectUI CreateDragTargetUI(BattleBrickArgs args, Vector2 createdScreenPos)
    {
        SceneObject brick = Shop.OnAddBrick(args);
        ToHand(brick);
        BattleBrickObjectUI item = brick.GetComponent<BattleBrickObjectUI>()!;
        item.OnDrag(createdScreenPos);
        return item;
    }

    protected override void OnDestroy()
    {
        // The pointer events are static and outlive this component, so the handlers must be taken
        // off.
        OnDisableInput();
        base.OnDestroy();
    }

    private static Vector2 ToWorld(Vector2 screenPosition) => CameraManager.Instance.ScreenToWorldPos(screenPosition);

    private void PickUp(Vector2 position)
    {
        if (Alive(touchBrickObjectUI))
        {
            BattleBrickObjectUI item = touchBrickObjectUI;
            selectBrickObjectUI = item;
            item.OnBeginDrag();
            PlayPickUp();
            SetTutorialHelper(item);
            if (item.args.gearType == GearType.Tile)
            {
                // Hidden again by LetGo or CancelDrag; StopDrag ends the base preview.
                Grid.OnShowAllLockGrid();
                BaseControl.Instance.OnBaseExpandPreview();
            }
            // Counts the held brick as a merge partner until LetGo or CancelDrag removes it again.
            BattleData.AddGearMerge(item.args.gearName, item.args.level, item.args.gearType);
        }
        else if (Alive(touchBrickObject) && !isGridDragForbidden)
        {
            isOnDrag = true;
            // Kept because the board object goes; the record is what the new shop item is made
            // from.
            BattleBrickArgs args = touchBrickObject.args;
            Grid.OnRemoveBrickFromBoard(touchBrickObject);
            selectBrickObjectUI = CreateDragTargetUI(args, position);
            PlayPickUp();
        }
    }

    private void OpenInfo()
    {
        BattleBrickBase? touched = Alive(touchBrickObjectUI) ? touchBrickObjectUI : Alive(touchBrickObject) ? touchBrickObject : null;
        if (touched is not null) BattleUtil.OpenGearInfo(touched.args.gearType, touched.args.gearName, touched.args.level);
    }

    private void LetGo()
    {
        if (HeldBrick is { } held)
        {
            // The held brick leaves the count first, before the drop refreshes the merge hints
            // from it.
            BattleData.RemoveGearMerge(held.args.gearName, held.args.level);
            BattleUtil.CloseUpgradeGear();
            if (held.args.gearType == GearType.Tile) Grid.OnHideAllLockGrid();
            // Runs while currentGrid still holds the aim, which StopDrag reads; the fields are
            // cleared below.
            held.OnEndDrag();
        }
        isOnDrag = false;
        selectBrickObjectUI = null;
        currentGrid = lastGrid = null;
        Shop.AdjustSpacing();
        BattleGridHelperControl.Instance.OnReset();
    }

    /// <summary>Whatever takes the board away from the finger sends the held brick back to the shop.</summary>
    private void CancelDrag()
    {
        isMoving = isBrickMoved = false;
        if (!isOnDrag) return;
        // With no aimed cell, StopDrag sends the brick back to the shop instead of placing it.
        currentGrid = null;
        if (HeldBrick is not { } held)
        {
            isOnDrag = false;
            return;
        }
        // Not even a partner in the shop shall take it now.
        BattleData.RemoveGearMerge(held.args.gearName, held.args.level);
        BattleUtil.CloseUpgradeGear();
        if (held.args.gearType == GearType.Tile) Grid.OnHideAllLockGrid();
        StopDrag(held, isCancelled: true);
        Forget();
        Shop.AdjustSpacing();
        BattleGridHelperControl.Instance.OnReset();
    }

    /// <summary>Where the brick would stand. A finger on its equal means that one, whichever of its cells it points at.</summary>
    private static BattleGridArgs? GetAim(BattleBrickObjectUI held, Vector2 position)
    {
        // Aims at the partner's origin cell, so that the drop is reckoned from there.
        if (GetTargetWithMapingGrid(position, -1, -1) is { } equal && equal.CheckMergeable(held.args)) return Grid.GetGridArgs(equal.args.x, equal.args.y);
        // The finger holds the brick by its centre, while the board wants its origin. With a
        // centre offset of (0, 0.5), a finger at y 2.5 asks for y 2.
        Vector2 origin = ToWorld(position) - BattleUtil.GetGearWorldPosOffset(held.args.shape);
        return Grid.GetGridArgsByWorldPosition(origin.X, origin.Y);
    }

    private void ToHand(SceneObject brick)
    {
        brick.SetParent(Object, true);
        brick.TweenScale(1f, 0.12f);
    }

    /// <summary>
    /// Only clears fields; it neither moves a brick nor takes back a merge count.
    /// </summary>
    private void Forget()
    {
        isMoving = isOnDrag = isBrickMoved = false;
        lastGrid = currentGrid = null;
        selectBrickObjectUI = touchBrickObjectUI = null;
        touchBrickObject = null;
    }

    private static void PlayPickUp()
    {
        AudioControl.Instance.PlaySFX("sfx_battle_grid_pickup");
        UtilityHaptic.Haptic(HapticTypes.Selection);
    }
}
