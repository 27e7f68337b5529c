namespace Gridhold;

/// <summary>The languages, each in its own words.</summary>
public sealed class SettingViewLanguage : Component
{
    public void OnOpen() => Object.Active = true;

    public void OnClose() => Object.Active = false;

    /// <summary>The game starts anew in the language, once the player agrees.</summary>
    private void OnLanguage(string code)
    {
        OnClose();
        PopupManager.Instance.OnPopup(new PopupConfirmArgs
        {
            target = "popup_confirm",
            locKey = "popup/popup_change_language_content",
            onConfirm = () =>
            {
                Prefs.SetString("loc", code);
                // A restart begins from the file.
                GameData.OnSave();
                Game.Instance.Restart();
            },
        });
    }
}
