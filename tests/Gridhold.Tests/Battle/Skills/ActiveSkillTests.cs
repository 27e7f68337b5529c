namespace Gridhold.Tests;

public sealed class ActiveSkillTests : GridTest
{
    private const string NAME = "active_skill_base_01_01";

    private readonly ActiveSkillCastManager manager;
    private readonly List<string> pages = [];
    private readonly List<string> tips = [];
    private readonly ActiveSkillArgs row = new()
    {
        activeSkillName = NAME, damage = 50f, coolDown = 10f, manaCost = 40f, bulletSpeed = 1f, effectRange = 1f,
        targetingType = ActiveSkillTargetingType.RandomPosition, targetingRange = 4f, launchName = "launch_active_barrage",
    };

    public ActiveSkillTests()
    {
        new SceneObject("[Tip]").AddComponent<TipManager>();
        GameData.allLocalization = new AllLocalization();
        GameData.allLocalization.Init();
        EventManager.StartListening<UIModeBattleArgs>(EventNameModeBattle.EVENT_BATTLE_ONSELECT_UI, args => pages.Add(args.targetPage));
        EventManager.StartListening<UITipArgs>(EventNameTip.EVENT_TIP_ON_UI, args => tips.Add(args.textTip!));
        (BattleData.chapterID, BattleData.currentWave, BattleData.isOnCast) = (2, new Subject<int>(1), false);
        BattleData.battleBase = new BattleBaseArgs { baseMana = 100 };
        BattleData.battleActiveSkillData = [new BattleActiveSkillData { activeSkillName = NAME, manaCost = row.manaCost, cdMax = row.coolDown }];
        GameData.allActiveSkill = new() { [NAME] = row };
        Home.BaseObject!.Init();
        manager = new SceneObject("[Cast]").AddComponent<ActiveSkillCastManager>();
        manager.OnFightStart();
        Tick();
    }

    private static BattleActiveSkillData Slot => BattleData.battleActiveSkillData[0];

    private BaseObject Ship => Home.BaseObject!;

    [Fact]
    public void A_cast_costs_mana_and_cools_down_in_fights_only()
    {
        manager.OnCastActiveSkillByIndex(0);
        Assert.Equal((60f, 10f), (Ship.Mana, Slot.cdCounter));
        manager.OnCastActiveSkillByIndex(0);
        Assert.Equal((60f, 1), (Ship.Mana, tips.Count));
        manager.OnFightEnd();
        Run(20);
        Assert.Equal(10f, Slot.cdCounter);
        manager.OnFightStart();
        Run(10.1);
        Ship.Mana = 40f;
        manager.OnCastActiveSkillByIndex(0);
        Assert.Equal((0f, 1), (Ship.Mana, tips.Count));
        Slot.cdCounter = 0f;
        manager.OnCastActiveSkillByIndex(0);
        Assert.Equal((0f, 2), (Ship.Mana, tips.Count));
    }

    [Fact]
    public void An_aimed_skill_costs_nothing_until_the_field_is_tapped()
    {
        row.targetingType = ActiveSkillTargetingType.ManualPosition;
        manager.OnCastActiveSkillByIndex(0);
        Assert.Equal((100f, 0f, true, 0f), (Ship.Mana, Slot.cdCounter, BattleData.isOnCast, GameTime.Scale));
        manager.inputControl!.OnCloseSkillCast();
        Assert.Equal((100f, 0f, false, 1f), (Ship.Mana, Slot.cdCounter, BattleData.isOnCast, GameTime.Scale));

        manager.OnCastActiveSkillByIndex(0);
        Pointer.Down(new Vector2(540f, 960f));
        Pointer.Up(new Vector2(540f, 960f));
        Tick();
        Assert.Equal((60f, false), (Ship.Mana, BattleData.isOnCast));
        Assert.InRange(Slot.cdCounter, 9.9f, 10f);
        Assert.Equal(["cast", "fight", "cast", "fight"], pages);
        Pointer.Down(new Vector2(540f, 960f));
        Tick();
        Assert.Equal(60f, Ship.Mana);
    }

    [Fact]
    public void A_tap_strikes_where_it_lands()
    {
        (row.targetingType, row.targetingRange, row.launchName) = (ActiveSkillTargetingType.ManualPosition, 0f, "launch_active_orbital");
        (row.bulletSpeed, row.effectRange) = (30f, 2f);
        GlobalBonusData.skillBonus = 0.5f;
        Dummy target = Enemy(new Vector2(2f, 4f));
        Dummy far = Enemy(new Vector2(-4f, 4f));
        manager.OnCastActiveSkillByIndex(0);
        manager.inputControl!.OnFingerDown(new PointerEvent(Camera.WorldToScreen(new Vector2(2f, 4f)), default, default));
        Run(4);
        Assert.Equal(75f, Assert.Single(target.Hits).Damage);
        Assert.Empty(far.Hits);
    }

    [Fact]
    public void The_first_salvo_of_a_player_hits()
    {
        (BattleData.chapterMode, BattleData.levelType, BattleData.chapterID, BattleData.levelID) = (ChapterMode.Normal, LevelType.Normal, 1, 1);
        (row.bulletSpeed, row.targetingRange) = (12f, 9f);
        Dummy target = Enemy(new Vector2(4f, 6f));
        manager.OnCastActiveSkillByIndex(0);
        Run(6);
        Assert.Equal(GameData.allLaunch[row.launchName].launchCount, target.Hits.Count);
    }

    [Fact]
    public void Two_skills_fire_from_beside_the_field()
    {
        var launcher = new ActiveSkillVirtualLauncher();
        HashSet<Vector2> places = [];
        for (int i = 0; i < 30; i++)
        {
            launcher.SetVirtualLauncher(NAME);
            places.Add(launcher.GetVirtualLaunchPoint(NAME));
        }
        Assert.Equal([new Vector2(-12f, 10f), new Vector2(12f, 10f)], places.OrderBy(static place => place.X));
        launcher.SetVirtualLauncher("other");
        Assert.Equal(Vector2.Zero, launcher.GetVirtualLaunchPoint("other"));
        ExpectError("nobody not found");
        Assert.Equal(Vector2.Zero, launcher.GetVirtualLaunchPoint("nobody"));
    }
}
