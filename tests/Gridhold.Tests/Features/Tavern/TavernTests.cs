/*
 * Tests the tavern from its chance tables up to its page. The early tests ask TavernUtil for
 * chances and prices; the later ones drive TavernSystem through rolls, summons, luck and the
 * lesson, or tap the page itself. Set lays out known slots, Rich fills the purse, and Summon runs
 * one summon from payment to end. All of them work on the same GameData.userData, so the order of
 * these calls matters: Set also takes the rotation back to its first stage.
 */
namespace Gridhold.Tests;

/// <summary>The tavern's draws and what leads to certain ones.</summary>
public sealed partial class TavernTests : GameTest
{
    public TavernTests() => new BattleHarness(Loop).Open();

    private static TavernSystem Tavern => TavernSystem.Instance;

    private static UserTavern User => GameData.userData.userTavern;

    private static List<TavernSlot> Slots => User.userTavernSlotList!;

    /// <summary>
    /// This is the live inventory, so writing to it gives or takes items without any purchase.
    /// </summary>
    private static Dictionary<string, int> Items => GameData.userData.userItem.userItemDict;

    /// <summary>
    /// The draws 0.1999 and 0.2001 lie on both sides of the border at 0.2 between common and
    /// uncommon.
    /// </summary>
    [Theory]
    [InlineData(0f, Rarity.Common)]
    [InlineData(0.1999f, Rarity.Common)]
    [InlineData(0.2001f, Rarity.Uncommon)]
    [InlineData(0.7f, Rarity.Rare)]
    [InlineData(0.9f, Rarity.Epic)]
    [InlineData(0.97f, Rarity.Legendary)]
    [InlineData(0.995f, Rarity.Mythic)]
    public void A_draw_finds_its_rarity(float draw, Rarity expected) => Assert.Equal(expected, TavernUtil.GetRarity(TavernUtil.baseProbDict, draw));

    [Fact]
    public void Rates_add_up()
    {
        // Adding floats leaves a small error, hence the tolerance.
        Assert.Equal(1f, TavernUtil.baseProbDict.Sum(row => row.Chance), 1e-5f);
        Assert.Equal(1f, TavernUtil.paidProbDict.Sum(row => row.Chance), 1e-5f);
        // Of these two, the common gears are beyond reach.
        Assert.Equal(Rarity.Uncommon, TavernUtil.GetRarity(TavernUtil.conventionProbDict, 0.99999f));
        Assert.Equal(Rarity.Uncommon, TavernUtil.GetRarity(TavernUtil.limitProbDict, 0.99999f));
    }

    [Fact]
    public void The_chances_told_are_those_of_the_draw()
    {
        const int Draws = 10000;
        foreach (RarityChance[] table in (RarityChance[][])[TavernUtil.baseProbDict, TavernUtil.conventionProbDict, TavernUtil.limitProbDict])
        {
            // Spreads the draws evenly instead of at random: 0.00005, 0.00015 and so on. The share
            // of draws that land on a rarity is then its real chance, and the result is the same
            // in each run.
            Dictionary<Rarity, int> drawn = Enumerable.Range(0, Draws).Select(i => TavernUtil.GetRarity(table, (i + 0.5f) / Draws))
                .CountBy(static rarity => rarity).ToDictionary();
            RarityChance[] told = TavernUtil.GetTrueChances(table);
            // Rarities that can't be drawn must be missing from what is told, and the rarest comes
            // first.
            Assert.Equal(drawn.Keys.OrderDescending(), told.Select(static row => row.Rarity));
            // The tolerance of 0.0003 is worth three of the 10000 draws, enough for rounding at
            // the borders.
            Assert.All(told, row => Assert.Equal((float)drawn[row.Rarity] / Draws, row.Chance, 0.0003f));
        }
    }

    /// <summary>
    /// The first stage costs one token per ratio. The second costs 70 gems per ratio, so 3 × 70 =
    /// 210, and the third 210 per ratio.
    /// </summary>
    [Theory]
    [InlineData(0, 1, "item_token_tavern", 1)]
    [InlineData(0, 3, "item_token_tavern", 3)]
    [InlineData(1, 3, "item_gem", 210)]
    [InlineData(2, 1, "item_gem", 210)]
    public void Summons_have_their_price(int stage, int ratio, string item, int num) => Assert.Equal((item, num), TavernUtil.GetSummonCost(stage, ratio));

