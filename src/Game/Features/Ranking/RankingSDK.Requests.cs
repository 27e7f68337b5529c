/*
 * Sends, reads, likes and removes leaderboard rows through HVRaninSDK, whose answers arrive in
 * callbacks. Join and Like both fetch a row with AskForRow, work on its RankingJsonData and write
 * the whole row back with Commit. Fetch adds rows to the lists of RankingData. The extra info of a
 * row may have been written by someone else, so RankingJsonData.Read checks it and gives null for
 * what is no record.
 */
namespace Gridhold;

/// <summary>What is asked of the service, and what is made of its answers.</summary>
public sealed partial class RankingSDK
{
    private const string ROW_FOUND = "查询对应固定榜中用户的排名成功";
    private const string ROW_FAILED = "查询对应固定榜中用户的排名失败";
    private const string LIST_FOUND = "查询固定榜分值信息成功";
    private const string LIST_FAILED = "查询固定榜分值信息失败";
    private const string NOTHING = " 无返回值";

    /// <summary>Sends the scores as they are now. The likes received so far are part of the row, so it is read first.</summary>
    private static void Join(RankingType type, Action? callback)
    {
        // With userID 0 nothing is sent. The callback still runs, because RankingSystem loads the
        // board and closes the loading screen from it.
        if (!Exists || GameData.userData.userAccount.userID == 0)
        {
            callback?.Invoke();
            return;
        }
        AskForRow(type, PlayerID, callback, row =>
        {
            RankingJsonData? before = row is null ? null : RankingJsonData.Read(row.extends_info);
            UserProfile profile = GameData.userData.userProfile;
            // Name and avatar are today's, the likes those of the stored row: 7 stay 7, and a
            // missing or unreadable row starts at 0.
            var info = new RankingJsonData { userName = profile.userName, userAvatar = profile.userAvatar, likes = before?.likes ?? 0 };
            List<int> score = GetScore(type);
            // A value in before means that row was there. The score is the new one, but the rank
            // dates from before it was sent, which is why RankingData.GetPlayer prefers the list.
            if (before is not null) RankingData.SetPlayer(type, Row(info, PlayerID, score, (int)Math.Min(row!.rank, int.MaxValue)));
            Commit(type, PlayerID, score, info, callback);
        });
    }

    /// <summary>Takes a player off the boards, who has another number from now on.</summary>
    public static void Leave(int userID)
    {
        if (!Exists || userID == 0) return;
        foreach (RankingType type in (ReadOnlySpan<RankingType>)[RankingType.Power, RankingType.Chapter])
        {
            Service.RemoveRankingUser(Number(userID), GetRankingID(type), GetRoomID(type), null);
        }
    }

    private static void Fetch(RankingType type, Action<bool> callback)
    {
        if (!Exists)
        {
            callback(false);
            return;
        }
        Service.FetchRanking(GetRankingID(type), GetRoomID(type), 0, LONGEST_LIST, (isSuccess, _, _, list) =>
        {
            if (!isSuccess) Log.Info(LIST_FAILED);
            else Log.Info(list is null ? LIST_FOUND + NOTHING : LIST_FOUND);
            List<RankingUserInfo> rows = RankingData.GetList(type);
            int rank = 0;
            foreach (HVRankingInfo row in (list ?? []).Take(LONGEST_LIST))
            {
                // Only a readable row raises the rank, so no number is left out: if the second of
                // three can't be read, the third gets rank 2. Rows are added to what is there, so
                // the caller clears the list first, as RankingSystem.Load does.
                if (RankingJsonData.Read(row.extends_info) is { } info) rows.Add(Row(info, row.user_id, row.scores, ++rank));
            }
            callback(isSuccess);
        });
    }

    /// <summary>The service knows only scores, so a like is the same row once more with one like more.</summary>
    private static void Like(RankingType type, string userID, Action action)
    {
        if (!Exists) return;
        AskForRow(type, userID, null, row =>
        {
            if (row is null || RankingJsonData.Read(row.extends_info) is not { } info) return;
            if (info.likes < int.MaxValue) info.likes++;
            Commit(type, userID, row.scores, info, null);
            action();
        });
    }

    /// <summary>
    /// An answer without a row is still a success and reaches onRow as null: Join then writes a
    /// first row, Like gives up. Only a failed request runs onFailed.
    /// </summary>
    private static void AskForRow(RankingType type, string userID, Action? onFailed, Action<HVUserRankInfo?> onRow) =>
        Service.FetchUserRank([GetRankingID(type)], userID, GetRoomID(type), (isSuccess, _, _, list) =>
        {
            HVUserRankInfo? row = list?.FirstOrDefault();
            if (isSuccess)
            {
                Log.Info(row is null ? ROW_FOUND + NOTHING : ROW_FOUND);
                onRow(row);
                return;
            }
            Log.Info(ROW_FAILED);
            onFailed?.Invoke();
        });

    /// <summary>
    /// The callback runs after a failure too, so loading a board goes on even if the score wasn't
    /// taken.
    /// </summary>
    private static void Commit(RankingType type, string userID, List<int> score, RankingJsonData info, Action? callback) =>
        Service.CommitRankingScore(userID, GetRankingID(type), score, GetRoomID(type), info.Write(), (isSuccess, code, message) =>
        {
            Log.Info(isSuccess ? "提交活动数据成功" : $"提交活动数据失败{Number(code)}{message}");
            callback?.Invoke();
        });

    private static RankingUserInfo Row(RankingJsonData info, string userID, List<int> score, int rank) =>
        new() { userName = info.userName, userAvatar = info.userAvatar, likes = info.likes, userID = userID, score = score, rank = rank };
}
