/*
 * Plays real battles through their pages and popups with taps, drags, key presses and simulated
 * time. Start begins a level and leaves it in preparation, Fight goes on from there into the fight
 * phase, and Open shows a popup by its address with sample arguments. The harness exists only
 * after Start, so a test must call Start or Fight before it uses the battle. Tests then let time
 * pass with Run and read the scene's objects and the static battle state.
 */
namespace Gridhold.Tests;

/// <summary>The pages and popups over a real battle, used through taps.</summary>
public sealed class BattlePageTests : UiTest
{
    private BattleHarness harness = null!;

    private static bool IsPaused => BattleBehaviourManager.Instance.IsPaused;

    /// <summary>
    /// The rows fit bars of 124 health, which is 12345 / 100 rounded up. At 12244, 98 full bars
    /// take 12152 and leave 92 in the front one: 99 bars, 92 / 124 = 0.742. 6200 is exactly 50
    /// bars, so the front one is full, not empty. At full health only 69 is left for the hundredth
    /// bar, yet it has to show as full.
    /// </summary>
    [Theory]
    [InlineData(12345, 12345, 100, 1f)]
    [InlineData(12244, 12345, 99, 0.742f)]
    [InlineData(6200, 12345, 50, 1f)]
    [InlineData(0, 12345, 0, 0f)]
    public void A_boss_has_a_hundred_bars(int health, int maxHealth, int bars, float fill)
    {
        (int left, float front) = UIBattleFight.GetBossBars(health, maxHealth);
        Assert.Equal(bars, left);
        Assert.Equal(fill, front, 0.001f);
    }

    [Fact]
    public void No_popup_holds_the_battle_after_it_is_gone()
    {
        Fight();
        // Popups are found by their address, so a new one with this prefix is tested without being
        // listed here.
        foreach (string address in Assets.Addresses<Template>().Where(static address => address.StartsWith("popup_battle_") && address is not ("popup_battle_resume" or "popup_battle_base_unlock")))
        {
            foreach (bool isEscape in (bool[])[false, true])
            {
                // All of them take longer than an unarmed ship would last.
                BaseControl.Instance.BaseObject!.Health = BaseControl.Instance.BaseObject.MaxHealth;
                Open(address);
                // The short round closes the popup a tenth of a second after it opens, the long
                // one gives it 2.5 seconds and then leaves by Escape.
                Run(isEscape ? 2.5 : 0.1);
                if (isEscape) Player.Press(KeyCode.Escape);
                // Without a popup it pauses the battle, and that is one as well.
                Run(0.1);
                PopupManager.Instance.CloseAll();
                Run(1);
                ActingSystem.Instance.StopActing();
                Assert.False(IsPaused, $"{address} leaves the battle at rest");
                Assert.False(BattleUtil.IsInputDisable, $"{address} leaves the board locked");
                Assert.Equal(BattlePhase.Fight, BattleSystem.Instance.Phase);
            }
        }
    }

    [Fact]
    public void The_battle_rests_until_the_last_popup_is_gone()
    {
        Fight();
        Open("popup_battle_skill");
        Open("popup_battle_boss_intro");
        Assert.True(IsPaused);
        PopupManager.Instance.CloseByName("popup_battle_skill");
        Run(0.2);
        Assert.True(IsPaused);
        // Nothing closes the boss intro from here; it has to end by itself within these seconds
        // and let go of the battle.
        Run(6);
        Assert.False(IsPaused);
    }

    [Fact]
    public void A_boss_who_enters_while_a_skill_is_aimed_leaves_the_way_back()
    {
        Fight();
        BattleSystem.Instance.castManager.inputControl!.OnOpenSkillCastUI();
        Run(0.5);
        Open("popup_battle_boss_intro");
        Run(6);
        // The cast page was opened before the intro, and its button must still answer afterwards,
        // or the player would be stuck aiming.
        Tap("ui_mode_battle_cast", "button");
        Run(0.5);
        Assert.False(BattleData.isOnCast);
        Assert.False(IsPaused);
    }

