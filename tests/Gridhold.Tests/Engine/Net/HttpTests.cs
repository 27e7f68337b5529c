/*
 * Runs Http.SendOverNetwork against a real HttpListener on the loopback interface, so calls pass
 * through real sockets. The constructor opens the server on a free port and Dispose closes it. A
 * test plays both sides: it starts a call, answers it as the server or stays silent, then awaits
 * the reply and checks it.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Gridhold.Tests;

public sealed class HttpTests : GameTest
{
    private readonly HttpListener server = new();
    private readonly string address;

    public HttpTests()
    {
        address = $"http://127.0.0.1:{FreePort()}/";
        server.Prefixes.Add(address);
        server.Start();
    }

    [Fact]
    public void Body_and_headers_arrive_and_an_error_keeps_its_body()
    {
        Task<HttpReply> reply = Http.SendOverNetwork(new HttpCall(address)
        {
            Body = "{}"u8.ToArray(),
            Headers = new Dictionary<string, string> { ["Content-Type"] = "application/json", ["Authentication"] = "Bearer x" },
        });
        // The call is under way but not awaited yet, since it can't finish before this test has
        // taken the request and answered it.
        HttpListenerContext call = Await(server.GetContextAsync());
        Assert.Equal("POST", call.Request.HttpMethod);
        Assert.Equal("application/json", call.Request.ContentType);
        Assert.Equal("Bearer x", call.Request.Headers["Authentication"]);
        Assert.Equal(2, call.Request.ContentLength64);
        call.Response.StatusCode = 401;
        call.Response.Close(Encoding.UTF8.GetBytes("expired jwt"), willBlock: false);

        HttpReply answer = Await(reply);
        Assert.Equal((401, "expired jwt", false), (answer.Status, answer.Text, answer.IsSuccess));
        Assert.Contains("401", answer.Error);
    }

    [Fact]
    public void A_service_that_stays_silent_is_a_timeout()
    {
        // Nothing takes the request from the listener, so only the limit of 0.1 seconds ends the
        // wait.
        HttpReply reply = Await(Http.SendOverNetwork(new HttpCall(address) { Timeout = 0.1f }));
        Assert.True(reply.IsTimeout);
        Assert.Contains("timeout", reply.Error);
    }

    [Theory]
    [InlineData("http://127.0.0.1:1/")]
    [InlineData("no address")]
    [InlineData("file:///etc/passwd")]
    public void What_can_not_be_reached_is_an_error_without_a_status(string wrong)
    {
        // Even a malformed address or a foreign scheme has to come back as a reply with status 0,
        // not as an exception.
        HttpReply reply = Await(Http.SendOverNetwork(new HttpCall(wrong)));
        Assert.Equal((0, false, false), (reply.Status, reply.IsSuccess, reply.IsTimeout));
    }

    /// <summary>A port of its own for each test: a connection left by another must not answer here.</summary>
    internal static int FreePort()
    {
        // Port 0 lets the system pick a free one. Returning disposes the probe, which frees the
        // port for the server.
        using var probe = new TcpListener(IPAddress.Loopback, 0);
        probe.Start();
        return ((IPEndPoint)probe.LocalEndpoint).Port;
    }

    public override void Dispose()
    {
        server.Close();
        base.Dispose();
    }
}