    [Theory]
    [InlineData(0, 6)]
    [InlineData(20, 6)]
    [InlineData(21, 12)]
    [InlineData(29, 12)]
    [InlineData(30, 15)]
    [InlineData(45, 18)]
    public void Refreshing_grows_dearer_in_a_day(int refreshes, int gems) => Assert.Equal(gems, TavernUtil.GetRefreshCost(refreshes));

    [Fact]
    public void The_third_roll_ever_holds_a_mythic_gear()
    {
        // Opening the tavern has already made the first roll, so two more lead to the third.
        Assert.Equal(1, User.totalRefresh);
        Tavern.OnRefreshItem();
        Tavern.OnRefreshItem();
        Assert.Equal(Rarity.Mythic, Slots[0].rarity);
    }

    [Fact]
    public void A_roll_offers_three_different_gears_that_can_grow_and_never_only_common_ones()
    {
        // A gear at level 100 can't grow any further and must drop out of the offer.
        GameData.userData.userGear.dictGear["101_gatling"].level = 100;
        for (int roll = 0; roll < 300; roll++)
        {
            Tavern.OnRefreshItem();
            Assert.Equal(3, Slots.Select(slot => slot.itemName).Distinct().Count());
            Assert.DoesNotContain(Slots, slot => slot.itemName == "101_gatling");
            Assert.Contains(Slots, slot => slot.rarity > Rarity.Common);
            Assert.All(Slots, slot =>
            {
                (int min, int max) = TavernUtil.GetSlotShards(slot.rarity);
                Assert.InRange(slot.shardNum, min, max);
                Assert.Equal(GameData.allGear[GearType.Gear][slot.itemName].rarity, slot.rarity);
                // A gear is marked as new as long as the player doesn't own it.
                Assert.Equal(!GameData.userData.userGear.dictGear.ContainsKey(slot.itemName), slot.isNew);
            });
        }
    }

    [Fact]
    public void A_tavern_with_nothing_left_to_teach_still_has_slots()
    {
        foreach (string gear in GameData.allGear[GearType.Gear].Keys) GameData.userData.userGear.dictGear[gear] = new() { level = 100 };
        Tavern.OnRefreshItem();
        int rolls = User.totalRefresh;
        // Showing the page again must not be taken for a reason to roll, even with no gear left
        // that can grow.
        Tavern.RefreshUI();
        Assert.Equal((3, rolls), (Slots.Count, User.totalRefresh));
    }

    [Theory]
    [InlineData(0, 10, Rarity.Epic, 1)]
    [InlineData(1, 15, Rarity.Legendary, 2)]
    [InlineData(3, 15, Rarity.Mythic, 4)]
    [InlineData(6, 10, Rarity.Epic, 7)]
    [InlineData(7, 25, Rarity.Mythic, 0)]
    public void Luck_gathers_until_it_forces_a_rarity(int tier, int points, Rarity forced, int next)
    {
        (User.luckyTier, User.luckyPoint) = (tier, points - 1);
        // One point short of the goal, a refresh neither adds luck nor spends it.
        Tavern.OnRefreshItem();
        Assert.Equal((tier, points - 1), (User.luckyTier, User.luckyPoint));
        Set(Rarity.Epic, Rarity.Epic, Rarity.Epic);
        Rich();
        // Only this summon brings the missing point. In the first row 9 becomes 10, and the next
        // refresh forces an epic, moves to tier 1 and clears the points.
        Summon();
        Assert.Equal((tier, points), (User.luckyTier, User.luckyPoint));
        Tavern.OnRefreshItem();
        Assert.Equal((next, 0), (User.luckyTier, User.luckyPoint));
        Assert.Contains(Slots, slot => slot.rarity == forced);
        // Runs for the mythic rows only: a forced refresh after the lucky roll must still show a
        // mythic.
        for (int refresh = 0; refresh < 20 && forced == Rarity.Mythic; refresh++)
        {
            Tavern.OnRefreshItemForced();
            Assert.Contains(Slots, slot => slot.rarity == Rarity.Mythic);
        }
    }

