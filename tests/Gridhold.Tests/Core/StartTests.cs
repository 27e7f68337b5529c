/*
 * Saves a player whose first game is over, starts the program and ticks until Home is reached,
 * giving up after 600 ticks so that a start that hangs fails instead of running on.
 */
namespace Gridhold.Tests.Core;

/// <summary>The whole game, from nothing to its first screen.</summary>
public sealed class StartTests : GameTest
{
    [Fact]
    public void Returning_player_reaches_home()
    {
        var player = new UserData();
        player.Init();
        player.userProgress.isFirstGame = false;
        Files.Write("user/userdata.json", SaveFormat.Write(player));

        GameProgram.Start();
        for (int i = 0; i < 600 && !(Game.Exists && Game.Instance.CurrentState == GameStates.Home); i++) Tick();

        Assert.Equal(GameStates.Home, Game.Instance.CurrentState);
    }
}
