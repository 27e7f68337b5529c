using System.Text;
using Newtonsoft.Json;

namespace Gridhold;

/// <summary>
/// Asks the cloud functions. Whoever asks hears of one end: it worked, it contradicts what the service has, it failed or
/// took too long. An answer to a game that has started anew in the meantime is nobody's any more.
/// </summary>
public static class CloudFunction
{
    /// <summary>Real seconds until an answer is given up.</summary>
    public const int timeout = 15;

    private const int LongestError = 300;

    /// <summary>Requests say whether they come from players or from a game in the making.</summary>
    public static bool IsDev => GameConfig.main.productMode != ProductMode.Release;

    public static Task PostCloudFunctionAsync(string url, string jsonData, Action<string>? onSuccess, Action? onConflict, Action? onFailure, Action? onTimeout, bool needLoading)
    {
        var call = new HttpCall(url)
        {
            Body = Encoding.UTF8.GetBytes(jsonData),
            Headers = new Dictionary<string, string> { ["Content-Type"] = "application/json", ["Authentication"] = Bearer },
            Timeout = timeout,
        };
        return Ask(call, onSuccess, onConflict, onFailure, onTimeout, needLoading);
    }

    /// <summary>Fetches a token, which is all that is ever fetched without a body.</summary>
    public static Task GetCloudFunctionAsync(string url, Action<string>? onSuccess, Action? onFailure, Action? onTimeout)
    {
        var call = new HttpCall(url) { Headers = new Dictionary<string, string> { ["Authentication"] = Bearer }, Timeout = timeout };
        return Ask(call, onSuccess, null, onFailure, onTimeout, needLoading: true);
    }

    private static string Bearer => "Bearer " + TokenManager.Token;

    private static async Task Ask(HttpCall call, Action<string>? onSuccess, Action? onConflict, Action? onFailure, Action? onTimeout, bool needLoading)
    {
        bool isPost = call.Body is not null;
        TokenManager asker = TokenManager.Instance;
        Task<HttpReply> sending = Http.SendAsync(call);
        // What the game answers itself is there at once, and nobody has to wait for it.
        if (needLoading && !sending.IsCompleted) MessageManager.Instance.OnLoading();
        HttpReply reply = await sending;
        if (!Alive(asker)) return;
        try
        {
            if (!reply.IsSuccess) throw new IOException(string.IsNullOrWhiteSpace(reply.Text) ? reply.Error : $"{reply.Error}\n{reply.Text}");
            ResponseWrapper answer = JsonConvert.DeserializeObject<ResponseWrapper>(reply.Text) ?? throw new InvalidDataException("The reply is empty");
            if (answer.logicCode == ResponseWrapper.Success || (isPost && answer.logicCode == ResponseWrapper.Unchanged)) onSuccess?.Invoke(answer.content ?? "");
            else if (isPost && answer.logicCode == ResponseWrapper.Conflict) OnConflict(answer.message);
            else OnFailure(answer.message, answer.logicCode);
        }
        catch (Exception exception)
        {
            if (exception.Message.Contains("timeout", StringComparison.Ordinal) || exception.Message.Contains("Timeout", StringComparison.Ordinal))
            {
                onTimeout?.Invoke();
                Log.Warning("=== CloudFunctionHandler: Request timeout ===");
            }
            else
            {
                OnFailure(exception.Message, 0);
                // A token that is refused even for fetching a new one would be fetched for ever.
                if (isPost && exception.Message.Contains("expired jwt", StringComparison.Ordinal)) TokenManager.Instance.OnTokenExpired();
            }
        }
        MessageManager.Instance.CloseLoading();

        void OnConflict(string? message)
        {
            onConflict?.Invoke();
            Log.Warning(Describe(message, ResponseWrapper.Conflict));
        }

        void OnFailure(string? message, int code)
        {
            onFailure?.Invoke();
            Log.Error(Describe(message, code));
        }

        string Describe(string? message, int code) =>
            $"=== CloudFunctionHandler: Error: {(isPost ? Publish(message ?? "", call) : "No token came")}, Logic Code: {code}";
    }

    /// <summary>A service, or whoever answers in its place, may repeat the token or send a whole page.</summary>
    private static string Publish(string message, HttpCall call)
    {
        string token = call.Headers["Authentication"]["Bearer ".Length..];
        if (token.Length > 0) message = message.Replace(token, "…", StringComparison.Ordinal);
        return message.Length > LongestError ? message[..LongestError] + "…" : message;
    }
}
