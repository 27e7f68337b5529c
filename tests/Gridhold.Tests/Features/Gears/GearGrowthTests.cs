/*
 * Drives GearSystem through unlocking, levels, stars, branches and gem boxes, and checks the saved
 * gear data, the item counts and the card data shown in the collection. Start gives one gear its
 * shards and sets the level of the gatling, Look makes a gear the current one, and OnUpgrade and
 * OnStarUp then act on that current gear. Several tests repeat a call on purpose, since a second
 * press must not pay or charge again.
 */
namespace Gridhold.Tests;

/// <summary>How gears join the collection and grow, and that each step is paid once.</summary>
public sealed class GearGrowthTests : UiTest
{
    private const string Gatling = "101_gatling";
    private const string Blade = "107_blade";

    private static GearSystem Gears => GearSystem.Instance;

    private static UserGear Saved => GameData.userData.userGear;

    /// <summary>
    /// Unlocking costs 10 shards, so 19 leave 9. The new gear starts at level 1 without stars, and
    /// its two gem boxes, 0 and 1, wait in dictVolatileData. It doesn't join the team, as the six
    /// places are taken.
    /// </summary>
    [Fact]
    public void A_card_with_enough_shards_unlocks_its_gear()
    {
        Start((Blade, 19));
        Gears.Open();
        Gears.OnClickGear(Card(Blade));
        Assert.Equal((9, 1, 0), (Shards(Blade), Saved.dictGear[Blade].level, Saved.dictGear[Blade].star));
        Assert.Equal([0, 1], Saved.dictVolatileData[Blade]);
        Assert.DoesNotContain(Blade, Saved.listEquipGear);
        Run(1);
        Assert.True(IsShown("gearUnlockInfo"));

        // The gear is owned by now, so a second unlock must leave the 9 shards alone.
        Gears.UnlockGear(Blade);
        Assert.Equal(9, Shards(Blade));
    }

    /// <summary>
    /// An empty condition stands for a skill without one: a label with empty text must exist and no
    /// label may start with "Unlocks".
    /// </summary>
    [Theory]
    [InlineData("skill_101_gatling_02_1", "Unlocks at Level 10")]
    [InlineData("skill_101_gatling_5_1_01", "")]
    [InlineData("skill_101_gatling_5_2_01", "Unlocks at 3 stars")]
    public void A_skill_names_its_own_condition(string skill, string condition)
    {
        StartToHome();
        SceneObject info = Assets.Get<Template>("gear_skill_info")!.Instantiate(Find("ui_mode_home_lobby"));
        info.GetComponent<GearSkillInfo>()!.Init(skill, false);
        Assert.Contains(condition, Below(info).Select(static each => each.GetComponent<Label>()?.Text));
        Assert.Equal(condition.Length > 0, Below(info).Any(static each => each.GetComponent<Label>()?.Text.StartsWith("Unlocks") == true));
    }

    /// <summary>
    /// Nine shards are one short of the price, so the same click opens the information instead of
    /// unlocking. Upgrades and stars for a gear that isn't owned must take nothing.
    /// </summary>
    [Fact]
    public void A_card_without_them_tells_about_its_gear()
    {
        Start((Blade, 9));
        Gears.OnClickGear(Card(Blade));
        Run(0.5);
        Assert.True(IsShown("popup_gear_info"));
        Assert.Equal((9, false), (Shards(Blade), Saved.IsGearUnlocked(Blade)));
        Gears.OnUpgrade(null);
        Gears.OnStarUp();
        Assert.Equal(9, Shards(Blade));
    }

    /// <summary>
    /// Removing the last gear leaves one free place. The blade takes it at index 5, and the second
    /// new gear finds the team full and stays out.
    /// </summary>
    [Fact]
    public void A_new_gear_fills_a_free_place_in_the_team()
    {
        StartToHome(change: player =>
        {
            player.userGear.listEquipGear.RemoveAt(5);
            player.userItem.userItemDict[ConstantItem.SHARD_GEAR_HEAD + Blade] = 10;
            player.userItem.userItemDict[ConstantItem.SHARD_GEAR_HEAD + "110_pulse"] = 10;
        });
        Gears.UnlockGear(Blade);
        Gears.UnlockGear("110_pulse");
        Assert.Equal((6, Blade), (Saved.listEquipGear.Count, Saved.listEquipGear[5]));
    }

    /// <summary>
    /// The third number is the price of the level after the one just bought. From level 4 the step
    /// costs 20, and the card then asks 30 for level 5. With 150 shards even the price of 100 can
    /// be paid.
    /// </summary>
    [Theory]
    [InlineData(1, 10, 10)]
    [InlineData(3, 20, 20)]
    [InlineData(4, 20, 30)]
    [InlineData(19, 100, 100)]
    public void A_level_costs_its_shards(int level, int cost, int next)
    {
        Start((Gatling, 150), level);
        Look(Gatling);
        Gears.OnUpgrade(null);
        Assert.Equal((level + 1, 150 - cost), (Saved.dictGear[Gatling].level, Shards(Gatling)));
        // The card must be brought up to date by the upgrade itself; nothing here opens the
        // collection again.
        Assert.Equal((level + 1, 150 - cost, next), (Card(Gatling).levelData.level, Card(Gatling).levelData.count, Card(Gatling).levelData.needCount));
        Assert.Equal(MetaFormula.GetGearPower("", Rarity.Common, level + 1), PowerSystem.Instance.GetGearPower(Gatling));
    }

