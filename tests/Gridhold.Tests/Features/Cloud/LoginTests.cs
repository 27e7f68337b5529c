/*
 * Follows the requests that the game sends while it starts, and checks what becomes of the
 * player's progress. The tests wrap Http.Sender to note requests, to lead them to several services
 * or to make one function fail, then start or restart the game and compare. The order at a start
 * is token, registration if the player is still unknown, then time.
 */
using System.Text;
using Gridhold.LocalServices;
using Newtonsoft.Json.Linq;

namespace Gridhold.Tests;

/// <summary>The way through the cloud at the game's start.</summary>
public sealed class LoginTests : UiTest
{
    private readonly List<string> asked = [];

    public LoginTests()
    {
        Func<HttpCall, Task<HttpReply>> service = Http.Sender;
        Http.Sender = call =>
        {
            // Notes the path together with the action in the body, so "/account" with the action
            // "Register" becomes "/accountRegister". Requests to other addresses are passed on
            // unnoted.
            if (call.Url.StartsWith(CloudFunctionAPI.Inside)) asked.Add(new Uri(call.Url).AbsolutePath + (call.Body is null ? "" : (string?)JObject.Parse(System.Text.Encoding.UTF8.GetString(call.Body))["action"]));
            return service(call);
        };
    }

    private static UserData User => GameData.userData;

    [Fact]
    public void Who_played_without_a_service_keeps_everything_when_it_comes()
    {
        GameConfigAsset config = Assets.Get<GameConfigAsset>("game_config")!;
        config.productMode = ProductMode.DevOffline;
        try
        {
            StartToHome(change: static player => player.userProgress.normalProgress.chapter = 6);
        }
        finally
        {
            // The asset is shared by all tests, so the mode is put back even when the start fails.
            config.productMode = ProductMode.Release;
        }
        Assert.Empty(asked);
        // Gives the player something to lose: a gift taken, an arena rank and activities.
        CheckInSystem.Instance.OnReceive(1);
        ArenaSystem.Instance.Open();
        User.userArena.arenaRank = 3;
        Run(1);
        GameData.OnSave();
        string[] before = Kept();
        Assert.NotEmpty(User.userActivity.dictActivity);

        // The service's first answer comes with a clock that is an hour ahead, so the time away
        // should be about 3600 seconds; ten seconds either way are allowed for the run.
        Clock.Source = static () => StartTime.AddHours(1).AddSeconds(GameTime.RealNow);
        Game.Instance.Restart();
        Run(4);
        Assert.Equal(["/vardo_token", "/accountRegister", "/time"], asked.Take(3));
        // Registration must not reset what was reached without a service.
        Assert.Equal(before, Kept());
        Assert.InRange(TimeManager.Instance.secAFK, 3590, 3610);
        string? udid = User.userAccount.udid;
        Assert.Equal((32, true), (udid!.Length, User.userProgress.isRegister));

        // From now on the player is known.
        GameData.OnSave();
        asked.Clear();
        Game.Instance.Restart();
        Run(5);
        // A second start goes from the token straight to the time, without registering again.
        Assert.Equal(["/vardo_token", "/time"], asked.Take(2));
        Assert.Equal(udid, User.userAccount.udid);
    }

