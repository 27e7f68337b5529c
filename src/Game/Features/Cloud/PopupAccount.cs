/*
 * Shows the local and the cloud record side by side and passes the player's choice to
 * SettingManager. PopupAccountArgs.Of reduces two UserData to plain texts and chapter numbers,
 * which OnOpen copies into the labels. The popup itself holds no record and changes none.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>Two records, of which one can go on.</summary>
public sealed class PopupAccountArgs : PopupArgs
{
    public string localID = "";
    public string cloudID = "";
    public int localChapter;
    public int cloudChapter;
    public string localSaveTime = "";
    public string cloudSaveTime = "";

    /// <summary>
    /// Only reads the two records. The save times are Unix seconds and become display text here, so
    /// the popup does no conversion of its own.
    /// </summary>
    public static PopupAccountArgs Of(UserData local, UserData cloud) => new()
    {
        target = "popup_account",
        localID = local.userAccount.userID.ToString(CultureInfo.InvariantCulture),
        cloudID = cloud.userAccount.userID.ToString(CultureInfo.InvariantCulture),
        localChapter = local.userProgress.normalProgress.chapter,
        cloudChapter = cloud.userProgress.normalProgress.chapter,
        localSaveTime = Utility.GetLocalTimeFormat(local.userAccount.saveTime),
        cloudSaveTime = Utility.GetLocalTimeFormat(cloud.userAccount.saveTime),
    };
}

/// <summary>Lets the player choose between the progress on this device and the copy. Closing it changes nothing.</summary>
public sealed class PopupAccount : PopupBase
{
    [Authored] private readonly Label textLocalID = null!;
    [Authored] private readonly Label textLocalChapter = null!;
    [Authored] private readonly Label textLocalSaveTime = null!;
    [Authored] private readonly Label textCloudID = null!;
    [Authored] private readonly Label textCloudChapter = null!;
    [Authored] private readonly Label textCloudSaveTime = null!;

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        // The popup must be opened with PopupAccountArgs, since the lines below read it without a
        // check.
        var account = (args as PopupAccountArgs)!;
        textLocalID.Text = "USER ID: " + account.localID;
        textCloudID.Text = "USER ID: " + account.cloudID;
        textLocalChapter.Text = Chapter(account.localChapter);
        textCloudChapter.Text = Chapter(account.cloudChapter);
        textLocalSaveTime.Text = account.localSaveTime;
        textCloudSaveTime.Text = account.cloudSaveTime;
    }

    public void UseCloudData()
    {
        // The popup closes first, then SettingManager takes over; UseLocalData keeps the same
        // order.
        OnClose();
        SettingManager.Instance.OnConfirmSyncCloudData();
    }

    public void UseLocalData()
    {
        OnClose();
        SettingManager.Instance.OnConfirmSyncLocalData();
    }

    private static string Chapter(int chapter) => LocalizationUtility.GetLocalization("popup/account/chapter", $"{chapter}");
}