    [Fact]
    public void Too_few_shards_change_nothing()
    {
        Start((Gatling, 9));
        Look(Gatling);
        // The callback may run only after a paid upgrade, so reaching it fails the test.
        Gears.OnUpgrade(() => Assert.Fail("Nothing was paid"));
        Assert.Equal((1, 9), (Saved.dictGear[Gatling].level, Shards(Gatling)));
    }

    /// <summary>
    /// Star n costs 5 * n * n tokens: 5 for the first, 20 for the second, 500 for the tenth. All
    /// ten take 1925 of the 2000 tokens.
    /// </summary>
    [Fact]
    public void Stars_cost_tokens_raise_the_cap_and_end_at_ten()
    {
        Start((Gatling, 0), level: 100);
        GameData.userData.userItem.userItemDict[ConstantItem.TOKEN_STAR] = 2000;
        Look(Gatling);
        // The entry at star - 1 is the level cap the card shows after that star. The last two are
        // both 100.
        int[] caps = [30, 40, 50, 60, 70, 80, 90, 95, 100, 100];
        for (int star = 1; star <= 10; star++)
        {
            int before = Tokens();
            Gears.OnStarUp();
            Assert.Equal((star, 5 * star * star, caps[star - 1]), (Saved.dictGear[Gatling].star, before - Tokens(), Card(Gatling).starData.needLevel));
            // The entry in dictVolatileData appears with the third star, not before.
            Assert.Equal(star >= 3, Saved.dictVolatileData.ContainsKey(Gatling));
        }
        int left = Tokens();
        Gears.OnStarUp();
        Assert.Equal((10, left), (Saved.dictGear[Gatling].star, Tokens()));

        static int Tokens() => ItemSystem.Instance.GetItemNum(ConstantItem.TOKEN_STAR);
    }

    [Fact]
    public void A_gear_found_in_the_list_of_chances_shines_over_it_and_leaves_it_for_the_team()
    {
        StartToHome(change: static player =>
        {
            // Level 20 is the cap without stars, and the five tokens set below are the price of
            // the first star.
            player.userGear.dictGear[Blade] = new() { level = 20 };
            player.userItem.userItemDict[ConstantItem.TOKEN_STAR] = 5;
        });
        TavernSystem.Instance.Open();
        Run(1);
        TavernSystem.Instance.OnPreview(true);
        Run(0.5);
        TavernSystem.Instance.OnClickWishItem(Blade);
        Run(0.5);
        Gears.OnStarUp();
        Run(1.5);
        GearViewStarUp celebration = Find("gearViewStarUp").GetComponent<GearViewStarUp>()!;
        // The celebration must lie on top: a touch at its centre has to reach it and not the list
        // of chances below.
        Assert.True(HitTest.Reaches(celebration.Object, celebration.Object.Rect!.WorldCenter));
        celebration.OnClose();
        Player.Tap(Find("objBtnEquip"));
        Run(1);
        Assert.False(IsShown("popup_gear_rate"));
        Assert.True(IsShown("objEquiping"));
    }

    /// <summary>
    /// While a branch is shown, the buttons for levels and stars must not charge the gear it
    /// belongs to. The first Escape returns from the branch to the gear, the second closes the
    /// popup.
    /// </summary>
    [Fact]
    public void A_branch_takes_no_payment_and_leads_back_to_its_gear()
    {
        Start((Gatling, 50), level: 20);
        Look(Gatling);
        Run(0.5);
        Gears.OnClickBranch(Gatling + "_5_1");
        Gears.OnUpgrade(null);
        Gears.OnStarUp();
        Assert.Equal((20, 50), (Saved.dictGear[Gatling].level, Shards(Gatling)));

        Player.Press(KeyCode.Escape);
        Run(0.5);
        Assert.True(IsShown("popup_gear_info"));
        Assert.False(Gears.uiGearItemArgs.isBranch);
        Player.Press(KeyCode.Escape);
        Run(0.5);
        Assert.False(IsShown("popup_gear_info"));
    }

