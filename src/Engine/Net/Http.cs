namespace Gridhold.Engine;

/// <summary>Requests to web services. They never throw: every ending is a reply.</summary>
public static class Http
{
    /// <summary>Who carries a call out. Tests and services inside the process put themselves here.</summary>
    public static Func<HttpCall, Task<HttpReply>> Sender { get; set; } =
        static _ => Task.FromResult(new HttpReply(0, [], "Cannot connect to destination host"));

    public static Task<HttpReply> SendAsync(HttpCall call) => Sender(call);
}
