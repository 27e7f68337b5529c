/*
 * Plays the sandbox battle through its page and checks entry, tools and what remains afterwards.
 * Start sets GameConfig.isSandboxStart, goes to the home page and calls Enter, which must come
 * before any use of Page, List, Choose or Press, as these look below "ui_mode_sandbox_battle".
 * Choose sets a list and Press fires the button that acts on it; the outcome is read from
 * BattleData, UnitSystem and SandboxBattleLevel. Record and Field turn the player's data and the
 * objects on the field into text, so that a whole visit can be compared with the state before it.
 */
namespace Gridhold.Tests;

/// <summary>The developers' test battle: who gets in, what its tools do, and what it leaves behind.</summary>
public sealed class SandboxTests : UiTest
{
    private static SandboxBattleLevel Level => SandboxBattleLevel.Instance;

    private static UnitSet Enemies => UnitSystem.Instance.enemyUnitList;

    public override void Dispose()
    {
        // Both flags outlive a test, and the second one sits in the loaded configuration, so they
        // are put back by hand.
        GameConfig.isSandboxStart = GameConfig.main.isBattleSandbox = false;
        base.Dispose();
    }

    [Fact]
    public void Only_the_option_of_the_program_opens_it()
    {
        // The asset asks for the sandbox while the option is off. The start has to clear the flag
        // in GameConfig.main, after which playing leads to the sector page.
        Assets.Get<GameConfigAsset>("game_config")!.isBattleSandbox = true;
        StartToHome();
        Assert.False(GameConfig.main.isBattleSandbox);
        LobbySystem.Instance.OnPlay();
        Run(1);
        Assert.True(IsShown("ui_sector"));
        Assert.False(BattleData.IsSandbox || SandboxBattleLevel.Exists);
    }

    [Fact]
    public void It_leaves_nothing_behind_and_never_touches_the_saves()
    {
        GameConfig.isSandboxStart = true;
        string run = SaveFormat.Write(SavedRun());
        // Must be there before the start, for that is when the popup to resume a run would come
        // up. With the sandbox option it has to stay away.
        Files.Write("user/battledata.json", run);
        StartToHome();
        Assert.False(IsShown("popup_battle_resume"));
        (string before, string objects) = (Record(), Field());
        // The second visit starts from whatever the first one left, so remains that only hurt on
        // entering again are found too.
        for (int visit = 0; visit < 2; visit++)
        {
            Enter();
            Assert.False(BattleData.IsResuming);
            SandboxBattleSystem.Instance.SelectGear("201_drone");
            // Takes all skills that aren't tied to a gear. Whatever they add to the battle has to
            // be gone after closing, which the check of gearDamageBonus samples.
            foreach (SkillArgs skill in GameData.AllSkill.Values.Where(static skill => skill.targetGearName.Length == 0)) SandboxBattleSystem.Instance.SelectSkill("", skill.skillName);
            UnitSystem.Instance.SummonHero();
            Press("OnClickCreatePlayerConstruct");
            Press("OnSandboxWave");
            Run(8);
            Assert.True(Level.isOnSandboxWave && Enemies.Count > 0);
            // The zone and the save come in the middle of a wave, just before closing: the zone
            // must vanish with the battle, and the save must not reach the file that is compared
            // at the end.
            SandboxBattleSystem.Instance.CreateZone("zone_fire", new Vector2(0f, 8f), 10f);
            BattleData.SaveUserBattleData();
            Press("btnClose");
            Run(3);
            Assert.Equal((false, false, 0, 0), (BattleData.IsSandbox, Level.isOnSandboxWave, Enemies.Count, UnitSystem.Instance.playerUnitList.Count));
            Assert.Equal(0f, BattleData.gearDamageBonus);
            Assert.True(IsShown("ui_mode_home"));
        }
        Assert.Equal(before, Record());
        Assert.Equal(objects, Field());

        LevelControl.OnPlayLevel(LevelType.Normal, 1, 2, ChapterMode.Normal, null);
        // Ticks until the level is ready, but 1200 times at most; if it never gets there, the next
        // assertion fails instead of the loop hanging.
        for (int i = 0; i < 1200 && BattleSystem.Instance.Phase != BattlePhase.Prepare; i++) Tick();
        // A normal level opened after the sandbox must begin at wave 1 with no enemies, so no wave
        // or unit may carry over.
        Assert.Equal((BattlePhase.Prepare, 1, 0), (BattleSystem.Instance.Phase, BattleData.currentWave.Value, Enemies.Count));
        LevelControl.OnQuitLevel(false);
        Run(1);
        // The same text as was written before the start: neither the two visits nor the level just
        // left has replaced the saved run.
        Assert.Equal(run, Files.Read("user/battledata.json"));
    }

