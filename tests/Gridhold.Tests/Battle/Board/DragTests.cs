/*
 * Drives the shop row and the board through a simulated pointer and checks what comes out: battle
 * actions, popups, bricks and their records. The base class builds the battle first; the
 * constructor then adds the shop, the ads and the input, and starts to collect actions and popups.
 * A typical test puts bricks down with Place or Offer, drags one with DragToCell or Drag, and
 * compares the whole list of actions, so a surplus action fails it too. Drags work in screen
 * coordinates, while the board counts in cells, and the helpers at the end convert between them.
 */
namespace Gridhold.Tests;

/// <summary>One finger and the whole board, from the screen to the battle actions.</summary>
public sealed class DragTests : GridTest
{
    private readonly Player player;
    private readonly BattleBrickShopControl shop;
    private readonly List<BattleActionType> actions = [];
    /// <summary>
    /// Popups are only collected here. A test plays the player's answer by calling the callbacks in
    /// the arguments.
    /// </summary>
    private readonly List<PopupArgs> popups = [];

    public DragTests()
    {
        player = new Player(Loop);
        (BattleData.chapterID, BattleData.totalWave, BattleData.crewHelpCount) = (2, 10, new Subject<int>(0));
        GameData.allItem = new AllItem();
        Root("[Item]").AddComponent<ItemSystem>();
        Root("[Tip]").AddComponent<TipManager>();
        GameData.allLocalization = new AllLocalization();
        GameData.allLocalization.Init();
        // With this manager an ad succeeds within the call, so a paid tile is settled in the same
        // drag.
        Root("[Ad]").AddComponent<WatchedAds>();
        GameData.allAd = new AllAd { dictAdData = { [AdType.BattleTileExpand] = new AdData() } };
        SceneObject page = Root("[Page]");
        page.AddComponent<Canvas>();
        SceneObject row = Assets.Get<Template>("battle_brick_shop")!.Instantiate(page);
        row.Rect!.AnchoredPosition = new Vector2(0f, -650f);
        shop = row.GetComponent<BattleBrickShopControl>()!;
        shop.Init();
        // The input comes last, when the board and the shop row it moves bricks between are in
        // place.
        Input = Root("[Input]").AddComponent<BattleInputControl>();
        Input.Init();
        Input.OnEnableInput();
        EventManager.StartListening<BattleActionArgs>(EventNameAction.EVENT_ON_BATTLE_ACTION, args => actions.Add(args.battleAction));
        EventManager.StartListening<PopupArgs>(EventNamePopup.EVENT_POPUP_UI, popups.Add);
    }

    private BattleInputControl Input { get; }

    [Fact]
    public void A_shop_brick_lands_where_it_is_dropped()
    {
        Offer("101_gatling");
        DragToCell(shop.Items.First(), 2, 3);
        // The board knows the brick as soon as it is dropped, but the object still glides to its
        // cell; hence the wait before its position is compared.
        Assert.Equal([BattleActionType.GearMoveSuccess], actions);
        Assert.Empty(shop.listSlot);
        Assert.Equal("101_gatling", Board.GetMappingBrick(2, 3)!.args.gearName);
        Assert.False(Board.gridArgs[2, 3].available);
        Run(0.3);
        Assert.Equal(Board.GetWorldPosFromAxis(2, 3), Board.GetMappingBrick(2, 3)!.Object.Position);
    }

    [Fact]
    public void The_held_brick_is_under_the_finger_in_the_same_frame()
    {
        Offer("101_gatling");
        Vector2 start = shop.Items.First().Object.Position;
        Pointer.Down(start);
        Tick();
        foreach (Vector2 place in (Vector2[])[new(500, 700), new(540, 1000), new(300, 1100)])
        {
            Pointer.Move(place);
            // Just one tick lies between the move and the check, so a brick that trails behind the
            // finger fails here.
            Tick();
            Assert.Equal(place, Input.HeldBrick!.Object.Position);
        }
        Pointer.Up(new Vector2(300, 1100));
        Tick();
    }

