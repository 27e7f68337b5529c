/*
 * Tests the supply machine, from the choice of icons and the size of the rewards to a whole spin
 * on its page. The first two tests call SupplySystem directly, the last goes through taps and
 * watches events, items and the saved file. A spin is settled when it starts; the turning reels
 * and the reward page only show the result. That is why the last test compares the items right
 * after the tap with those after the confirmation.
 */
namespace Gridhold.Tests;

public sealed class SupplyTests : UiTest
{
    private static SupplySystem Supply => SupplySystem.Instance;

    private static Dictionary<string, int> Items => GameData.userData.userItem.userItemDict;

    [Theory]
    [InlineData(2, 4, 1, 3, 6500, 8298)]
    [InlineData(3, 3, 0, 5, 13000, 16996)]
    [InlineData(1, 0, 1, 5, 7000, 7000)]
    [InlineData(0, 0, 0, 5, 25000, 25000)]
    public void What_is_alike_pays_more(int first, int second, int third, int gems, int minCoins, int maxCoins)
    {
        StartToHome();
        // A gold bonus would shift the coins out of the expected ranges.
        GlobalBonusData.goldBonus = 0f;
        UISupplyArgs? args = null;
        EventManager.StartListening<UISupplyArgs>(EventNameSupply.EVENT_SUPPLY_START_REWARD, seen => args = seen);
        Supply.OnStop();
        // One click raises the multiplier from 1 to 2, which is where the doubled shards below
        // come from.
        Supply.OnClickRate();
        // The listener caught the object that the system goes on using, so overwriting its indexes
        // before FillRewards fixes the outcome.
        args!.listSelectIndex = [first, second, third];
        Supply.FillRewards();

        double chapter = 1 + (0.05 * GameData.ChapterID);
        List<RewardArgs> shards = args.listRewardArgs.FindAll(static reward => reward.isShard);
        // Coins stand second to last and gems last in the list. A chapter adds 5%: in chapter 2 a
        // minimum of 6500 becomes 7150, and up to three coins less still pass.
        Assert.InRange(args.listRewardArgs[^2].num, (int)(minCoins * chapter) - 3, (int)(maxCoins * chapter));
        Assert.Equal((ConstantItem.GEM, gems), (args.listRewardArgs[^1].reward, args.listRewardArgs[^1].num));
        foreach (IGrouping<int, int> reels in args.listSelectIndex.GroupBy(static kind => kind))
        {
            // Shards by the number of reels alike, times the multiplier of 2: the indexes 3, 3, 0
            // give 8 shards for the pair and 2 for the single one.
            int expected = reels.Count() switch { 3 => 5, 2 => 4, _ => 1 } * 2;
            // The reward's name is a fixed head followed by the gear's name; cutting off the head
            // gives the key for looking up the rarity.
            Assert.Single(shards, shard => shard.num == expected && GameData.allGear[GearType.Gear][shard.reward[ConstantItem.SHARD_GEAR_HEAD.Length..]].rarity == SupplyKind.All[reels.Key].Rarity);
        }
        Assert.Equal(args.listSelectIndex.Distinct().Count(), shards.Count);
    }

    [Fact]
    public void The_first_two_reels_are_often_alike_and_a_gift_always_wins()
    {
        int pairs = 0;
        for (int spin = 0; spin < 1000; spin++)
        {
            List<int> kinds = SupplySystem.GetSelectIndex(false);
            if (kinds[0] == kinds[1]) pairs++;
            Assert.Single(SupplySystem.GetSelectIndex(true).Distinct());
        }
        // 7 in 10 by rule, and some of the rest by chance.
        Assert.InRange(pairs, 730, 830);
    }

