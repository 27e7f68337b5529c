/*
 * Runs CloudVersion against scripted server replies and records which way on it takes. The
 * constructor builds the component on a bare scene object and listens for the update message, so
 * that message lands in Heard next to the callbacks. Each test sets Answer, awaits one request and
 * then compares the order of what was heard. The last test needs no server, since it calls the
 * comparison directly.
 */
namespace Gridhold.Tests;

public sealed class VersionTests : CloudTest
{
    private readonly CloudVersion version;

    public VersionTests()
    {
        Tolerate("CloudFunctionHandler");
        GameData.allLocalization = new();
        GameData.allLocalization.Init();
        EventManager.StartListening<MsgArgs>(EventNameMsg.EVENT_MESSAGE_UI, box =>
        {
            if (box is MsgUpdateArgs update) Heard.Add("update to " + update.targetVersion);
        });
        version = new SceneObject("[Version]").AddComponent<CloudVersion>();
        version.Init();
        // Pinned, because the expected request body and the isNewer results are both measured
        // against 1.2.9.
        version.checkVersionArgs.version = "1.2.9";
    }

    /// <summary>
    /// A newer latestVersion alone still passes; only isUpdateNeeded blocks, and then the message
    /// names forcedVersion 1.5, not latestVersion 2.0.
    /// </summary>
    [Theory]
    [InlineData("""{"isUpdateNeeded":false,"latestVersion":"1.10.0","forcedVersion":"1.0.0"}""", 200, true, "pass")]
    [InlineData("""{"isUpdateNeeded":false,"latestVersion":"1.2.9"}""", 200, false, "pass")]
    [InlineData("""{"isUpdateNeeded":false,"latestVersion":null}""", 200, false, "pass")]
    [InlineData("""{"isUpdateNeeded":true,"latestVersion":"2.0","forcedVersion":"1.5"}""", 200, false, "update to 1.5", "blocked")]
    [InlineData("", 409, false, "network")]
    [InlineData("", 500, false, "timeout")]
    [InlineData("null", 200, false, "timeout")]
    [InlineData("<html>", 200, false, "timeout")]
    public void Each_answer_has_its_way_on(string content, int code, bool isNewer, params string[] heard)
    {
        Answer = _ => Reply(code, content);
        Await(version.OnCheckLatestVersion(Hear("pass"), Hear("blocked"), Hear("network"), Hear("timeout")));
        // The overload without arguments is read after the awaited request, so it reflects the
        // answer just received.
        Assert.Equal((isNewer, """{"action":"CheckVersion","platform":"android","version":"1.2.9","isDev":false}"""), (version.OnCheckLatestVersion(), LastBody));
        Assert.Equal(heard, TakeHeard());
    }

    [Theory]
    [InlineData("true", "pass")]
    [InlineData("false", "blocked")]
    [InlineData("maybe", "blocked")]
    public void Strangers_may_play_only_after_a_yes(string content, string heard)
    {
        Answer = _ => Reply(200, content);
        Await(version.OnHandleUnknownUserVersion(Hear("pass"), Hear("blocked"), Hear("timeout")));
        Assert.Equal([heard], TakeHeard());
    }

    /// <summary>
    /// Parts compare as numbers, so 9 is less than 10, and a missing part counts as zero, so 1.2
    /// equals 1.2.0.
    /// </summary>
    [Theory]
    [InlineData("1.2.9", "1.10.0", true)]
    [InlineData("1.10.0", "1.2.9", false)]
    [InlineData("1.2", "1.2.0", false)]
    [InlineData("1.2", "1.2.1", true)]
    [InlineData("x.1", "0.2", true)]
    public void Versions_are_compared_number_by_number(string left, string right, bool isLess) => Assert.Equal(isLess, CloudVersion.IsVersionLess(left, right));
}
