using Newtonsoft.Json;

namespace Gridhold;

/// <summary>
/// The copy of the player's progress at the service. Where two records claim one place, the player chooses, and the other
/// one is kept.
/// </summary>
public sealed partial class SettingManager
{
    /// <summary>A downloaded record, until the player has chosen.</summary>
    public UserData? cloudUserData { get; private set; }

    private static UserAccount Account => GameData.userData.userAccount;

    public void OnUploadData(Action? callbackSucceed)
    {
        if (!IsOnline(CloudProgress.Exists)) return;
        GameData.OnSave();
        Upload(callbackSucceed);
    }

    /// <summary>Fetches a player's record and asks which one goes on.</summary>
    public void OnDownloadData(string udid)
    {
        if (!IsOnline(CloudProgress.Exists)) return;
        CloudProgress.Instance.OnDownloadProgress(udid, OnDownloaded, OnFailed, OnNoData, TellNoService);

        static void OnFailed()
        {
            Log.Info("=== 下载失败: OnDownloadData ===");
            TellNoService();
        }

        static void OnNoData()
        {
            Log.Info("=== 没有找到数据: OnDownloadData ===");
            TellNoService();
        }
    }

    /// <summary>The downloaded record takes the place of the player's. The game starts anew with it.</summary>
    public void OnConfirmSyncCloudData()
    {
        if (cloudUserData is null) return;
        ReadWrite.KeepCopy(GameData.userData);
        if (cloudUserData.userAccount.udid != Account.udid) AccountBook.Forget();
        long copyTime = cloudUserData.userAccount.saveTime;
        GameData.userData = cloudUserData;
        cloudUserData = null;
        GameData.OnSave();
        // Or it would stay newer than whatever the player saves from now on.
        if (copyTime > Account.saveTime) Replace(copyTime, static () => CloudProgress.Instance.OnUploadProgress(static () => { }, static () => { }, static () => { }));
        // The saved battle is the other player's.
        new UserBattleData().Clear();
        Game.Instance.Restart();
    }

    /// <summary>The player's record stays, and takes the place at the service.</summary>
    public void OnConfirmSyncLocalData()
    {
        if (cloudUserData is not { } other) return;
        cloudUserData = null;
        ReadWrite.KeepCopy(other);
        if (contestedLink is var (type, id, owner))
        {
            // Both records are at the service before the link leads to another one.
            contestedLink = null;
            GameData.OnSave();
            CloudProgress.Instance.OnUploadProgress(
                () => CloudAccount.Instance.OnUnlinkAccount(owner, type, id, () => Link(type, id, Refresh), TellLinkFailed, TellNoService),
                TellNoService,
                TellNoService);
            return;
        }
        GameData.OnSave();
        Replace(other.userAccount.saveTime, () => Upload(null));
    }

    /// <summary>The clocks of two devices may differ. What has been chosen is sent as the newer one.</summary>
    private static void Replace(long copyTime, Action upload)
    {
        long time = Account.saveTime;
        Account.saveTime = Math.Max(time, copyTime);
        upload();
        Account.saveTime = time;
    }

    private void Upload(Action? callbackSucceed) => CloudProgress.Instance.OnUploadProgress(
        () =>
        {
            linkStatusArgs.savedTime = Account.saveTime;
            Tell("tip/tip_cloud_saved");
            callbackSucceed?.Invoke();
        },
        TellNoService,
        TellNoService,
        onConflict: () =>
        {
            contestedLink = null;
            OnDownloadData(Account.udid!);
        });

    private void OnDownloaded(string content)
    {
        // What isn't a player's record must not take the place of one.
        UserData? record = null;
        try
        {
            record = SaveFormat.Read<UserData>(content);
        }
        catch (JsonException exception)
        {
            Log.Error($"=== OnDownloadData: {exception.Message} ===");
        }
        if (record?.userAccount is null)
        {
            Log.Info("=== 下载失败: OnDownloadData ===");
            TellNoService();
            return;
        }
        cloudUserData = GameData.Complete(record);
        Log.Info("=== 下载成功: OnDownloadData ===");
        PopupManager.Instance.OnPopup(PopupAccountArgs.Of(GameData.userData, cloudUserData));
    }
}
