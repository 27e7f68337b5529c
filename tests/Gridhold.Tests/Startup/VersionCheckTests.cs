/*
 * Starts the game with a prepared reply to the version request: a demanded update stops it at the
 * message, while a reply without that demand or an error code lets it go on to home or battle.
 */
using System.Text;

namespace Gridhold.Tests;

public sealed class VersionCheckTests : UiTest
{
    private static GameConfigAsset Config => Assets.Get<GameConfigAsset>("game_config")!;

    private readonly ProductMode modeBefore = Config.productMode;

    [Theory]
    [InlineData("""{"logicCode":200,"content":"{\"isUpdateNeeded\":true,\"forcedVersion\":\"99.0\"}"}""", false)]
    [InlineData("""{"logicCode":200,"content":"{\"latestVersion\":\"99.0\"}"}""", true)]
    [InlineData("""{"logicCode":500}""", true)]
    public void Only_a_plain_no_keeps_a_version_from_starting(string reply, bool mayStart)
    {
        Tolerate("CloudFunctionHandler");
        Config.productMode = ProductMode.Release;
        Func<HttpCall, Task<HttpReply>> others = Http.Sender;
        // The earlier sender is kept in a variable first, so that requests other than the version
        // check still reach it.
        Http.Sender = call => call.Url.Contains("/version?", StringComparison.Ordinal) ? Task.FromResult(new HttpReply(200, Encoding.UTF8.GetBytes(reply), null)) : others(call);
        GameProgram.Start();
        Run(5);
        Assert.Equal((mayStart, !mayStart), (Game.Instance.CurrentState is GameStates.Home or GameStates.Battle, IsShown("msg_update")));
    }

    public override void Dispose()
    {
        // The configuration outlives the test, so its mode is put back.
        Config.productMode = modeBefore;
        base.Dispose();
    }
}
