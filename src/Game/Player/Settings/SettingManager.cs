namespace Gridhold;

/// <summary>The player's settings on this device. A switch is 1 when on; anything else is off.</summary>
public sealed class SettingManager : Singleton<SettingManager>
{
    public int isSoundOn;
    public int isMusicOn;
    public int isNotiOn;
    public int isHapticOn;

    public void Init()
    {
        isSoundOn = Prefs.GetInt("sound", 1);
        isMusicOn = Prefs.GetInt("music", 1);
        isNotiOn = Prefs.GetInt("noti", 1);
        isHapticOn = Prefs.GetInt("haptic", 1);
    }

    public void OnSupport() => TipManager.Instance.OnTip(LocalizationUtility.GetLocalization("generic/coming_soon"));
}
