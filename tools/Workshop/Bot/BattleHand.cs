namespace Gridhold.Workshop;

/// <summary>
/// Plays battles with one finger. It looks at the board to make up its mind, as a person would, but only taps and drags.
/// </summary>
public sealed class BattleHand
{
    /// <summary>What didn't go where it was dragged is left alone until the next wave.</summary>
    private readonly HashSet<BattleBrickArgs> given = [];

    private int wave = -1;

    /// <summary>The shop has refused; it won't think better of it in this wave.</summary>
    private bool isShopClosed;

    private static BattleGridControl Grid => BattleGridControl.Instance;

    /// <summary>Does the next thing in a battle. False when there is none to fight, or something else lies over it.</summary>
    public bool Act(Bot bot)
    {
        if (!Game.Exists || Game.Instance.CurrentState != GameStates.Battle) return false;
        if ((Reach<BattleSkillItem>(IsRecommended) ?? Reach<BattleSkillItem>()) is { } card)
        {
            bot.Tap(card);
            bot.Wait(2);
            return true;
        }
        if (bot.TryTap("battle_gear_branch/frame/body/row/panel/choose")) return true;
        if (BattleData.isOnCast) return Aim(bot);
        // A lesson may show a button, or wait for a gear to be dragged.
        bool isDragLesson = TutSystem.Instance.isOnTutorial;
        if (isDragLesson) given.Clear();
        if (isDragLesson ? BattleData.isOnFight : !UIMain.Instance.CheckIsNoActiveUI()) return false;
        switch (BattleSystem.Instance.Phase)
        {
            case BattlePhase.Prepare:
                return Prepare(bot);
            case BattlePhase.Fight when TutSystem.Instance.currentTutName is not null:
                bot.TapSomething();
                return true;
            case BattlePhase.Fight:
                if (Reach<BattleActiveSkillView>(static skill => skill is { isLock: false, IsReady: true }) is { } ready) bot.Tap(ready);
                bot.Wait(1);
                return true;
            case BattlePhase.None when GameData.userData.userProgress.isFirstGame:
                return !BattleData.isOnFight && BattleBrickShopControl.Exists && (UseShop(bot) || bot.TryTap("action/fight"));
            default:
                bot.Wait(0.5);
                return true;
        }
    }

    /// <summary>Into the crowd: at the enemy with the most others around it.</summary>
    private static bool Aim(Bot bot)
    {
        UnitBase[] seen = UnitSystem.Instance.enemyUnitList.Where(unit => IsOnField(ScreenPlace(unit))).ToArray();
        if (seen.Length == 0) return bot.TryTap("ui_mode_battle_cast");
        UnitBase target = seen.MaxBy(unit => seen.Count(other => Vector2.Distance(unit.Object.Position, other.Object.Position) < 2f))!;
        bot.Tap("aim at " + target.UnitKey, ScreenPlace(target));
        bot.Wait(0.5);
        return true;

        static Vector2 ScreenPlace(UnitBase unit) => CameraManager.Instance.WorldToScreenPos(unit.Object.Position);

        static bool IsOnField(Vector2 place) => place.X > 0f && place.Y > 0f && place.X < Screen.Width && place.Y < Screen.Height && HitTest.At(place) is null;
    }

    private bool Prepare(Bot bot)
    {
        if (wave != BattleData.currentWave)
        {
            wave = BattleData.currentWave;
            given.Clear();
            isShopClosed = false;
            // The shop slides in.
            bot.Wait(2);
        }
        return UseShop(bot) || MergeBoard(bot) || Buy(bot) || bot.TryTap("action/fight");
    }

    private bool UseShop(Bot bot)
    {
        foreach (BattleBrickObjectUI item in BattleBrickShopControl.Instance.Items.OrderByDescending(static item => item.args.level))
        {
            // The shop may still be sliding in.
            if (given.Contains(item.args) || PointOn(item).Y < 0f || Target(item) is not { } target) continue;
            Drag(bot, item.args, PointOn(item), target);
            return true;
        }
        return false;
    }

