namespace Gridhold;

/// <summary>Leads to mail, settings, archives and handbook, which lead back here.</summary>
public sealed class UITerminal : UIBase
{
    private void OnClickMail() => Leave(MailSystem.Instance.Open);

    private void OnClickSetting() => Leave(SettingManager.Instance.Open);

    private void OnClickArchives() => Leave(ArchivesSystem.Instance.Open);

    private void OnClickHandbook() => Leave(HandbookSystem.Instance.Open);

    private void OnClose() => CloseUI();

    private void Leave(Action open)
    {
        open();
        CloseUI();
    }
}