    [Fact]
    public void Each_service_has_an_account_of_its_own_and_hears_of_no_other()
    {
        GameConfigAsset config = Assets.Get<GameConfigAsset>("game_config")!;
        LocalNetwork.Start(new CloudFolder(new MemoryStorage(), "inside"));
        // Taken after the local service has started, so requests to a host that isn't in the
        // dictionary go there.
        Func<HttpCall, Task<HttpReply>> inside = Http.Sender;
        var services = new Dictionary<string, CloudService> { ["one.example"] = new(new CloudFolder(new MemoryStorage(), "one")), ["two.example"] = new(new CloudFolder(new MemoryStorage(), "two")) };
        var told = new List<(string Host, string Text)>();
        var issued = new HashSet<(string Host, string Secret)>();
        Http.Sender = async call =>
        {
            string host = new Uri(call.Url).Host;
            HttpReply reply = await (services.TryGetValue(host, out CloudService? service) ? service.Answer(call) : inside(call));
            if (!call.Url.Contains("spm=")) return reply;
            // Headers and body are joined into one text, so a secret is found wherever it was
            // sent.
            told.Add((host, string.Join(' ', call.Headers.Values) + Encoding.UTF8.GetString(call.Body ?? [])));
            // Only token answers and registrations hand out secrets. Their content is JSON inside
            // a string, so it is parsed twice.
            JObject? content = call.Url.Contains("token") || told[^1].Text.Contains("\"action\":\"Register\"") ? JObject.Parse((string)JObject.Parse(reply.Text)["content"]!) : null;
            foreach (string key in (string[])["token", "udid", "userID"])
            {
                // A bare user number could turn up in other data by chance, so it is searched for
                // together with its key.
                if (content?[key] is { } secret) issued.Add((host, key == "userID" ? $"\"userID\":{secret}," : (string)secret!));
            }
            return reply;
        };
        var accounts = new Dictionary<string, string?>();
        try
        {
            StartToHome(change: static player => player.userStats.mergeCount = 77);
            // The empty address stands for the local service. Two of the three services are
            // visited twice, so a lost account would show on the return.
            foreach (string address in (string[])["", "https://one.example/", "https://two.example", "https://one.example/", ""])
            {
                config.cloudServiceUrl = address;
                GameData.OnSave();
                Game.Instance.Restart();
                Run(5);
                Assert.Equal((GameStates.Home, 77), (Game.Instance.CurrentState, User.userStats.mergeCount));
                // Sends the progress to the service too, since it could carry the account of
                // another service along.
                CloudProgress.Instance.OnUploadProgress(static () => { }, static () => { }, static () => { });
                Run(0.2);
                // Who comes back is known.
                Assert.Equal(accounts.GetValueOrDefault(address, User.userAccount.udid), User.userAccount.udid);
                // Stored after the comparison: a first visit compares the udid with itself, and
                // only a return can fail.
                accounts[address] = User.userAccount.udid;
            }
        }
        finally
        {
            config.cloudServiceUrl = "";
        }
        // Five starts, but three accounts and three registrations.
        Assert.Equal((3, 3), (accounts.Values.Distinct().Count(), told.Count(static call => call.Text.Contains("\"action\":\"Register\""))));
        foreach ((string host, string secret) in issued)
        {
            // Each secret has to come back to the host that issued it. This shows that the search
            // can find it, which gives the next check its meaning.
            Assert.Contains(told, call => call.Host == host && call.Text.Contains(secret));
            Assert.DoesNotContain(told, call => call.Host != host && call.Text.Contains(secret));
        }
    }

    /// <summary>
    /// Serialises these parts of the progress to text, so that they can be compared as a whole
    /// before and after a restart.
    /// </summary>
    private static string[] Kept() =>
        [.. new object[] { User.userServer, User.userArena, User.userCheckIn, User.userActivity, User.userGear, User.userShop, User.userTask }.Select(SaveFormat.Write)];

    /// <summary>
    /// Each of the three requests fails in turn, and each time the start has to stop at the landing
    /// view with a single box.
    /// </summary>
    [Theory]
    [InlineData("vardo_token", "Request timeout")]
    [InlineData("account", "Connection refused")]
    [InlineData("time", "Connection refused")]
    public void A_start_without_an_answer_can_be_tried_again(string function, string error)
    {
        Tolerate("CloudFunctionHandler");
        Func<HttpCall, Task<HttpReply>> service = Http.Sender;
        Http.Sender = call => call.Url.Contains("/" + function) ? Task.FromResult(new HttpReply(0, [], error)) : service(call);
        GameProgram.Start();
        Run(2);
        Assert.True(UILanding.Exists);
        // The service has to answer again before the button is pressed, as the tap starts the next
        // try.
        Http.Sender = service;
        MsgTimeout box = Assert.Single(Scene.Current.FindAll<MsgTimeout>());
        Player.Tap(Assert.Single(box.Object.GetComponentsInChildren<Button>()));
        Run(5);
        Assert.NotEqual(GameStates.Init, Game.Instance.CurrentState);
        Assert.False(UILanding.Exists);
    }
}
