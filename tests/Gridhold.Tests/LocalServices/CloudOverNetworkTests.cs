/*
 * Runs the cloud's clients against the cloud service through an HTTP listener on this machine. The
 * constructor points the game's configuration at the listener and starts Serve, which hands each
 * request to the service or, when one is set, to the accident. The clients' callbacks leave words
 * in Heard, and the tests take them out after each step, so a missing, wrong or second callback
 * fails. One test follows a player through a whole account, the other goes through broken replies.
 */
using System.Net;
using Gridhold.LocalServices;

namespace Gridhold.Tests;

/// <summary>The cloud's clients and its functions with a real connection between them, on good and on bad days.</summary>
public sealed class CloudOverNetworkTests : CloudTest
{
    private readonly HttpListener server = new();
    /// <summary>
    /// The cloud has a storage of its own, apart from the one in which the game saves.
    /// </summary>
    private readonly CloudService service = new(new CloudFolder(new MemoryStorage(), "copies"));
    private readonly CloudAccount account;
    private readonly CloudProgress progress;

    /// <summary>What becomes of a call on its way; normally the service answers it.</summary>
    private Func<HttpListenerContext, Task>? accident;

    /// <summary>Seconds that the client waits. Long, as a busy machine may be slow to answer.</summary>
    private float patience = 15f;

    public CloudOverNetworkTests()
    {
        string address = $"http://127.0.0.1:{HttpTests.FreePort()}/";
        server.Prefixes.Add(address);
        server.Start();
        GameConfig.main.cloudServiceUrl = address;
        // Patience is read at each call, so a test can change it midway. At 15 seconds the client
        // still gives up before Await does at 20.
        Http.Sender = call => Http.SendOverNetwork(call with { Timeout = patience });
        var cloud = new SceneObject("[Cloud]");
        account = cloud.AddComponent<CloudAccount>();
        progress = cloud.AddComponent<CloudProgress>();
        Serve().Forget();
    }

    private static UserAccount Account => GameData.userData.userAccount;

    [Fact]
    public void A_player_registers_links_saves_and_comes_back()
    {
        Await(TokenManager.Instance.OnRefreshToken(Hear("token"), Hear("no token"), Hear("late")));
        Await(account.OnRegisterNewAccount(isNew => Heard.Add($"new {isNew}"), Hear("failed"), Hear("late")));
        Assert.Equal(["token", "new True"], TakeHeard());
        // Kept here because the local account is replaced further down.
        string udid = Account.udid!;
        account.OnLinkAccount("Folder", "copies", Heard.Add, Hear("linked"), Hear("failed"), Hear("late"));
        Assert.Equal("linked", Next());
        GameData.userData.userStats.mergeCount = 4321;
        Upload();
        Assert.Equal("saved", Next());

        // An older record never takes the place of a newer one.
        Account.saveTime = -5;
        Upload();
        Assert.Equal("conflict", Next());

        // An empty account stands for a player who comes back without the old save; it registers
        // as somebody new.
        GameData.userData.userAccount = new();
        Await(account.OnRegisterNewAccount(static _ => { }, Hear("failed"), Hear("late")));
        account.OnLinkAccount("Folder", "copies", Heard.Add, Hear("linked"), Hear("failed"), Hear("late"));
        // The folder already belongs to the first account, so its udid is heard in place of
        // "linked".
        Assert.Equal(udid, Next());
        Download(udid);
        Assert.Equal(4321, SaveFormat.Read<UserData>(Next())!.userStats.mergeCount);
        account.OnUnlinkAccount("Folder", "copies", Hear("unlinked"), Hear("not mine"), Hear("late"));
        // The link belongs to the first account, so the new one can't undo it.
        Assert.Equal("not mine", Next());
        // The two fields are joined, so "copies" alone means that one holds it and the other adds
        // nothing.
        account.OnGetLinkStatus(links => Heard.Add(links.folder + links.folderID), Hear("failed"), Hear("late"));
        Assert.Equal("copies", Next());
    }

