/*
 * Drives the sector map through a running game: chest rewards, the flight to the next sector, the
 * way into a battle and what the map tells about a level. A test first puts a player into the
 * lobby with chosen progress through Start or StartToHome, and most then show the map with
 * OpenMap. From there it taps objects by name or calls the systems directly, and lets the game run
 * on before it looks at the result. Results are read from the shared GameData, from item counts
 * and from what is visible, so the setup must come before anything else.
 */
namespace Gridhold.Tests;

/// <summary>The road of chapters: everything on it is paid once, whenever the game ends.</summary>
public sealed class SectorTests : UiTest
{
    private static SectorSystem Sectors => SectorSystem.Instance;

    private static ProgressData Progress => GameData.userData.userProgress.normalProgress;

    /// <summary>
    /// Each row claims one chest with some already taken. The second row has chest 1 behind it, so
    /// touching chest 4 pays chests 2, 3 and 4 together: 80 gems, 5 tokens and 1 star. The last row
    /// takes all five, which leaves 50 gems, 3 tokens and 1 star for chest 5 alone.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 20, 1, 0)]
    [InlineData(4, 1, 80, 5, 1)]
    [InlineData(5, 0, 150, 9, 2)]
    public void Chests_pay_up_to_the_touched_one(int level, int rewarded, int gems, int tokens, int stars)
    {
        Start(1, 5, isReady: true, rewarded: rewarded);
        int before = Count(ConstantItem.GEM);
        Sectors.OnClaimChest(1, level, null);
        // The same touch again must add nothing, so the totals below are those of a single claim.
        Sectors.OnClaimChest(1, level, null);
        Assert.Equal((before + gems, tokens, stars), (Count(ConstantItem.GEM), Count(ConstantItem.TOKEN_TAVERN), Count(ConstantItem.TOKEN_STAR)));

        ReadWrite.Flush();
        UserData read = ReadWrite.ReadUserData()!;
        // The file must hold the mark together with the gems: if only the gems were kept, the
        // chests could be claimed again after a restart.
        Assert.Equal((before + gems, level), (read.userItem.userItemDict[ConstantItem.GEM], read.userProgress.normalProgress.levelRewarded));
    }

    [Fact]
    public void A_won_level_opens_the_next_and_the_last_one_the_way_on()
    {
        Start(1, 4);
        Assert.False(Sectors.IsChestReached(1, 4));
        // With level 4 current, chest 4 counts as reached only once the player stands on level 5.
        Sectors.HandleSectorUnlock();
        Assert.Equal((5, false, true), (Progress.level, Progress.isReadyToUnlockSector, Sectors.IsChestReached(1, 4)));
        // There is no level 6, so the level stays at 5 and the flag alone makes chest 5 reachable.
        Sectors.HandleSectorUnlock();
        Assert.Equal((5, true, true), (Progress.level, Progress.isReadyToUnlockSector, Sectors.IsChestReached(1, 5)));
        Assert.True(Assert.Single(GameData.userData.userRanking.chapterStage).isPlayer);
    }

    [Fact]
    public void The_flight_takes_the_chests_along_and_passes_one_sector_only()
    {
        Start(1, 5, isReady: true, rewarded: 2);
        OpenMap();
        Player.Tap(Find("objWarp").GetComponentInChildren<Button>()!);
        Run(1.5);
        // The open chests 3 to 5 are paid first. The chapter itself moves only after the reward
        // page has been confirmed.
        Assert.Equal((1, 1), (Progress.chapterRewarded, Progress.chapter));
        Player.Tap(Find("objBtnConfirm"));
        Run(0.3);
        Assert.Equal((2, 1, 0), (Progress.chapter, Progress.level, Progress.levelRewarded));
        // Sector 2 has not been won yet, so another call during the flight must not lead on to
        // sector 3.
        Sectors.OnWarp();
        Assert.Equal(2, Progress.chapter);

        Run(3.5);
        Player.Tap(Find("continueButton"));
        Run(0.2);
        // The map has to be gone while the warp page still covers it, or it would show again when
        // that page closes.
        Assert.False(IsShown("ui_sector"));
        Run(2);
        Assert.False(IsShown("ui_warp"));
        Assert.True(IsShown("ui_mode_home_lobby"));
    }

