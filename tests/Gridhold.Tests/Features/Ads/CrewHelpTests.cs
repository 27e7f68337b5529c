/*
 * Drives the crew's help and a purchase through the publisher's services in the online game. The
 * answers of both go into one list, so their order is checked too, and a restart in the middle
 * shows that the services still answer.
 */
using Gridhold.PublisherSdk;

namespace Gridhold.Tests;

/// <summary>Help from the crew and purchases in the running game, through the publisher's services.</summary>
public sealed class CrewHelpTests : StoreTest
{
    private readonly List<string> heard = [];

    [Fact]
    public void The_crew_helps_unless_it_is_sent_away_also_after_a_restart()
    {
        StartOnline();
        Assert.IsType<AndroidAdsManager>(AdsManager.Instance);

        AskForHelp();
        // The notice is up and nothing is paid yet; 0.8 seconds later the help is given and the
        // notice gone. The Escape below at 0.7 seconds therefore comes in time.
        Run(0.3);
        Assert.Single(Scene.Current.FindAll<MsgAdNotice>());
        Assert.Empty(heard);
        Run(0.8);
        Assert.Equal(["given"], heard);
        Assert.Empty(Scene.Current.FindAll<MsgAdNotice>());

        AskForHelp();
        Run(0.7);
        Keys.Set(KeyCode.Escape, true);
        Run(1);
        Assert.Equal(["given", "refused"], heard);
        // One help was given and one refused, and just the given one counts.
        Assert.Equal(1, BattleData.crewHelpCount.Value);

        Game.Instance.Restart();
        Run(0.6);
        GoHome();
        AskForHelp();
        Run(3);
        Assert.Equal(["given", "refused", "given"], heard);

        // The store's dialog lies above the SDK's waiting wheel.
        HelvoSDK.IapBuy("4.99", "inApp", result => heard.Add(result.ToString()), "gems");
        Run(1);
        MsgPurchase dialog = Scene.Current.FindAll<MsgPurchase>().Single();
        // The last button of the dialog is the one that completes the purchase.
        Player.Tap(dialog.Object.GetComponentsInChildren<Button>().Last().Object);
        Run(1);
        Assert.Equal("completed", heard[^1]);
        Assert.False(HelvoSDK.ShellIsLoading());
    }

    private void AskForHelp() => AdsManager.Instance.OnVideoAdSkippable(
        GameData.allAd.dictAdData[AdType.BattleTileExpand], () => heard.Add("given"), () => heard.Add("refused"));
}
