/*
 * Lets midnight pass in an open game and checks what is renewed, what is kept and what holds the
 * new day back. Begin sets a clock that runs on with the game's real time, Pass lets time go by,
 * and WaitForDay waits for the new day. The game takes up a new day by loading the player anew, so
 * a changed GameData.userData object is the sign that it has begun. An open shop, purchase, battle
 * or unlock screen delays this until it is closed.
 */
namespace Gridhold.Tests;

/// <summary>A game that stays open: the day begins in it as it would with a start.</summary>
public sealed class NewDayTests : UiTest
{
    private static UserData User => GameData.userData;

    private static Dictionary<string, int> Items => User.userItem.userItemDict;

    /// <summary>
    /// 8 January 2030 is a Tuesday, the 13th a Sunday and the 31st a Thursday, so the midnights
    /// begin just a day, a new week and a new month. The last case passes midnight in the
    /// background, from 20:00 to 06:00.
    /// </summary>
    [Theory]
    [InlineData("2030-01-08 23:59:30", 60, false, false)]
    [InlineData("2030-01-13 23:59:30", 60, true, false)]
    [InlineData("2030-01-31 23:59:30", 60, false, true)]
    [InlineData("2030-01-08 20:00", 10 * 3600, false, false)]
    public void What_is_daily_weekly_and_monthly_comes_back_once(string now, int seconds, bool isWeek, bool isMonth)
    {
        Begin(now);
        ShopSystem.Instance.Open();
        Run(1);
        Use();
        // Taken before midnight, to show below that the new day leaves the coins alone.
        int coins = Items[ConstantItem.COIN];
        Pass(seconds);
        // Somebody looks at the shop.
        Assert.Equal(1, User.userShop.dictShopSlot["day"].buyCount);
        Player.Tap(Find("btnClose"));
        WaitForDay();

        Assert.Equal((2, 5), (Items[ConstantItem.KEY_DUNGEON_1], Items[ConstantItem.TOKEN_PVP]));
        // The check-in moves on from day 1 to day 2, while points, tavern ads and market purchases
        // go back to nothing.
        Assert.Equal((0, 2, 0, 0), (User.userTask.dailyPoint, User.userCheckIn.canReceiveDay, User.userTavern.conventionAD, User.userMarket.dictMarketSlot.Count));
        Assert.Equal((false, isWeek, isMonth), (User.userShop.dictShopSlot.ContainsKey("day"), !User.userShop.dictShopSlot.ContainsKey("week"), !User.userShop.dictShopSlot.ContainsKey("month")));
        // Only a new week clears the 40 points and moves the arena from season 0 to season 1.
        Assert.Equal((isWeek ? 0 : 40, isWeek ? 1 : 0), (User.userTask.weeklyPoint, User.userArena.seasonID));
        Assert.DoesNotContain(User.userExplore.listExplore, static node => node.isClear);
        // The 7 was set without a save, so it shows that the game stores the player before it
        // loads it again.
        Assert.Equal((coins, 7), (Items[ConstantItem.COIN], User.userStats.mergeCount));
        // One day begins once.
        Items[ConstantItem.KEY_DUNGEON_1] = 0;
        // The key was just set to 0; a day that began twice would bring it back to 2.
        Run(10);
        Assert.Equal((0, 2), (Items[ConstantItem.KEY_DUNGEON_1], User.userCheckIn.canReceiveDay));
    }

    [Fact]
    public void A_purchase_over_midnight_brings_its_goods_before_the_day_begins()
    {
        Begin("2030-01-08 23:59:30");
        // Kept to compare the object itself: as long as it is the same, no new day has begun.
        UserData before = User;
        int vouchers = 0;
        // The goods are added to whatever player is loaded when the callback runs. Both numbers
        // are 1000 + 70, so the gems came once and outlived the change of day.
        IAPControl.Instance.OnPurchaseConsumable(GameData.allIap.dictIapData.Keys.First(), () => vouchers = Items[ConstantItem.GEM] += 70, null);
        Run(60);
        Assert.Same(before, User);
        Find("msg_purchase").GetComponent<MsgPurchase>()!.OnConfirm();
        WaitForDay();
        Assert.Equal((1070, 1070), (vouchers, Items[ConstantItem.GEM]));
    }

