/*
 * Checks that each handbook entry pays its gems once, that the red dot follows them, and that
 * units are shown with the right pictures and texts. The state lives in userBio.dictBioData: 0
 * marks a unit whose gems are waiting, 1 one whose gems were paid, and a unit without an entry
 * pays nothing. One test goes the whole way by taps, the others call HandbookSystem or fill a card
 * directly.
 */
namespace Gridhold.Tests;

/// <summary>The handbook and its gems.</summary>
public sealed class HandbookTests : UiTest
{
    private const string BITER = "unit_zreep_melee_1";
    private const string CUTTER = "unit_iron_melee_1";

    private static int Gems => ItemSystem.Instance.GetItemNum(ConstantItem.GEM);

    private static bool HasDot => PinSystem.Instance.pinGraph[HandbookPinHandler.HANDBOOK_PIN_ID].isPined;

    [Fact]
    public void Taps_lead_to_the_gems_and_back_to_the_terminal()
    {
        StartToHome(change: static player => player.userBio.dictBioData = new() { [BITER] = 0, [CUTTER] = 0 });
        Assert.True(HasDot);
        Player.Tap(Find("feature_entrance_terminal").GetComponentInChildren<Button>()!);
        Run(1);
        Player.Tap(Player.Reachable<Button>().Find(static button => button.GetComponent<PinButtonHandler>()?.pinNodeData == HandbookPinHandler.HANDBOOK_PIN_ID)!);
        Run(1);
        int gems = Gems;
        Assert.Equal(HandbookSystem.Instance.uiHandbookArgs.listHandbookItemArgs.Count, Items().Length);
        // The second entry isn't unlocked, so the tap opens no information and pays nothing.
        Player.Tap(Items()[1].Object);
        Run(0.5);
        Assert.Equal((gems, false), (Gems, IsShown("objInfo")));
        // The first tap on an unlocked unit pays 5 gems and shows the reward. Its information
        // appears once the reward is closed.
        Player.Tap(Items()[0].Object);
        Run(1.5);
        Assert.Equal((gems + 5, 1), (Gems, GameData.userData.userBio.dictBioData[BITER]));
        Assert.True(IsShown("ui_reward"));
        Player.Press(KeyCode.Escape);
        Run(0.5);
        Assert.True(IsShown("objInfo"));
        Player.Press(KeyCode.Escape);
        Run(0.5);
        // The gems are paid by now, so the same tap leads straight to the information.
        Player.Tap(Items()[0].Object);
        Run(0.5);
        Assert.Equal((gems + 5, true, false), (Gems, IsShown("objInfo"), IsShown("ui_reward")));
        Player.Press(KeyCode.Escape);
        Run(0.5);
        // The buttons are counted from 0 and the races from 1, hence the - 1.
        Player.Tap(Player.Reachable<Button>().FindAll(static button => button.GetComponent<HandbookFooterItem>() is not null)[(int)UnitRace.Iron - 1]);
        Run(0.5);
        Player.Tap(Items()[0].Object);
        Run(1.5);
        // Both waiting rewards are paid, 5 gems each, so the dot is gone.
        Assert.Equal((gems + 10, false), (Gems, HasDot));
        // Three steps back: the reward, the information and the handbook itself, which leaves the
        // terminal open.
        for (int i = 0; i < 3; i++)
        {
            Player.Press(KeyCode.Escape);
            Run(1);
        }
        Assert.Equal((false, true), (IsShown("ui_handbook"), IsShown("ui_terminal")));
    }

    /// <summary>
    /// A null means that the picture must be hidden, as for the boss, which has neither role nor
    /// weakness.
    /// </summary>
    [Theory]
    [InlineData("unit_iron_melee_1", "melee", "electro")]
    [InlineData("unit_terrans_ranged_1", "ranged", "electro")]
    [InlineData("unit_nether_tank_1", "tank", "thermal")]
    [InlineData("unit_strong_boss_1", null, null)]
    public void A_card_shows_how_a_unit_fights_and_what_hurts_it(string unit, string? role, string? weakness)
    {
        StartToHome();
        SceneObject card = Assets.Get<Template>("unit_card")!.Instantiate(Find("ui_mode_home_lobby"));
        card.GetComponent<HandbookInfo>()!.Init(GameData.AllUnit[unit]);
        Assert.Equal((role is null ? null : "icon_unit_role_" + role, weakness is null ? null : "icon_shared_damage_type_" + weakness), (Shown("objCaution"), Shown("typeIcon")));

        // Hidden pictures count as null, so a sprite left on an inactive part isn't taken for a
        // shown one.
        string? Shown(string name) => Below(card).Single(part => part.Name == name) is { Active: true } picture ? picture.GetComponent<Image>()!.Sprite!.Name : null;
    }

    [Fact]
    public void Gems_are_paid_once_and_every_save_holds_them_with_their_mark()
    {
        StartToHome(change: static player => player.userBio.dictBioData = new() { [BITER] = 0 });
        int gems = Gems;
        var saves = new List<(bool IsMarked, bool IsPaid)>();
        // Saves at every action raised during the payment and reads the file back, so a moment
        // where only the mark or only the gems are written would be caught.
        EventManager.StartListening<ActionArgs>(EventNameAction.EVENT_ON_ACTION, _ =>
        {
            GameSaver.Instance.OnSave();
            ReadWrite.Flush();
            UserData saved = ReadWrite.ReadUserData()!;
            saves.Add((saved.userBio.dictBioData[BITER] == 1, saved.userItem.userItemDict[ConstantItem.GEM] > gems));
        });
        // Only the first call pays: the second finds the mark, and the other two units have no
        // entry.
        foreach (string unit in (string[])[BITER, BITER, CUTTER, "unit_hero_2"]) HandbookSystem.Instance.GetReward(unit);
        Assert.Equal(gems + 5, Gems);
        // At least one save must hold the payment; otherwise the next check could pass on an empty
        // list.
        Assert.Contains((true, true), saves);
        Assert.All(saves, static save => Assert.Equal(save.IsMarked, save.IsPaid));
    }

    [Fact]
    public void Every_race_has_entries_and_each_unit_a_text_and_gears_of_its_own()
    {
        StartToHome();
        HandbookSystem.Instance.OnDebugUnlockAll();
        var texts = new HashSet<string>();
        foreach (UnitRace race in Enum.GetValues<UnitRace>().Where(static race => race != UnitRace.None))
        {
            HandbookSystem.Instance.ChangeIndex((int)race);
            List<UIHandbookItemArgs> units = HandbookSystem.Instance.uiHandbookArgs.listHandbookItemArgs;
            Assert.True(units.Count >= 5);
            // The set is shared by the races and Add returns false for a text it already holds, so
            // two units with the same text fail here.
            Assert.All(units, unit => Assert.True(unit is { isUnlock: true, haveReward: true } && texts.Add(unit.unitArgs.unitInfo)));
            Assert.All(units, static unit => Assert.NotEmpty(unit.unitArgs.recommendedGearNameList));
        }
    }

    /// <summary>
    /// Searches anew at each call, since changing the race changes the entries, and leaves out the
    /// inactive ones so that indexes match what the player sees.
    /// </summary>
    private static HandbookItem[] Items() => [.. Find("ui_handbook").GetComponentsInChildren<HandbookItem>().Where(static item => item.Object.ActiveInHierarchy)];
}