    [Fact]
    public void A_spin_is_paid_and_won_at_once_and_shown_later()
    {
        StartToHome(change: static player =>
        {
            player.userProgress.normalProgress.chapter = 3;
            player.userItem.userItemDict[ConstantItem.ENERGY] = 25;
        });
        int booked = 0;
        List<int> kinds = [];
        EventManager.StartListening<UISupplyArgs>(EventNameSupply.EVENT_SUPPLY_START_SLOT_MACHINE, args => kinds = args.listSelectIndex);
        EventManager.StartListening<ActionArgs>(EventNameAction.EVENT_ON_ACTION, args => booked += args.action == ActionType.SupplyClaimed ? 1 : 0);
        Player.Tap(Find("objBottom").Children[0]);
        Run(1);
        // The rate runs through 2, 3, 5 and back to 1, at 10 energy a step of the multiplier. The
        // fifth tap leaves it at 2, so the spin below costs 20 of the 25.
        foreach ((string multiplier, string cost) in new[] { ("x 2", "20"), ("x 3", "30"), ("x 5", "50"), ("x 1", "10"), ("x 2", "20") })
        {
            Player.Tap(Find("imgRate"));
            Run(0.3);
            Assert.Equal(multiplier, Find("textPopMultiplier").GetComponent<Label>()!.Text);
            Assert.Contains($">{cost}<", Find("textCost").GetComponent<Label>()!.Text);
            if (cost == "50")
            {
                // A refill from the header counts at once.
                Assert.True(IsShown("objNotEnough"));
                // 25 and 25 make exactly the 50 needed, so an equal amount is enough. UseItem then
                // takes the refill back for the steps that follow.
                EnergySystem.Instance.AddEnergy(25);
                Assert.False(IsShown("objNotEnough"));
                ItemSystem.Instance.UseItem(ConstantItem.ENERGY, 25, null, null, "");
            }
            if (cost != "30") continue;
            // More than there is: nothing turns.
            Player.Tap(Find("btnStart"));
            Run(0.3);
            Assert.Equal((25, 0), (Items[ConstantItem.ENERGY], booked));
        }

        Player.Tap(Find("btnStart"));
        (int coins, int gems) = (Items[ConstantItem.COIN], Items[ConstantItem.GEM]);
        // Read with no time in between: the tap itself took the 20 energy, added the winnings and
        // booked the claim.
        Assert.Equal((5, 1, true, true), (Items[ConstantItem.ENERGY], booked, coins > 120, gems > 1000));
        // The game could end here.
        Run(0.2);
        // Read from the file instead of memory, to show that the cost and the winnings were saved
        // together while the reels still turn.
        Dictionary<string, int> saved = SaveFormat.Read<UserData>(Files.Read("user/userdata.json")!)!.userItem.userItemDict;
        Assert.Equal((5, coins, gems), (saved[ConstantItem.ENERGY], saved[ConstantItem.COIN], saved[ConstantItem.GEM]));

        // Taps on start and close during the spin must change nothing; the energy of 5 and the
        // single booking are checked again at the end.
        Player.Tap(Find("btnStart"));
        Player.Tap(Find("btnClose"));
        for (int i = 0; i < 900 && !IsShown("objBtnConfirm"); i++) Tick();
        Assert.True(IsShown("ui_supply") && IsShown("ui_reward"));
        Assert.Equal(kinds.Select(static kind => $"icon_shared_shard_{SupplyKind.All[kind].Rarity.ToString().ToLowerInvariant()}"), Find("ui_supply").GetComponentsInChildren<SupplySlot>().Select(OnLine));
        (string Icon, int Num)[] tray = [.. Find("tray").GetComponentsInChildren<RewardViewSlot>().Select(Shown)];
        // The tray shows only what was won, so the 120 coins and 1000 gems owned before are taken
        // off the totals.
        Assert.Equal((coins - 120, gems - 1000), (tray.Single(static slot => slot.Icon == "icon_item_coin").Num, tray.Single(static slot => slot.Icon == "icon_item_gem").Num));
        Run(2);
        Assert.Contains("icon_item_token_activity_raveparty", Find("ui_reward").GetComponentsInChildren<RewardViewSlot>().Select(static slot => Shown(slot).Icon));
        Player.Tap(Find("objBtnConfirm"));
        Run(0.6);
        // The confirmation only closes the reward page; a payment here would be the second one.
        Assert.Equal((5, coins, gems, 1), (Items[ConstantItem.ENERGY], Items[ConstantItem.COIN], Items[ConstantItem.GEM], booked));
        Assert.Empty(Find("tray").GetComponentsInChildren<RewardViewSlot>());
        Player.Tap(Find("btnClose"));
        Run(0.6);
        Assert.False(IsShown("ui_supply"));
    }

    /// <summary>The picture in the middle of a reel.</summary>
    private static string OnLine(SupplySlot reel) =>
        reel.Object.Children[0].Children.MinBy(icon => Math.Abs(icon.Position.Y - reel.Object.Position.Y))!.GetComponentsInChildren<Image>()[^1].Sprite!.Name;

    /// <summary>
    /// A slot without a picture gives an empty name, while a missing or non-numeric textNum makes
    /// the test fail.
    /// </summary>
    private static (string Icon, int Num) Shown(RewardViewSlot slot) =>
        (slot.Object.Find("imgTarget")?.GetComponent<Image>()?.Sprite?.Name ?? "", int.Parse(Below(slot.Object).First(static part => part.Name == "textNum").GetComponent<Label>()!.Text));
}
