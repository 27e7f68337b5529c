/*
 * Answers mail requests: Answer finds the player's entries by userID, then Get, Change or Move
 * works on them and saves. An entry holds only a status and an end time; texts and reward are
 * taken from the letter with the same id. Entries stay after deletion or expiry, because their
 * presence keeps Get from sending the letter again.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Gridhold.LocalServices;

/// <summary>Keeps the players' mail. What it sends are letters of the ship's crew.</summary>
public sealed class Mailbox(Storage storage)
{
    private const string Path = "services/mail.json";
    private const int Deleted = -1;

    /// <summary>
    /// ToDictionary throws if two letters share an id, so ids in the asset must be unique.
    /// </summary>
    private readonly Dictionary<int, Letter> letters = (DataAssets.Load<LetterCollection>("all_letters") ?? new()).listLetter.ToDictionary(static letter => letter.id);

    private Dictionary<int, Dictionary<int, Entry>>? players;

    private Dictionary<int, Dictionary<int, Entry>> Players =>
        players ??= storage.Load(Path, Read) ?? [];

    public Task<string> Answer(JObject request)
    {
        int userID = (int?)request["userID"] ?? throw new RequestRefusedException(400, "The request has no userID");
        if (!Players.TryGetValue(userID, out Dictionary<int, Entry>? mails)) Players[userID] = mails = [];
        // For "Receive", Intersect drops ids that the player doesn't have and repeated ones, so
        // Move can look up each id without a check.
        return CloudService.Need(request, "action") switch
        {
            "Get" => Get(mails),
            "Change" => Change(mails, (int?)request["mailID"], (int?)request["status"]),
            "Receive" => Move(mails, mails.Keys.Intersect(request["mailIDs"]?.ToObject<int[]>() ?? []), static mail => mail.status is MailArgs.Unread or MailArgs.Read, MailArgs.Done),
            "Delete" => Move(mails, mails.Keys, static mail => mail.status == MailArgs.Done, Deleted),
            _ => throw new RequestRefusedException(400, "There is no such action"),
        };
    }

    private Task<string> Get(Dictionary<int, Entry> mails)
    {
        long now = Clock.UnixSeconds;
        foreach (Letter letter in letters.Values.Where(letter => !mails.ContainsKey(letter.id) && letter.IsDue(GameData.userData)))
        {
            // The time runs from the first Get that finds the letter due: 30 days add 2,592,000
            // seconds.
            mails[letter.id] = new Entry { time = now + (letter.days * 86400L) };
        }
        Save();
        // Entries whose letter is no longer in the asset are left out, so the lookups by key below
        // can't fail.
        return CloudService.Done(mails.Where(mail => mail.Value.status != Deleted && mail.Value.time > now && letters.ContainsKey(mail.Key)).Select(mail => new
        {
            id = mail.Key,
            title = LocalizationUtility.GetLocalization($"mail/{letters[mail.Key].name}/title"),
            content = LocalizationUtility.GetLocalization($"mail/{letters[mail.Key].name}/content"),
            letters[mail.Key].reward,
            mail.Value.status,
            mail.Value.time,
        }));
    }

    /// <summary>A mail is read once. Only receiving takes what is enclosed.</summary>
    private Task<string> Change(Dictionary<int, Entry> mails, int? mailID, int? status)
    {
        if (mailID is not { } id || !mails.TryGetValue(id, out Entry? mail)) throw new RequestRefusedException(404, "There is no such mail");
        bool hasReward = letters.TryGetValue(id, out Letter? letter) && letter.reward.Length > 0;
        // An unread mail with a reward becomes only Read even if Done is asked for, so "Receive"
        // can still take it; without a reward either request makes it Done. The reply carries the
        // status that results.
        if (mail.status == MailArgs.Unread && status is MailArgs.Read or MailArgs.Done) mail.status = hasReward ? MailArgs.Read : MailArgs.Done;
        Save();
        return CloudService.Done(mail.status);
    }

    /// <returns>The ids of the mails that have changed.</returns>
    private Task<string> Move(Dictionary<int, Entry> mails, IEnumerable<int> ids, Func<Entry, bool> mayMove, int status)
    {
        // The array fixes the ids before any status changes. A lazy query would run again for the
        // reply and find nothing left that may move.
        int[] moved = [.. ids.Where(id => mayMove(mails[id]))];
        foreach (int id in moved) mails[id].status = status;
        Save();
        return CloudService.Done(moved);
    }

    /// <summary>
    /// A single null mailbox or null mail rejects the whole text, so the other methods needn't
    /// expect null entries.
    /// </summary>
    private static Dictionary<int, Dictionary<int, Entry>>? Read(string text) =>
        JsonConvert.DeserializeObject<Dictionary<int, Dictionary<int, Entry>>>(text) is { } read
        && read.Values.All(static mails => mails?.Values.All(static mail => mail is not null) == true) ? read : null;

    private void Save() => storage.WriteLater(Path, JsonConvert.SerializeObject(Players)).Forget();

    private sealed class Entry
    {
        public int status;
        public long time;
    }
}