    [Fact]
    public void A_thumb_beside_a_narrow_brick_takes_the_nearest()
    {
        Offer("101_gatling");
        Offer("102_missile");
        // The row shifts when a brick is added, so it has to settle before positions are read.
        Run(0.5);
        foreach (BattleBrickObjectUI item in shop.Items)
        {
            // A finger 80 to the side of the middle still takes this brick and not its neighbour,
            // but 300 below it takes none.
            Assert.Same(item, Input.GetOnDragTargetUI(item.Object.Position + new Vector2(80f, 0f)));
            Assert.Null(Input.GetOnDragTargetUI(item.Object.Position - new Vector2(0f, 300f)));
        }
    }

    [Fact]
    public void Equal_bricks_merge()
    {
        BattleBrickObject target = Place("101_gatling", 2, 3, 2);
        Offer("101_gatling", 2);
        Assert.True(BattleData.IsCanUpgradeGear("101_gatling", 2));
        DragToCell(shop.Items.First(), 2, 3);
        Assert.Equal([BattleActionType.GearMergeSuccess], actions);
        Assert.Equal(3, target.args.level);
        Assert.Equal("101_gatling", BattleData.adGearName);
        Assert.Equal(1, BattleData.mergeCount);
        // The tally follows the bricks that exist: two of level 2 have become one of level 3, so
        // level 2 falls to 0.
        Assert.Equal(1, Merges("101_gatling", 3));
        Assert.Equal(0, Merges("101_gatling", 2));
    }

    [Fact]
    public void Different_bricks_change_places_with_the_shop()
    {
        Place("103_bomb", 2, 3);
        Offer("101_gatling");
        // The drop is on 3,3 although the bomb's origin is 2,3. The bomb covers both cells, so it
        // has to leave as a whole, and 2,3 becomes free again.
        DragToCell(shop.Items.First(), 3, 3);
        Assert.Equal([BattleActionType.GearMoveSuccess], actions);
        Assert.Equal("103_bomb", shop.Items.Single().args.gearName);
        Assert.True(Board.gridArgs[2, 3].available);
    }

    [Fact]
    public void Any_cell_of_the_equal_brick_will_do_for_a_merge()
    {
        foreach ((int dx, int dy) in GearShapes.Cells(GearShape.CBottomLeft1).ToArray())
        {
            BattleBrickObject frost = Place("104_frost", 1, 2);
            Offer("104_frost");
            // The brick's middle goes straight to the cell, without the offset of DragToCell, so
            // each of the three cells is tried as the place of the drop.
            Drag(shop.Items.First().Object.Position, Screen(1 + dx, 2 + dy));
            Assert.Equal(2, frost.args.level);
            // Clears the board for the next round, which places a new frost on the same cells.
            Board.OnRemoveBrickFromBoard(frost);
        }
    }

    [Fact]
    public void A_board_brick_dropped_beside_the_board_goes_to_the_shop()
    {
        Place("102_missile", 2, 3);
        Drag(Screen(2, 3), new Vector2(540, 1850));
        // The action is a failure because the brick found no place on the board, yet the brick
        // itself is kept: it moves to the shop and still counts once.
        Assert.Equal([BattleActionType.GearMoveFailure], actions);
        Assert.Empty(Board.listBrickObject);
        Assert.Equal("102_missile", shop.Items.Single().args.gearName);
        Assert.Equal(1, Merges("102_missile", 1));
    }

    [Fact]
    public void Moving_a_brick_keeps_its_record()
    {
        BattleBrickArgs record = Place("101_gatling", 1, 2).args;
        Drag(Screen(1, 2), Screen(3, 4));
        // Records are kept under "column_row", so a move must file the same record under its new
        // key and update its x and y.
        Assert.Same(record, Board.listBrickArgs["3_4"]);
        Assert.Equal((3, 4), (record.x, record.y));
        Assert.Single(Board.listBrickObject);
    }

