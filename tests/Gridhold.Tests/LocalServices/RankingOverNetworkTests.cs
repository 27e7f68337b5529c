/*
 * Runs the ranking client against a RankingService through an HttpListener on the loopback
 * address, with the test itself standing on the wire between them. Sdk.FetchRanking or
 * Sdk.CommitRankingScore sends a request, Receive takes it off the listener, Reply has the service
 * answer it, and Answer waits for the client's callback. The callbacks fill answers, from which
 * Answer takes exactly one entry and empties the list, so a request has to be finished before the
 * next one starts.
 */
using System.Net;
using Gridhold.LocalServices;

namespace Gridhold.Tests;

/// <summary>The same client and the same service with a real connection between them, on a good and on a bad day.</summary>
public sealed class RankingOverNetworkTests : RankingTest
{
    private readonly HttpListener server = new();
    private readonly RankingService service;
    private readonly List<(bool IsSuccess, int Code, List<HVRankingInfo>? Rows)> answers = [];
    private int absences;

    public RankingOverNetworkTests()
    {
        // Listener and client get the same string, so they meet at one port; HttpListener demands
        // the slash at the end of a prefix.
        string address = $"http://127.0.0.1:{HttpTests.FreePort()}/";
        server.Prefixes.Add(address);
        server.Start();
        service = new RankingService(Files);
        HVRURLConfig.SetAddresses(address);
        HVRWebRequestMgr.Instance.WentAway = () => absences++;
        Http.Sender = Http.SendOverNetwork;
    }

    [Fact]
    public void Only_good_answers_count_and_absence_is_told_once()
    {
        // A commit brings no rows, so null takes their place and both kinds of answer fit one
        // list. The 2000 characters are counted again when the row is fetched below.
        Sdk.CommitRankingScore("r", [3], new string('x', 2000), (isSuccess, code, _) => answers.Add((isSuccess, code, null)));
        Reply(Receive());
        Assert.Equal((true, 2001, null), Answer());

        HttpListenerContext call = Fetch();
        Reply(call);
        (bool isSuccess, int code, List<HVRankingInfo>? rows) = Answer();
        Assert.Equal((true, 200), (isSuccess, code));
        Assert.Equal((2000, "7"), (Assert.Single(rows!).extends_info.Length, rows![0].user_id));

        // The header is exchanged after the client has sent it. The copy ignores case, so the new
        // value replaces the old one however the name was spelt, instead of standing beside it.
        Reply(Fetch(), static call => call with { Headers = new Dictionary<string, string>(call.Headers, StringComparer.OrdinalIgnoreCase) { ["x-ass-sn"] = new string('0', 32) } });
        Assert.Equal((false, 401, null), Answer());
        // One byte more in the body is enough for the service to refuse with 401.
        Reply(Fetch(), static call => call with { Body = [.. call.Body!, 0] });
        Assert.Equal((false, 401, null), Answer());

        // HttpListener sends status 200 unless told otherwise, so 204 is the client's own verdict
        // on a body that it can't read.
        Fetch().Response.Close([0xFF, 0xFF, 0xFF], willBlock: false);
        Assert.Equal((false, 204, null), Answer());
        Assert.Equal(0, absences);

        // The connection is cut in the middle of the answer.
        call = Fetch();
        // A hundred bytes are promised and three are flushed out before the abort, so the client
        // has begun to read when the connection breaks.
        call.Response.ContentLength64 = 100;
        call.Response.OutputStream.Write([1, 2, 3]);
        call.Response.OutputStream.Flush();
        call.Response.Abort();
        Assert.Equal((false, 4000, null), Answer());

        // The client waits eight seconds; the test has less patience.
        Http.Sender = static call => Http.SendOverNetwork(call with { Timeout = 0.2f });
        call = Fetch();
        Assert.Equal((false, 4000, null), Answer());
        // This reply comes after the client has reported 4000. It must not lead to a second
        // callback, which the empty list at the end confirms.
        Reply(call);
        // The cut connection and the timeout both gave 4000, yet the absence was told once for the
        // two.
        Assert.Equal(1, absences);

        Http.Sender = Http.SendOverNetwork;
        Reply(Fetch());
        Assert.True(Answer().IsSuccess);
        Assert.Empty(answers);
    }

    public override void Dispose()
    {
        server.Close();
        base.Dispose();
    }

    private HttpListenerContext Fetch()
    {
        Sdk.FetchRanking("r", 0, 100, (isSuccess, code, _, list) => answers.Add((isSuccess, code, list)));
        return Receive();
    }

    private HttpListenerContext Receive() => Await(server.GetContextAsync());

    /// <summary>Lets the service answer what arrived, or what somebody has made of it on the way.</summary>
    private void Reply(HttpListenerContext context, Func<HttpCall, HttpCall>? tamper = null)
    {
        using var body = new MemoryStream();
        context.Request.InputStream.CopyTo(body);
        var call = new HttpCall(context.Request.Url!.ToString())
        {
            Body = body.ToArray(),
            Headers = context.Request.Headers.AllKeys.ToDictionary(static name => name!, name => context.Request.Headers[name]!, StringComparer.OrdinalIgnoreCase),
        };
        HttpReply reply = service.Answer(tamper is null ? call : tamper(call));
        context.Response.StatusCode = reply.Status;
        try
        {
            // Closing without blocking keeps the test's thread free, as the client still has to
            // run before it can read the answer.
            context.Response.Close(reply.Body, willBlock: false);
        }
        catch (HttpListenerException)
        {
            // The client has given up.
        }
    }

    private (bool IsSuccess, int Code, List<HVRankingInfo>? Rows) Answer()
    {
        // Single fails if a callback came twice, and clearing the list keeps this answer from
        // being taken for the next one.
        Await(Delay.Until(() => answers.Count > 0));
        (bool, int, List<HVRankingInfo>?) answer = Assert.Single(answers);
        answers.Clear();
        return answer;
    }
}
