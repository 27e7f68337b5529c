/*
 * Checks how a team of six gears is chosen, edited and saved, and what a battle and the power
 * shown make of it. Edits are kept in uiGearEditArgs and reach listEquipGear only through
 * OnClickEditSave, while placing a gear from its information popup changes the team at once. Start
 * adds a strong laser and pulse outside the first team, so there is something better to swap in.
 */
namespace Gridhold.Tests;

public sealed class GearTeamTests : UiTest
{
    /// <summary>
    /// The order counts: lists are compared place by place, and tests refer to these gears by
    /// index.
    /// </summary>
    private static readonly string[] firstTeam = ["101_gatling", "102_missile", "103_bomb", "203_mine", "104_frost", "201_drone"];

    private static GearSystem Gears => GearSystem.Instance;

    private static List<string> Team => GameData.userData.userGear.listEquipGear;

    [Fact]
    public void The_strongest_six_are_found_and_saved()
    {
        Start();
        Gears.OnClickEdit();
        Run(0.5);
        Gears.OnClickAutoDeploy();
        // Auto deploy fills only the editor, so the saved team is still the first one here.
        Assert.Equal(firstTeam, Team);
        int power = Gears.uiGearEditArgs.power;
        Gears.OnClickEditSave(null);
        // The strongest gears come first: the laser at level 30, then the pulse at level 10.
        Assert.Equal(["105_laser", "110_pulse"], Team.Take(2));
        Assert.Equal((6, power), (Team.Distinct().Count(), PowerSystem.Instance.GetTotalPower()));
    }

    /// <summary>
    /// Three support gears are as high in level as the laser, yet only one of them, the mana gear,
    /// may enter the team. Choosing by level alone would take all three.
    /// </summary>
    [Fact]
    public void One_gear_that_helps_others_is_enough_for_the_strongest_team()
    {
        StartToHome(change: static player =>
        {
            foreach (string gear in (string[])["301_power", "302_shield", "303_mana", "105_laser"]) player.userGear.dictGear[gear] = new() { level = 9 };
        });
        Gears.OnClickEdit();
        Gears.OnClickAutoDeploy();
        Gears.OnClickEditSave(null);
        Assert.Equal(["105_laser", "303_mana"], Team.Take(2));
        Assert.Single(Team, GearUtil.IsSupport);
    }

    /// <summary>
    /// With gears at level 1 there is no growth. The levels are then written directly, so
    /// InitGlobalBattleBonus has to run before the bonus follows them.
    /// </summary>
    [Fact]
    public void The_ships_own_skills_grow_with_the_team()
    {
        StartToHome();
        Assert.Equal(0f, Gears.GetTeamGrowth());
        foreach (UserGearArgs gear in GameData.userData.userGear.dictGear.Values) gear.level = 5;
        GlobalBonusData.InitGlobalBattleBonus();
        Assert.InRange(GlobalBonusData.skillBonus, 4f, 6f);
    }

    [Fact]
    public void What_was_not_saved_is_forgotten()
    {
        Start();
        Gears.Open();
        Gears.OnClickEdit();
        Run(0.5);
        // Index 2 is the place the bomb already holds. The change stays in the editor, and Escape
        // leaves without saving.
        Gears.ChangeEditByEquipIndex(2, "103_bomb");
        Player.Press(KeyCode.Escape);
        Run(0.5);
        Assert.Equal(firstTeam, Team);
        // The collection shows places of its own, which must go back to the saved team as well.
        Assert.Equal(firstTeam, Gears.uiGearArgs.listEquipGears.Select(slot => slot.gearName));
        Assert.All(Gears.uiGearArgs.listEquipGears, slot => Assert.False(slot.isEmpty));
    }

    /// <summary>
    /// Choosing a gear that is in the team takes it out. With five gears the save is refused and
    /// its callback must not run. The laser then fills the gap at index 2, where the bomb was, and
    /// the save goes through.
    /// </summary>
    [Fact]
    public void A_team_with_a_gap_is_not_saved()
    {
        Start();
        Gears.OnClickEdit();
        Run(0.5);
        Choose("103_bomb");
        Gears.OnClickEditSave(() => Assert.Fail("It has five gears"));
        Choose("105_laser");
        Gears.OnClickEditSave(null);
        Assert.Equal(["101_gatling", "102_missile", "105_laser", "203_mine", "104_frost", "201_drone"], Team);
    }

    /// <summary>
    /// Saving must also work when the collection that shows the team is inactive.
    /// </summary>
    [Fact]
    public void The_team_can_be_changed_while_the_collection_is_hidden()
    {
        Start();
        Gears.Open();
        Run(0.5);
        Find("gearTeamEquiped").Parent!.Active = false;
        Gears.OnClickEdit();
        Run(0.5);
        Gears.OnClickAutoDeploy();
        Gears.OnClickEditSave(null);
        PopupManager.Instance.CloseByName("popup_gear_edit");
        Run(0.5);
        Assert.Equal("105_laser", Team[0]);
    }

    /// <summary>
    /// The first choice makes the laser wait, the second takes that back, and the third makes it
    /// wait again. Touching the second place then puts it there instead of the missile.
    /// </summary>
    [Fact]
    public void In_a_full_team_the_chosen_gear_waits_for_a_place()
    {
        Start();
        Gears.OnClickEdit();
        Run(0.5);
        Choose("105_laser");
        Choose("105_laser");
        Assert.Null(Gears.uiGearEditArgs.waitingGear);
        Choose("105_laser");
        Player.Tap(Find("popup_gear_edit").GetComponentsInChildren<GearItemEquiped>().ElementAt(1));
        Gears.OnClickEditSave(null);
        Assert.Equal(["101_gatling", "105_laser", "103_bomb", "203_mine", "104_frost", "201_drone"], Team);
    }

