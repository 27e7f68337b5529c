using Newtonsoft.Json;

namespace Gridhold;

/// <summary>
/// The player's accounts at all services that the game has used. An id means nothing to another service, or somebody else.
/// The record holds only the one in use; the others lie among the device's settings, which are written as one with it.
/// </summary>
public static class AccountBook
{
    private const string ISSUER = "cloud_issuer";
    private const string OTHERS = "cloud_accounts";

    private static UserAccount Account => GameData.userData.userAccount;

    /// <summary>The service that issued the account in the player's record. Older games knew only the built-in one.</summary>
    private static string Issuer => Prefs.GetString(ISSUER, CloudFunctionAPI.Inside);

    /// <summary>Whether the player's account is one of the present service.</summary>
    public static bool IsKnownHere => !string.IsNullOrEmpty(Account.udid) && Issuer == CloudFunctionAPI.Service;

    /// <summary>The account that the player had here before, or none.</summary>
    public static Entry? Earlier => Read().GetValueOrDefault(CloudFunctionAPI.Service);

    /// <summary>Puts an account of the present service in the player's record, and keeps the one that was there.</summary>
    public static void Use(Entry account)
    {
        Dictionary<string, Entry> others = Read();
        if (!string.IsNullOrEmpty(Account.udid)) others[Issuer] = new Entry(Account.udid, Account.userID);
        others.Remove(CloudFunctionAPI.Service);
        (Account.udid, Account.userID) = (account.Udid, account.UserID);
        Prefs.SetString(ISSUER, CloudFunctionAPI.Service);
        Prefs.SetString(OTHERS, JsonConvert.SerializeObject(others));
    }

    /// <summary>Another player begins, who has none of these accounts.</summary>
    public static void Forget() => Prefs.Delete(OTHERS);

    private static Dictionary<string, Entry> Read()
    {
        try
        {
            return JsonConvert.DeserializeObject<Dictionary<string, Entry>>(Prefs.GetString(OTHERS)) ?? [];
        }
        catch (JsonException exception)
        {
            Log.Warning($"=== AccountBook: the accounts can't be read: {exception.Message} ===");
            return [];
        }
    }

    public sealed record Entry(string Udid, int UserID);
}
