/*
 * Declares the shapes in which HVRWebRequestMgr hands results to the game, and the one in which
 * its transport hands raw replies to the code that reads them.
 */
namespace Gridhold.RankingClient;

/// <summary>How answers arrive: whether it worked, a code, a text, and what was asked for if it came.</summary>
public sealed partial class HVRaninSDK
{
    public delegate void onBoolCallback(bool isSucess, int code, string? message);

    /// <summary>
    /// The list is null on failure, but also on success when the code is 2001, so check it before
    /// use.
    /// </summary>
    public delegate void onFetchRankingCallback(bool isSucess, int code, string? message, List<HVRankingInfo>? list);

    public delegate void onFetchUserRankCallback(bool isSucess, int code, string? message, List<HVUserRankInfo>? list);

    public delegate void onFetchActivityCallback(bool isSucess, int code, string? message, HVFetchActivityResp? msg);

    public delegate void onJoinActivityCallback(bool isSucess, int code, string? message, string? room_id);

    public delegate void onFetchActivityRoomCallback(bool isSucess, int code, string? message, List<HVActivtyRoomInfo>? list);

    public delegate void onFetchActivityHistoryTopCallback(bool isSucess, int code, string? message, List<HVHistoryRankingInfo>? list);

    public delegate void onFetchTopHistoryCallback(bool isSucess, int code, string? message, List<HVHistoryTopInfo>? list);

    /// <summary>
    /// Null bytes mean failure; an empty array with code 2001 means success without data.
    /// </summary>
    public delegate void onWebRequestCallback(byte[]? bytes, string? error, int code);
}
