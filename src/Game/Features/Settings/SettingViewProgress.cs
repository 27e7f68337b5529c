/*
 * Draws the progress page from SettingManager.linkStatusArgs and sends its buttons' work to
 * SettingManager. Opening asks for the link status first, and the page appears in the callback.
 * Linking, unlinking and uploading take Refresh along as a callback, so the buttons follow the new
 * state once the work has succeeded.
 */
namespace Gridhold;

/// <summary>Keeps a copy of the player's progress at the service, and links what leads back to it.</summary>
public sealed class SettingViewProgress : Component
{
    [Authored] private readonly Label textInfo = null!;
    [Authored] private readonly Label textFolder = null!;
    [Authored] private readonly Label textSaved = null!;
    [Authored] private readonly SceneObject btnUpload = null!;
    [Authored] private readonly SceneObject objBtnFolderLink = null!;
    [Authored] private readonly SceneObject objBtnFolderUnlink = null!;
    [Authored] private readonly SceneObject objBtnFacebookLogin = null!;
    [Authored] private readonly SceneObject objBtnFacebookLogout = null!;
    [Authored] private readonly SceneObject objBtnGoogleLogin = null!;
    [Authored] private readonly SceneObject objBtnGoogleLogout = null!;

    /// <summary>
    /// Refresh comes before the page is made visible, so the player doesn't see the labels and
    /// buttons of an earlier visit. Until the callback runs, the page stays hidden.
    /// </summary>
    public void OnOpen() => SettingManager.Instance.OnGetLinkStatus(() =>
    {
        Refresh();
        Object.Active = true;
    });

    public void OnClose() => Object.Active = false;

    /// <summary>A service with a folder has no accounts elsewhere to link, and keeps copies only once the folder is linked.</summary>
    private void Refresh()
    {
        LinkStatusArgs links = SettingManager.Instance.linkStatusArgs;
        bool hasFolder = links.folder.Length > 0;
        bool isInFolder = links.folderID.Length > 0;
        bool hasLogin = !hasFolder && GameConfig.main.hasAccountLogin;
        // The first match wins, from the most specific state down. With a folder name but no
        // folderID it is folder_offer; once folderID is filled it is folder_kept. Without a
        // folder, the configuration decides between the two progress texts.
        textInfo.Text = LocalizationUtility.GetLocalization(
            isInFolder ? "page/setting/folder_kept"
            : hasFolder ? "page/setting/folder_offer"
            : hasLogin ? "page/setting/progress_info"
            : "page/setting/progress_kept");
        textFolder.Text = links.folder;
        // A savedTime of 0 stands for no known copy and leaves the line blank.
        textSaved.Text = links.savedTime == 0 ? "" : LocalizationUtility.GetLocalization("page/setting/last_saved", Utility.GetLocalTimeFormat(links.savedTime));
        textFolder.Object.Active = hasFolder;
        // Without a folder service uploading is open at once; with one, it waits for the link.
        btnUpload.Active = !hasFolder || isInFolder;
        objBtnFolderLink.Active = hasFolder && !isInFolder;
        objBtnFolderUnlink.Active = isInFolder;
        // Login and logout of one account exclude each other, and both are hidden when hasLogin is
        // false.
        objBtnFacebookLogout.Active = hasLogin && links.facebookID.Length > 0;
        objBtnFacebookLogin.Active = hasLogin && links.facebookID.Length == 0;
        objBtnGoogleLogout.Active = hasLogin && links.googleID.Length > 0;
        objBtnGoogleLogin.Active = hasLogin && links.googleID.Length == 0;
    }

    /// <summary>
    /// The callback runs after a successful upload, when savedTime is already set, so Refresh shows
    /// the new time. Refresh also turns the upload button on; hiding it has to come second, and
    /// lasts until the next Refresh.
    /// </summary>
    private void OnUploadData() => SettingManager.Instance.OnUploadData(() =>
    {
        Refresh();
        btnUpload.Active = false;
    });

    private void OnLinkFolder() => SettingManager.Instance.OnLinkFolder(Refresh);

    private void OnUnlinkFolder() => SettingManager.Instance.OnUnlinkFolder(Refresh);

    private void OnLinkFacebook() => SettingManager.Instance.OnLinkFacebook(Refresh);

    private void OnUnlinkFacebook() => SettingManager.Instance.OnUnlinkFacebook(Refresh);

    private void OnLinkGoogle() => TipManager.Instance.OnComingSoon();

    private void OnDelete() => SettingManager.Instance.OnDeleteAccount();
}
