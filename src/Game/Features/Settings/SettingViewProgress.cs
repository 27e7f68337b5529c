namespace Gridhold;

/// <summary>Keeps the player's progress at the service, and links accounts that lead back to it.</summary>
public sealed class SettingViewProgress : Component
{
    [Authored] private readonly SceneObject btnUpload = null!;
    [Authored] private readonly SceneObject objBtnFacebookLogin = null!;
    [Authored] private readonly SceneObject objBtnFacebookLogout = null!;
    [Authored] private readonly SceneObject objBtnGoogleLogin = null!;
    [Authored] private readonly SceneObject objBtnGoogleLogout = null!;

    public void OnOpen() => SettingManager.Instance.OnGetLinkStatus(() =>
    {
        Refresh();
        Object.Active = true;
    });

    public void OnClose() => Object.Active = false;

    private void Refresh()
    {
        LinkStatusArgs links = SettingManager.Instance.linkStatusArgs;
        objBtnFacebookLogout.Active = links.facebookID.Length > 0;
        objBtnFacebookLogin.Active = links.facebookID.Length == 0;
        objBtnGoogleLogout.Active = links.googleID.Length > 0;
        objBtnGoogleLogin.Active = links.googleID.Length == 0;
    }

    private void OnUploadData() => SettingManager.Instance.OnUploadData(() => btnUpload.Active = false);

    private void OnLinkFacebook() => SettingManager.Instance.OnLinkFacebook(Refresh);

    private void OnUnlinkFacebook() => SettingManager.Instance.OnUnlinkFacebook(Refresh);

    private void OnLinkGoogle() => TipManager.Instance.OnComingSoon();

    private void OnDelete() => SettingManager.Instance.OnDeleteAccount();
}
