/*
 * Runs the release mode against the local services and puts a sender of its own before them, to
 * make them slow or unreachable. One test restarts the game while answers are still on their way,
 * the other lets a day pass without a network. The product mode belongs to a shared asset, so it
 * is remembered when the test is created and put back in Dispose.
 */
using Gridhold.LocalServices;

namespace Gridhold.Tests;

/// <summary>Services that take their time.</summary>
public sealed class SlowServiceTests : UiTest
{
    private readonly ProductMode modeBefore = Config.productMode;

    private static GameConfigAsset Config => Assets.Get<GameConfigAsset>("game_config")!;

    /// <summary>
    /// No answer takes less than 0.7 seconds, so the first restart comes before any has arrived and
    /// the others later in the start.
    /// </summary>
    [Theory]
    [InlineData(0.5)]
    [InlineData(2)]
    [InlineData(5)]
    public void What_they_answer_to_a_game_that_has_started_anew_is_nobody_s(double seconds)
    {
        Config.productMode = ProductMode.Release;
        LocalNetwork.Start();
        Func<HttpCall, Task<HttpReply>> service = Http.Sender;
        Http.Sender = async call =>
        {
            await Delay.Real(0.7);
            return await service(call);
        };
        var player = new UserData();
        player.Init();
        // A first game would lead into the opening battle and never to the home screen.
        player.userProgress.isFirstGame = false;
        Files.Write("user/userdata.json", SaveFormat.Write(player));
        GameProgram.Start();
        Run(seconds);
        Game.Instance.Restart();
        Run(10);
        Assert.Equal(GameStates.Home, Game.Instance.CurrentState);
        // A late answer to the old game must not have built a second root.
        Assert.Single(Scene.Current.Roots, static root => root.Name == "[Cloud]");
    }

    [Fact]
    public void A_new_day_leaves_the_open_game_alone_while_they_are_out_of_reach()
    {
        ExpectError("CloudFunctionHandler");
        Config.productMode = ProductMode.Release;
        LocalNetwork.Start();
        StartToHome();
        UserData before = GameData.userData;
        Func<HttpCall, Task<HttpReply>> service = Http.Sender;
        // Cut off only after the start, which needs the services itself.
        Http.Sender = static _ => Task.FromResult(new HttpReply(0, [], "There is no network"));
        HeadlessHost.Hide(86400);
        Run(10);
        Assert.Equal((GameStates.Home, before), (Game.Instance.CurrentState, GameData.userData));
        Http.Sender = service;
        // Coming back from the background once more makes the game try the new day again, now with
        // the services in reach.
        HeadlessHost.Hide(600);
        Run(10);
        Assert.NotSame(before, GameData.userData);
        Assert.Equal(GameStates.Home, Game.Instance.CurrentState);
    }

    public override void Dispose()
    {
        Config.productMode = modeBefore;
        base.Dispose();
    }
}
