using System.Globalization;
using Newtonsoft.Json;

namespace Gridhold;

/// <summary>
/// Remembers which rewards the service was asked for and which have been paid, because an answer can be lost on its way or
/// come twice. It lies among the device's settings, which are written as one with the player's goods.
/// </summary>
public sealed class MailClaims
{
    private const string KEY = "mail_claims_";

    private readonly string key;
    private readonly Content content;

    public MailClaims(int userID)
    {
        // Another service has other mails under the same numbers.
        string service = CloudFunctionAPI.Service is var address && address != CloudFunctionAPI.Inside ? "@" + address : "";
        key = KEY + userID.ToString(CultureInfo.InvariantCulture) + service;
        content = Read(Prefs.GetString(key));
    }

    /// <summary>What was asked for and not answered, by mail.</summary>
    public IReadOnlyDictionary<int, string> Open => content.open;

    public bool IsPaid(int mailID) => content.paid.Contains(mailID);

    public void Ask(IEnumerable<MailArgs> mails)
    {
        foreach (MailArgs mail in mails) content.open[mail.id] = mail.reward ?? "";
        Save();
        Prefs.Save();
    }

    /// <summary>The reward is about to be granted, in this same moment.</summary>
    public void Pay(int mailID)
    {
        content.open.Remove(mailID);
        content.paid.Add(mailID);
        Save();
    }

    /// <summary>The service didn't agree.</summary>
    public void Forget(int mailID)
    {
        if (content.open.Remove(mailID)) Save();
    }

    private void Save() => Prefs.SetString(key, JsonConvert.SerializeObject(content));

    private static Content Read(string text)
    {
        try
        {
            return JsonConvert.DeserializeObject<Content>(text, new JsonSerializerSettings { NullValueHandling = NullValueHandling.Ignore }) ?? new();
        }
        catch (JsonException exception)
        {
            Log.Warning($"=== MailSystem: the claims can't be read: {exception.Message} ===");
            return new();
        }
    }

    private sealed class Content
    {
        public Dictionary<int, string> open = [];
        public SortedSet<int> paid = [];
    }
}