    [Fact]
    public void A_branch_has_the_skills_of_its_gear_to_learn_and_each_is_taken_once()
    {
        Start();
        Choose("dropDownGear", "101_gatling_5_1");
        Press("OnBtnSelectGear");
        Run(1.5);
        BattleBrickObject brick = SandboxBattleSystem.Instance.Object.GetComponentInChildren<BattleBrickObject>()!;
        // Skills are kept under the gear "101_gatling", not under the name of its branch, so that
        // is the key to look up.
        Assert.Equal((5, GearType.GearBranch, 0), (brick.args.level, brick.args.gearType, BattleData.dictGearSkill["101_gatling"].Count));
        IReadOnlyList<string> offers = List("dropDownSkillGear").Options;
        Assert.Contains("skill_101_gatling_02_1", offers);
        Assert.Contains("skill_101_gatling_5_1_01", offers);
        // The list holds skills of the gear and of the branch, but leaves out those marked
        // isAutoLoad or isLaunchSpore.
        Assert.DoesNotContain(offers, static name => GameData.AllSkill[name] is { isAutoLoad: true } or { isLaunchSpore: true });

        // The order matters: 02_1, 02_2 and 02_1 again must end with 02_2 alone. Choose fails on
        // an option that is missing, so 02_1 has to be on offer still when it is chosen the second
        // time.
        foreach (string skill in (string[])["skill_101_gatling_02_1", "skill_101_gatling_02_2", "skill_101_gatling_02_1"])
        {
            Choose("dropDownSkillGear", skill);
            Press("OnGearSkillSelect");
        }
        Assert.Equal(["skill_101_gatling_02_2"], BattleData.dictGearSkill["101_gatling"]);
        Press("OnBtnClearGearSkill");
        Assert.Empty(BattleData.dictGearSkill["101_gatling"]);
        Press("OnGearSkillSelectAll");
        // After taking all, the list for clearing must show the same skills in the same order as
        // the list for learning.
        Assert.Equal(offers, List("dropDownSkillGearClear").Options);

        // While PvP is on, selecting the gear must give no brick. Switching it off has to bring
        // the chosen branch back without another press on the select button.
        Press("OnBtnPvP");
        Press("OnBtnSelectGear");
        Assert.Null(SandboxBattleSystem.Instance.Object.GetComponentInChildren<BattleBrickObject>());
        Press("OnBtnPvP");
        Run(1.5);
        Assert.Equal("101_gatling_5_1", SandboxBattleSystem.Instance.Object.GetComponentInChildren<BattleBrickObject>()!.args.gearName);
    }

    [Theory]
    [InlineData("unit_zreep_melee_1", "7", "3", 3, 7)]
    [InlineData("unit_zreep_boss_1", "2", "5", 1, 2)]
    [InlineData("unit_zreep_melee_1", "2000000000", "2000000000", 200, 1000)]
    [InlineData("unit_zreep_melee_1", "1", "-4", 0, 1)]
    [InlineData("unit_zreep_melee_1", "1", "many", 0, 1)]
    public void Units_come_as_typed_within_bounds(string unit, string level, string count, int expected, int expectedLevel)
    {
        if (count == "many") ExpectError("is no number");
        Start();
        Choose("dropDownUnits", unit);
        Page("levelInputField").GetComponent<TextInput>()!.Text = level;
        Page("countField").GetComponent<TextInput>()!.Text = count;
        // Invoked without Press, whose two ticks could move the units before their places are
        // measured.
        Page("OnClickCreateUnit(true)").GetComponent<Button>()!.OnClick.Invoke();
        Assert.Equal(expected, Enemies.Count);
        // Only the row of the boss expects exactly one unit, so the count tells it apart.
        bool isBoss = expected == 1;
        Assert.All(Enemies, each => Assert.Equal(expectedLevel, each.currentLevel));
        // Distances from the origin: 5 to 6 for a boss and 8 to 10 for the others, with 0.01 to
        // spare for rounding.
        Assert.All(Enemies, each => Assert.InRange(each.position.Length(), isBoss ? 4.99f : 7.99f, isBoss ? 6.01f : 10.01f));
    }

