/*
 * Follows ranking requests from the SDK's calls to the bytes that reach Http.Sender, and the
 * replies back to the callbacks. A long body is gzipped first, then scrambled with the bundle id
 * and signed last. Reply and Last apply the same scrambling with "abc", the bundle id that the
 * base class passes to Init. Refusals are told at once, while replies need a few Ticks, because a
 * scene component runs the requests.
 */
using System.IO.Compression;
using System.Text;
using Com.Gavelo.Rankinglist.R;
using Google.Protobuf;

namespace Gridhold.Tests;

public sealed class RankingTransportTests : RankingTest
{
    private readonly List<HttpCall> sent = [];
    private HttpReply reply = new(200, [], null);

    /// <summary>
    /// Each call gets the reply that stands in the field at that moment, so a test sets it before
    /// it calls.
    /// </summary>
    public RankingTransportTests() => Http.Sender = call =>
    {
        sent.Add(call);
        return Task.FromResult(reply);
    };

    [Fact]
    public void Bodies_are_scrambled_with_the_app_and_signed_with_a_nonce()
    {
        Send(new byte[4]);
        Send(new byte[4]);
        // Four zero bytes show the key itself, which starts over after its third letter.
        Assert.Equal("abca"u8.ToArray(), sent[0].Body);
        Assert.Equal(8f, sent[0].Timeout);
        Assert.Equal(["x-ass-bid", "x-ass-nid", "x-ass-sn"], sent[0].Headers.Keys);
        Assert.Equal("abc", sent[0].Headers["x-ass-bid"]);
        Assert.Matches("^[0-9a-f]{8}(-[0-9a-f]{4}){3}-[0-9a-f]{12}$", sent[0].Headers["x-ass-nid"]);
        // The two bodies are equal, so only the fresh nonce can make the signatures differ.
        Assert.NotEqual(sent[0].Headers["x-ass-nid"], sent[1].Headers["x-ass-nid"]);
        Assert.NotEqual(sent[0].Headers["x-ass-sn"], sent[1].Headers["x-ass-sn"]);

        // An empty body still gets its header, but with an empty signature.
        Send([]);
        Assert.Equal("", sent[2].Headers["x-ass-sn"]);
        // A known digest: MD5 of "message digest".
        Assert.Equal("f96b697d7cb7938d525a2f31aaf161d0", SignTools.getMD5Byte("message "u8.ToArray(), "digest"));
    }

    [Fact]
    public void Only_long_bodies_are_packed()
    {
        // The limit is 1024 bytes: this body goes out unpacked, and one byte more is packed.
        Send(new byte[1024]);
        Assert.Equal(1024, sent[0].Body!.Length);
        Assert.DoesNotContain("content-encoding", sent[0].Headers.Keys);

        byte[] message = [.. Enumerable.Range(0, 1025).Select(static i => (byte)i)];
        // Sends a copy, so that nothing done to the body on its way can touch the array compared
        // below.
        Send([.. message]);
        Assert.Equal("gzip", sent[1].Headers["content-encoding"]);
        // The signature covers the body as it is sent, packed and scrambled, followed by the
        // nonce.
        Assert.Equal(SignTools.getMD5Byte(sent[1].Body!, sent[1].Headers["x-ass-nid"]), sent[1].Headers["x-ass-sn"]);
        using var gzip = new GZipStream(new MemoryStream(SignTools.simple_xor([.. sent[1].Body!], "abc")), CompressionMode.Decompress);
        using var unpacked = new MemoryStream();
        gzip.CopyTo(unpacked);
        Assert.Equal(message, unpacked.ToArray());
    }

    [Fact]
    public void Requests_go_where_the_configuration_says()
    {
        // The first address serves normally and the second in the LAN. A slash at the end is
        // optional.
        HVRURLConfig.SetAddresses("https://a.example", "https://b.example/");
        Sdk.FetchActivity("a", null);
        Sdk.setInLan(true);
        Sdk.FetchTopHistory("r", null);
        Assert.Equal(["https://a.example/v2/a/fetch", "https://b.example/v1/r/fetchTopHistory"], sent.Select(static call => call.Url));

        // Players' names don't travel in the open.
        ExpectError("must begin with https");
        HVRURLConfig.SetAddresses("http://a.example/");
        Assert.Equal(HVRURLConfig.Inside, HVRURLConfig.RANKING);
    }