    /// <summary>
    /// The wide tile fails at 0,3 because its second cell, 1,3, is open already. The solo tile
    /// fails at 0,0 because it touches no open cell. A failed tile stays in the shop.
    /// </summary>
    [Theory]
    [InlineData("tile_solo", 0, 3, BattleActionType.TileExtendSuccess)]
    [InlineData("tile_hor2", 0, 3, BattleActionType.TileExtendFailure)]
    [InlineData("tile_solo", 0, 0, BattleActionType.TileExtendFailure)]
    [InlineData("tile_ver3", 0, 3, BattleActionType.TileExtendSuccess)] // after its ad
    public void Tiles_extend_the_board(string tile, int x, int y, BattleActionType outcome)
    {
        Offer(tile);
        DragToCell(shop.Items.First(), x, y);
        Assert.Equal([outcome], actions);
        Assert.Equal(outcome == BattleActionType.TileExtendSuccess, Board.gridArgs[0, 3].available);
        Assert.Equal(outcome == BattleActionType.TileExtendSuccess ? 0 : 1, shop.listSlot.Count);
    }

    /// <summary>
    /// A tip appears for a drop on or near the board that does not fit. A tile that fits, or one
    /// put back into the shop, brings none.
    /// </summary>
    [Theory]
    [InlineData("tile_hor2", 4, 3, true)] // half of it beyond the right edge
    [InlineData("tile_solo", 5, 3, true)]
    [InlineData("tile_solo", 2, 3, true)]
    [InlineData("tile_solo", 0, 3, false)]
    [InlineData("tile_solo", 2, -3, false)] // back into the shop
    public void The_player_learns_why_a_tile_does_not_fit(string tile, int x, int y, bool isTold)
    {
        int tips = 0;
        EventManager.StartListening<UITipArgs>(EventNameTip.EVENT_TIP_ON_UI, _ => tips++);
        Offer(tile);
        DragToCell(shop.Items.First(), x, y);
        Assert.Equal(isTold ? 1 : 0, tips);
    }

    [Fact]
    public void The_fourth_merge_asks_for_a_branch()
    {
        BattleBrickObject target = Place("101_gatling", 2, 3, 4);
        Offer("101_gatling", 4);
        DragToCell(shop.Items.First(), 2, 3);
        var question = Assert.IsType<PopupBattleGearBranchArgs>(popups.Single());
        Assert.Equal(("101_gatling_5_1", "101_gatling_5_2"), (question.gearBranch1, question.gearBranch2));
        // No action is sent while the question is open, because the merge is not decided yet.
        Assert.Empty(actions);
        // The choice must come before the closing callback, which ends the merge if a branch was
        // chosen and otherwise sends the brick back.
        question.onChooseBranch!(2);
        question.callback?.Invoke();
        Assert.Equal(("101_gatling_5_2", 5, GearType.GearBranch), (target.args.gearName, target.args.level, target.args.gearType));
        Assert.Equal([BattleActionType.GearMergeSuccess], actions);
        Assert.Empty(shop.listSlot);
    }

    [Fact]
    public void A_branch_not_chosen_sends_the_brick_back()
    {
        Place("101_gatling", 2, 3, 4);
        Offer("101_gatling", 4);
        DragToCell(shop.Items.First(), 2, 3);
        popups.Single().callback!();
        Assert.Equal(4, shop.Items.Single().args.level);
        // Both bricks still exist, one on the board and one in the shop, so level 4 counts two.
        Assert.Equal(2, Merges("101_gatling", 4));
    }

