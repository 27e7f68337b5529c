/*
 * Sets up just the managers that the cloud client needs and replaces the network with a function
 * of the test. Each request goes into Calls and is answered by the current Answer, log lines go
 * into Logged, and callbacks made with Hear leave their word in Heard. A derived test sets Answer,
 * sends its request and reads these lists.
 */
using System.Text;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Gridhold.Tests;

/// <summary>A cloud client without the rest of the game. The test plays the service.</summary>
public abstract class CloudTest : GameTest
{
    protected CloudTest()
    {
        GameConfig.main = new() { productMode = ProductMode.Release, tokenPassword = "abcdefgh#", tokenSalt = "abcdefgh1234" };
        GameData.userData = new();
        GameData.userData.Init();
        new SceneObject("[Event]").AddComponent<EventManager>();
        var manager = new SceneObject("[Manager]");
        manager.AddComponent<MessageManager>().Init();
        manager.AddComponent<TimeManager>().Init();
        manager.AddComponent<TokenManager>().Init();
        Log.Written += Note;
        Http.Sender = call =>
        {
            Calls.Add(call);
            // Answer is looked up at each request, so a test can change it between two requests.
            return Answer(call);
        };
    }

    protected List<HttpCall> Calls { get; } = [];

    protected List<string> Logged { get; } = [];

    /// <summary>What callbacks have been heard, in order.</summary>
    protected List<string> Heard { get; } = [];

    protected Func<HttpCall, Task<HttpReply>> Answer { get; set; } = static _ => Reply(200, "");

    /// <summary>
    /// Only for a last request with a body, as a get has none.
    /// </summary>
    protected string LastBody => Encoding.UTF8.GetString(Calls[^1].Body!);

    public override void Dispose()
    {
        // The log outlives the test, so without this it would go on calling Note for later tests.
        Log.Written -= Note;
        base.Dispose();
    }

    /// <summary>
    /// The content travels as a string inside the JSON: a string is passed on as it is, and any
    /// other object is serialised first, so its reader has to parse twice.
    /// </summary>
    protected static Task<HttpReply> Reply(int logicCode, object content) =>
        Raw(JsonConvert.SerializeObject(new { logicCode, content = content as string ?? JsonConvert.SerializeObject(content), message = "told" }));

    protected static Task<HttpReply> Raw(string body, int status = 200, string? error = null) =>
        Task.FromResult(new HttpReply(status, Encoding.UTF8.GetBytes(body), error));

    protected Action Hear(string what) => () => Heard.Add(what);

    protected string[] TakeHeard()
    {
        // Copies the words before the list is cleared, so each call returns only what is new.
        string[] heard = [.. Heard];
        Heard.Clear();
        return heard;
    }

    protected void GetToken(string token)
    {
        // This answer stays in place afterwards, so a test has to set its own after the call.
        Answer = _ => Reply(200, new { token });
        Await(TokenManager.Instance.OnRefreshToken(Hear("token"), Hear("no token"), Hear("late token")));
    }

    private void Note(LogLevel level, string text)
    {
        // Log lines may come from several threads.
        lock (Logged) Logged.Add(text);
    }
}