    [Fact]
    public void Behind_the_last_sector_the_harder_modes_wait_and_nothing_is_lost()
    {
        int last = 7;
        Start(last, 5, isReady: true);
        Assert.Equal((true, false), (IsShown("objBtnPlay"), IsShown("objBtnWarp")));
        OpenMap();
        // No chest is taken yet, so this first touch pays them and needs a confirmation. The
        // second touch finds them paid and leads straight to the challenges.
        TapWarp("Next world");
        Player.Tap(Find("objBtnConfirm"));
        Run(1);
        Assert.True(IsShown("ui_challenge"));
        Player.Press(KeyCode.Escape);
        Run(1);
        TapWarp("Challenges");
        Assert.True(IsShown("ui_challenge"));
        Assert.Equal((last, true), (Progress.chapter, Progress.isReadyToUnlockSector));

        ChallengeSystem.Instance.OnClickView(ChallengeSystem.Instance.GetLevels(ChapterMode.Hard).First(static level => level.state == ChallengeState.Challenge));
        // The count of ticks keeps the test from hanging when the battle never begins.
        for (int i = 0; i < 600 && Game.Instance.CurrentState != GameStates.Battle; i++) Tick();
        Run(1);
        Assert.False(IsShown("ui_sector"));

        void TapWarp(string text)
        {
            Assert.Equal(text, Find("objWarp").GetComponentInChildren<Label>()!.Text);
            Player.Tap(Find("objWarp").GetComponentInChildren<Button>()!);
            Run(1.5);
        }
    }

    [Fact]
    public void What_a_chest_holds_is_told_only_while_the_chest_is_seen()
    {
        Start(1, 2);
        OpenMap();
        Player.Tap(Find("objUnOpen").Parent!);
        Run(0.5);
        Assert.Single(Bubbles());
        // Escape closes the map under the bubble, and the bubble must go with it.
        Player.Press(KeyCode.Escape);
        Run(0.1);
        Assert.Empty(Bubbles());

        // Hidden bubbles may remain in the scene, so just the active ones count.
        static IEnumerable<TooltipView> Bubbles() => Scene.Current.FindAll<TooltipView>().Where(static bubble => bubble.Object.ActiveInHierarchy);
    }

    [Fact]
    public void Two_quick_touches_pay_for_one_battle()
    {
        Start(1, 2);
        OpenMap();
        UISector page = Find("ui_sector").GetComponent<UISector>()!;
        // Both calls come without a tick between them, before the page has had time to react on
        // screen.
        page.OnPlayChapter();
        page.OnPlayChapter();
        // The player has 10 energy and a battle costs 5. Paying twice would leave 0.
        Assert.Equal(5, Count(ConstantItem.ENERGY));
        // Until the battle has begun, the file knows nothing of the price: closing the game here costs nothing.
        Game.Save();
        Assert.Equal(10, ReadWrite.ReadUserData()!.userItem.userItemDict[ConstantItem.ENERGY]);
        for (int i = 0; i < 600 && Game.Instance.CurrentState != GameStates.Battle; i++) Tick();
        Assert.Equal((GameStates.Battle, 5, false), (Game.Instance.CurrentState, Count(ConstantItem.ENERGY), IsShown("ui_sector")));
        Run(1);
    }

