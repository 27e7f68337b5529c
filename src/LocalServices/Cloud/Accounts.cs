using Newtonsoft.Json.Linq;

namespace Gridhold.LocalServices;

/// <summary>The players' accounts.</summary>
internal static class Accounts
{
    private const int FirstID = 10_000;
    private const int LastID = 99_999;

    public static Task<string> Answer(JObject request) => CloudService.Need(request, "action") switch
    {
        "Register" => Register(),
        "GetStatus" => CloudService.Done(new { facebookID = "", appleID = "", googleID = "" }),
        _ => throw new RequestRefusedException(400, "There is no such action"),
    };

    /// <summary>Everyone gets a server of their own, with its own captains.</summary>
    private static Task<string> Register()
    {
        int userID = Rng.Looks.Range(FirstID, LastID + 1);
        return CloudService.Done(new
        {
            udid = Guid.NewGuid().ToString("N"),
            userID,
            serverRegisterTime = Clock.UnixSeconds,
            serverID = 1,
            serverRandomSeed = Rng.Looks.Range(1, int.MaxValue),
            initialUserID = userID,
        });
    }
}