    [Fact]
    public void Bricks_merge_in_the_shop_too()
    {
        Offer("101_gatling");
        Offer("103_bomb");
        Offer("101_gatling");
        Run(0.5);
        BattleBrickObjectUI[] items = [.. shop.Items];
        BattleBrickObjectUI[] equal = [.. items.Where(item => item.args.gearName == "101_gatling")];
        // The row closes up when a brick leaves it, so the finger goes where its partner will be.
        Pointer.Down(equal[0].Object.Position);
        Tick();
        Pointer.Move(new Vector2(540, 900));
        Run(0.5);
        // The partner's position is read only now, after the row has closed up. The place it had
        // before the drag would be out of date.
        Vector2 partner = equal[1].Object.Position;
        Pointer.Move(partner);
        Tick();
        Pointer.Up(partner);
        Tick();
        Assert.Equal([BattleActionType.GearMergeSuccess], actions);
        Assert.Equal(2, shop.Items.Single(item => item.args.gearName == "101_gatling").args.level);
    }

    /// <summary>
    /// A brick is useful if it fits on the board, or if merging leads to a brick there. With level
    /// 3 on the board, two of level 1 make level 2, that and the offered level 2 make level 3, and
    /// this merges on the board, so all three count. A single level 1 beside a board of level 2
    /// leads nowhere.
    /// </summary>
    [Theory]
    [InlineData("", "104_frost 104_frost", 2)]
    [InlineData("101_gatling", "104_frost 104_frost", 0)] // merged, it still fits nowhere
    [InlineData("101_gatling", "101_gatling", 1)]
    [InlineData("101_gatling:2", "101_gatling 101_gatling", 2)]
    [InlineData("101_gatling:2", "101_gatling", 0)]
    [InlineData("101_gatling:3", "101_gatling 101_gatling 101_gatling:2", 3)]
    [InlineData("101_gatling_5_1:5", "101_gatling:4 101_gatling:4", 0)]
    public void Only_what_can_come_onto_the_board_is_still_useful(string board, string row, int useful)
    {
        if (board.Length > 0)
        {
            (string gear, int level) = Read(board);
            // These are the nine open cells, so the board is full and bricks can come in only by
            // merging.
            for (int x = 1; x < 4; x++)
            {
                for (int y = 2; y < 5; y++) Place(gear, x, y, level);
            }
        }
        foreach (string item in row.Split(' '))
        {
            (string gear, int level) = Read(item);
            Offer(gear, level);
        }
        Assert.Equal(useful, shop.GetUsefulItems().Count);

        // A brick without a colon has level 1. The level is read from one character, so it must be
        // a single digit.
        static (string Gear, int Level) Read(string brick) =>
            brick.Split(':') is [var gear, var level] ? (gear, level[0] - '0') : (brick, 1);
    }

    [Fact]
    public void A_tap_tells_about_the_gear()
    {
        Place("101_gatling", 2, 3, 2);
        player.Tap(Screen(2, 3));
        var info = Assert.IsType<PopupBattleGearInfoArgs>(popups.Single());
        Assert.Equal(("101_gatling", 2), (info.gearName, info.level));
        // The brick must be back in its place, since a tap also begins by touching it.
        Assert.Single(Board.listBrickObject);
    }

    [Fact]
    public void Losing_the_board_in_mid_drag_loses_no_brick()
    {
        Place("101_gatling", 2, 3);
        Pointer.Down(Screen(2, 3));
        Tick();
        Pointer.Move(new Vector2(540, 1000));
        Tick();
        // Switching the input off must hand the held brick to the shop at once. The release that
        // follows finds nothing in the hand and may not add the brick again.
        Input.OnDisableInput();
        Pointer.Up(new Vector2(540, 1000));
        Run(0.5);
        Assert.Equal("101_gatling", shop.Items.Single().args.gearName);
        Assert.Equal(1, Merges("101_gatling", 1));
        Assert.Null(Input.HeldBrick);
    }

    [Fact]
    public void Nothing_moves_while_a_wave_is_fought()
    {
        Place("101_gatling", 2, 3);
        // The flag is static; the base constructor resets it for the next test.
        BattleData.isOnFight = true;
        Drag(Screen(2, 3), Screen(3, 3));
        Assert.NotNull(Board.GetMappingBrick(2, 3));
        Assert.Empty(actions);
    }

