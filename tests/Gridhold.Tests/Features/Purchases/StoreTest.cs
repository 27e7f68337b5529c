/*
 * Gives the purchase tests a started game with a filled shop and a known player. StartOnline
 * writes the save, switches to release mode, starts the program and leaves the waiting to GoHome,
 * which also serves after a restart. The settings are remembered on construction and put back by
 * Dispose.
 */
using Gridhold.PublisherSdk;
using Gridhold.Tests.PublisherSdk;

namespace Gridhold.Tests;

/// <summary>The running game with the publisher's services behind it, as players have it.</summary>
public abstract class StoreTest : UiTest
{
    private readonly (ProductMode, DebugTool) configBefore = (Config.productMode, Config.debugTool);

    /// <summary>The build's settings, which outlive a test.</summary>
    protected static GameConfigAsset Config => Assets.Get<GameConfigAsset>("game_config")!;

    protected static ShopSystem Shop => ShopSystem.Instance;

    protected static UserData User => GameData.userData;

    protected static int Count(string item) => ItemSystem.Instance.GetItemNum(item);

    /// <summary>
    /// Searches six of the shop's lists, which are there only after the start. Single fails for a
    /// name that is missing or occurs twice.
    /// </summary>
    protected static UIShopSlotArgs Offer(string name) => new[]
    {
        Shop.uiShopOfferArgs.listOfferSlotArgs, Shop.uiShopPackArgs.listDailySlotArgs, Shop.uiShopPackArgs.listWeeklySlotArgs,
        Shop.uiShopPackArgs.listMonthlySlotArgs, Shop.uiShopTopUpArgs.listGemSlotArgs, Shop.uiShopTopUpArgs.listTicketSlotArgs,
    }.SelectMany(static slots => slots).Single(slot => slot.shopData.shopName == name);

    protected void StartOnline()
    {
        var player = new UserData();
        player.Init();
        player.userProgress.isFirstGame = false;
        player.userProgress.normalProgress.chapter = 3;
        player.userItem.userItemDict[ConstantItem.GEM] = 1000;
        player.userItem.userItemDict[ConstantItem.COIN] = 10000;
        // The save and the mode must be in place before the program starts, because it reads them
        // on its way up.
        Files.Write("user/userdata.json", SaveFormat.Write(player));
        Config.productMode = ProductMode.Release;
        GameProgram.Start();
        GoHome();
    }

    protected void GoHome()
    {
        // Gives up after 600 ticks. Game.Exists is asked first, since there may be no game yet to
        // ask for its state.
        for (int i = 0; i < 600 && !(Game.Exists && Game.Instance.CurrentState == GameStates.Home); i++) Tick();
        Run(1.5);
        Assert.IsType<AndroidIAPControl>(IAPControl.Instance);
    }

    public override void Dispose()
    {
        (Config.productMode, Config.debugTool) = configBefore;
        base.Dispose();
    }

    /// <summary>The store reports a payment by itself.</summary>
    private protected static void ReportPaid(string price) =>
        RecordingBridge.Tell(HInternalCode.EV_IAP_SUCCESS, $"yes%{HVOPStrategy.Instance.GetBuyID("inApp", price)}%order_{price}");
}
