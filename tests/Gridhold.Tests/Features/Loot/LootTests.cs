/*
 * Opens crates and claims milestones, through the loot system or by taps on its page, and compares
 * crates, points and relic shards in the user data. The private Start prepares a player with a
 * chosen stock and opens the page on that kind of crate. Crates turn into shards and points, and
 * points pay for milestones that give crates again, so most tests check several of these counts
 * together. Other tests read the drop tables, the saved file and the red dot.
 */
namespace Gridhold.Tests;

/// <summary>Crates, their points and the milestones.</summary>
public sealed class LootTests : UiTest
{
    private static UserLoot User => GameData.userData.userLoot;

    private static Dictionary<string, int> Items => GameData.userData.userItem.userItemDict;

    /// <summary>
    /// Sums the stock by key prefix, because which relics a crate gives is not fixed.
    /// </summary>
    private static int Shards => Items.Where(static item => item.Key.StartsWith("item_shard_relic", StringComparison.Ordinal)).Sum(static item => item.Value);

    /// <summary>
    /// Ten of 25 crates are opened, so 15 remain. The points depend on the kind: 10 x 1 for kind 0,
    /// 10 x 50 for kind 3 and none for kind 4.
    /// </summary>
    [Theory]
    [InlineData(0, 10, 15)]
    [InlineData(3, 500, 15)]
    [InlineData(4, 0, 15)]
    public void Ten_crates_open_at_once_and_earn_points(int kind, int points, int left)
    {
        Start(kind, 25);
        LootSystem.Instance.OnClickBtnClaim();
        Assert.Equal((left, points), (Items[LootUtil.GetBoxName(kind)], User.point));
        Assert.True(Shards >= 50);
        // With 15 crates left, the next opening is again capped at 10.
        Assert.Equal(10, LootSystem.Instance.uiLootArgs.canOpenCount);
    }

    /// <summary>
    /// One claim pays as many milestones as the points allow. With 25 points the first one takes 20
    /// and leaves 5. From index 8 with 400 points, five are paid, 8, 0, 1, 2 and 3, which gives
    /// five crates and leaves index 4 with 50 points. An index outside the circle, such as 77,
    /// counts as 0.
    /// </summary>
    [Theory]
    [InlineData(0, 19, 0, 19, 0, 0, 0, 0)]
    [InlineData(0, 25, 1, 5, 1, 0, 0, 0)]
    [InlineData(8, 400, 4, 50, 2, 1, 1, 1)]
    [InlineData(77, 20, 1, 0, 1, 0, 0, 0)]
    public void Milestones_are_paid_in_a_circle(int milestone, int points, int next, int left, params int[] boxes)
    {
        Start(0, 0, player => (player.userLoot.lockIndex, player.userLoot.point) = (milestone, points));
        LootSystem.Instance.OnClickChestLock();
        Assert.Equal((next, left), (User.lockIndex, User.point));
        // A kind that was never given may have no entry, so a missing key is read as 0.
        Assert.Equal(boxes, Enumerable.Range(1, 4).Select(kind => Items.GetValueOrDefault(LootUtil.GetBoxName(kind))));
    }

    [Fact]
    public void Every_crate_holds_something_and_better_ones_hold_better()
    {
        Start(0, 0);
        Assert.Equal([1, 2, 3, 4, 5], GameData.allLoot.dictLootData.Keys.Order());
        double worth = 0;
        foreach (LootData box in GameData.allLoot.dictLootData.Values.OrderBy(box => box.lootIndex))
        {
            Assert.Equal(1f, box.listData.Sum(line => line.probability), 1e-5f);
            Assert.All(box.listData, line => Assert.InRange(line.rarity, Rarity.Rare, Rarity.Arcane));
            // The expected worth squares the rarity so that rare drops weigh more: a line with
            // probability 0.5 and rarity value 4 adds 0.5 x 16 = 8. Following lootIndex, each
            // crate must be strictly better than the one before.
            double next = box.listData.Sum(line => line.probability * (int)line.rarity * (int)line.rarity);
            Assert.True(next > worth);
            worth = next;
        }
    }

    [Fact]
    public void A_game_that_ends_at_any_moment_of_the_opening_has_lost_and_doubled_nothing()
    {
        Start(1, 7);
        // Puts the state before the opening on disk, so that the first tick already has a file to
        // compare.
        GameData.OnSave();
        var seen = new HashSet<(int, int, int)>();
        Player.Tap(Find("objBtnOpen"));
        for (int tick = 0; tick < 120; tick++)
        {
            // The file is read at every tick, since a game that ends then would start again from
            // exactly this.
            UserData saved = SaveFormat.Read<UserData>(Files.Read("user/userdata.json")!)!;
            seen.Add((saved.userItem.userItemDict[LootUtil.GetBoxName(1)], saved.userLoot.point, saved.userItem.userItemDict.Where(static item => item.Key.StartsWith("item_shard_relic", StringComparison.Ordinal)).Sum(static item => item.Value)));
            Tick();
        }
        Assert.True(IsShown("objBtnConfirm"));
        Assert.Contains((0, 70, Shards), seen);
        // Only two states may ever be on disk: 7 crates with nothing earned, or no crates with 7 x
        // 10 = 70 points and all the shards. Anything between would mean that crates and earnings
        // are saved apart.
        Assert.Empty(seen.Except([(7, 0, 0), (0, 70, Shards)]));
    }

