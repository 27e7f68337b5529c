/*
 * Gives mail tests a game in release mode whose mail requests are answered by the test itself. The
 * constructor wraps the sender set up by the local network: mail calls are recorded in Requests
 * and handed to Answer, while others pass through unchanged. A test sets Answer before it starts
 * the game, because the first list is fetched during the start.
 */
using System.Text;
using Gridhold.LocalServices;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Gridhold.Tests;

/// <summary>The game online, with a mail service that the test plays.</summary>
public abstract class MailTest : UiTest
{
    private readonly ProductMode modeBefore = Config.productMode;

    protected MailTest()
    {
        Config.productMode = ProductMode.Release;
        LocalNetwork.Start();
        // Kept after LocalNetwork.Start, so that calls other than mail still reach the local
        // services.
        Func<HttpCall, Task<HttpReply>> others = Http.Sender;
        Http.Sender = call =>
        {
            if (!call.Url.Contains("/mail?", StringComparison.Ordinal)) return others(call);
            JObject request = JObject.Parse(Encoding.UTF8.GetString(call.Body!));
            Requests.Add(request);
            // Answer is looked up at each call, so a test can replace it while the game runs.
            return Answer((string)request["action"]!, request);
        };
    }

    /// <summary>What the mail service was asked.</summary>
    protected List<JObject> Requests { get; } = [];

    protected Func<string, JObject, Task<HttpReply>> Answer { get; set; } = static (_, _) => Reply("[]");

    protected static MailSystem Mail => MailSystem.Instance;

    protected static bool HasDot => PinSystem.Instance.pinGraph["pin_mail"].isPined;

    private static GameConfigAsset Config => Assets.Get<GameConfigAsset>("game_config")!;

    protected static int Count(string item) => ItemSystem.Instance.GetItemNum(item);

    /// <summary>
    /// Gives null for an unknown ID despite the exclamation mark, so a test that uses it then fails
    /// on the missing mail.
    /// </summary>
    protected static MailArgs Get(int id) => Mail.listMailArgs.Find(mail => mail.id == id)!;

    /// <summary>
    /// The content is JSON inside a JSON string: Reply("[1]") sends
    /// {"logicCode":200,"content":"[1]","message":""}.
    /// </summary>
    protected static Task<HttpReply> Reply(string content) => Raw(JsonConvert.SerializeObject(new { logicCode = 200, content, message = "" }));

    protected static Task<HttpReply> Raw(string body) => Task.FromResult(new HttpReply(200, Encoding.UTF8.GetBytes(body), null));

    /// <summary>
    /// Status 0 with an empty body stands for a request that got no reply, unlike a reply that
    /// carries an error code.
    /// </summary>
    protected static Task<HttpReply> NoAnswer() => Task.FromResult(new HttpReply(0, [], "Request timeout"));

    /// <summary>
    /// Unix seconds counted from the test's start time, so In(-1) has already run out.
    /// </summary>
    protected static long In(int seconds) => new DateTimeOffset(StartTime).ToUnixTimeSeconds() + seconds;

    /// <summary>Lets the game start from the files, as after its program has ended.</summary>
    protected void StartAgain()
    {
        GameProgram.Start();
        // Exists is asked before Instance, as there may be no game yet. The limit of 600 ticks
        // keeps a start that never reaches home from hanging the test.
        for (int i = 0; i < 600 && !(Game.Exists && Game.Instance.CurrentState == GameStates.Home); i++) Tick();
        Run(1);
    }

    public override void Dispose()
    {
        Config.productMode = modeBefore;
        base.Dispose();
    }
}