    [Fact]
    public void The_first_level_brings_in_one_button_after_the_other()
    {
        Start(1, 1);
        Assert.Equal("fight", Buttons());
        BattleSystem.Instance.OnDebugWaveJump(2);
        Run(1.5);
        Assert.Equal("refresh fight", Buttons());
        BattleSystem.Instance.OnDebugWaveJump(3);
        Run(1.5);
        Assert.Equal("refresh fight expand", Buttons());
    }

    [Fact]
    public void Every_pair_that_can_merge_is_counted()
    {
        Start(1, 4);
        harness.OpenBoard();
        // Gears on the board as well as in the shop, because a pair may be split between the two.
        foreach (string gear in BattleData.listBattleGear) harness.Place(gear, 1);
        for (int roll = 0; roll < 30; roll++)
        {
            // A change of wave in the middle of the rolls must not upset the counts either.
            if (roll == 10) BattleSystem.Instance.OnDebugWaveJump(2);
            BattleData.battleToken.Value = 100;
            BattleSystem.Instance.OnRefreshBrick(false);
            IEnumerable<BattleBrickArgs> bricks = BattleGridControl.Instance.listBrickArgs.Values.Concat(BattleBrickShopControl.Instance.Items.Select(static item => item.args));
            // Tiles are left out because they are never entered into dictGearMerge.
            foreach (var kind in bricks.Where(static brick => brick.gearType != GearType.Tile).GroupBy(static brick => (brick.gearName, brick.level)))
            {
                Assert.Equal(kind.Count(), BattleData.dictGearMerge[kind.Key.gearName][kind.Key.level]);
            }
        }
    }

    [Fact]
    public void A_strong_gear_on_offer_stays_when_the_wave_begins()
    {
        Start(1, 4);
        BattleData.adGearName = "101_gatling";
        BattleSystem.Instance.OnDebugWaveJump(2);
        SceneObject offer = Below(Find("ui_mode_battle_merge")).First(static each => each.Name == "ad_gear");
        // Taken before any time passes, while the offer is still hidden. It must first move more
        // than 50 to the right of this place and later come back to it.
        Vector2 hidden = offer.Position;
        Run(1.5);
        Assert.True(offer.Position.X > hidden.X + 50f, "The offer isn't seen");
        Run(12);
        Assert.Equal(hidden.X, offer.Position.X, 1f);
    }

    [Fact]
    public void The_next_wave_tells_what_helps_against_each_enemy()
    {
        Start(1, 4);
        Open("popup_battle_preview");
        Run(0.8);
        Player.Tap(Find("popup_battle_preview").GetComponentsInChildren<BattlePreviewSlot>()[0].Object);
        Run(0.8);
        Assert.Equal(3, Find("popup_battle_bio_info").GetComponentsInChildren<GearViewSlot>().Count);
    }