    [Fact]
    public void A_battle_that_cannot_begin_gives_the_energy_back()
    {
        ExpectError("the battle can't start");
        Start(1, 2);
        OpenMap();
        // Without its data the level cannot be built, which makes the start fail after the energy
        // has been taken.
        GameData.allLevel.dictLevelData.Remove("level_normal_001_02");
        UISector page = Find("ui_sector").GetComponent<UISector>()!;
        // The second round shows that the failed start left no lock behind: the energy goes from
        // 10 to 5 and back once more.
        for (int attempt = 0; attempt < 2; attempt++)
        {
            page.OnPlayChapter();
            Assert.Equal(5, Count(ConstantItem.ENERGY));
            Run(2);
            Assert.Equal((GameStates.Home, 10, true), (Game.Instance.CurrentState, Count(ConstantItem.ENERGY), IsShown("ui_sector")));
        }
        // The player can touch things again.
        Player.Tap(Find("btnClose"));
        Run(1);
        Assert.True(IsShown("ui_mode_home_lobby"));
    }

    [Fact]
    public void Without_energy_more_is_offered()
    {
        // One less than the price of 5, so nothing may be taken.
        StartToHome(change: static player => player.userItem.userItemDict[ConstantItem.ENERGY] = 4);
        OpenMap();
        Find("ui_sector").GetComponent<UISector>()!.OnPlayChapter();
        Run(0.5);
        Assert.Equal((4, true), (Count(ConstantItem.ENERGY), IsShown("popup_add_energy")));
    }

    [Fact]
    public void A_level_tells_what_helps_and_follows_the_team()
    {
        Start(1, 2);
        OpenMap();
        // The player stands at level 2, so level 3 can be looked at but offers no battle.
        LevelControl.OnOpenLevelInfo(1, 3);
        Run(0.5);
        Assert.False(IsShown("objBattle"));
        Player.Press(KeyCode.Escape);
        Run(0.3);
        LevelControl.OnOpenLevelInfo(1, 2);
        Run(0.5);
        Assert.True(IsShown("objBattle"));
        GearViewSlot[] slots = [.. Find("containerGear").GetComponentsInChildren<GearViewSlot>()];
        string[] names = [.. slots.Select(slot => slot.Object.GetComponentsInChildren<Label>().First().Text)];
        Assert.Equal(names.Distinct(), names);
        Assert.Contains(slots, IsMarked);

        GameData.userData.userGear.listEquipGear.Clear();
        // The page stays open, and the same slots must lose their marks through this event.
        EventManager.TriggerEvent(EventNameGear.EVENT_GEAR_REFRESH_UI, GearSystem.Instance.uiGearArgs);
        Assert.DoesNotContain(slots, IsMarked);

        static bool IsMarked(GearViewSlot slot) => slot.Object.Find("objIsEquiped")!.Active;
    }

    [Fact]
    public void The_wormhole_stays_for_its_week()
    {
        Start(1, 2);
        UserWormhole saved = GameData.userData.userWormhole;
        Assert.InRange(saved.raceType, 1, 7);
        UIWormholeArgs first = WormholeSystem.Instance.uiWormholeArgs;
        // Setting the system up again must keep the saved race and not draw another.
        WormholeSystem.Instance.Init();
        Assert.Equal((first.raceType, 1), (WormholeSystem.Instance.uiWormholeArgs.raceType, WormholeSystem.Instance.uiWormholeArgs.listRewardArgs[0].num));
    }

    private static int Count(string item) => ItemSystem.Instance.GetItemNum(item);

    /// <summary>
    /// The chests of all earlier chapters count as taken (chapter 7 gives chapterRewarded 6), so
    /// just those of the current chapter can pay.
    /// </summary>
    private void Start(int chapter, int level, bool isReady = false, int rewarded = 0) => StartToHome(change: player =>
    {
        ProgressData progress = player.userProgress.normalProgress;
        (progress.chapter, progress.level, progress.isReadyToUnlockSector) = (chapter, level, isReady);
        (progress.chapterRewarded, progress.levelRewarded) = (chapter - 1, rewarded);
    });

    private void OpenMap()
    {
        Sectors.Open();
        Run(1.2);
        Assert.True(IsShown("objAction"));
    }
}
