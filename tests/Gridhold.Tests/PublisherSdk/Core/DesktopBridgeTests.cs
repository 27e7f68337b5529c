/*
 * Checks how DesktopBridge answers the SDK: facts about the desktop come back from the call
 * itself, while videos, purchases and uploads report through HelvoSDK.CallBack frames later. The
 * constructor collects those reports in heard and keeps the purchase's answer in bought, so a test
 * can decide for the player.
 */
using Gridhold.PublisherSdk;

namespace Gridhold.Tests.PublisherSdk;

/// <summary>The desktop in place of a device: what it knows comes at once, all else in a later frame.</summary>
public sealed class DesktopBridgeTests : GameTest
{
    private readonly List<string> heard = [];
    private Action<bool>? bought;

    public DesktopBridgeTests()
    {
        HelvoSDK.Bridge = new DesktopBridge { ShowVideo = static end => end(true), AskToBuy = (_, answer) => bought = answer };
        HVUCallback.Instance.Init();
        // Codes are written in hexadecimal and texts are cut at the first percent sign, so an
        // empty text leaves a blank behind its code.
        HelvoSDK.CallBack += (code, text) => heard.Add($"{code:X} {text.Split('%')[0]}");
    }

    [Fact]
    public void It_knows_itself()
    {
        Device.Language = "de-DE";
        Device.AppVersion = "1.2.3";
        // The version code gives two digits to each later part: 1 × 10000 + 2 × 100 + 3 = 10203.
        Assert.Equal(("android_max", "de-DE", "10203"), (HelvoSDK.UTGetSDKPlatfrom(), HelvoSDK.UTGetLanguage(), HelvoSDK.UTGetVersionCode()));
        Assert.True(HelvoSDK.AdIsVideo("v_revive") && !HelvoSDK.UTGetGameDebug() && !HVUInvoke.Instance._HasNAd("n_start"));
        Device.AppVersion = "1.0.0";
    }

    [Theory]
    [InlineData(HInternalCode.AD_V_SHOW, "504 show,111 ,112 ,504 success")]
    [InlineData(HInternalCode.AD_SPLASH_SHOW, "505 cancel")]
    [InlineData(HInternalCode.IAP_RESTORE, "602 ")]
    [InlineData(HInternalCode.CLOUD_ARCHIVE_UPLOAD, "2515 no")]
    public void What_takes_time_is_answered_in_a_later_frame(int code, string answers)
    {
        HelvoSDK.Invoke(code);
        Assert.Empty(heard);
        Tick(2);
        Assert.Equal(answers, string.Join(',', heard));
    }

    [Theory]
    [InlineData(true, "601 asking,601 yes,117 yes")]
    [InlineData(false, "601 asking,601 canceled")]
    public void A_purchase_waits_for_the_player(bool isBought, string answers)
    {
        HelvoSDK.Invoke(HInternalCode.IAP_BUY, "iap_4_99");
        Assert.Empty(heard);
        Run(1);

        // The answer is heard without another frame. A refusal ends with "canceled" and doesn't
        // bring the 117 that follows a purchase.
        bought!(isBought);

        Assert.Equal(answers, string.Join(',', heard));
    }

    [Fact]
    public void Mail_is_the_only_address_that_is_no_page_of_the_web()
    {
        List<string> opened = [];
        Action<string> before = Device.Browser;
        Device.Browser = opened.Add;

        // The ampersand is escaped, or the subject would end there and a new field begin.
        HelvoSDK.OPMail("crew@example.org", "", "Help & more", "a=b", "");
        // Dropped, because a mail address passes through OPMail but not as a page to open.
        HelvoSDK.Invoke(HInternalCode.OP_OPEN_URL, "mailto:a@example.org");
        HelvoSDK.OPOpenUrl("https://example.org/x");

        // The browser is static, so it is put back before the check can fail.
        Device.Browser = before;
        Assert.Equal(["mailto:crew%40example.org?subject=Help%20%26%20more&body=a%3Db", "https://example.org/x"], opened);
    }

    [Fact]
    public void Minimising_the_window_saves_what_is_known()
    {
        HeadlessHost.Hide(5);
        Assert.Equal(["100 ", "101 "], heard);
    }
}