    [Fact]
    public void What_is_missing_is_refused_at_once()
    {
        // The callbacks fill this list without a single Tick. Where several arguments are missing,
        // the expected codes show which is checked first: the user before the scores, the geo
        // before the ranking, and the bundle before the geo. Code 204 is used for user and ranking
        // alike, so the text is compared too.
        var answers = new List<(int, string?)>();
        void Note(bool isSuccess, int code, string? message, object? result)
        {
            Assert.False(isSuccess);
            Assert.Null(result);
            answers.Add((code, message));
        }
        Sdk.FetchUserRank(["r"], "", Note);
        Sdk.FetchUserRank(null, "7", Note);
        Sdk.CommitRankingScore("", "", [1], "", (isSuccess, code, message) => Note(isSuccess, code, message, null));
        Sdk.CommitRankingScore("r", [], "", (isSuccess, code, message) => Note(isSuccess, code, message, null));
        Sdk.FetchActivityRoom("", "", Note);
        Sdk.FetchActivityRoom("a", "", Note);
        Sdk.FetchTopHistory("", Note);
        // Empties the user and the geo that the calls would otherwise fall back on.
        Sdk.Init("abc", "", "");
        Sdk.FetchRanking("", 0, 1, Note);
        Sdk.CommitRankingScore("r", [], "de", "", (isSuccess, code, message) => Note(isSuccess, code, message, null));
        Sdk.setBundleId("");
        Sdk.FetchRanking("r", 0, 1, Note);
        Assert.Equal(
        [
            (204, "user_id不能为空"), (204, "ranking_id不能为空"), (204, "ranking_id不能为空"), (206, "scores不能为空"), (202, "activity_id不能为空"),
            (207, "room_id不能为空"), (202, "ranking_id不能为空"), (203, "geo 不能为空"), (205, "user_id不能为空"), (201, "bundle_id不能为空"),
        ], answers);
        Assert.Empty(sent);
    }

    [Fact]
    public void Arguments_keep_their_bits()
    {
        // A negative start becomes 0 and drops out of the message, but -1 as the end keeps its
        // bits and becomes 4294967295.
        Sdk.FetchRanking("r", -5, -1, null);
        Assert.Equal(new FetchRankingReq { BundleId = "abc", RankingId = "r", UserGeo = "de", End = uint.MaxValue }, Last(FetchRankingReq.Parser));
        // User "7" and geo "de" come from Init, since the call names no user and passes null for
        // the geo.
        Sdk.CommitRankingScore("r", [5, -1], null, null);
        Assert.Equal(new RankingScoreCommitReq { BundleId = "abc", RankingId = "r", UserId = "7", UserGeo = "de", Score = { 5, uint.MaxValue } }, Last(RankingScoreCommitReq.Parser));
        // The one 7 fills both Progress and Score, and Weight is 1 though the call doesn't name
        // it.
        Sdk.JoinActivity("a", 9L, "x", 7, "", null);
        Assert.Equal(new JoinActivityReqV2 { BundleId = "abc", UserId = "7", ActivityId = "a", EndTime = 9, Weight = 1, ExtendsInfo = "x", Progress = 7, Score = 7 }, Last(JoinActivityReqV2.Parser));

        reply = Reply(new FetchRankingResp { UserInfos = { new RankInfo { UserId = "u", Scores = { uint.MaxValue } } } });
        List<HVRankingInfo>? rows = null;
        Sdk.FetchRanking("r", 0, 9, (_, _, _, list) => rows = list);
        Tick(2);
        // On the way back the same bits are read as a signed number again.
        Assert.Equal(-1, Assert.Single(Assert.Single(rows!).scores));
    }

    [Fact]
    public void A_callback_that_fails_hears_of_it()
    {
        var answers = new List<(bool, int)>();
        void Fail(bool isSuccess, int code)
        {
            answers.Add((isSuccess, code));
            // Throws only on success, so the second call, which reports the failure, gets through.
            // Each request therefore leaves two entries, with different codes: 2001 then 200 for a
            // commit, 200 then 204 for a fetch.
            if (isSuccess) throw new InvalidOperationException("page closed");
        }
        Sdk.CommitRankingScore("r", [1], "", (isSuccess, code, _) => Fail(isSuccess, code));
        Tick(2);
        reply = Reply(new FetchActivityResp { RoomNums = 1 });
        Sdk.FetchActivity("a", (isSuccess, code, _, _) => Fail(isSuccess, code));
        Tick(2);
        Assert.Equal([(true, 2001), (false, 200), (true, 200), (false, 204)], answers);
    }

    [Fact]
    public void Nothing_is_sent_or_told_without_a_component()
    {
        bool isTold = false;
        Sdk.FetchActivity("a", (_, _, _, _) => isTold = true);
        // Takes the component away while the first request is under way. That one has been sent
        // but is never answered to the caller, and the second isn't sent at all.
        Scene.Current.Clear();
        Tick(2);
        Sdk.FetchActivity("a", (_, _, _, _) => isTold = true);
        Tick(2);
        Assert.Single(sent);
        Assert.False(isTold);
    }

    private static HttpReply Reply(IMessage message) => new(200, SignTools.simple_xor(message.ToByteArray(), "abc"), null);

    private void Send(byte[] bytes)
    {
        // One step runs the request up to its first wait, by which time the sender has been
        // called; true means that it is still waiting.
        var exchange = HVRWebRequestMgr.Instance.IEWebRequest("https://a.example/", bytes, static (_, _, _) => { });
        Assert.True(exchange.MoveNext());
    }

    private T Last<T>(MessageParser<T> parser) where T : IMessage<T> => parser.ParseFrom(SignTools.simple_xor([.. sent[^1].Body!], "abc"));
}
