/*
 * Checks the SDK's smaller device services against a recording bridge. Bridge.Answers sets what a
 * question returns at once, RecordingBridge.Tell plays an answer that arrives later, and
 * Bridge.Count and Bridge.Last show what was really sent. Several tests count the messages,
 * because the rule is that a question is not asked at all.
 */
using Gridhold.PublisherSdk;

namespace Gridhold.Tests.PublisherSdk;

public sealed class DeviceServicesTests : SdkTest
{
    [Fact]
    public void What_cannot_change_is_asked_once_for_each_thing()
    {
        Bridge.Answers[HInternalCode.UT_GET_APP_INSTALL] = "no";
        Assert.False(HelvoSDK.UTGetAppInstall("a"));
        Assert.False(HelvoSDK.UTGetAppInstall("a"));
        Assert.False(HelvoSDK.UTGetAppInstall("b"));
        // Three questions make two messages: the second one about "a" is answered from memory,
        // which works for a "no" as well.
        Assert.Equal(2, Bridge.Count(HInternalCode.UT_GET_APP_INSTALL));

        // An empty answer isn't remembered, so the language is asked again and found as soon as
        // there is one.
        Assert.Equal("", HelvoSDK.UTGetLanguage());
        Bridge.Answers[HInternalCode.UT_GET_LANGUAGE] = "de";
        Assert.Equal("de", HelvoSDK.UTGetLanguage());
    }

    /// <summary>
    /// No answer gives -1, and a single number is the height itself. Of four numbers the height is
    /// the last minus the second: 200 - 80 = 120.
    /// </summary>
    [Theory]
    [InlineData("", -1)]
    [InlineData("96", 96)]
    [InlineData("0-80-1080-200", 120)]
    public void The_cut_out_of_the_screen_has_a_height(string answer, int height)
    {
        Bridge.Answers[HInternalCode.UT_GET_NOTCH] = answer;
        Assert.Equal(height, HelvoSDK.UTGetNotchHeight());
    }

    [Theory]
    [InlineData("https://example.org/a", true)]
    [InlineData("http://example.org/", true)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("mailto:a@example.org", false)]
    [InlineData("calc.exe", false)]
    public void Only_pages_of_the_web_are_opened(string url, bool isOpened)
    {
        HelvoSDK.OPOpenUrl(url);
        // Addresses that are neither http nor https are dropped before they reach the bridge.
        Assert.Equal(isOpened ? 1 : 0, Bridge.Count(HInternalCode.OP_OPEN_URL));
    }

    [Fact]
    public void A_young_player_cannot_pay_more_than_the_limit()
    {
        // An amount of zero is refused without asking.
        Assert.False(HelvoSDK.ANTICanPay(0));
        Assert.Equal(0, Bridge.Count(HInternalCode.ANTI_CAN_PAY));

        HelvoSDK.ANTICanPay(4.99f);
        // The amount goes out in whole hundredths. As a float 4.99 lies slightly below its value,
        // so times 100 it is cut to 498.
        Assert.Equal("498", Bridge.Last(HInternalCode.ANTI_CAN_PAY));
    }

    [Fact]
    public void A_gift_code_changes_the_record_and_works_once()
    {
        List<string> heard = [];
        HelvoSDK.GameCodeQueryAndActivate("GIFT", heard.Add);
        // An answer of this form sets fields of the player's record by name; the unknown field is
        // passed over without harm to the other.
        RecordingBridge.Tell(HInternalCode.GAMECODE_QUERY, "uattr::{u_pass_state=2},{nothing=1}");
        RecordingBridge.Tell(HInternalCode.GAMECODE_ACTIVATE, "ok");
        // The code is known as used, so the callback gets an empty text and no second query is
        // sent.
        HelvoSDK.GameCodeQueryAndActivate("GIFT", heard.Add);

        Assert.Equal(2, User.u_pass_state);
        Assert.Equal(["uattr::{u_pass_state=2},{nothing=1}", ""], heard);
        Assert.Equal(1, Bridge.Count(HInternalCode.GAMECODE_QUERY));
    }

    [Fact]
    public void Who_redeems_a_code_twice_before_the_answer_gets_one_gift()
    {
        List<string> heard = [];
        // Both requests are made before any answer, so the second can't yet know that the code is
        // used; it still gets the empty text.
        for (int i = 0; i < 2; i++) HelvoSDK.GameCodeQueryAndActivate("GIFT", heard.Add);
        RecordingBridge.Tell(HInternalCode.GAMECODE_QUERY, "500 gems");
        RecordingBridge.Tell(HInternalCode.GAMECODE_ACTIVATE, "ok");
        Assert.Equal(["500 gems", ""], heard);
    }

    [Fact]
    public void A_login_never_writes_its_token_to_the_log()
    {
        List<string> log = [];
        // A named function, so that the same listener can be taken off the static event again.
        void Listen(LogLevel level, string text) => log.Add(text);
        Log.Written += Listen;
        List<bool> heard = [];

        HVOFBLoginNew.Instance.FBLogin(heard.Add);
        RecordingBridge.Tell(HInternalCode.FB_LOGIN, """{"result":"yes","token":"SECRET"}""");
        HVOFBLoginNew.Instance.FBLogin(heard.Add);
        // Broken JSON must count as a failed login, and the complaint about it must not quote the
        // text.
        RecordingBridge.Tell(HInternalCode.FB_LOGIN, "{SECRET");
        HVOFBLoginNew.Instance.FBLogin(heard.Add);
        // The third login gets no answer and is given up within this time.
        Run(121);

        Log.Written -= Listen;
        Assert.Equal([true, false, false], heard);
        // The first login still holds; the two failures after it don't log the player out.
        Assert.True(HVOFBLoginNew.Instance.IsLogin());
        Assert.DoesNotContain(log, static line => line.Contains("SECRET"));
    }

    [Fact]
    public void The_help_desk_learns_whom_it_talks_to()
    {
        User.u_lv_max = 12;
        HelvoSDK.AIHelpOpenRPA("E001");
        Assert.Equal("free,level_12", Bridge.Last(HInternalCode.AIHELP_TAGS));
        Assert.Contains("E001", Bridge.Last(HInternalCode.AIHELP_OPEN_RPA));
    }
}