    [Fact]
    public void Elites_are_announced_whoever_sends_them_and_listed_once()
    {
        Start(3, 1);
        List<SpawnPointArgs> points = MapControl.Instance.LevelData.spawnPointData;
        // Removes the level's own fixed guests, so that the ones added below are the only ones of
        // this type.
        points.RemoveAll(static point => point.spawnPointType == SpawnPointRouteType.Fixed);
        Guests(7, "unit_nether_elite_1", 2);
        Guests(8, "unit_zreep_melee_1", 900);
        Guests(10, "unit_iron_elite_1", 1);
        Guests(15, "unit_nether_elite_1", 1);
        // Each text is the elite's name and, if there is more than one, the amount; an empty text
        // means no elites. Wave 5 gets no guest, so its Iron comes from the level's other enemies.
        // At wave 10 a single guest joins others of its kind, and together they must show as one
        // entry, x3.
        foreach ((int wave, string elites) in (ReadOnlySpan<(int, string)>)[(5, "Iron"), (6, ""), (7, "Nether x2"), (8, ""), (10, "Iron x3"), (15, "Nether")])
        {
            BattleSystem.Instance.OnDebugWaveJump(wave);
            Run(1.5);
            Assert.Equal(elites.Length > 0, Below(Find("ui_mode_battle_merge")).Any(static each => each.ActiveInHierarchy && each.GetComponent<Label>()?.Text == "Elite!"));
            Open("popup_battle_preview");
            Run(0.8);
            // For each slot the texts of its labels in order: the name comes first, the amount
            // second.
            string[][] slots = [.. Find("popup_battle_preview").GetComponentsInChildren<BattlePreviewSlot>()
                .Select(static slot => slot.Object.GetComponentsInChildren<Label>().Select(static label => label.Text).ToArray())];
            Assert.Equal(slots.Length, slots.Select(static slot => slot[0]).Distinct().Count());
            string[] expected = [.. elites.Split(' ')];
            string name = expected[0].Length == 0 ? "" : LocalizationUtility.GetLocalizationMapping(GameData.AllUnit[$"unit_{expected[0].ToLowerInvariant()}_elite_1"].displayName);
            // "Nether x2" looks for the slot with that unit's display name and expects "x2";
            // "Nether" alone expects an empty amount. Without elites the name is empty, no slot
            // matches, and both sides are null.
            Assert.Equal(elites.Length > 0 ? expected.ElementAtOrDefault(1) ?? "" : null, slots.FirstOrDefault(slot => slot[0] == name)?[1]);
            // The 900 guests of wave 8 must be the one entry whose amount isn't "Few".
            if (wave == 8) Assert.Equal(["Many"], slots.Select(static slot => slot[1]).Where(static amount => amount != "Few"));
            PopupManager.Instance.CloseAll();
            Run(0.5);
        }

        void Guests(int wave, string unit, int count) => points.Add(new SpawnPointArgs
        {
            spawnPointType = SpawnPointRouteType.Fixed, unlockWaveID = wave, unitName = unit, unitNum = count, posY = 18f,
        });
    }

    /// <summary>
    /// The rows bracket how long the bubble stays. For a danger of 2 seconds it still stands after
    /// 2.8 and is gone at 3.8; for 10 seconds it stands at 4.8 and is gone at 5.8.
    /// </summary>
    [Theory]
    [InlineData(2f, 2.8)]
    [InlineData(10f, 4.8)]
    public void A_warning_can_be_read_at_double_speed_and_lasts_as_long_as_the_danger(float danger, double stands)
    {
        Fight();
        GameData.userData.userMisc.gameSpeed = SpeedType.x3;
        UnitBase boss = UnitSystem.Instance.CreateUnit("unit_zreep_boss_1", new Vector2(0f, 14f), 1, true, "", false)!;
        // First it is introduced.
        Run(6);
        Game.Instance.OnApplyGameSpeed();
        boss.Object.GetOrAddComponent<Windup>().Begin(boss, new BattleEffectParam_Windup { seconds = danger, shield = 1000f, plot = "plot_trick_05" }, "");
        Run(stands);
        SceneObject bubble = Find("objBattleBubble").GetComponentInChildren<PlotBattleBubbleSlotView>()!.Object;
        // At full scale the bubble is neither growing nor shrinking, so the corners measured next
        // are its real size.
        Assert.Equal(1f, bubble.Find("transMain")!.LocalScale.X);
        (Vector2 from, Vector2 to) = Corners(bubble);
        // The check below would pass with no buttons at all, so there must be some first.
        Assert.NotEmpty(Player.Reachable<Button>());
        Assert.DoesNotContain(Player.Reachable<Button>(), button =>
        {
            (Vector2 min, Vector2 max) = Corners(button.Object);
            // Two rectangles overlap when they do so on both axes; sharing only an edge doesn't
            // count.
            return min.X < to.X && max.X > from.X && min.Y < to.Y && max.Y > from.Y;
        });
        Run(1);
        Assert.Null(PlotSystem.Instance.currentPlotData);

        static (Vector2, Vector2) Corners(SceneObject each) => (each.ToWorld(each.Rect!.Min), each.ToWorld(each.Rect.Max));
    }

