/*
 * Checks how HVOLoginMgr logs in and out while the test plays the provider and the cloud through
 * RecordingBridge.Tell. Both tests let time pass after the request, so that a missing answer ends
 * in a refusal and the callback is still called exactly once.
 */
using Gridhold.PublisherSdk;

namespace Gridhold.Tests.PublisherSdk;

public sealed class LoginTests : SdkTest
{
    private readonly List<HVOELoginStatus> heard = [];

    public LoginTests() => SecretPrefs.Open("password", "salt");

    [Theory]
    [InlineData("ios_max", """{"result":"yes","token":"SECRET"}""", HVOELoginStatus.Success)]
    [InlineData("android_max", """{"result":"yes","token":"SECRET"}""", HVOELoginStatus.Success)]
    [InlineData("ios_max", """{"result":"yes","token":""}""", HVOELoginStatus.FailAccount)]
    [InlineData("ios_max", """{"result":"yes","token":null}""", HVOELoginStatus.FailAccount)]
    [InlineData("android_max", """{"result":"no"}""", HVOELoginStatus.FailLogin)]
    [InlineData("ios_max", null, HVOELoginStatus.FailTimeOut)]
    [InlineData("uwp", null, HVOELoginStatus.FailLogin)]
    public void A_login_says_how_it_went(string platform, string? answer, HVOELoginStatus status)
    {
        // The platform chooses the provider: ios_max waits for APPLE_LOGIN and android_max for
        // FB_LOGIN, while uwp has none and fails without a timeout.
        Bridge.Answers[HInternalCode.UT_GET_SDK_PLATFORM] = platform;
        Bridge.Answers[HInternalCode.FB_GET_TOKEN] = "SECRET";
        KnowTime();

        HVOLoginMgr.Instance.Login(heard.Add);
        // The provider's page covers the game.
        Run(5);
        // An answer after this long pause still counts. If none follows, the timeout is reported
        // within the next seconds.
        MainLoop.Sleep(60);
        int code = platform == "ios_max" ? HInternalCode.APPLE_LOGIN : HInternalCode.FB_LOGIN;
        if (answer is not null) RecordingBridge.Tell(code, answer);
        Run(4);
        // The login is already decided, so this answer must not call the callback again.
        RecordingBridge.Tell(code, """{"result":"yes","token":"LATE"}""");

        Assert.Equal([status], heard);
        Assert.False(HelvoSDK.ShellIsLoading());
    }

    [Theory]
    [InlineData("yes", true)]
    [InlineData("no", false)]
    [InlineData(null, false)]
    public void Nobody_is_logged_out_before_the_archive_is_safe(string? upload, bool isOut)
    {
        List<bool> done = [];
        Prefs.SetInt("HV_FB_IS_LOGIN", 1);
        HVOLoginMgr.Instance.SignOut(done.Add);
        if (upload is not null) RecordingBridge.Tell(HInternalCode.CLOUD_ARCHIVE_UPLOAD, upload);
        // Long enough for a missing upload to be given up, which has the same effect as "no": the
        // player stays logged in.
        Run(9);
        Assert.Equal([isOut], done);
        Assert.Equal(!isOut, HVOFBLoginNew.Instance.IsLogin());
    }
}
