/*
 * Lets a new player settle a name and an avatar before play goes on. ProfileSystem opens the page
 * and triggers the init event, which fills in the whole pass and hides the header. A changed name
 * stays in the label until the pass is confirmed, while a confirmed avatar is stored by
 * ProfileSystem at once and comes back through the refresh event.
 */
namespace Gridhold;

/// <summary>A new player's first page: the pass to fill in before the journey begins.</summary>
public sealed class UIProfileStartup : UIBase
{
    [Authored] private readonly Image imgAvatar = null!;
    [Authored] private readonly Label textName = null!;
    [Authored] private readonly Label textUserID = null!;
    [Authored] private readonly Label textSpecies = null!;
    [Authored] private readonly Label textBorn = null!;
    [Authored] private readonly Label textServer = null!;

    private string userAvatar = "";

    protected override void OnCreate()
    {
        EventManager.StartListening<UIProfileArgs>(EventNameProfile.EVENT_PROFILE_STARTUP_INIT_UI, OnInitUI);
        EventManager.StartListening<UIProfileArgs>(EventNameProfile.EVENT_PROFILE_STARTUP_REFRESH_UI, OnRefreshUI);
    }

    private void OnInitUI(UIProfileArgs args)
    {
        textName.Text = args.userName;
        UIProfile.ShowAccount(textUserID, textServer);
        OnRefreshUI(args);
        HeaderControl.OnHide();
    }

    /// <summary>
    /// Reads only the avatar: the event after an avatar change has an empty userName, and writing
    /// that here would wipe the name chosen so far.
    /// </summary>
    private void OnRefreshUI(UIProfileArgs args)
    {
        userAvatar = args.userAvatar;
        RefreshAvatar();
    }

    private void RefreshAvatar()
    {
        AvatarData avatar = GameData.allAvatar.dictAvatarData[userAvatar];
        GameAssetsManager.Instance.AssignIcon(userAvatar, imgAvatar);
        textSpecies.Text = LocalizationUtility.GetLocalization(avatar.displaySpecies);
        textBorn.Text = LocalizationUtility.GetLocalization(avatar.displayBorn);
    }

    private void OnChangeAvatar() => PopupManager.Instance.OnPopup(new PopupChangeAvatarArgs { target = "popup_change_avatar" });

    /// <summary>
    /// Passes the label's text, since an earlier change may not be in the profile yet.
    /// </summary>
    private void OnChangeName() =>
        PopupManager.Instance.OnPopup(new PopupChangeNameArgs { target = "popup_change_name", userName = textName.Text, onConfirm = OnChangeNameConfirm });

    private void OnChangeNameConfirm(string name) => textName.Text = name;

    private void OnProfileIDConfirm()
    {
        // Until here the chosen name lives only in the label.
        ProfileSystem.Instance.SetUserName(textName.Text);
        CloseUI();
        HeaderControl.OnShow();
        // Runs the callback given to OpenProfileID, so it comes after the page is closed and the
        // header is shown again.
        ProfileSystem.Instance.OnCloseProfileID();
    }
}