    /// <summary>
    /// Three bricks stand 307 apart, from -308 over -1 to 306, while a single one stands at 0.
    /// </summary>
    [Theory]
    [InlineData(0, 3, -308)]
    [InlineData(1, 3, -1)]
    [InlineData(2, 3, 306)]
    [InlineData(0, 1, 0)]
    public void The_row_spreads_over_the_screen(int index, int count, int x) =>
        Assert.Equal(x, ShopRow.GetSlotX(index, count, 1280));

    [Theory]
    [InlineData("Solo Solo Solo")]
    [InlineData("Hor3 Square CTopLeft1 Hor2")]
    [InlineData("Hor3 Hor3 Hor3 Hor3 Solo Hor3 Ver2")]
    public void Bricks_in_the_row_never_cover_each_other(string row)
    {
        GearShape[] shapes = [.. row.Split(' ').Select(Enum.Parse<GearShape>)];
        (float X, float Scale)[] places = ShopRow.Lay(shapes, 1080);
        (float Left, float Right)[] spans = [.. shapes.Select((shape, i) =>
        {
            // The width is the number of different columns the shape covers, whatever its height.
            // Hor3 has three, so at a scale of 0.5 it reaches 3 x 0.5 / 2 = 0.75 cells to each
            // side of its middle.
            float half = GearShapes.Cells(shape).ToArray().Select(static cell => cell.dx).Distinct().Count() * BattleBrickObjectUI.CellSize * places[i].Scale / 2f;
            return (places[i].X - half, places[i].X + half);
        })];
        // A width of 1080 around a middle of 0 gives the limits of -540 and 540.
        Assert.True(spans[0].Left >= -540f && spans[^1].Right <= 540f);
        for (int i = 1; i < spans.Length; i++) Assert.True(spans[i].Left > spans[i - 1].Right + 20f, $"{row}: {i}");
    }

    public override void Dispose()
    {
        // The input goes first, while the shop still exists, because switching it off may return a
        // held brick there.
        Input.OnDisableInput();
        base.Dispose();
    }

    /// <summary>
    /// Reads how many bricks of this gear and level exist on the board and in the shop together. A
    /// gear or level that was never counted gives 0.
    /// </summary>
    private static int Merges(string gear, int level) =>
        BattleData.dictGearMerge.TryGetValue(gear, out Dictionary<int, int>? levels) ? levels.GetValueOrDefault(level) : 0;

    private void Offer(string gear, int level = 1)
    {
        shop.OnAddBrickToShop(new BattleBrickArgs { gearName = gear, level = level, gearType = GearUtil.TypeOf(gear) });
        // Gives the new brick time to reach its slot, since drags start from the object's current
        // position.
        Run(0.4);
    }

    private Vector2 Screen(int x, int y) => Camera.WorldToScreen(Board.GetWorldPosFromAxis(x, y));

    /// <summary>Drags a brick so that its origin comes over a cell.</summary>
    private void DragToCell(BattleBrickObjectUI item, int x, int y)
    {
        // An object's position is the middle of its shape and not its origin cell. For Hor2 the
        // middle lies half a cell to the right, so the finger must aim that much further.
        Vector2 center = Board.GetWorldPosFromAxis(x, y) + GearShapes.Center(item.args.shape);
        Drag(item.Object.Position, Camera.WorldToScreen(center));
    }

    private void Drag(Vector2 from, Vector2 to)
    {
        player.Drag(from, to, 0.3);
        Tick();
    }

    /// <summary>
    /// Calls the success callback before it returns, so tests need not wait for an ad. The
    /// callbacks for failure are not used.
    /// </summary>
    private sealed class WatchedAds : AdsManager
    {
        public override void OnVideoAd(AdData adData, Action? callbackSucceed, Action? callbackInterrupted) => callbackSucceed?.Invoke();

        public override void OnInterstitialAd(AdData adData, Action? callbackDone, Action? callbackFailed) => callbackDone?.Invoke();
    }
}
