/*
 * Runs the whole game from a written save and asks the crew for help twice, then once more after a
 * restart. Answers are collected in heard, in order, so a missing, doubled or late callback shows
 * in the list.
 */
namespace Gridhold.Tests;

/// <summary>Help from the crew in the running game, through the publisher's services.</summary>
public sealed class AdsManagerTests : GameTest
{
    private readonly List<string> heard = [];

    [Fact]
    public void The_crew_helps_unless_it_is_sent_away_also_after_a_restart()
    {
        var player = new UserData();
        player.Init();
        player.userProgress.isFirstGame = false;
        // Has to be written before the start, which loads it.
        Files.Write("user/userdata.json", SaveFormat.Write(player));
        GameProgram.Start();
        GoHome();
        Assert.IsType<AndroidAdsManager>(AdsManager.Instance);

        AskForHelp();
        Run(3);
        Assert.Equal(["given"], heard);

        AskForHelp();
        Run(1);
        // One second into the help, Escape sends the crew away, and the refusal must be heard
        // instead of the reward.
        Keys.Set(KeyCode.Escape, true);
        Run(1);
        Assert.Equal(["given", "refused"], heard);

        Game.Instance.Restart();
        Run(0.6);
        GoHome();
        AskForHelp();
        Run(3);
        Assert.Equal(["given", "refused", "given"], heard);
    }

    private void GoHome()
    {
        GameConfig.main.productMode = ProductMode.Release;
        // Stops after 600 ticks even if home wasn't reached.
        for (int i = 0; i < 600 && !(Game.Exists && Game.Instance.CurrentState == GameStates.Home); i++) Tick();
        Run(1);
    }

    private void AskForHelp() => AdsManager.Instance.OnVideoAdSkippable(
        GameData.allAd.dictAdData[AdType.MetaEnergyGet], () => heard.Add("given"), () => heard.Add("refused"));
}
