namespace Gridhold.Engine;

/// <summary>Requests to web services. They never throw: every ending is a reply.</summary>
public static class Http
{
    /// <summary>More than any service has to say. An endless answer would take all memory.</summary>
    private const int MostBytes = 1 << 26;

    private static readonly Lazy<HttpClient> client = new(static () => new HttpClient
    {
        Timeout = System.Threading.Timeout.InfiniteTimeSpan,
        MaxResponseContentBufferSize = MostBytes,
    });

    /// <summary>Who carries a call out. Tests and services inside the process put themselves here.</summary>
    public static Func<HttpCall, Task<HttpReply>> Sender { get; set; } = SendOverNetwork;

    public static Task<HttpReply> SendAsync(HttpCall call) => Sender(call);

    public static async Task<HttpReply> SendOverNetwork(HttpCall call)
    {
        using var patience = new CancellationTokenSource(TimeSpan.FromSeconds(call.Timeout));
        try
        {
            using HttpRequestMessage request = Convert(call);
            using HttpResponseMessage response = await client.Value.SendAsync(request, patience.Token);
            byte[] body = await response.Content.ReadAsByteArrayAsync(patience.Token);
            int status = (int)response.StatusCode;
            return new HttpReply(status, body, status >= 400 ? $"HTTP {status} {response.ReasonPhrase}" : null);
        }
        catch (OperationCanceledException)
        {
            return new HttpReply(0, [], "Request timeout") { IsTimeout = true };
        }
        catch (Exception exception) when (exception is HttpRequestException or IOException or UriFormatException or InvalidOperationException or NotSupportedException)
        {
            return new HttpReply(0, [], exception.Message);
        }
    }

    private static HttpRequestMessage Convert(HttpCall call)
    {
        var request = new HttpRequestMessage(new HttpMethod(call.Method ?? (call.Body is null ? "GET" : "POST")), call.Url);
        if (call.Body is not null) request.Content = new ByteArrayContent(call.Body);
        foreach ((string name, string value) in call.Headers)
        {
            // Headers about the body, such as its type, are kept with the body.
            if (!request.Headers.TryAddWithoutValidation(name, value)) request.Content?.Headers.TryAddWithoutValidation(name, value);
        }
        return request;
    }
}
