/*
 * Keeps four switches in memory and in Prefs, and carries out what the player taps on the settings
 * page. Init loads the switches and creates linkStatusArgs, so it has to run before either is
 * used. A tap flips a field through Turn, which stores the new value and raises the refresh event;
 * UISetting draws itself from that event's arguments. Closing goes the same way, by an event, so
 * this class needs no reference to the page.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>The player's settings on this device. A switch is 1 when on; anything else is off.</summary>
public sealed partial class SettingManager : Singleton<SettingManager>
{
    /// <summary>
    /// Turn writes 1 or -1. Test with == 1, not with != 0, or a switch at -1 would count as on.
    /// </summary>
    public int isSoundOn;
    public int isMusicOn;
    public int isNotiOn;
    public int isHapticOn;

    /// <summary>
    /// Read afresh at each use, because a downloaded record can take the place of
    /// GameData.userData.
    /// </summary>
    private static string UserID => GameData.userData.userAccount.userID.ToString(CultureInfo.InvariantCulture);

    public void Init()
    {
        linkStatusArgs = new();
        // A key that was never stored gives 1, so each switch starts out on.
        isSoundOn = Prefs.GetInt("sound", 1);
        isMusicOn = Prefs.GetInt("music", 1);
        isNotiOn = Prefs.GetInt("noti", 1);
        isHapticOn = Prefs.GetInt("haptic", 1);
    }

    public async void Open()
    {
        await UIMain.Instance.OpenUI("setting", UIPageType.Overlay);
        // The page listens for this event from its creation on, so the event has to wait until
        // OpenUI is done.
        Refresh();
    }

    public void Refresh() => EventManager.TriggerEvent(EventNameSetting.EVENT_SETTING_REFRESH_UI, new UISettingArgs
    {
        uid = UserID,
        isSoundOn = isSoundOn == 1,
        isMusicOn = isMusicOn == 1,
        isNotiOn = isNotiOn == 1,
        isHapticOn = isHapticOn == 1,
    });

    public void Close() => EventManager.TriggerEvent(EventNameSetting.EVENT_SETTING_CLOSE_UI, new UISettingArgs());

    public void OnSound()
    {
        Turn(ref isSoundOn, "sound");
        // Turn has flipped the field by now, so this tests the new value.
        if (isSoundOn == 1) AudioControl.Instance.UnMuteSound();
        else AudioControl.Instance.MuteSound();
    }

    public void OnMusic()
    {
        Turn(ref isMusicOn, "music");
        if (isMusicOn == 1) AudioControl.Instance.UnMuteMusic();
        else AudioControl.Instance.MuteMusic();
    }

    public void OnNoti() => Turn(ref isNotiOn, "noti");

    public void OnHaptic() => Turn(ref isHapticOn, "haptic");

    public void OnCopyUserID()
    {
        Device.CopyText(UserID);
        TipManager.Instance.OnTip(LocalizationUtility.GetLocalization("tip/tip_setting_id_copy"));
    }

    /// <summary>Begins a mail to whoever helps, if there is somebody.</summary>
    public void OnSupport()
    {
        string address = GameConfig.main.supportEmail;
        if (address.Length > 0) Device.OpenMail(address, "Gridhold " + Device.AppVersion, $"\n\nUSER ID: {UserID}");
        else TipManager.Instance.OnComingSoon();
    }

    public void OnPrivacy() => HelvoSDK.OPOpenPrivacy();

    public void OnTerms() => HelvoSDK.OPOpenTerms();

    /// <summary>The player's progress on this device goes, and the game begins anew.</summary>
    public void OnDeleteAccount() => MessageManager.Instance.OnConfrim("msg/msg_delete_account", static () => Game.Instance.Restart(forgetsPlayer: true));

    private void Turn(ref int setting, string key)
    {
        // 1 becomes -1, and anything else becomes 1: a stored 0 is off and turns on with the first
        // tap.
        setting = setting == 1 ? -1 : 1;
        Log.Info($"=== SettingSystem: {key} {setting}");
        Prefs.SetInt(key, setting);
        Refresh();
    }
}

public sealed class UISettingArgs : UIBaseArgs
{
    public string uid = "";
    public bool isSoundOn;
    public bool isMusicOn;
    public bool isNotiOn;
    public bool isHapticOn;
}