    [Fact]
    public void Arrows_stay_over_their_places_while_the_camera_moves()
    {
        Fight(1, 1);
        // Copied into an array, because more indicators join the active ones further down.
        BubbleSlot[] arrows = [.. UIBubble.Instance.ActiveIndicators];
        Assert.NotEmpty(arrows);
        Run(1);
        // Fresh arrows at the spawn points, made after the camera has had a second to move, show
        // where the old ones ought to be by now.
        foreach (SpawnPointArgs point in MapControl.Instance.LevelData.spawnPointData)
        {
            BubbleSystem.Instance.CreateIndicatorBubble(new Vector2(point.posX, point.posY), Vector2.Zero);
        }
        Vector2[] places = [.. UIBubble.Instance.ActiveIndicators.Except(arrows).Select(static arrow => arrow.Object.Position)];
        foreach (BubbleSlot arrow in arrows)
        {
            Assert.Contains(places, place => Vector2.Distance(place, arrow.Object.Position) < 1f);
        }
    }

    [Fact]
    public void The_fight_waits_once_for_what_lies_in_the_shop()
    {
        Start(1, 4);
        harness.Place("301_power", 1, 2, 3);
        Run(2.5);
        Tap("ui_mode_battle_merge", "btnPlay");
        Run(0.5);
        // The first tap only points out the gear that still lies in the shop; the second one
        // starts the fight.
        Assert.Equal(BattlePhase.Prepare, BattleSystem.Instance.Phase);
        Tap("ui_mode_battle_merge", "btnPlay");
        Assert.Equal(BattlePhase.Fight, BattleSystem.Instance.Phase);
    }

    [Theory]
    [InlineData("btnPlay")]
    [InlineData("refresh")]
    public void What_was_pushed_off_the_deck_is_not_lost_without_a_word(string button)
    {
        Start(1, 4);
        harness.Place("301_power", 2, 2, 3);
        BattleData.battleToken.Value = 100;
        Run(2.5);
        // The offers have been pointed out, and then the shop's first gear takes the place.
        if (button == "btnPlay") Press();
        BattleBrickObjectUI[] offers = [.. BattleBrickShopControl.Instance.Items];
        // The gear placed at column 2, row 3 above is the one to be displaced.
        BattleBrickObject pushed = BattleGridControl.Instance.GetMappingBrick(2, 3)!;
        BattleBrickArgs gear = pushed.args;
        // Dropping the shop's first offer on the occupied cell pushes the gear there back into the
        // shop.
        Player.Drag(offers[0].Object.Position, CameraManager.Instance.WorldToScreenPos(pushed.Object.Position), 0.3);
        Run(0.5);
        Assert.Contains(BattleBrickShopControl.Instance.Items, item => item.args == gear);

        Press();
        // The first press after the push must be held back, although the same button has already
        // given its warning about the earlier offers.
        Assert.Contains(BattleBrickShopControl.Instance.Items, item => item.args == gear);
        Assert.Equal(BattlePhase.Prepare, BattleSystem.Instance.Phase);
        Press();
        // The second press goes through: play starts the fight, while refresh replaces the offers
        // and the pushed gear with them.
        Assert.True(BattleSystem.Instance.Phase == BattlePhase.Fight || !BattleBrickShopControl.Instance.Items.Any(item => item.args == gear));

        void Press()
        {
            // The name may belong to an object that only holds the button, so the tap goes to the
            // first Button found from there.
            SceneObject named = Below(Find("ui_mode_battle_merge")).First(each => each.Name == button && each.ActiveInHierarchy);
            Player.Tap(Below(named).First(static each => each.GetComponent<Button>() is not null));
            Run(0.5);
        }
    }

    [Fact]
    public void Whoever_aims_a_skill_has_a_free_view()
    {
        Fight(1, 1);
        // A place far outside the view, so that the arrow has something to point to.
        BubbleSystem.Instance.CreateIndicatorBubble(new Vector2(0f, 1000f), Vector2.Zero);
        Run(0.1);
        Assert.Contains(UIBubble.Instance.ActiveIndicators, IsSeen);
        BattleSystem.Instance.castManager.inputControl!.OnOpenSkillCastUI();
        Run(0.1);
        Assert.DoesNotContain(UIBubble.Instance.ActiveIndicators, IsSeen);

        // An arrow that is hidden stays among the active indicators; only its parts are switched
        // off, so they are what has to be asked.
        static bool IsSeen(BubbleSlot arrow) => arrow.Object.Children.Any(static part => part.ActiveInHierarchy);
    }