    [Fact]
    public void Any_level_sends_one_wave_at_a_time_and_the_kill_zone_ends_it()
    {
        // Says that a sandbox wave is already under way and can't be started again. It is caused
        // by the second of the two presses on "OnSandboxWave" below.
        ExpectError("沙盒波段正在进行中，不能重复开启");
        Start();
        // The opening battle has a single wave, and its number is 0.
        foreach ((string level, int wave) in new[] { ("level_normal_000_00", 0), ("level_normal_003_02", 2) })
        {
            Choose("dropDownLevel", level);
            Press("OnSandboxLevel");
            Run(1);
            // In the second round a wave was started six seconds earlier, so opening another level
            // has to end it if it is still going.
            Assert.False(Level.isOnSandboxWave);
            Assert.Equal(GameData.allLevel.dictLevelData[level].totalWave, List("dropDownWave").Options.Count);
            // Index 1 is the second entry, which is wave 2 in level_normal_003_02. The opening
            // battle has one entry only, and its wave 0 must come all the same.
            List("dropDownWave").Value = 1;
            Press("OnSandboxWave");
            Press("OnSandboxWave");
            Assert.Equal(wave, BattleData.currentWave.Value);
            Run(6);
            Assert.True(UnitSystem.SpawnedCount > 5);
        }
        // Gives the wave up to 200 seconds and stops as soon as it is over; the assertion after it
        // tells a wave that never ended.
        for (int i = 0; i < 200 && Level.isOnSandboxWave; i++) Run(1);
        Assert.False(Level.isOnSandboxWave);
        // One tick for the removal of the kill zone to take effect before the roots are searched.
        Tick();
        Assert.DoesNotContain(Scene.Current.Roots, static root => root.GetComponent<SandboxKillZone>() is not null);
        // Asked for and taken back at once, none may arrive later.
        Level.CreateKillZone();
        Level.CreateKillZone();
        // One removal has to undo both requests.
        Level.RemoveKillZone();
        Run(1);
        Assert.DoesNotContain(Scene.Current.Roots, static root => root.GetComponent<SandboxKillZone>() is not null);
    }

    [Fact]
    public void A_touch_of_the_field_lays_a_zone_only_while_that_is_switched_on()
    {
        Start();
        var field = new Vector2(540f, 1300f);
        // Showing the group isn't enough, and the tap on "OnClickZone" must not itself lay a zone
        // under the button. Only the next touch of the field does, and hiding the group switches
        // it off again, so the count goes 0, 0, 1, 1.
        Press("OnShowZoneGroup");
        Player.Tap(field);
        Assert.Equal(0, Zones());
        Player.Tap(Page("OnClickZone"));
        Assert.Equal(0, Zones());
        Player.Tap(field);
        Assert.Equal(1, Zones());
        Press("OnShowZoneGroup");
        Player.Tap(field);
        Assert.Equal(1, Zones());

        static int Zones() => Scene.Current.Roots.SelectMany(Below).Count(static each => each.GetComponent<AreaHandler>() is not null);
    }

    [Fact]
    public void The_hero_is_steered_runs_out_of_shots_loads_and_takes_upgrades()
    {
        Start();
        Press("OnClickHero");
        Run(1.5);
        Unit_Hero hero = UnitSystem.Instance.currentHero!;
        Vector2 before = hero.position;
        Player.Drag(new Vector2(540f, 1200f), new Vector2(800f, 1200f), 1);
        Assert.True(hero.position.X > before.X + 1f);
        Run(1);
        // Taken a second after the finger was lifted, when the hero has come to rest. The drag
        // from button to button may then move it by 0.2 at most.
        float stopped = hero.position.X;
        // On a button the finger means the button.
        Player.Drag(Page("OnShowGearGroup"), Page("OnShowWaveGroup"), 1);
        Assert.Equal(stopped, hero.position.X, 0.2f);

        SceneObject shots = Find("rectAmmo");
        // The display has one child for each shot the magazine can hold.
        Assert.Equal(hero.HeroMaxAmmo, shots.Children.Count);
        // Something to shoot at, five units from the hero. The loop then waits up to ten seconds
        // for the magazine to run empty.
        UnitSystem.Instance.CreateUnit("unit_iron_tank_1", hero.position + new Vector2(0f, 5f), true, 10, true, "", true);
        for (int i = 0; i < 20 && hero.dynamicArgs.currentAmmo > 0; i++) Run(0.5);
        Assert.True(hero.needReload);
        // Given while the hero still has to load, so the load must already fill the larger
        // magazine: 20 shots, and 20 children in the display.
        hero.heroUpgradeHandler.PushUpgrade(new HeroUpgradeData { heroUpgradeType = HeroUpgradeType.MaxAmmo }, null);
        for (int i = 0; i < 300 && hero.needReload; i++) Tick();
        Assert.Equal((20, 20), (hero.dynamicArgs.currentAmmo, shots.Children.Count));

        UnitSystem.Instance.heroLastPos = hero.position;
        // Laid where the hero stands, so that it is picked up without steering. The buttons get up
        // to five seconds to appear and another half second before the tap.
        BattleDropSystem.Instance.CreateBattleDrop(BattleDropType.HeroUpgrade, hero.position, null);
        for (int i = 0; i < 10 && !IsShown("upgrade_btns"); i++) Run(0.5);
        Run(0.5);
        Player.Tap(Find("upgrade_btns"));
        Run(1);
        Assert.Single(BattleData.heroUpgrades);
        Press("btnClose");
        Run(1);
        Assert.False(IsShown("rectAmmo") || Alive(UnitSystem.Instance.ui_heroControlPad));
    }

