/*
 * Fills the profile page from an event: ProfileSystem opens the page and then triggers
 * EVENT_PROFILE_REFRESH_UI, whose handler writes the name, account, frame bonuses and avatar.
 * Listening starts in OnCreate, so the page has to be created before that event goes out. The
 * buttons only open popups; a confirmed name goes to ProfileSystem, and its refresh event brings
 * the new text back here.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>The player's pass: who, where, and what the frame around the face is good for.</summary>
public sealed class UIProfile : UIBase
{
    [Authored] private readonly Label userName = null!;
    [Authored] private readonly Label userID = null!;
    [Authored] private readonly Label textServer = null!;
    [Authored] private readonly Label textAttack = null!;
    [Authored] private readonly Label textHealth = null!;
    [Authored] private readonly AvatarSlotView avatarSlotView = null!;

    protected override void OnCreate() => EventManager.StartListening<UIProfileArgs>(EventNameProfile.EVENT_PROFILE_REFRESH_UI, OnRefreshUI);

    /// <summary>The lines of the pass that the player can't change.</summary>
    public static void ShowAccount(Label userID, Label textServer)
    {
        userID.Text = string.Create(CultureInfo.InvariantCulture, $"UID: {GameData.userData.userAccount.userID}");
        // Math.Max keeps the shown number at 1 or above, so a serverID of 0 reads as 1.
        textServer.Text = LocalizationUtility.GetLocalization("page/profile/page_profile_galaxy", $"{Math.Max(1, GameData.userData.userServer.serverID)}");
    }

    private void OnRefreshUI(UIProfileArgs args)
    {
        userName.Text = args.userName;
        ShowAccount(userID, textServer);
        // The bonuses are asked of ProfileSystem, because the args carry only a name and an
        // avatar.
        textAttack.Text = AvatarFrameSlotView.FormatAttack(ProfileSystem.Instance.GetAvatarFrameGearAttackBonus());
        textHealth.Text = AvatarFrameSlotView.FormatHealth(ProfileSystem.Instance.GetAvatarFrameBaseHealthBonus());
        // The indexer throws for a name that isn't in the table, so the args must carry a known
        // avatar.
        avatarSlotView.InitStatic(GameData.allAvatar.dictAvatarData[args.userAvatar]);
    }

    private void OnChangeAvatar() => PopupManager.Instance.OnPopup(new PopupChangeAvatarArgs { target = "popup_change_avatar" });

    private void OnChangeAvatarFrame() => PopupManager.Instance.OnPopup(new PopupChangeAvatarFrameArgs { target = "popup_change_avatar_frame" });

    private void OnChangeName() => PopupManager.Instance.OnPopup(new PopupChangeNameArgs { target = "popup_change_name", onConfirm = OnChangeNameConfirm });

    private void OnChangeNameConfirm(string name) => ProfileSystem.Instance.SetUserName(name);
}