    [Fact]
    public void The_card_of_a_new_enemy_goes_with_the_battle()
    {
        Fight();
        // Nobody opens the card here: it comes up by itself when the fight shows a new enemy.
        Run(4);
        Assert.True(IsShown("popup_battle_bio"));
        EndSystem.Instance.OnOpen(new EndArgs { isManualQuit = true });
        Run(1);
        Assert.False(IsShown("popup_battle_bio"));
    }

    [Fact]
    public void Without_scrap_the_crew_helps_a_few_times_and_then_the_buttons_say_why_not()
    {
        Start(1, 4);
        Run(2.5);
        Assert.Equal((2, 2), (CrewHelp.Left, CrewHelp.Max));
        for (int help = 1; help <= 2; help++)
        {
            Player.Tap(Find("expand").Find("button")!);
            Run(0.8);
            Player.Tap(Below(Find("popup_battle_ad_func_text")).Last(static each => each.GetComponent<Button>() is not null && each.Name != "btnClose"));
            Run(1);
            Assert.Equal(2 - help, CrewHelp.Left);
            // Each help adds one slot to the shop's three: 4 after the first, 5 after the second.
            Assert.Equal(3 + help, BattleBrickShopControl.Instance.listSlot.Count);
        }
        // With no help left the same tap must open no popup and show a text instead.
        Player.Tap(Find("expand").Find("button")!);
        Run(0.3);
        Assert.False(IsShown("popup_battle_ad_func_text"));
        Assert.Contains(Scene.Current.Roots.SelectMany(Below), static each => each.ActiveInHierarchy && each.GetComponent<Label>()?.Text == "Not enough scrap");
    }

    [Fact]
    public void Rewards_find_a_counter_that_came_after_them()
    {
        StartToHome();
        SceneObject counter = Find("objHubGem");
        DynamicControl.Instance.Init();
        // The icons start while no target for gems is registered; the counter is added a frame
        // later and they must still find it.
        VFXControl.Instance.OnVFXFlayerBatch([new RewardArgs { reward = ConstantItem.GEM, num = 1 }]);
        Tick();
        DynamicControl.Instance.AddUIDynamicTarget(DynamicTriggerType.Gem, counter);
        float nearest = float.MaxValue;
        for (int i = 0; i < 180; i++)
        {
            Tick();
            // Keeps the smallest distance seen so far. Appending the old value also keeps Min from
            // failing in frames without a visible icon.
            nearest = Below(UIVFX.Instance.Object).Where(static icon => icon.ActiveInHierarchy && icon.GetComponent<Image>() is not null)
                .Select(icon => Vector2.Distance(icon.Position, counter.Position)).Append(nearest).Min();
        }
        Assert.InRange(nearest, 0f, 10f);
    }

    [Fact]
    public void Pause_leads_out_of_the_battle()
    {
        Fight();
        Tap("ui_mode_battle_fight", "btnPause");
        Run(0.8);
        Assert.True(IsPaused);
        Tap("popup_battle_pause", "resume");
        Run(0.8);
        Assert.False(IsPaused);
        Tap("ui_mode_battle_fight", "btnPause");
        Run(0.8);
        Tap("popup_battle_pause", "quit");
        Run(0.8);
        // One more question; the battle rests meanwhile.
        Assert.Equal((true, BattlePhase.Fight), (IsPaused, BattleSystem.Instance.Phase));
        // Escape closes only the question and leads back to the pause popup, where quit can be
        // tapped again.
        Player.Press(KeyCode.Escape);
        Run(0.8);
        Tap("popup_battle_pause", "quit");
        Run(0.8);
        Player.Tap(Below(Find("popup_confirm")).Last(static each => each.GetComponent<Button>() is not null && each.Name != "btnClose"));
        Run(1);
        Assert.Equal(BattlePhase.Settled, BattleSystem.Instance.Phase);
    }

