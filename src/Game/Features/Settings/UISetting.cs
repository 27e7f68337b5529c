/*
 * Shows the switches, the user ID and the version, and opens the pages for privacy, progress and
 * language on top. Taps go to SettingManager, and the marks change when its refresh event comes
 * back, not in the tap handlers. The close event and the page's own closing both end in OnClose,
 * which hands over to TerminalSystem.
 */
namespace Gridhold;

/// <summary>The settings page.</summary>
public sealed class UISetting : UIBase
{
    [Authored] private readonly SettingViewPrivacy viewPrivacy = null!;
    [Authored] private readonly SettingViewProgress viewProgress = null!;
    [Authored] private readonly SettingViewLanguage viewLanguage = null!;
    [Authored] private readonly SceneObject objSoundOn = null!;
    [Authored] private readonly SceneObject objSoundOff = null!;
    [Authored] private readonly SceneObject objMusicOn = null!;
    [Authored] private readonly SceneObject objMusicOff = null!;
    [Authored] private readonly SceneObject objNotiOn = null!;
    [Authored] private readonly SceneObject objNotiOff = null!;
    [Authored] private readonly SceneObject objHapticOn = null!;
    [Authored] private readonly SceneObject objHapticOff = null!;
    [Authored] private readonly SceneObject btnHaptic = null!;
    [Authored] private readonly SceneObject btnSupport = null!;
    [Authored] private readonly Label textUDID = null!;
    [Authored] private readonly Label textVersion = null!;

    protected override void OnCreate()
    {
        Reset();
        // Listening starts at creation, before SettingManager.Open raises its first refresh.
        EventManager.StartListening<UISettingArgs>(EventNameSetting.EVENT_SETTING_REFRESH_UI, RefreshUI);
        EventManager.StartListening<UISettingArgs>(EventNameSetting.EVENT_SETTING_CLOSE_UI, OnCloseUI);
    }

    /// <summary>
    /// Each refresh also closes the three inner pages. SettingViewProgress therefore redraws itself
    /// by its own Refresh; raising this event from there would shut it.
    /// </summary>
    private void RefreshUI(UISettingArgs args)
    {
        Reset();
        Mark(objSoundOn, objSoundOff, args.isSoundOn);
        Mark(objMusicOn, objMusicOff, args.isMusicOn);
        Mark(objNotiOn, objNotiOff, args.isNotiOn);
        Mark(objHapticOn, objHapticOff, args.isHapticOn);
        // Hides the button where the device can't vibrate; the stored setting is left as it is.
        btnHaptic.Active = Device.CanVibrate;
        btnSupport.Active = GameConfig.main.supportEmail.Length > 0;
        textUDID.Text = "USER ID: " + args.uid;
        // Offline development shows the bare app version. Other modes append the SDK's strategy
        // version, as in version.A.B with A from Device and B from HelvoSDK.
        textVersion.Text = GameConfig.main.productMode == ProductMode.DevOffline
            ? Device.AppVersion
            : $"version.{Device.AppVersion}.{HelvoSDK.OPStrategyVersion()}";
    }

    /// <summary>
    /// Sets both pictures in one place, so that exactly one of the pair is visible.
    /// </summary>
    private static void Mark(SceneObject on, SceneObject off, bool isOn)
    {
        on.Active = isOn;
        off.Active = !isOn;
    }

    private void Reset()
    {
        viewPrivacy.OnClose();
        viewProgress.OnClose();
        viewLanguage.OnClose();
    }

    private void OnSound() => SettingManager.Instance.OnSound();

    private void OnMusic() => SettingManager.Instance.OnMusic();

    private void OnNotification() => SettingManager.Instance.OnNoti();

    private void OnHaptic() => SettingManager.Instance.OnHaptic();

    private void OnCopy() => SettingManager.Instance.OnCopyUserID();

    private void OnSupport() => SettingManager.Instance.OnSupport();

    private void OnPrivacyPage() => viewPrivacy.OnOpen();

    private void OnProgressPage() => viewProgress.OnOpen();

    private void OnLanguagePage() => viewLanguage.OnOpen();

    /// <summary>
    /// The arguments carry nothing here; the parameter is there to fit the listener's signature.
    /// </summary>
    private void OnCloseUI(UISettingArgs args) => OnClose();

    private void OnClose()
    {
        // This page closes first, then the terminal opens.
        CloseUI();
        TerminalSystem.Instance.Open();
    }
}