    [Fact]
    public void Summons_are_paid_first_with_tokens_and_then_with_gems()
    {
        Set(Rarity.Rare, Rarity.Epic, Rarity.Epic);
        // The bonus comes on top of the multiplied shards and its fraction is dropped: 10 × 2 +
        // 2.9 gives 22.
        GlobalBonusData.tavernCountBonus = 2.9f;
        Tavern.ChangeRatio(2);
        (int tokens, int gems) = (Items["item_token_tavern"] = 2, Items["item_gem"] = 140);
        UITavernSummonArgs first = Summon()!;
        Assert.Equal((0, gems), (Items["item_token_tavern"], Items["item_gem"]));
        Assert.Equal(22, Items[ConstantItem.SHARD_GEAR_HEAD + first.rewardName]);
        Assert.Equal([0, 1, 2], first.activeSlotList);
        // The ratio is fixed once a rotation has begun, so this change is ignored and ratio 2
        // stays.
        Tavern.ChangeRatio(1);
        Assert.Equal((1, 2), (User.recruitStage, User.ratio));

        Assert.NotNull(Summon());
        // The second stage costs 2 × 70 = 140, all the gems there are, so the next summon isn't
        // paid and gives null.
        Assert.Equal(0, Items["item_gem"]);
        Assert.Null(Summon());
    }

    [Fact]
    public void A_rotation_ends_when_nothing_precious_is_left()
    {
        Rich();
        Set(Rarity.Common, Rarity.Uncommon, Rarity.Rare);
        int rolls = User.totalRefresh;
        // Whichever slot is drawn, no epic or better remains, so the rotation ends after one
        // summon and new slots are rolled.
        Summon();
        Assert.Equal((rolls + 1, 0), (User.totalRefresh, User.recruitStage));
    }

    [Fact]
    public void The_rarest_slot_is_tried_first()
    {
        Rich();
        int[] results = new int[3];
        for (int i = 0; i < 4000; i++)
        {
            // The slots are laid out anew for each try, as a summon uses them up.
            Set(Rarity.Rare, Rarity.Mythic, Rarity.Common);
            results[Summon()!.resultSlotID]++;
        }
        // The mythic slot wins about 5% of 4000, or 200. The rare one is tried on the remaining
        // 3800 and wins about a quarter, or 950. The bounds leave room for chance.
        Assert.InRange(results[1], 150, 250);
        Assert.InRange(results[0], 860, 1040);
    }

    [Fact]
    public void The_lesson_summons_the_flamethrower()
    {
        Items["item_token_tavern"] = 1;
        // The lesson must be running before the tavern opens, because the opening then lays out
        // its three fixed gears.
        TutSystem.Instance.OnTriggerTut("tut_t1006", null, false, null);
        Tavern.Open();
        Run(1);
        Assert.Equal(["101_gatling", "108_flamethrower", "104_frost"], Slots.Select(slot => slot.itemName));
        Assert.Equal("108_flamethrower", Summon()!.rewardName);
        Assert.InRange(Items["item_shard_gear_108_flamethrower"], 25, 35);
    }

    [Fact]
    public void Slots_that_were_paid_for_stay()
    {
        TutSystem.Instance.OnTriggerTut("tut_t1006", null, false, null);
        Tavern.Open();
        Run(1);
        TutSystem.Instance.OnDoneTut();
        // Copies the numbers, since a new roll would be seen through Slots as well.
        int[] shards = [.. Slots.Select(static slot => slot.shardNum)];
        Tavern.Open();
        Run(1);
        Assert.Equal(shards, Slots.Select(static slot => slot.shardNum));
        Tavern.OnRefreshItemForced();
        List<TavernSlot> paid = [.. Slots];
        Tavern.Open();
        Run(1);
        Assert.Equal(paid, Slots);
    }

    [Fact]
    public void Whoever_lacks_a_token_is_offered_some_for_coins()
    {
        (Items[ConstantItem.TOKEN_TAVERN], Items[ConstantItem.COIN]) = (0, 3500);
        Tavern.Open();
        Run(1);
        Tap("objSummon");
        Run(0.5);
        Tap("btnMax");
        Tap("btnBuy");
        // A token costs 1000 coins, so 3500 buy three and leave 500.
        Assert.Equal((3, 500), (Items[ConstantItem.TOKEN_TAVERN], Items[ConstantItem.COIN]));
    }

