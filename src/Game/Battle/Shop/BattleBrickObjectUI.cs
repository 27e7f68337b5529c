namespace Gridhold;

/// <summary>A brick in the shop row or under the finger.</summary>
public sealed class BattleBrickObjectUI : BattleBrickBase
{
    /// <summary>Pictures are drawn this much larger, so that a held brick is as large as its place on the board.</summary>
    public const float colliderScaleFactor = 1.5f;

    /// <summary>The side of one cell on the screen.</summary>
    public const float CellSize = 96f * colliderScaleFactor;

    private static readonly Rgba Faded = new(1f, 1f, 1f, 0.5f);

    private bool isLock;

    [Authored] public Image imgCollisionShape = null!;
    [Authored] public Image imgGear = null!;
    [Authored] public SceneObject objMerge = null!;
    [Authored(Optional = true)] public ClipPlayer? hint_merge_anime;
    [Authored] public SceneObject objAd = null!;

    /// <summary>It can't be picked up.</summary>
    public bool IsLocked => isLock;

    /// <summary>There is room for it, or it can merge into something on the board.</summary>
    public bool CanBeUsed => args.gearType == GearType.Tile
        ? BattleGridControl.Instance.HasRoomForTile(args.shape) && (!GearUtil.isAdShape(args.shape) || CrewHelp.IsReady)
        : BattleGridControl.Instance.HasRoomFor(args.shape) || BattleUtil.CanReachBoard(args);

    public void Init(BattleBrickArgs data)
    {
        HideMergeHint();
        Object.LocalScale = Vector2.One;
        args = data;
        gearArgs = GearRows.Gear(data.gearType, data.gearName)
            ?? throw new InvalidOperationException($"A brick carries {data.gearName}, which is no {data.gearType}");
        data.shape = gearArgs.shape;
        data.gearType = gearArgs.type;
        RefreshView(false);
        Show(imgCollisionShape, "gear_shape_" + data.shape.ToString().ToLowerInvariant());
        objAd.Active = data.needAd && data.gearType == GearType.Tile && GearUtil.isAdShape(data.shape);
    }

    public override void RefreshView(bool isMerge)
    {
        Show(imgGear, args.gearType is GearType.Tile or GearType.GearBranch
            ? "gear_" + args.gearName
            : $"gear_{args.gearName}_{args.level}");
        UpdateMergeData(isMerge);
    }

    public void UpdateMergeData(bool isMerge)
    {
        BattleData.AddGearMerge(args.gearName, args.level, args.gearType);
        if (isMerge) BattleUtil.CheckCanMergeGear();
        else if (BattleData.IsCanUpgradeGear(args.gearName, args.level)) ShowMergeHint();
        else HideMergeHint();
    }

    public void UpdateAxis(int x, int y) => (args.x, args.y) = (x, y);

    /// <summary>The finger has taken hold: while it is held, the brick is no partner for others.</summary>
    public void OnBeginDrag()
    {
        if (isLock) return;
        Log.Info("=== MergeItemObject: on drag ===");
        BattleData.RemoveGearMerge(args.gearName, args.level);
        Tween.Kill(Object);
        Object.LocalRotation = 0f;
        BattleInputControl.Instance.OnDrag(Object);
    }

    /// <summary>Moves to a place on the screen.</summary>
    public void OnDrag(Vector2 position) => Object.Position = position;

    /// <summary>Dropped: on an equal brick of the shop it merges, otherwise the board decides.</summary>
    public void OnEndDrag()
    {
        BattleBrickObjectUI? partner = BattleBrickShopControl.Instance.Items
            .FirstOrDefault(item => item != this && Overlaps(item) && item.CheckMergeable(args));
        if (partner is null)
        {
            BattleInputControl.Instance.StopDrag(this);
            return;
        }
        BattleInputControl.Instance.SetOnDrag(false);
        if (BattleUtil.IsReadyToBranch(partner.args.gearType, partner.args.level))
        {
            BattleUtil.AskForBranch(partner.args.gearName, branch =>
            {
                OnMergeFromShopSuccess(partner);
                partner.OnMergeMaxLevel(branch);
            }, OnBackToShop);
            return;
        }
        OnMergeFromShopSuccess(partner);
        partner.OnMerge();
    }

    /// <summary>The brick has gone into the board or into another brick.</summary>
    public void OnUsed() => Object.Destroy();

    public void OnBackToShop()
    {
        if (IsDestroyed) return;
        UpdateMergeData(false);
        UpdateAxis(-1, -1);
        BattleBrickShopControl.Instance.AddBrickToSlot(Object);
    }

    public void ShowMergeHint()
    {
        objMerge.Active = true;
        hint_merge_anime?.Play("hint_merge");
    }

    public void HideMergeHint()
    {
        objMerge.Active = false;
        hint_merge_anime?.Stop();
    }

    public void ShowUpgradeGear()
    {
        HideUpgradeGear();
        Object.TweenScale(1.5f, 0.2f).SetEase(Ease.InOutSine).SetLoops(2, LoopKind.Yoyo);
    }

    public void HideUpgradeGear()
    {
        Tween.Kill(Object, true);
        Object.LocalScale = Vector2.One;
    }

    /// <summary>Whether a point of the screen lies on one of the brick's cells.</summary>
    public bool Covers(Vector2 point)
    {
        Vector2 local = (Object.ToLocal(point) / CellSize) + GearShapes.Center(args.shape);
        foreach ((int dx, int dy) in GearShapes.Cells(args.shape))
        {
            if (MathF.Abs(local.X - dx) <= 0.5f && MathF.Abs(local.Y - dy) <= 0.5f) return true;
        }
        return false;
    }

    /// <summary>Whether a corner or the middle of a cell of one brick lies on the other.</summary>
    public bool Overlaps(BattleBrickObjectUI other) => HasPointOn(other) || other.HasPointOn(this);

    protected override void OnEnable() => SetLock(false);

    protected override void OnDisable() => SetLock(true);

    private bool HasPointOn(BattleBrickObjectUI other)
    {
        foreach ((int dx, int dy) in GearShapes.Cells(args.shape))
        {
            Vector2 middle = new Vector2(dx, dy) - GearShapes.Center(args.shape);
            for (int corner = 0; corner < 5; corner++)
            {
                Vector2 offset = corner == 4 ? Vector2.Zero : new Vector2(corner % 2 == 0 ? -0.5f : 0.5f, corner < 2 ? -0.5f : 0.5f);
                if (other.Covers(Object.ToWorld((middle + offset) * CellSize))) return true;
            }
        }
        return false;
    }

    private void OnMergeFromShopSuccess(BattleBrickObjectUI partner)
    {
        partner.args.isOffDeck |= args.isOffDeck;
        OnUsed();
        BattleInputControl.Instance.SendEvent_GearMergeSuccess();
    }

    private void SetLock(bool isLock)
    {
        this.isLock = isLock;
        imgGear.Color = isLock ? Faded : Rgba.White;
    }

    // Icons are drawn in the size of the hand.
    private static void Show(Image image, string icon) => GameAssetsManager.Instance.AssignIcon(icon, image, image.SetNativeSize);
}