    /// <summary>
    /// Box 0 pays 5 gems once and leaves the list, so the second click finds nothing. Box 2 was
    /// never in the list. Box 1 is what remains.
    /// </summary>
    [Fact]
    public void Each_gem_box_pays_once_also_over_a_restart()
    {
        Start((Blade, 10));
        Gears.UnlockGear(Blade);
        Look(Blade);
        int gems = Gems();
        Gears.OnClickBoxReward(0, null);
        Gears.OnClickBoxReward(0, null);
        Gears.OnClickBoxReward(2, null);
        Assert.Equal((gems + 5, 1), (Gems(), Assert.Single(Saved.dictVolatileData[Blade])));

        // The game ends while the reward is still on the screen.
        ReadWrite.Flush();
        UserData read = ReadWrite.ReadUserData()!;
        // Gems and the remaining box must be in the same save. If only one of them were written, a
        // restart would pay twice or lose the reward.
        Assert.Equal((gems + 5, 1), (read.userItem.userItemDict[ConstantItem.GEM], Assert.Single(read.userGear.dictVolatileData[Blade])));

        Gears.OnClickBoxReward(1, null);
        // With the last box the whole entry goes, not just its content.
        Assert.False(Saved.dictVolatileData.ContainsKey(Blade));

        static int Gems() => ItemSystem.Instance.GetItemNum(ConstantItem.GEM);
    }

    /// <summary>
    /// From the first card, left leads to the last. Opened from a place in the team, the arrows
    /// walk through the team instead: right of the sixth comes the first.
    /// </summary>
    [Fact]
    public void The_arrows_walk_in_a_circle()
    {
        Start((Gatling, 0));
        List<UIGearItemArgs> all = Gears.uiGearArgs.listGears;
        Gears.OpenPopupInfo(all[0]);
        Gears.OnClickInfoLeft();
        Assert.Same(all[^1], Gears.uiGearItemArgs);
        Gears.OnCLickEquiped(Saved.listEquipGear[5]);
        Gears.OnClickInfoRight();
        Assert.Equal(Saved.listEquipGear[0], Gears.uiGearItemArgs.gear.gearName);
    }

    /// <summary>
    /// The second argument says whether the filter was already on. Passing true clears it, which
    /// sets the index to -1 and shows the cards again.
    /// </summary>
    [Fact]
    public void The_filter_shows_one_kind_of_damage_until_it_is_pressed_again()
    {
        Start((Gatling, 0));
        Gears.OnFliterByDamageType((int)DamageType.Cryo, false);
        Assert.All(Gears.uiGearArgs.listGears, card => Assert.Equal(card.gear.damageType == DamageType.Cryo, card.showItem));
        Gears.OnFliterByDamageType((int)DamageType.Cryo, true);
        Assert.Equal(-1, Gears.uiGearArgs.filterIndex);
        Assert.All(Gears.uiGearArgs.listGears, card => Assert.True(card.showItem));
    }

    /// <summary>
    /// Ten shards are enough to unlock and light the dot, nine are not. After the unlock the shards
    /// are spent, so the dot goes out.
    /// </summary>
    [Theory]
    [InlineData(9, false)]
    [InlineData(10, true)]
    public void The_red_dot_follows_what_can_be_done(int shards, bool expected)
    {
        Start((Blade, shards));
        Assert.Equal(expected, PinSystem.Instance.pinGraph[GearPinHandler.GEAR_PIN_ID].isPined);
        Assert.Equal(expected, Gears.OnCheckGearPin(Blade));
        Gears.UnlockGear(Blade);
        Assert.False(PinSystem.Instance.pinGraph[GearPinHandler.GEAR_PIN_ID].isPined);
    }

    [Fact]
    public void A_stronger_gear_asks_for_its_place_in_the_team_until_the_player_has_seen_it()
    {
        static bool IsAsking() => PinSystem.Instance.pinGraph[GearPinHandler.TEAM_PIN_ID].isPined;
        Start((Blade, 10));
        Assert.False(IsAsking());
        Gears.UnlockGear(Blade);
        Saved.dictGear[Blade].level = 9;
        // The level was written straight into the save data, so PowerSystem has to be told before
        // the next check can see a stronger gear.
        PowerSystem.Instance.ChangeGearPower(Blade);
        ActionArgs.Raise(ActionType.OnBackToLobby);
        Assert.True(IsAsking());
        // Opening the team editor counts as having seen it, even though the team isn't changed.
        Gears.OnClickEdit();
        ActionArgs.Raise(ActionType.OnBackToLobby);
        Assert.False(IsAsking());
    }

    /// <summary>
    /// Looks the card up anew at each call, and throws if the collection has none for that gear.
    /// </summary>
    private static UIGearItemArgs Card(string gearName) => Gears.uiGearArgs.listGears.First(card => card.gear.gearName == gearName);

    private static void Look(string gearName) => Gears.OnClickGearInfo(gearName);

    private static int Shards(string gearName) => ItemSystem.Instance.GetItemNum(ConstantItem.SHARD_GEAR_HEAD + gearName);

    /// <summary>
    /// The shards go to the named gear, but the level goes to the gatling whichever gear is named.
    /// It must already be owned.
    /// </summary>
    private void Start((string Gear, int Shards) has, int level = 1) => StartToHome(change: player =>
    {
        player.userItem.userItemDict[ConstantItem.SHARD_GEAR_HEAD + has.Gear] = has.Shards;
        player.userGear.dictGear[Gatling].level = level;
    });
}
