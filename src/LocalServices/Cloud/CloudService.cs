using System.Text;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Gridhold.LocalServices;

/// <summary>The cloud functions. They read and check requests as they come over a network, and answer in the same form.</summary>
public sealed class CloudService
{
    private const int MostBytes = 1 << 24;

    private readonly CloudTokens tokens = new();
    private readonly Dictionary<string, Func<JObject, Task<string>>> functions;

    /// <param name="folder">Keeps the copies of the players' progress. Without it there are none.</param>
    public CloudService(CloudFolder? folder) => functions = new()
    {
        ["mail"] = new Mailbox(Storage.Current).Answer,
        ["version"] = static _ => Done(new CheckVersionArgs { platform = "android", latestVersion = Device.AppVersion }),
        ["time"] = static _ => Done(new { timespan = Clock.UnixSeconds }),
        ["account"] = new Accounts(folder).Answer,
        ["progress"] = new ProgressCopies(folder).Answer,
    };

    public async Task<HttpReply> Answer(HttpCall call)
    {
        string name = new Uri(call.Url).AbsolutePath.TrimStart('/');
        try
        {
            if (name == "vardo_token") return Reply(ResponseWrapper.Success, JsonConvert.SerializeObject(new { token = tokens.Issue() }));
            if (tokens.Check(call.Headers.GetValueOrDefault("Authentication")) is { } fault) return new HttpReply(401, Encoding.UTF8.GetBytes(fault), "HTTP 401");
            if (!functions.TryGetValue(name, out Func<JObject, Task<string>>? function)) return new HttpReply(404, [], "HTTP 404");
            if (call.Body is not { Length: <= MostBytes } body) return new HttpReply(413, [], "HTTP 413");
            return Reply(ResponseWrapper.Success, await function(JObject.Parse(Encoding.UTF8.GetString(body))));
        }
        catch (RequestRefusedException refusal)
        {
            return Reply(refusal.Status, null, refusal.Message);
        }
        catch (Exception exception) when (exception is JsonException or ArgumentException or FormatException or InvalidCastException or OverflowException)
        {
            return Reply(400, null, "The request can't be read");
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return Reply(500, null, exception.Message);
        }
        catch (Exception exception)
        {
            // Whoever asks waits for an answer, whatever has happened here.
            Log.Exception(exception, $"=== CloudService: {name} has failed ===");
            return Reply(500, null, "The service has failed");
        }
    }

    /// <summary>The payload of an answer that is there at once.</summary>
    internal static Task<string> Done(object content) => Task.FromResult(JsonConvert.SerializeObject(content));

    /// <summary>A text that the request can't do without.</summary>
    internal static string Need(JObject request, string key) =>
        (string?)request[key] is { Length: > 0 } text ? text : throw new RequestRefusedException(400, $"The request has no {key}");

    private static HttpReply Reply(int logicCode, string? content, string message = "") =>
        new(200, Encoding.UTF8.GetBytes(JsonConvert.SerializeObject(new { logicCode, content, message })), null);
}
