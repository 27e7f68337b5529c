/*
 * Links the player's progress with Facebook or a folder through CloudAccount, and undoes such
 * links. Both kinds of linking meet in Link, which has four outcomes: linked, so the ID is noted
 * and the data uploaded; already owned by another player, so that owner's data is downloaded;
 * refused; or no service, the last two ending in a tip. linkStatusArgs holds the links known here,
 * and OnGetLinkStatus replaces it with the service's answer.
 */
namespace Gridhold;

/// <summary>What the player's progress at the service is linked with: an account elsewhere, or a folder.</summary>
public sealed partial class SettingManager
{
    public const string Folder = "Folder";

    private const string Facebook = "Facebook";

    /// <summary>A link that leads to another player, until it is clear whose progress goes on.</summary>
    private (string Type, string ID, string Owner)? contestedLink;

    public LinkStatusArgs linkStatusArgs { get; private set; } = new();

    public void OnLinkFacebook(Action? callbackSucceed)
    {
        if (!IsOnline(CloudAccount.Exists)) return;
        MessageManager.Instance.OnLoading();
        Log.Info("=== 开始登陆: OnLinkFacebook ===");
        HVOFBLoginNew.Instance.FBLogin(isLoggedIn =>
        {
            // Comes before both outcomes, so a failed login doesn't leave the loading screen up
            // either.
            CloseLoading();
            if (isLoggedIn) Link(Facebook, HVOFBLoginNew.Instance.GetToken(), callbackSucceed);
            else TellLinkFailed();
        });
    }

    public void OnUnlinkFacebook(Action? callbackSucceed)
    {
        // An empty ID means that nothing is linked, so there is nothing to log out of or to tell
        // the service.
        if (linkStatusArgs.facebookID.Length > 0 && CloudAccount.Exists)
        {
            HVOFBLoginNew.Instance.FBLogout();
            Log.Info("=== 登出成功: OnUnlinkFacebook ===");
            CloudAccount.Instance.OnUnlinkAccount(
                Facebook,
                linkStatusArgs.facebookID,
                static () => Log.Info("=== 解绑成功: OnUnlinkFacebook ==="),
                static () => Log.Info("=== 解绑失败: OnUnlinkFacebook ==="),
                static () => { });
        }
        // Cleared without waiting for the service, whose answers above only go to the log. The
        // callback therefore runs offline too.
        linkStatusArgs.facebookID = "";
        callbackSucceed?.Invoke();
    }

    public void OnLinkFolder(Action? callbackSucceed)
    {
        // The folder itself serves as the ID, and NoteLink stores it as folderID once the link
        // succeeds.
        if (IsOnline(CloudAccount.Exists)) Link(Folder, linkStatusArgs.folder, callbackSucceed);
    }

    /// <summary>The copy stays in the folder.</summary>
    public void OnUnlinkFolder(Action? callbackSucceed)
    {
        if (!IsOnline(CloudAccount.Exists)) return;
        CloudAccount.Instance.OnUnlinkAccount(
            Folder,
            linkStatusArgs.folderID,
            () =>
            {
                (linkStatusArgs.folderID, linkStatusArgs.savedTime) = ("", 0);
                // Runs only after the service has confirmed, unlike with Facebook.
                // linkStatusArgs.folder is left as it is, so OnLinkFolder can use it again.
                callbackSucceed?.Invoke();
            },
            TellNoService,
            TellNoService);
    }

    public void OnGetLinkStatus(Action callback)
    {
        // Offline the caller still gets its callback, with the links known so far.
        if (GameConfig.main.productMode == ProductMode.DevOffline || !CloudAccount.Exists)
        {
            callback();
            return;
        }
        CloudAccount.Instance.OnGetLinkStatus(
            links =>
            {
                Log.Info("=== 获取链接状态: OnGetLinkStatus ===");
                // The whole object is replaced, so read the property again after the callback
                // instead of keeping an earlier reference.
                linkStatusArgs = links;
                callback();
            },
            () =>
            {
                Log.Info("=== 获取链接状态失败: OnGetLinkStatus ===");
                // A refusal also calls back, with linkStatusArgs unchanged.
                callback();
            },
            TellNoService);
    }

    private static void CloseLoading() => MessageManager.Instance.CloseLoading();

    private static void Tell(string key) => TipManager.Instance.OnTip(LocalizationUtility.GetLocalization(key));

    private static void TellLinkFailed() => Tell("tip/tip_link_failed");

    private static void TellNoService() => Tell("tip/tip_cloud_failed");

    /// <summary>Without a service to ask, the player is told so.</summary>
    private static bool IsOnline(bool hasService)
    {
        // The tip is shown here, so callers only have to stop on false.
        if (!hasService) Tell("tip/tip_offline");
        return hasService;
    }

    private void Link(string type, string id, Action? callbackSucceed)
    {
        Log.Info($"=== 登陆成功: OnLink{type} ===");
        CloudAccount.Instance.OnLinkAccount(
            type,
            id,
            owner =>
            {
                Log.Info($"=== 登录成功: OnLink{type} ===");
                // Set before the download starts, so that type, ID and owner are in place for what
                // follows it. linkStatusArgs doesn't get the ID on this path.
                contestedLink = (type, id, owner);
                OnDownloadData(owner);
            },
            () =>
            {
                Log.Info($"=== 登录成功: OnLink{type} ===");
                Tell("tip/tip_link_succeed");
                // Noted before the upload, so that linkStatusArgs already holds the new ID when
                // callbackSucceed is handed on.
                NoteLink(type, id);
                OnUploadData(callbackSucceed);
            },
            () =>
            {
                Log.Info($"=== 登录失败: OnLink{type} ===");
                TellLinkFailed();
            },
            TellNoService);
    }

    private void NoteLink(string type, string id)
    {
        // Every type but Folder is stored as Facebook's, so a third kind of link would need its
        // own branch.
        if (type == Folder) linkStatusArgs.folderID = id;
        else linkStatusArgs.facebookID = id;
    }
}