    [Fact]
    public void The_page_leads_through_a_rotation()
    {
        User.totalSummonCount = 1;
        Set(Rarity.Epic, Rarity.Epic, Rarity.Epic);
        Rich();
        Tavern.Open();
        Run(1);
        for (int summon = 1; summon <= 3; summon++)
        {
            int rolls = User.totalRefresh;
            Tap("objSummon");
            // The button is out of reach while a summon is being shown, and the wait below lasts
            // until it is back.
            Assert.Null(Find("objSummon"));
            Run(5.5);
            // The third summon empties the rotation, which brings the one new roll.
            Assert.Equal((1 + summon, summon == 3 ? rolls + 1 : rolls), (User.totalSummonCount, User.totalRefresh));
        }
        Assert.NotNull(Find("objSummon"));
        Assert.Null(Find("objGiveUp"));
    }

    [Fact]
    public void A_hasty_second_tap_spends_no_gems()
    {
        User.totalSummonCount = 1;
        Set(Rarity.Epic, Rarity.Epic, Rarity.Epic);
        Rich();
        Tavern.Open();
        Run(1);
        int gems = Items["item_gem"];
        Tap("objSummon");
        // Stops at the very tick in which the button returns, so the next tap comes as early as it
        // can.
        for (int i = 0; i < 600 && Find("objSummon") is null; i++) Tick();
        Tap("objSummon");
        // The early tap is ignored: still one summon more than at the start, and no gems gone.
        Assert.Equal((2, gems), (User.totalSummonCount, Items["item_gem"]));
        Run(1);
        Tap("objSummon");
        // After a second's wait the same tap counts and pays the 70 gems of the second stage.
        Assert.Equal((3, gems - 70), (User.totalSummonCount, Items["item_gem"]));
        Run(5);
    }

    [Fact]
    public void The_slots_change_by_themselves_but_not_under_a_summon()
    {
        int rolls = User.totalRefresh;
        Set(Rarity.Epic, Rarity.Epic, Rarity.Epic);
        User.tavernTimer = 2;
        Rich();
        Tavern.OnSummon();
        Run(4);
        // The timer of 2 seconds ran out during the summon, but a roll now would replace the slots
        // being drawn from.
        Assert.Equal(rolls, User.totalRefresh);
        Tavern.OnDoneSummon();
        // The delayed roll follows as soon as the summon is done, and the timer starts again at
        // 1800 seconds.
        Assert.Equal((rolls + 1, 1800, 0), (User.totalRefresh, User.tavernTimer, User.recruitStage));
        User.tavernTimer = 1;
        Run(1.1);
        Assert.Equal(rolls + 2, User.totalRefresh);
    }

    /// <summary>
    /// Null means that the control can't be reached, which the tests also use as proof that it is
    /// hidden.
    /// </summary>
    private static Control? Find(string name) => Player.Reachable<Control>().Find(control => control.Object.Name == name);

    private void Tap(string name)
    {
        new Player(Loop).Tap(Find(name)!);
        Tick(2);
    }

    private static void Set(params Rarity[] rarities)
    {
        List<string> used = [];
        // The list of used names is shared by the slots, so the same rarity three times still
        // gives three different gears.
        User.userTavernSlotList = [.. rarities.Select(rarity => new TavernSlot { rarity = rarity, itemName = Gear(rarity, used), shardNum = 10 })];
        User.recruitStage = 0;
    }

    /// <summary>One of the rarity, or the nearest to it when all of them are placed.</summary>
    private static string Gear(Rarity rarity, List<string> used)
    {
        // Of several equally near gears, MinBy takes the first.
        used.Add(GameData.allGear[GearType.Gear].Values.Where(gear => !used.Contains(gear.gearName)).MinBy(gear => Math.Abs(gear.rarity - rarity))!.gearName);
        return used[^1];
    }

    private static void Rich() => Items["item_token_tavern"] = Items["item_gem"] = 100_000_000;

    /// <summary>A summon from the payment to the end of its presentation, or none if it isn't paid.</summary>
    private static UITavernSummonArgs? Summon()
    {
        UITavernSummonArgs? shown = null;
        // Kept in a variable because the same delegate is needed to stop listening.
        Action<UITavernSummonArgs> listener = args => shown = args;
        EventManager.StartListening(EventNameTavern.EVENT_BASIC_TAVERN_SUMMON_UI, listener);
        Tavern.OnSummon();
        // The event arrives within OnSummon; if it didn't, nothing was paid and there is nothing
        // to finish.
        if (shown is not null) Tavern.OnDoneSummon();
        EventManager.StopListening(EventNameTavern.EVENT_BASIC_TAVERN_SUMMON_UI, listener);
        return shown;
    }
}
