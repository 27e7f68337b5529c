using System.Text;
using Newtonsoft.Json;

namespace Gridhold;

/// <summary>
/// Sends events to the analytics service, in order and in the background. It says nothing until it is started, and it is
/// only started with an address. What the service can't take now waits for the next event; nobody in the game waits for it.
/// </summary>
public sealed class AnalyticsClient
{
    private const int LongestQueue = 500;
    private const int LargestBatch = 50;

    private readonly List<object> waiting = [];
    private string? url;
    private string apiKey = "";
    private string userID = "";
    private long session;
    private bool isSending;

    public void Start(string address, string key, string user)
    {
        (url, apiKey, userID) = (address, key, user);
        StartSession();
    }

    /// <summary>Someone sits down to play.</summary>
    public void StartSession()
    {
        session = Milliseconds;
        Send("session_start");
    }

    public void EndSession() => Send("session_end");

    public void Send(string name, params ReadOnlySpan<(string Key, object Value)> properties)
    {
        if (url is null) return;
        var values = new Dictionary<string, object>();
        foreach ((string key, object value) in properties) values[key] = value;
        if (waiting.Count >= LongestQueue) waiting.RemoveAt(0);
        // With an id of its own an event that arrives twice counts once.
        waiting.Add(new { user_id = userID, event_type = name, time = Milliseconds, session_id = session, insert_id = Guid.NewGuid(), event_properties = values });
        if (!isSending) SendWaiting(url).Forget();
    }

    private static long Milliseconds => Clock.UnixSeconds * 1000;

    private async Task SendWaiting(string address)
    {
        isSending = true;
        bool goesOn = true;
        while (goesOn && waiting.Count > 0)
        {
            object[] batch = [.. waiting.Take(LargestBatch)];
            waiting.RemoveRange(0, batch.Length);
            HttpReply reply = await Http.SendAsync(new HttpCall(address)
            {
                Body = Encoding.UTF8.GetBytes(JsonConvert.SerializeObject(new { api_key = apiKey, events = batch })),
                Headers = new Dictionary<string, string> { ["Content-Type"] = "application/json" },
            });
            goesOn = reply.IsSuccess;
            if (goesOn) continue;
            bool isRefused = reply.Status is >= 400 and < 500 and not 408 and not 429;
            if (!isRefused) waiting.InsertRange(0, batch);
            Log.Info($"=== AnalyticsClient: {batch.Length} events {(isRefused ? "were refused" : "have to wait")}: {reply.Error} ===");
        }
        isSending = false;
    }
}
