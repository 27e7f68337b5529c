using System.Globalization;
using System.Text;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Gridhold;

/// <summary>
/// Reads what the service sends. It comes from outside: whatever can't be read is left out with a line in the log, and the
/// rest is worth as much as before.
/// </summary>
public static class MailReader
{
    private const int MostMails = 200;
    private const int LongestTitle = 200;
    private const int LongestContent = 6000;

    /// <summary>More of one item is a slip of the pen. It would take the game away from the player.</summary>
    private const int LargestAmount = 10_000_000;

    /// <summary>The mails, or none if nothing of the reply makes sense.</summary>
    public static List<MailArgs>? ReadMails(string reply)
    {
        if (ReadList(reply) is not { } list) return null;
        var mails = new Dictionary<int, MailArgs>();
        foreach (JToken item in list.Take(MostMails))
        {
            try
            {
                if (item is not JObject fields || fields[nameof(MailArgs.id)] is null) throw new FormatException("It has no id");
                MailArgs mail = fields.ToObject<MailArgs>()!;
                mail.title = Clean(mail.title, LongestTitle);
                mail.content = Clean(mail.content, LongestContent);
                if (ReadReward(mail.reward).Count == 0) mail.reward = null;
                mails.TryAdd(mail.id, mail);
            }
            catch (Exception exception) when (exception is JsonException or ArgumentException or FormatException or OverflowException)
            {
                Log.Warning($"=== MailSystem: a mail can't be read: {Clean(exception.Message, LongestTitle)} ===");
            }
        }
        return mails.Count > 0 || list.Count == 0 ? [.. mails.Values] : null;
    }

    /// <summary>The ids, or none if the reply isn't a list.</summary>
    public static List<int>? ReadIDs(string reply) => ReadList(reply)?.Where(static id => id.Type == JTokenType.Integer)
        .Select(static id => (long)id).Where(static id => id is >= int.MinValue and <= int.MaxValue).Select(static id => (int)id).Distinct().ToList();

    public static List<RewardArgs> ReadReward(string? data)
    {
        var rewards = new Dictionary<string, RewardArgs>();
        foreach (string piece in (data ?? "").Split('&', StringSplitOptions.RemoveEmptyEntries))
        {
            string[] parts = piece.Split('^');
            string digits = string.Concat(parts.ElementAtOrDefault(1)?.Where(char.IsAsciiDigit) ?? []);
            if (!GameData.allItem.dictItemData.ContainsKey(parts[0]) || !int.TryParse(digits, NumberStyles.None, CultureInfo.InvariantCulture, out int num) || num is 0 or > LargestAmount)
            {
                Log.Warning($"=== MailSystem: {Clean(piece, 60)} is no reward ===");
            }
            else if (rewards.TryGetValue(parts[0], out RewardArgs? reward)) reward.num = (int)Math.Min((long)reward.num + num, int.MaxValue);
            else rewards[parts[0]] = new RewardArgs { reward = parts[0], num = num };
        }
        return [.. rewards.Values];
    }

    private static JArray? ReadList(string reply)
    {
        try
        {
            if (JsonConvert.DeserializeObject<JToken>(reply, new JsonSerializerSettings { DateParseHandling = DateParseHandling.None }) is JArray list) return list;
        }
        catch (JsonException)
        {
        }
        Log.Warning("=== MailSystem: the service's answer is no list ===");
        return null;
    }

    /// <summary>Keeps what can be shown.</summary>
    private static string Clean(string? text, int longest)
    {
        var clean = new StringBuilder();
        foreach (Rune rune in (text ?? "").Take(longest).ToArray().AsSpan().EnumerateRunes())
        {
            if (rune.Value == '\n' || !Rune.IsControl(rune)) clean.Append(rune);
        }
        return clean.ToString();
    }
}