    [Fact]
    public void The_numbers_of_a_fight_leave_no_garbage()
    {
        Fight();
        // Only the pages move.
        BattleBehaviourManager.Instance.SetPause(true);
        Run(5);
        // Lives outside the measured block so that the values go on changing if the block runs
        // more than once; a value that stays the same might not redraw anything.
        int turn = 0;
        // The game itself leaves a little now and then, but not one object in each frame.
        const long allowed = 60 * 16;
        // The limit of 960 bytes is 16 for each of the 60 frames, less than the smallest object on
        // a 64-bit runtime, which takes 24.
        long garbage = GarbageOf(() =>
        {
            for (int i = 0; i < 60; i++)
            {
                turn++;
                BattleData.bossHealth.Value = 5000 - turn;
                BattleData.enemyCount.Value = 40 + (turn % 7);
                BattleData.battleToken.Value = turn;
                BaseControl.Instance.BaseObject!.onHealthChange!(900 - turn, 1000, false);
                Tick();
            }
        }, allowed);
        Assert.InRange(garbage, 0, allowed);
    }

    [Fact]
    public void An_ad_rewards_once_and_a_refused_ticket_tells_so()
    {
        StartToHome(change: static player => player.userItem.userItemDict["item_token_ticket_ad"] = 1);
        (int won, int refused) = (0, 0);
        void Ask() => AdsManager.Instance.OnVideoAdSkippable(GameData.allAd.dictAdData[AdType.MetaEnergyGet], () => won++, () => refused++);
        Ask();
        Run(0.8);
        // Closing the popup without a choice counts as a refusal and must leave the ticket
        // unspent.
        PopupManager.Instance.CloseAll();
        Run(1);
        Assert.Equal((0, 1), (won, refused));
        Ask();
        Run(0.8);
        Tap("popup_ad_ticket", "ticket");
        Run(1);
        Assert.Equal((1, 1, 0), (won, refused, ItemSystem.Instance.GetItemNum("item_token_ticket_ad")));
        // The ticket is gone, so this time the reward has to come without any tap, within 4
        // seconds.
        Ask();
        Run(4);
        Assert.Equal((2, 1), (won, refused));
    }

    /// <summary>
    /// Names the visible buttons in the order of the children, so a test checks their order as well
    /// as their presence.
    /// </summary>
    private static string Buttons() => string.Join(' ', Find("action").Children.Where(static each => each.ActiveInHierarchy).Select(static each => each.Name));

    private void Tap(string page, string button) => Player.Tap(Below(Find(page)).First(each => each.Name == button && each.ActiveInHierarchy));

    private void Start(int chapter, int level)
    {
        // Progress far beyond the levels used here, set before the harness starts one of them.
        StartToHome(change: static player => (player.userProgress.normalProgress.chapter, player.userProgress.normalProgress.level) = (7, 5));
        harness = new BattleHarness(Loop);
        harness.Start(chapter, level);
    }

    private void Fight(int chapter = 1, int level = 4)
    {
        Start(chapter, level);
        harness.Place("301_power", 1, 2, 3);
        Run(2.5);
        // Empties the shop, because gear lying there would make the first tap on play only a
        // reminder and leave the battle in preparation.
        foreach (BattleBrickObjectUI item in BattleBrickShopControl.Instance.Items) item.Object.Parent!.Active = false;
        BattleBrickShopControl.Instance.listSlot.Clear();
        Tap("ui_mode_battle_merge", "btnPlay");
        Run(1);
        Assert.Equal(BattlePhase.Fight, BattleSystem.Instance.Phase);
    }

    private static void Open(string address)
    {
        // The popup's class decides which arguments it needs, so a copy is made under an inactive
        // parent just to look at it. That copy is destroyed again, and PopupManager opens the real
        // one.
        SceneObject shelf = new("shelf") { Active = false };
        PopupBase popup = Assets.Get<Template>(address)!.Instantiate(shelf).GetComponent<PopupBase>()!;
        PopupArgs args = popup is PopupBattleBossIntro
            ? new BossIntroArg { target = address, bossSprite = "pic_boss_zreep", bossName = "Boss", sfx_bossIntro = "sfx_boss_intro" }
            : PopupSamples.For(popup, address);
        shelf.Destroy();
        PopupManager.Instance.OnPopup(args);
    }
}