    [Fact]
    public void Bad_days_end_in_a_callback_and_change_nothing()
    {
        Tolerate("CloudFunctionHandler");
        // Compared again after all the accidents, to show that no bad reply has left a trace in
        // the account.
        string before = SaveFormat.Write(Account);
        // Nobody has a token yet.
        Download("x");
        Assert.Equal("no data", Next());
        Await(TokenManager.Instance.OnRefreshToken(Hear("token"), Hear("no token"), Hear("late")));
        Assert.Equal("token", Next());
        // A path, a short word and a well-formed id that nobody has must all end alike.
        foreach (string udid in (string[])["../user/userdata", "x", Guid.NewGuid().ToString("N")])
        {
            Download(udid);
            Assert.Equal("no data", Next());
        }

        var late = new TaskCompletionSource();
        // The request is taken but not answered, so the client's half second runs out.
        accident = _ => late.Task;
        patience = 0.5f;
        Register("late");
        patience = 15f;
        late.SetResult();
        accident = static context => Close(context, 200, "<html>Welcome to the hotel</html>");
        Register("failed");
        // The envelope is valid JSON this time and only its content is refused; the udid "a" must
        // not reach the account.
        accident = static context => Close(context, 200, """{"logicCode":200,"content":"{\"udid\":\"a\",\"userID\":5}"}""");
        Register("failed");
        accident = static context => Close(context, 503, "");
        Register("failed");
        accident = static context =>
        {
            context.Response.Abort();
            return Task.CompletedTask;
        };
        Register("failed");

        // The token ends. The first request fails, the next one has a new token.
        accident = null;
        Clock.Source = static () => StartTime.AddDays(60);
        Download("x");
        Assert.Equal("no data", Next());
        // The first token was logged further up, so the second entry is the renewal. Registering
        // before it could still go out with the old token.
        Await(Delay.Until(() => Logged.Count(static text => text.Contains("new token obtained")) == 2));
        Assert.Equal(before, SaveFormat.Write(Account));
        Await(account.OnRegisterNewAccount(static _ => { }, Hear("failed"), Hear("late")));
        // Success is silent here, so an empty list means that neither "failed" nor "late" was
        // called.
        Assert.Empty(Heard);
        Assert.NotNull(Account.udid);
    }

    public override void Dispose()
    {
        // Closing the listener ends the wait in Serve with an exception that it catches.
        server.Close();
        base.Dispose();
    }

    private static Task Close(HttpListenerContext context, int status, string body)
    {
        context.Response.StatusCode = status;
        context.Response.Close(System.Text.Encoding.UTF8.GetBytes(body), willBlock: false);
        return Task.CompletedTask;
    }

    private void Register(string end)
    {
        Await(account.OnRegisterNewAccount(isNew => Heard.Add($"new {isNew}"), Hear("failed"), Hear("late")));
        Assert.Equal([end], TakeHeard());
    }

    private void Upload() => progress.OnUploadProgress(Hear("saved"), Hear("failed"), Hear("late"), Hear("conflict"));

    private void Download(string udid) => progress.OnDownloadProgress(udid, Heard.Add, Hear("failed"), Hear("no data"), Hear("late"));

    /// <summary>
    /// Waits for a callback and insists on exactly one.
    /// </summary>
    private string Next()
    {
        Await(Delay.Until(() => Heard.Count > 0));
        return Assert.Single(TakeHeard());
    }

    private async Task Serve()
    {
        while (server.IsListening)
        {
            HttpListenerContext context;
            try
            {
                context = await server.GetContextAsync();
            }
            catch (Exception exception) when (exception is HttpListenerException or ObjectDisposedException)
            {
                return;
            }
            if (accident is not null)
            {
                // Not awaited, so a call that is left hanging doesn't keep the next ones from
                // being taken.
                accident(context).Forget();
                continue;
            }
            using var body = new MemoryStream();
            context.Request.InputStream.CopyTo(body);
            HttpReply reply = await service.Answer(new HttpCall(context.Request.Url!.ToString())
            {
                Body = context.Request.HttpMethod == "POST" ? body.ToArray() : null,
                Headers = context.Request.Headers.AllKeys.ToDictionary(static name => name!, name => context.Request.Headers[name]!),
            });
            await Close(context, reply.Status, reply.Text);
        }
    }
}
