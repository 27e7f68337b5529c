/*
 * Uses the SDK through its public calls, as a game would, with a DesktopBridge in place of a
 * device. Start sets the bridge before HelvoSDK.Init, and the tests then let the main loop run so
 * that delayed answers arrive in heard. Log joins the lines that the SDK's own log keeps under one
 * filter, so a test can check what a developer would read there.
 */
using System.Runtime.CompilerServices;
using Gridhold.PublisherSdk;

namespace Gridhold.Tests.PublisherSdk;

/// <summary>The SDK in the hands of another game, on a desktop as players have it.</summary>
public sealed class AnotherGameTests : GameTest
{
    private readonly List<string> heard = [];

    private static string Log(Enum_Log filter) => string.Concat(HVUText.Instance.GetText([filter.ToString()]));

    private static void Start(bool isDebug = true)
    {
        // Videos count as seen and purchases as agreed at once, so no test has to play the player.
        HelvoSDK.Bridge = new DesktopBridge { IsDebug = isDebug, ShowVideo = static end => end(true), AskToBuy = static (_, answer) => answer(true) };
        HelvoSDK.Init("cloud-key");
    }

    [Fact]
    public void The_first_steps_of_the_README_work()
    {
        // The compiler fills in the path of this source file, so both files are found in the
        // source tree and not beside the built tests.
        string Read(string file, [CallerFilePath] string here = "") => File.ReadAllText(Path.Combine(Path.GetDirectoryName(here)!, file));
        // Piece 1 lies between the two marker lines. Four spaces are taken from the start of its
        // lines, and the rest must stand in the README word for word.
        string steps = Read("FirstSteps.cs").Split("    // README\n")[1].Replace("\n    ", "\n").Trim();
        Assert.Contains(steps, Read("../../../../src/PublisherSdk/README.md"));

        FirstSteps.Start();
        Run(1);
        FirstSteps.Lose(() => heard.Add("revived"), () => heard.Add("lost"));
        Run(1);
        FirstSteps.BuyGems(gems => heard.Add($"{gems} gems"));
        Run(1);
        Assert.Equal(["revived", "500 gems"], heard);
    }

    [Fact]
    public void What_a_game_reports_is_read_in_the_log_by_its_filters_without_secrets()
    {
        Start();
        Run(1);
        HVDUserData.GetInstance().u_player_email = "ada@example.org";
        HVDEvent.Instance.onLvStart(3, "main", "hard");
        HelvoSDK.IapBuy("4.99", "inApp", (bool _) => { }, "gems_500");
        HVORevenueBPMgr.Instance.PutAllEvent(HVORevenueBPMgr.AdRevenue, 0.02, "USD");
        HVOLoginMgr.Instance.Login(status => heard.Add(status.ToString()));
        RecordingBridge.Tell(HInternalCode.EV_GA_ADJUST_DEEPLINK, "type=gift-value=GIFT-1");
        HelvoSDK.CloudArchiveUpload(isDone => heard.Add($"{isDone}"));
        // The analytics says nothing here, so reports about the player begin after a while.
        Run(12);
        HVDEvent.Instance.onLvComplete();
        Run(2);

        // Sorted, so the check doesn't depend on whether the login or the upload is refused first.
        Assert.Equal(["FailLogin", "False"], heard.Order(StringComparer.Ordinal));
        // With (?s) the dots run across lines, so the three parts must appear in this order:
        // level, purchase, and the count of purchases.
        Assert.Matches("(?s)event_name=lv_start, lv=3.*event_name=iap_success, price=4.99.*u_iap_times=1", Log(Enum_Log.Event));
        Assert.Contains("revenue_ad_002 0.02 USD", Log(Enum_Log.Firebase));
        Assert.Contains("Refused", Log(Enum_Log.FBLogin));
        Assert.Contains("Upload refused", Log(Enum_Log.CloudStorage));
        // The mail address, the cloud key and the gift code were all handed to the SDK above, and
        // none may show up under any filter.
        Assert.DoesNotMatch("ada@example.org|cloud-key|GIFT", string.Concat(HVUText.Instance.GetAllText()));
    }

    [Fact]
    public void What_is_known_outlives_a_crash_after_the_player_looked_elsewhere()
    {
        Start();
        HVDEvent.Instance.onLvStart(3, "main", "hard");
        // Key and value contain & and =, so they show that such signs survive being stored and
        // read back.
        HelvoSDK.CloudArchiveSetData("a&b", "1=2");
        HeadlessHost.LookAway();
        // Happens after the player looked away, so it is lost with the crash and the count below
        // is 1, not 2.
        HVDEvent.Instance.onLvStart(3, "main", "hard");

        // A new main loop without an orderly end stands for the crash.
        _ = new MainLoop(seed: 2);
        Start();
        // Setting null leaves the stored value as it was.
        HelvoSDK.CloudArchiveSetData("a&b", null);

        Assert.Equal(1, HVDUserData.GetInstance().u_lv_times_start);
        Assert.Equal(("1=2", "1=2"), (HelvoSDK.CloudArchiveGetData("a&b"), HelvoSDK.CAGetGameStorage()["a&b"]));
    }

    [Fact]
    public void Without_a_network_everything_is_refused_and_works_again_with_it()
    {
        HVUTime.Address = "https://example.org/time";
        bool isReachable = false;
        // The sender reads isReachable at each call, so flipping the variable is enough to bring
        // the network back.
        Http.Sender = _ => Task.FromResult(isReachable ? new HttpReply(200, "2030-01-07 12:00:00"u8.ToArray(), null) : new HttpReply(0, [], "No network"));
        Start();
        Try();
        Run(10);
        Assert.Equal(["ad False", "FailUTCTime"], heard);

        isReachable = true;
        // Without the time the login ended in FailUTCTime. Once it is known, the login gets as far
        // as the desktop's own refusal, FailLogin.
        HelvoSDK.UTGetUtcTime();
        Run(1);
        heard.Clear();
        Try();
        Run(10);

        // The address is static, so it is emptied before the check, which might throw.
        HVUTime.Address = "";
        Assert.Equal(["FailLogin", "ad True"], heard.Order(StringComparer.Ordinal));

        void Try()
        {
            HelvoSDK.AdVideoShow("v_revive", (bool isSeen) => heard.Add($"ad {isSeen}"));
            HVOLoginMgr.Instance.Login(status => heard.Add(status.ToString()));
        }
    }
}
