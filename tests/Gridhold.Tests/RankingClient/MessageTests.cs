/*
 * Pins the wire format of the ranking messages. Each sample pairs a message with its bytes in hex
 * and is checked in both directions, by writing it and by parsing the bytes back. Further tests
 * read forms that the writer doesn't produce, keep fields that the schema doesn't know, and fix
 * the order of the message types in the descriptor.
 */
using Com.Gavelo.Rankinglist.R;
using Google.Protobuf;

namespace Gridhold.Tests;

/// <summary>The service reads these very bytes.</summary>
public sealed class MessageTests
{
    /// <summary>
    /// A key byte is the field number times 8 plus the wire type: 12 is field 2 with a length, 28
    /// is field 5 as a varint. Fields at zero are left out, so Start = 0 writes nothing, but a
    /// field with presence such as RoomWeight must then be absent from the bytes only if its schema
    /// says so. In a varint the low seven bits come first: C8 01 is 72 + 128 = 200. Empty entries
    /// of a repeated field are still written, as in 12 00.
    /// </summary>
    public static TheoryData<IMessage, string> Samples { get; } = new()
    {
        { new FetchRankingReq(), "" },
        { new FetchRankingResp(), "" },
        { new JoinActivityResp(), "" },
        { new FetchRankingReq { RankingId = "r1", Start = 0, End = 9 }, "12 02 72 31 28 09" },
        { new FetchRankingReq { End = uint.MaxValue }, "28 FF FF FF FF 0F" },
        { new RankingScoreCommitReq { BundleId = "abc", Score = { 3, 200 } }, "0A 03 61 62 63 2A 03 03 C8 01" },
        { new UserRankReq { RankingId = { "a", "" } }, "12 01 61 12 00" },
        { new FetchRankingResp { UserInfos = { new RankInfo(), new RankInfo { UserId = "u", Scores = { 5 } } } }, "0A 00 0A 06 0A 01 75 12 01 05" },
        { new JoinActivityReqV2 { ActivityId = "a1", Score = 300 }, "1A 02 61 31 58 AC 02" },
        { new RankingHistoryTopReq { EndTime = ulong.MaxValue }, "20 FF FF FF FF FF FF FF FF FF 01" },
        { new HistoryRankingInfo { EndTime = 1, PlayerList = { "p" } }, "08 01 12 01 70" },
        { new HistoryRankingInfo { PlayerList = { "" } }, "12 00" },
        { new HistoryRankingInfoV2 { PlayerList = { new RankInfo { UserId = "p" } } }, "12 03 0A 01 70" },
        { new FetchActivityResp { RoomNums = 3, RoomWeight = 0 }, "08 03" },
    };

    /// <summary>
    /// The samples are made when the test runs and not at discovery, as messages aren't data that
    /// the test runner can store.
    /// </summary>
    [Theory]
    [MemberData(nameof(Samples), DisableDiscoveryEnumeration = true)]
    public void Messages_have_their_exact_bytes(IMessage message, string bytes)
    {
        Assert.Equal(Bytes(bytes), message.ToByteArray());
        Assert.Equal(message, message.Descriptor.Parser.ParseFrom(Bytes(bytes)));
    }

    [Fact]
    public void Other_forms_are_read_too()
    {
        // Repeated numbers may come one by one (28) or packed (2A), even mixed; all are appended
        // in order.
        Assert.Equal([3u, 200u], RankingScoreCommitReq.Parser.ParseFrom(Bytes("28 03 28 C8 01")).Score);
        Assert.Equal([3u, 200u, 7u], RankingScoreCommitReq.Parser.ParseFrom(Bytes("2A 03 03 C8 01 28 07")).Score);
        // Of a single field that comes twice, the last value counts.
        Assert.Equal("b", RankInfo.Parser.ParseFrom(Bytes("0A 01 61 0A 01 62")).UserId);
        // The length promises five bytes, but only one follows.
        Assert.Throws<InvalidProtocolBufferException>(() => RankInfo.Parser.ParseFrom(Bytes("0A 05 61")));
    }

    [Fact]
    public void A_newer_field_is_kept()
    {
        // Field 9 is unknown to this schema. It is kept, written after the known fields, and
        // counts when messages are compared.
        UserRankInfo newer = UserRankInfo.Parser.ParseFrom(Bytes("48 01 10 02"));
        Assert.Equal(Bytes("10 02 48 01"), newer.ToByteArray());
        Assert.NotEqual(new UserRankInfo { Rank = 2 }, newer);
    }

    [Fact]
    public void The_schema_lists_its_messages_in_their_order()
    {
        Assert.Equal("rankinglist.proto", RankinglistReflection.Descriptor.Name);
        Assert.Equal(22, RankinglistReflection.Descriptor.MessageTypes.Count);
        // Indexes start at 0, so 21 is the last of the 22.
        Assert.Equal((0, 7, 8, 21), (RankingRemoveReq.Descriptor.Index, UserRankInfo.Descriptor.Index, FetchActivityReq.Descriptor.Index, HistoryRankingInfoV2.Descriptor.Index));
    }

    private static byte[] Bytes(string text) => Convert.FromHexString(text.Replace(" ", ""));
}
