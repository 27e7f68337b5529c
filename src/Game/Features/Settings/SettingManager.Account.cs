namespace Gridhold;

/// <summary>The player's progress at the service, and the accounts elsewhere that lead to it.</summary>
public sealed partial class SettingManager
{
    private const string Facebook = "Facebook";

    public LinkStatusArgs linkStatusArgs { get; private set; } = new();

    /// <summary>A downloaded record that waits to be applied.</summary>
    public UserData? cloudUserData { get; private set; }

    public void OnUploadData(Action? callbackSucceed)
    {
        if (!IsOnline(CloudProgress.Exists)) return;
        MessageManager.Instance.OnLoading();
        CloudProgress.Instance.OnUploadProgress(() => callbackSucceed?.Invoke(), CloseLoading, CloseLoading);
    }

    public void OnDownloadData(string udid)
    {
        if (!IsOnline(CloudProgress.Exists)) return;
        MessageManager.Instance.OnLoading();
        CloudProgress.Instance.OnDownloadProgress(
            udid,
            OnDownloaded,
            static () => Log.Info("=== 下载失败: OnDownloadData ==="),
            static () => Log.Info("=== 没有找到数据: OnDownloadData ==="),
            static () => { });
    }

    /// <summary>The downloaded record takes the place of the player's. The game starts anew with it.</summary>
    public void OnConfirmSyncCloudData()
    {
        if (cloudUserData is null) return;
        GameData.userData = cloudUserData;
        cloudUserData = null;
        GameData.OnSave();
        Game.Instance.Restart();
    }

    public void OnLinkFacebook(Action? callbackSucceed)
    {
        if (!IsOnline(CloudAccount.Exists)) return;
        MessageManager.Instance.OnLoading();
        Log.Info("=== 开始登陆: OnLinkFacebook ===");
        HVOFBLoginNew.Instance.FBLogin(isLoggedIn =>
        {
            CloseLoading();
            if (isLoggedIn) Link(HVOFBLoginNew.Instance.GetToken(), callbackSucceed);
        });
    }

    public void OnUnlinkFacebook(Action? callbackSucceed)
    {
        if (linkStatusArgs.facebookID.Length > 0 && CloudAccount.Exists)
        {
            HVOFBLoginNew.Instance.FBLogout();
            Log.Info("=== 登出成功: OnUnlinkFacebook ===");
            MessageManager.Instance.OnLoading();
            CloudAccount.Instance.OnUnlinkAccount(Facebook, linkStatusArgs.facebookID, () => Report("=== 解绑成功: OnUnlinkFacebook ==="), () => Report("=== 解绑失败: OnUnlinkFacebook ==="), static () => { });
        }
        linkStatusArgs.facebookID = "";
        callbackSucceed?.Invoke();
    }

    public void OnGetLinkStatus(Action callback)
    {
        if (GameConfig.main.productMode == ProductMode.DevOffline || !CloudAccount.Exists)
        {
            callback();
            return;
        }
        MessageManager.Instance.OnLoading();
        CloudAccount.Instance.OnGetLinkStatus(
            links =>
            {
                Log.Info("=== 获取链接状态: OnGetLinkStatus ===");
                linkStatusArgs = links;
                callback();
                CloseLoading();
            },
            () =>
            {
                Log.Info("=== 获取链接状态失败: OnGetLinkStatus ===");
                callback();
                CloseLoading();
            },
            static () => { });
    }

    private static void CloseLoading() => MessageManager.Instance.CloseLoading();

    private static void Report(string message)
    {
        Log.Info(message);
        CloseLoading();
    }

    /// <summary>Without a service to ask, the player is told so.</summary>
    private static bool IsOnline(bool hasService)
    {
        if (!hasService) TipManager.Instance.OnTip(LocalizationUtility.GetLocalization("tip/tip_offline"));
        return hasService;
    }

    private void OnDownloaded(string content)
    {
        Close();
        // What isn't a player's record must not take the place of one.
        UserData? record = null;
        try
        {
            record = SaveFormat.Read<UserData>(content);
        }
        catch (Newtonsoft.Json.JsonException exception)
        {
            Log.Error($"=== OnDownloadData: {exception.Message} ===");
        }
        if (record?.userAccount is null)
        {
            Log.Info("=== 下载失败: OnDownloadData ===");
            return;
        }
        cloudUserData = GameData.Complete(record);
        Log.Info("=== 下载成功: OnDownloadData ===");
        OnConfirmSyncCloudData();
    }

    private void Link(string token, Action? callbackSucceed)
    {
        Log.Info("=== 登陆成功: OnLinkFacebook ===");
        CloudAccount.Instance.OnLinkAccount(
            Facebook,
            token,
            udid =>
            {
                Log.Info("=== 登录成功: OnLinkFacebook ===");
                linkStatusArgs.facebookID = token;
                OnDownloadData(udid);
            },
            () =>
            {
                Log.Info("=== 登录成功: OnLinkFacebook ===");
                TipManager.Instance.OnTip(LocalizationUtility.GetLocalization("tip/tip_link_succeed"));
                linkStatusArgs.facebookID = token;
                OnUploadData(null);
                callbackSucceed?.Invoke();
            },
            () =>
            {
                Log.Info("=== 登录失败: OnLinkFacebook ===");
                TipManager.Instance.OnTip(LocalizationUtility.GetLocalization("tip/tip_link_failed"));
            },
            static () => { });
    }
}
