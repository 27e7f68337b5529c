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
            config.productMode = ProductMode.Release;
        }
        Assert.Empty(asked);
        CheckInSystem.Instance.OnReceive(1);
        ArenaSystem.Instance.Open();
        User.userArena.arenaRank = 3;
        Run(1);
        GameData.OnSave();
        string[] before = Kept();
        Assert.NotEmpty(User.userActivity.dictActivity);

        Clock.Source = static () => StartTime.AddHours(1).AddSeconds(GameTime.RealNow);
        Game.Instance.Restart();
        Run(4);
        Assert.Equal(["/vardo_token", "/accountRegister", "/time"], asked.Take(3));
        Assert.Equal(before, Kept());
        Assert.InRange(TimeManager.Instance.secAFK, 3590, 3610);
        string? udid = User.userAccount.udid;
        Assert.Equal((32, true), (udid!.Length, User.userProgress.isRegister));

        // From now on the player is known.
        GameData.OnSave();
        asked.Clear();
        Game.Instance.Restart();
        Run(5);
        Assert.Equal(["/vardo_token", "/time"], asked.Take(2));
        Assert.Equal(udid, User.userAccount.udid);
    }

    private static string[] Kept() =>
        [.. new object[] { User.userServer, User.userArena, User.userCheckIn, User.userActivity, User.userGear, User.userShop, User.userTask }.Select(SaveFormat.Write)];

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
        Http.Sender = service;
        MsgTimeout box = Assert.Single(Scene.Current.FindAll<MsgTimeout>());
        box.OnContinue();
        Run(5);
        Assert.NotEqual(GameStates.Init, Game.Instance.CurrentState);
        Assert.False(UILanding.Exists);
    }
}