    [Fact]
    public void A_battle_is_fought_to_its_end_first()
    {
        Begin("2030-01-08 23:59:30");
        UserData before = User;
        LevelControl.OnPlayLevel(LevelType.Normal, 1, 1, ChapterMode.Normal, null);
        Pass(10 * 3600);
        Assert.Equal((GameStates.Battle, before), (Game.Instance.CurrentState, User));
        // Leaving the battle is what lets the waiting day begin.
        Game.Instance.OnChangeState(GameStates.Home);
        WaitForDay();
        Assert.NotSame(before, User);
    }

    [Fact]
    public void A_new_gear_is_celebrated_to_the_end()
    {
        Begin("2030-01-08 23:59:30");
        FooterControl.OnSelect("gear");
        ModeHomeControl.OnOpen("gear");
        Run(1);
        EventManager.TriggerEvent(EventNameGear.EVENT_GEAR_UNLOCK_UI, new UIGearUnlockArgs { gearName = "101_gatling" });
        UserData before = User;
        // Midnight passes while the unlock screen is open, and the player must still be the same
        // afterwards.
        Run(60);
        Assert.Same(before, User);
        Scene.Current.FindAll<GearUnlockInfo>().Single().OnClose();
        WaitForDay();
    }

    /// <summary>Uses up and counts whatever a day, a week or a month gives back.</summary>
    private static void Use()
    {
        // Everything is set to a value that the renewal would change, so that a reset left out is
        // noticed.
        Items[ConstantItem.KEY_DUNGEON_1] = Items[ConstantItem.TOKEN_PVP] = 0;
        (User.userTask.dailyPoint, User.userTask.weeklyPoint, User.userTavern.conventionAD, User.userArena.seasonID) = (30, 40, 1, 0);
        (User.userCheckIn.canReceiveDay, User.userCheckIn.checkInDay) = (1, 1);
        User.userMarket.dictMarketSlot["gear"] = 1;
        User.userExplore.listExplore.ForEach(static node => node.isClear = true);
        // Each slot is named after the period that should remove it; resetType decides when.
        User.userShop.dictShopSlot["day"] = new() { buyCount = 1, resetType = (int)TimeResetType.Daily };
        User.userShop.dictShopSlot["week"] = new() { buyCount = 1, resetType = (int)TimeResetType.Weekly };
        User.userShop.dictShopSlot["month"] = new() { buyCount = 1, resetType = (int)TimeResetType.Monthly };
        // It hasn't been saved when the day ends.
        User.userStats.mergeCount = 7;
    }

    private void Begin(string now)
    {
        // Parsing leaves the kind open, so it is set to UTC to keep the machine's time zone out.
        DateTime start = DateTime.SpecifyKind(DateTime.Parse(now, System.Globalization.CultureInfo.InvariantCulture), DateTimeKind.Utc);
        Clock.Source = () => start.AddSeconds(GameTime.RealNow);
        StartToHome(change: static player => player.userProgress.normalProgress.level = 2);
    }

    private void Pass(int seconds)
    {
        // More than ten minutes are spent in the background in one go, less is played through Tick
        // by Tick. The 5 seconds after it let the game notice the date.
        if (seconds > 600) HeadlessHost.Hide(seconds);
        else Run(seconds);
        Run(5);
    }

    private void WaitForDay()
    {
        // Must be called before the day has begun, since the player is remembered here and the
        // wait ends only when another one has taken its place and the home screen is back.
        UserData before = User;
        for (int i = 0; i < 1800 && (User == before || !Game.Exists || Game.Instance.CurrentState != GameStates.Home); i++) Tick();
        Assert.NotSame(before, User);
        Run(1);
    }
}