    [Fact]
    public void A_gear_takes_the_place_the_player_touches()
    {
        Start();
        // The gear may be looked at from another page.
        WormholeSystem.Instance.Open();
        Run(0.5);
        Gears.OnClickGearInfo("105_laser");
        Run(0.6);
        Player.Tap(Find("objBtnEquip"));
        Run(0.5);
        Assert.True(IsShown("objEquiping"));
        Player.Tap(Find("gearTeamEquiped").Children[1]);
        Run(0.8);
        // No save step is needed here; the touch itself changes the saved team.
        Assert.Equal("105_laser", Team[1]);
        Assert.False(IsShown("objEquiping"));
        Assert.True(Gears.uiGearArgs.listGears.Find(card => card.gear.gearName == "105_laser")!.isEquiped);
    }

    /// <summary>
    /// The silo isn't owned, so placing it at index 1 must change nothing.
    /// </summary>
    [Fact]
    public void Only_owned_gears_get_a_place()
    {
        Start();
        Gears.OnClickGearInfo("109_silo");
        Run(0.5);
        Gears.OnClickByEquiping(1);
        Assert.Equal(firstTeam, Team);
    }

    [Fact]
    public void Battles_get_the_team_its_skills_and_the_bonus_of_its_stars()
    {
        Start();
        List<string> gears = Gears.OnGetGearForBattle();
        // The gears that exist only in battle follow after the six of the team.
        Assert.Equal([.. firstTeam, .. GameData.AllGear[GearType.BattleOnly].Keys], gears);

        GameData.userData.userGear.dictGear["101_gatling"] = new() { level = 24, star = 2 };
        (Dictionary<string, List<string>> unlocked, Dictionary<string, List<string>> all) = Gears.OnGetGearSkillForBattle();
        // The second part from the end is the skill's tier: "skill_101_gatling_02_1" gives "02".
        // At level 24 with two stars only tiers 01 and 02 are open, while the full list also holds
        // tier 05.
        Assert.All(unlocked["101_gatling"], skill => Assert.Contains(skill.Split('_')[^2], (string[])["01", "02"]));
        Assert.Contains(all["101_gatling"], skill => skill.Contains("_05_"));

        // Two stars give 0.1. The second round finds the same value only if the bonus is built
        // anew and not added to the old one.
        for (int battle = 0; battle < 2; battle++)
        {
            GlobalBonusData.InitGlobalBattleBonus();
            Assert.Equal(0.1f, GlobalBonusData.battleDamageTypeBonus[DamageType.Physical].damageBonus, 0.001f);
            // What a battle adds is gone before the next.
            GlobalBonusData.battleDamageTypeBonus[DamageType.Physical].damageBonus += 5f;
        }
    }

    /// <summary>
    /// The unknown name at index 2 took the place of the bomb, which is still owned and gets it
    /// back.
    /// </summary>
    [Fact]
    public void A_gear_that_is_gone_leaves_its_place_to_another()
    {
        StartToHome(change: player =>
        {
            player.userGear.listEquipGear[2] = "gear_long_gone";
            player.userGear.dictGear["gear_long_gone"] = new() { level = 4 };
        });
        Assert.Equal(["101_gatling", "102_missile", "103_bomb", "203_mine", "104_frost", "201_drone"], Team);
    }

    /// <summary>
    /// Stars of a single gear raise the sum of the whole team: four stars turn a sum of 1000 into
    /// 1200.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(4, 20)]
    public void Every_star_makes_the_team_five_percent_stronger(int stars, int percent)
    {
        StartToHome(change: player => player.userGear.dictGear["101_gatling"].star = stars);
        int sum = Team.Sum(PowerSystem.Instance.GetGearPower);
        Assert.Equal(sum + (sum * percent / 100), PowerSystem.Instance.GetTotalGearPower());
        Assert.Equal(PowerSystem.Instance.GetTotalPower(), PowerSystem.Instance.CalculateTempGearPower(Team));
    }

    /// <summary>
    /// The second change comes while the first is still shown. Both must share one popup, which
    /// closes without a touch.
    /// </summary>
    [Fact]
    public void A_change_of_power_is_shown_and_goes_by_itself()
    {
        Start();
        Assert.False(IsShown("popup_power_change"));
        PowerSystem.Instance.ChangeTotalPower(100, 200);
        Run(0.2);
        PowerSystem.Instance.ChangeTotalPower(200, 150);
        Run(0.2);
        Assert.Single(UIMain.Instance.groupPopup.Children, popup => popup.Active);
        Run(2.2);
        Assert.False(IsShown("popup_power_change"));
    }

    /// <summary>
    /// Passes on the gear's present state, read anew at each call, so choosing the same gear twice
    /// undoes the first choice. The editor must be open and list the gear.
    /// </summary>
    private static void Choose(string gearName)
    {
        UIGearEditItemArgs gear = Gears.uiGearEditArgs.listGears.Find(gear => gear.gearName == gearName)!;
        Gears.ChangeEditBySlotIndex(gear.slotIndex, gearName, gear.isEquiped);
    }

    private void Start() => StartToHome(change: static player =>
    {
        player.userGear.dictGear["105_laser"] = new() { level = 30 };
        player.userGear.dictGear["110_pulse"] = new() { level = 10 };
    });
}
