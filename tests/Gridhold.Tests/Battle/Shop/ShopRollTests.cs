namespace Gridhold.Tests;

public sealed class ShopRollTests : GameTest
{
    private readonly BattleSystem system;
    private readonly List<UIBattleMergeArgs> rolls = [];
    private readonly List<PopupArgs> popups = [];
    private readonly List<UIBattleMergeArgs> additions = [];

    public ShopRollTests()
    {
        new SceneObject("[Events]").AddComponent<EventManager>();
        var root = new SceneObject("[Battle]");
        system = root.AddComponent<BattleSystem>();
        root.AddComponent<BattleGridControl>().CreateCells();
        root.AddComponent<ChanceSystem>();
        root.AddComponent<PopupManager>();
        root.AddComponent<TipManager>();
        GameData.allLocalization = new AllLocalization();
        GameData.allLocalization.Init();
        root.AddComponent<CSVLoader>();
        GameData.allGear = Await(CSVLoader.Instance.LoadCSV("gear_data", static (GearArgs gear) => gear.gearName)).Values.GroupBy(static gear => gear.type)
            .ToDictionary(static kind => kind.Key, static kind => kind.ToDictionary(static gear => gear.gearName));
        GameData.userData = new UserData();
        GameData.userData.Init();
        ChanceSystem.Instance.Init();
        // An earlier test's player may have had talents.
        GlobalBonusData.battleStartTokenBonus = 0f;
        BattleData.InitBattleData();
        BattleData.InitGearMerge();
        (BattleData.chapterID, BattleData.levelID, BattleData.chapterMode, BattleData.levelType) = (1, 2, ChapterMode.Normal, LevelType.Normal);
        (BattleData.currentWave, BattleData.totalWave) = (new Subject<int>(1), 5);
        BattleData.adGearName = "";
        BattleData.listBattleGear = ["101_gatling", "301_power", "901_drilling"];
        BattleData.dictBattleGearWeight = BattleData.listBattleGear.ToDictionary(gear => gear, _ => 1f);
        BattleData.dictADGear = BattleData.listBattleGear.ToDictionary(gear => gear, _ => 0);
        EventManager.StartListening<UIBattleMergeArgs>(EventNameModeBattle.EVENT_BATTLE_REFRESH_ITEM_UI, rolls.Add);
        EventManager.StartListening<UIBattleMergeArgs>(EventNameModeBattle.EVENT_BATTLE_ADD_SHOP_ITEM_UI, additions.Add);
        EventManager.StartListening<PopupArgs>(EventNamePopup.EVENT_POPUP_UI, popups.Add);
    }

    [Fact]
    public void A_run_begins_with_weapons()
    {
        system.OnRefreshBrick(true);
        Assert.Equal(3, rolls[0].listBrickArgs!.Count);
        Assert.All(rolls[0].listBrickArgs!, offer => Assert.Equal(("101_gatling", 1, GearType.Gear), (offer.gearName, offer.level, offer.gearType)));
        Assert.Equal(1f, BattleData.dictBattleGearWeight["101_gatling"]);
        Assert.Equal(1.2f, BattleData.dictBattleGearWeight["301_power"], 1e-5f);
    }

    [Fact]
    public void Without_tokens_an_ad_is_offered_once_a_wave()
    {
        system.OnRefreshBrick(false);
        Assert.Empty(rolls);
        var ad = Assert.IsType<PopupBattleADFuncTextArgs>(popups[0]);
        Assert.Equal((1, 1, AdType.BattleGearRefresh), (ad.count, ad.maxCount, ad.adType));
        ad.onWatchAD!();
        Assert.Single(rolls);
        var choice = Assert.IsType<PopupBattleRefreshChooseGearArgs>(popups[1]);
        Assert.Equal(3, choice.listGearName.Count);
        system.OnRefreshBrick(false);
        Assert.Equal(2, popups.Count);
    }

    [Fact]
    public void The_third_wave_of_the_first_level_has_no_shop()
    {
        BattleData.levelID = 1;
        BattleData.currentWave.Value = 3;
        system.OnRefreshBrick(true);
        Assert.Empty(rolls);
    }

    [Fact]
    public void An_ad_gear_is_shown_twice_at_most()
    {
        BattleData.adGearName = "101_gatling";
        system.OnRefreshBrick(true);
        Assert.Equal(("101_gatling", ""), (rolls[0].adGearName, BattleData.adGearName));
        BattleData.adGearName = "101_gatling";
        BattleData.dictADGear["101_gatling"] = 2;
        system.OnRefreshBrick(true);
        Assert.Equal("", rolls[1].adGearName);
    }

    [Fact]
    public void Tiles_cost_more_each_time_and_end_with_the_board()
    {
        BattleData.expandCount = 4;
        BattleData.UpdateExpandCost(4);
        BattleData.AddBattleToken(50);
        // The page redraws the button when tokens go.
        List<(int, int)> shown = [];
        BattleData.battleToken.Subscribe(_ => shown.Add((BattleData.expandCount, BattleData.expandCost)));
        system.OnExpand();
        Assert.Equal((5, 60), shown[^1]);
        Assert.Equal((0, 5, 60), (BattleData.battleToken.Value, BattleData.expandCount, BattleData.expandCost));
        Assert.Equal(GearType.Tile, additions[0].listBrickArgs![0].gearType);
        BattleData.AddBattleToken(100);
        BattleGridControl.Instance.UnlockAllGrid();
        system.OnExpand();
        Assert.Equal(100, BattleData.battleToken.Value);
    }
}