    [Fact]
    public void The_page_answers_every_touch()
    {
        Start(0, 12);
        Player.Tap(Find("objBtnOpen"));
        Run(2.5);
        Player.Tap(Find("objBtnConfirm"));
        Run(0.5);
        Player.Tap(Find("objBtnOpen"));
        Run(2);
        Player.Tap(Find("objBtnConfirm"));
        Run(0.5);
        // Of 12 crates the first tap opens 10 and the second the remaining 2, one point each.
        Assert.Equal((0, 12), (Items[LootUtil.GetBoxName(0)], User.point));
        Assert.False(IsShown("objBtnOpen"));
        Player.Tap(Find("objBtnRight"));
        Run(0.5);
        Assert.Equal(1, LootSystem.Instance.uiLootArgs.chooseIndex);
        Player.Tap(Scene.Current.FindAll<LootSlot>().Last(static slot => slot.Object.ActiveInHierarchy));
        Run(0.5);
        Assert.Equal(4, LootSystem.Instance.uiLootArgs.chooseIndex);
        Assert.False(IsShown("objBtnRight"));
        // With no crates of this kind, the tap must change neither stock nor points.
        Player.Tap(Find("objBtnOpenNo"));
        Run(0.3);
        Assert.Equal((0, 12), (Items.GetValueOrDefault(LootUtil.GetBoxName(4)), User.point));
    }

    [Fact]
    public void Crates_that_would_bring_nothing_stay_closed()
    {
        Start(0, 12);
        // With each relic at its highest star no shard would be of use, so the tap must spend no
        // crate.
        foreach (RelicSlotViewArgs relic in RelicSystem.Instance.uiRelicArgs.dictRelicSlotViewArgs.Values.SelectMany(static relics => relics)) relic.star = EventNameRelic.RELIC_STAR_MAX;
        Player.Tap(Find("objBtnOpen"));
        Run(1);
        Assert.Equal((12, 0), (Items[LootUtil.GetBoxName(0)], User.point));
    }

    [Fact]
    public void The_page_begins_with_a_crate_that_is_there_and_shows_all_that_was_in_it()
    {
        Start(2, 1, static player => player.userProgress.normalProgress.chapter = 3);
        // Opens the page anew without choosing a slot, so the page itself has to settle on kind 2,
        // the one in stock.
        LootSystem.Instance.Open(false);
        Run(0.5);
        Player.Tap(Find("objBtnOpen"));
        Run(2);
        Assert.Equal(0, Items[LootUtil.GetBoxName(2)]);
        Assert.Contains("icon_item_token_activity_raveparty", Find("ui_reward").GetComponentsInChildren<Image>().Select(static image => image.Sprite?.Name));
    }

    /// <summary>
    /// Level 3 keeps the dot off even with a crate in stock. From level 4 one crate is enough, and
    /// so are 20 points, the price of the first milestone, but not 19.
    /// </summary>
    [Theory]
    [InlineData(3, 1, 0, false)]
    [InlineData(4, 1, 0, true)]
    [InlineData(4, 0, 20, true)]
    [InlineData(4, 0, 19, false)]
    public void The_red_dot_shows_crates_and_milestones(int level, int boxes, int points, bool isOn)
    {
        StartToHome(change: player =>
        {
            player.userProgress.normalProgress.level = level;
            player.userItem.userItemDict[LootUtil.GetBoxName(2)] = boxes;
            player.userLoot.point = points;
        });
        Assert.Equal(isOn, PinSystem.Instance.pinGraph[LootPinHandler.LOOT_BOX_PIN_ID].isPined);
    }

    /// <summary>
    /// The caller's change runs last and can therefore override the level and the crates set here.
    /// Level 4 is needed, as the feature is not yet signalled at level 3.
    /// </summary>
    private void Start(int kind, int boxes, Action<UserData>? change = null)
    {
        StartToHome(change: player =>
        {
            player.userProgress.normalProgress.level = 4;
            player.userItem.userItemDict[LootUtil.GetBoxName(kind)] = boxes;
            change?.Invoke(player);
        });
        LootSystem.Instance.Open(false);
        LootSystem.Instance.OnClickSlot(kind);
        Run(0.5);
    }
}
