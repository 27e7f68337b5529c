/*
 * Checks how requests to the cloud functions end, with the service played by the Answer of the
 * base class. Each test sets an answer, sends a post or a get, and compares the callbacks noted in
 * Heard or the requests noted in Calls. Besides the outcome of a request, the tests cover the
 * replacement of expired tokens, the secrecy of the token in log and preferences, answers that
 * come too late, and the building of addresses.
 */
namespace Gridhold.Tests;

public sealed class CloudFunctionTests : CloudTest
{
    private const string Token = "1893456000.0123456789abcdef";

    public CloudFunctionTests() => Tolerate("CloudFunctionHandler");

    /// <summary>
    /// The same answer is given to a post and to a get. Code 304 is a success for the post only,
    /// and 409 is a conflict for the post but a plain failure for the get. A timeout, whether
    /// reported by the client or by a gateway, counts as late, while a refused connection is a
    /// failure.
    /// </summary>
    [Theory]
    [InlineData("""{"logicCode":200,"content":"x"}""", 200, null, "done x", "done x")]
    [InlineData("""{"logicCode":304,"content":"x"}""", 200, null, "done x", "failed")]
    [InlineData("""{"logicCode":409,"message":"newer"}""", 200, null, "conflict", "failed")]
    [InlineData("""{"logicCode":500,"message":"broken"}""", 200, null, "failed", "failed")]
    [InlineData("""{"logicCode":200,"content":{"x":1}}""", 200, null, "failed", "failed")]
    [InlineData("<html>Log in to this network</html>", 200, null, "failed", "failed")]
    [InlineData("", 200, null, "failed", "failed")]
    [InlineData("", 0, "Connection refused", "failed", "failed")]
    [InlineData("", 0, "Request timeout", "late", "late")]
    [InlineData("", 504, "HTTP 504 Gateway Timeout", "late", "late")]
    public void Each_end_is_heard_once(string body, int status, string? error, string afterPost, string afterGet)
    {
        Answer = _ => Raw(body, status, error);
        Post();
        Assert.Equal([afterPost], TakeHeard());
        Await(CloudFunction.GetCloudFunctionAsync("https://a/", content => Heard.Add("done " + content), Hear("failed"), Hear("late")));
        Assert.Equal([afterGet], TakeHeard());
        // Callbacks may be null, whatever the answer is.
        Await(CloudFunction.PostCloudFunctionAsync("https://a/", "{}", null, null, null, null, false));
    }

    [Fact]
    public void An_expired_token_is_replaced_and_the_request_is_not_repeated()
    {
        GetToken(Token);
        // Only the posts carry a body here, so a call without one is the request for a new token.
        Answer = call => call.Body is null ? Reply(200, new { token = "fresh" }) : Raw("expired jwt", 401, "HTTP 401");
        Post();
        Assert.Equal(["token", "failed"], TakeHeard());
        // The three calls are the first token, the refused post and the new token. A repeated post
        // would be a fourth.
        Assert.Equal(3, Calls.Count);
        Post();
        Assert.Equal("Bearer fresh", Calls[3].Headers["Authentication"]);

        // A service that refuses even those who want a new token isn't asked for ever.
        Answer = static _ => Raw("expired jwt", 401, "HTTP 401");
        Calls.Clear();
        Post();
        // One post and one try for a token, after which the client gives up.
        Assert.Equal(2, Calls.Count);
    }

    [Fact]
    public void No_token_appears_in_the_log_or_readable_in_a_file()
    {
        GetToken(Token);
        Prefs.Save();
        Assert.DoesNotContain(Token, Files.Read("prefs.json"));
        // Answers that repeat the token as plain text, as JSON, in an error message, and in the
        // content as an object or a string, since each form might reach the log another way.
        string[] repeats = [Token, $"{{\"token\":\"{Token}\"}}", $"{{\"logicCode\":500,\"message\":\"{Token}\"}}", $"{{\"logicCode\":200,\"content\":{{\"token\":\"{Token}\"}}}}", $"{{\"logicCode\":200,\"content\":\"{Token}\"}}"];
        foreach (string body in repeats)
        {
            foreach ((int status, string? error) in ((int, string?)[])[(200, null), (500, "HTTP 500")])
            {
                Answer = _ => Raw(body, status, error);
                Post();
                Await(TokenManager.Instance.OnRefreshToken(Hear("token"), Hear("no token"), Hear("late")));
            }
        }
        // Neither a token with a line break nor an empty one is accepted, so the next post must
        // still carry the last good token.
        GetToken("with a\nline");
        GetToken("");
        Assert.Equal("no token", Heard[^1]);
        Post();
        Assert.Equal("Bearer " + Token, Calls[^1].Headers["Authentication"]);
        // Shows that answers were logged at all; without this, the check for the missing token
        // would prove nothing.
        Assert.Contains(Logged, static text => text.Contains("Logic Code: 500"));
        // The last ten characters are looked for as well, so a token that is cut short in the log
        // is found too.
        Assert.DoesNotContain(Logged, static text => text.Contains(Token) || text.Contains(Token[^10..]));
    }

    [Fact]
    public void An_answer_for_a_game_that_is_over_changes_nothing()
    {
        // Holds the answer back until the token manager has been destroyed, which is how the
        // client learns that its game is over.
        var late = new TaskCompletionSource<HttpReply>();
        Answer = _ => late.Task;
        Task asked = CloudFunction.PostCloudFunctionAsync("https://a/", "{}", _ => Heard.Add("done"), Hear("conflict"), Hear("failed"), Hear("late"), false);
        TokenManager.Instance.Object.Destroy();
        late.SetResult(new HttpReply(200, """{"logicCode":200,"content":""}"""u8.ToArray(), null));
        Await(asked);
        Assert.Empty(Heard);
    }

    [Fact]
    public void Functions_have_addresses()
    {
        Assert.Equal("https://cloud.invalid/mail?spm=", CloudFunctionAPI.GetFunctionUrl("F_MAIL"));
        // The base address may end with a slash or lack one; the result has exactly one before the
        // function's name. The token function has a base address of its own, and its spm value is
        // escaped.
        GameConfig.main.cloudServiceUrl = "https://cloud.example.org/v1/";
        GameConfig.main.cloudTokenUrl = "https://key.example.org";
        GameConfig.main.cloudSpm["F_TOKEN"] = "a b";
        Assert.Equal("https://cloud.example.org/v1/time?spm=", CloudFunctionAPI.GetFunctionUrl("F_GET_TIME"));
        Assert.Equal("https://key.example.org/vardo_token?spm=a%20b", CloudFunctionAPI.GetFunctionUrl("F_TOKEN"));
        Assert.Equal("Function F_SERVER not found.", Assert.Throws<ArgumentException>(static () => CloudFunctionAPI.GetFunctionUrl("F_SERVER")).Message);
    }

    private void Post() =>
        Await(CloudFunction.PostCloudFunctionAsync("https://a/", "{}", content => Heard.Add("done " + content), Hear("conflict"), Hear("failed"), Hear("late"), true));
}