    /// <summary>Where a brick of the shop should go: onto its like, or into free cells near the middle.</summary>
    private static Vector2? Target(BattleBrickObjectUI item)
    {
        BattleBrickArgs args = item.args;
        if (args.gearType == GearType.Tile)
        {
            return FindCell((x, y) => Grid.CheckIsAllGridLockOrBlock(x, y, args.shape) && Grid.CheckIsContainUnlockOrUnblockAdjacentGrid(x, y, args.shape)) is { } spot
                ? PlaceOf(spot.x, spot.y, args.shape)
                : null;
        }
        if (Partner(args, null) is { } partner) return PlaceOf(partner.args.x, partner.args.y, partner.args.shape);
        if (FindCell((x, y) => Grid.CheckGridAvailableByShape(x, y, args.shape)) is { } cell) return PlaceOf(cell.x, cell.y, args.shape);
        if (FindCell((x, y) => IsBetterThanWhatStandsAt(x, y, args)) is { } taken) return PlaceOf(taken.x, taken.y, args.shape);
        return BattleBrickShopControl.Instance.Items.FirstOrDefault(other => other != item && other.CheckMergeable(args)) is { } twin ? PointOn(twin) : null;
    }

    /// <summary>Weaker gears make room, and go back to the shop.</summary>
    private static bool IsBetterThanWhatStandsAt(int x, int y, BattleBrickArgs brick) =>
        !Grid.CheckIsContainLockOrBlockGrid(x, y, brick.shape)
        && Worth(brick) > Grid.GetXYListByShape(x, y, brick.shape).Select(static cell => Grid.GetMappingBrick(cell.x, cell.y))
            .OfType<BattleBrickObject>().Distinct().Sum(static other => Worth(other.args));

    private static int Worth(BattleBrickArgs brick) => (brick.gearType == GearType.BattleOnly ? 1 : 2) << brick.level;

    private bool MergeBoard(Bot bot)
    {
        foreach (BattleBrickObject brick in Grid.listBrickObject.Values)
        {
            if (given.Contains(brick.args) || Partner(brick.args, brick) is not { } partner) continue;
            Drag(bot, brick.args, PlaceOf(brick.args.x, brick.args.y, GearShape.Solo), PlaceOf(partner.args.x, partner.args.y, partner.args.shape));
            return true;
        }
        return false;
    }

    private bool Buy(Bot bot)
    {
        if (isShopClosed) return false;
        int tokens = BattleData.battleToken;
        bool isFull = !Grid.gridArgs.Cast<BattleGridArgs>().Any(static cell => cell.available);
        if (isFull && BattleData.expandCount < 10 && Grid.GetExtendableGridCount() > 0 && tokens >= BattleData.expandCost && bot.TryTap("action/expand")) return true;
        if (tokens < BattleData.gearRefreshCost || !bot.TryTap("action/refresh")) return false;
        isShopClosed = BattleData.battleToken == tokens;
        return true;
    }

    private void Drag(Bot bot, BattleBrickArgs brick, Vector2 from, Vector2 to)
    {
        bot.Drag($"{brick.gearName} {brick.level}", from, to);
        given.Add(brick);
        bot.Wait(0.4);
    }

    private static BattleBrickObject? Partner(BattleBrickArgs args, BattleBrickObject? except) =>
        Grid.listBrickObject.Values.FirstOrDefault(brick => brick != except && brick.CheckMergeable(args));

    /// <summary>Where the finger has to be for a held brick of a shape to cover a cell with its origin.</summary>
    private static Vector2 PlaceOf(int x, int y, GearShape shape) =>
        CameraManager.Instance.WorldToScreenPos(Grid.GetWorldPosFromAxis(x, y) + BattleUtil.GetGearWorldPosOffset(shape));

    /// <summary>A point where the brick isn't hollow.</summary>
    private static Vector2 PointOn(BattleBrickObjectUI item) => item.Object.ToWorld(-GearShapes.Center(item.args.shape) * BattleBrickObjectUI.CellSize);

    private static (int x, int y)? FindCell(Func<int, int, bool> fits)
    {
        var cells = from x in Enumerable.Range(0, BattleGridControl.GRID_WIDTH)
                    from y in Enumerable.Range(0, BattleGridControl.GRID_HEIGHT)
                    where fits(x, y)
                    orderby Math.Abs(x - 2) + Math.Abs(y - 3)
                    select ((int, int)?)(x, y);
        return cells.FirstOrDefault();
    }

    private static bool IsRecommended(BattleSkillItem card) => card.Object.GetComponentsInChildren<Component>().Any(static part => part.Object is { Name: "objRecommend", ActiveInHierarchy: true });

    private static Button? Reach<T>(Predicate<T>? fits = null) where T : Component =>
        Player.Reachable<Button>().Find(button => button.Object.GetComponentInParent<T>() is { } found && fits?.Invoke(found) != false);
}