    /// <summary>
    /// The pattern fails on null as well, so a pad that was never made and one that was destroyed
    /// both count as gone.
    /// </summary>
    private static bool Alive(Component? component) => component is { IsDestroyed: false };

    private void Start()
    {
        GameConfig.isSandboxStart = true;
        StartToHome();
        Enter();
    }

    private static Dropdown List(string name) => Page(name).GetComponent<Dropdown>()!;

    private static void Choose(string list, string option)
    {
        int at = List(list).Options.ToList().IndexOf(option);
        // Stops at once with the list and the option named, instead of setting -1 and failing
        // later somewhere else.
        Assert.True(at >= 0, $"{list} lacks {option}");
        List(list).Value = at;
    }

    /// <summary>A part of the page, in whichever group it is.</summary>
    private static SceneObject Page(string name) => Below(Scene.Current.Roots.SelectMany(Below).Last(static each => each.Name == "ui_mode_sandbox_battle")).First(each => each.Name == name);

    private static UserBattleData SavedRun()
    {
        var cells = new BattleGridArgs[BattleGridControl.GRID_WIDTH, BattleGridControl.GRID_HEIGHT];
        // One counter fills both dimensions: the quotient by the height is the first index and the
        // remainder the second. With a height of 5, i = 7 would give cell (1, 2).
        for (int i = 0; i < cells.Length; i++) cells[i / BattleGridControl.GRID_HEIGHT, i % BattleGridControl.GRID_HEIGHT] = new(i / BattleGridControl.GRID_HEIGHT, i % BattleGridControl.GRID_HEIGHT);
        return new() { isReady = true, chapterID = 1, levelID = 1, currentWave = 3, baseHealthPercent = 1f, battleToken = 77, gridArgsData = cells };
    }

    /// <summary>All that is the player's, but for the time that has passed.</summary>
    private static string Record()
    {
        UserData user = GameData.userData;
        // Changes the live data, not a copy, so both texts hold 0 whatever time was played between
        // them.
        user.userStats.totalPlayTime = 0;
        return string.Join('\n', new object[] { user.userStats, user.userBio, user.userTask, user.userItem, user.userProgress, user.userGear }.Select(SaveFormat.Write));
    }

    /// <summary>What stands on the field, but for the walking grid, which stays until the next level opens.</summary>
    private static string Field() => string.Join('\n', Scene.Current.Roots
        .Where(static root => root.Name is "[Map]" or "[Unit]" or "[Unit Bullets]" or "[Construct]" or "[Battle]" or "[DebugBattle]" or "[BattleDrop]" or "Bullet" or "ContinuousBullet"
            || root.GetComponent<SandboxKillZone>() is not null)
        .SelectMany(Below).Where(static each => each.Name != "node").Select(static each => each.Path).Order());

    private void Enter()
    {
        // Playing leads to the sandbox only after a start with the option, so the flag must be set
        // before StartToHome.
        LobbySystem.Instance.OnPlay();
        Run(1);
        Assert.True(IsShown("ui_mode_sandbox_battle"));
    }

    private void Press(string name)
    {
        // Fires the click without a finger, so buttons in a group that is hidden at the moment
        // work too. Where being covered or hidden matters, use Player.Tap.
        Page(name).GetComponent<Button>()!.OnClick.Invoke();
        Tick(2);
    }
}
