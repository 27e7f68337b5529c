using Gridhold.PublisherSdk;

namespace Gridhold.Tests;

/// <summary>Help from the crew and purchases in the running game, through the publisher's services.</summary>
public sealed class CrewHelpTests : GameTest
{
    private readonly List<string> heard = [];

    [Fact]
    public void The_crew_helps_unless_it_is_sent_away_also_after_a_restart()
    {
        var player = new UserData();
        player.Init();
        player.userProgress.isFirstGame = false;
        Files.Write("user/userdata.json", SaveFormat.Write(player));
        GameProgram.Start();
        GoHome();
        Assert.IsType<AndroidAdsManager>(AdsManager.Instance);

        AskForHelp();
        Run(3);
        Assert.Equal(["given"], heard);

        AskForHelp();
        Run(1);
        Keys.Set(KeyCode.Escape, true);
        Run(1);
        Assert.Equal(["given", "refused"], heard);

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
        new Player(Loop).Tap(dialog.Object.GetComponentsInChildren<Button>().Last().Object);
        Run(1);
        Assert.Equal("completed", heard[^1]);
        Assert.False(HelvoSDK.ShellIsLoading());
    }

    private void GoHome()
    {
        GameConfig.main.productMode = ProductMode.Release;
        for (int i = 0; i < 600 && !(Game.Exists && Game.Instance.CurrentState == GameStates.Home); i++) Tick();
        Run(1);
    }

    private void AskForHelp() => AdsManager.Instance.OnVideoAdSkippable(
        GameData.allAd.dictAdData[AdType.MetaEnergyGet], () => heard.Add("given"), () => heard.Add("refused"));
}
