using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Gridhold;

/// <summary>The player's account at the service. It exists once the player has logged in.</summary>
public sealed class CloudAccount : Singleton<CloudAccount>
{
    private static UserAccount Account => GameData.userData.userAccount;

    /// <summary>Registers who is new to this service. Everyone else is known.</summary>
    public void Init(Action<bool> onSuccess, Action onFailure, Action onTimeout)
    {
        if (!AccountBook.IsKnownHere)
        {
            if (AccountBook.Earlier is not { } earlier)
            {
                Log.Info("=== CloudAuth: udid not exists, this is a new user, start registing new account ===");
                OnRegisterNewAccount(onSuccess, onFailure, onTimeout).Forget();
                return;
            }
            Use(earlier, GameData.OnSave);
        }
        Log.Info($"=== CloudAuth: udid exists, udid {Utility.GetMasked(Account.udid)} ===");
        onSuccess(false);
    }

    public Task OnRegisterNewAccount(Action<bool> onSuccess, Action onFailure, Action onTimeout) => Ask(
        new { action = "Register", openID = "", isDev = CloudFunction.IsDev },
        content =>
        {
            Register(JObject.Parse(content));
            onSuccess(true);
        },
        onFailure,
        onTimeout);

    /// <summary>
    /// Links an account elsewhere. If it leads to another player already, the first callback hears of that one's id; otherwise
    /// it leads to this player from now on.
    /// </summary>
    public void OnLinkAccount(string linkType, string linkID, Action<string> onSuccessLoginIn, Action onSuccessLink, Action onFailure, Action onTimeout)
    {
        if (!IsRegistered()) return;
        Ask(
            new { action = "Link", isDev = CloudFunction.IsDev, Account.udid, linkType, linkID },
            content =>
            {
                string? owner = (string?)Need(JObject.Parse(content), "udid");
                if (string.IsNullOrEmpty(owner)) onSuccessLink();
                else onSuccessLoginIn(owner);
            },
            onFailure,
            onTimeout).Forget();
    }

    public void OnUnlinkAccount(string linkType, string linkID, Action onSuccess, Action onFailure, Action onTimeout)
    {
        if (IsRegistered()) OnUnlinkAccount(Account.udid!, linkType, linkID, onSuccess, onFailure, onTimeout);
    }

    /// <summary>Takes a link from any player of whom it has been found to lead to.</summary>
    public void OnUnlinkAccount(string udid, string linkType, string linkID, Action onSuccess, Action onFailure, Action onTimeout) => Ask(
        new { action = "Unlink", isDev = CloudFunction.IsDev, udid, linkType, linkID },
        content =>
        {
            if ((bool)Need(JObject.Parse(content), "success")) onSuccess();
            else onFailure();
        },
        onFailure,
        onTimeout).Forget();

    public void OnGetLinkStatus(Action<LinkStatusArgs> onSuccess, Action onFailure, Action onTimeout) => Ask(
        new { action = "GetStatus", isDev = CloudFunction.IsDev, Account.udid },
        content => onSuccess(JsonConvert.DeserializeObject<LinkStatusArgs>(content) ?? new()),
        onFailure,
        onTimeout).Forget();

    private static Task Ask(object request, Action<string> onSuccess, Action onFailure, Action onTimeout) => CloudFunction.PostCloudFunctionAsync(
        CloudFunctionAPI.GetFunctionUrl(CloudFunctionNames.F_ACCOUNT), JsonConvert.SerializeObject(request), onSuccess, onFailure, onFailure, onTimeout, needLoading: true);

    private static JToken Need(JObject reply, string key) => reply[key] ?? throw new InvalidDataException($"The reply has no {key}");

    private static bool IsRegistered()
    {
        if (!string.IsNullOrEmpty(Account.udid)) return true;
        Log.Error("=== CloudAccount: udid not exists, please register a new account first ===");
        return false;
    }

    /// <summary>
    /// Who has played before the first registration stays on the server they know: its age and its captains belong to their
    /// arena, their activities and their leaderboards.
    /// </summary>
    private static void Register(JObject reply)
    {
        string udid = (string?)Need(reply, "udid") is { Length: > 0 } id ? id : throw new InvalidDataException("The reply has no udid");
        var server = new UserServer
        {
            serverRegisterTime = (long)Need(reply, "serverRegisterTime"),
            serverID = (int)Need(reply, "serverID"),
            serverRandomSeed = (int)Need(reply, "serverRandomSeed"),
            initialUserID = (int)Need(reply, "initialUserID"),
        };
        var account = new AccountBook.Entry(udid, (int)Need(reply, "userID"));
        if (GameData.userData.userServer.serverRegisterTime == 0) GameData.userData.userServer = server;
        Use(account, static () => ActionArgs.Raise(ActionType.Register));
        Log.Info($"=== CloudAuth: successfully set user account udid {Utility.GetMasked(udid)}");
        Log.Info($"=== CloudAuth: sucessfully register a user. result: {Account.userID} ===");
        GameData.userData.userProgress.isRegister = true;
    }

    private static void Use(AccountBook.Entry account, Action save)
    {
        // At a ranking service the number of another service's account may be somebody else's.
        if (AccountBook.IsKnownHere || RankingSDK.IsInside) RankingSDK.Leave(Account.userID);
        AccountBook.Use(account);
        RankingSDK.SetUserID(Account.userID);
        // The player has been away since the save before.
        long lastSave = Account.saveTime;
        save();
        Account.saveTime = lastSave;
    }
}
