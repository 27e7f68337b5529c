/*
 * Fills the update message from its MsgUpdateArgs and offers a way to the store, hiding the close
 * button while CloudVersion reports a forced update.
 */
using System.Globalization;

namespace Gridhold;

/// <summary>A newer version exists. One that must be installed can't be waved away.</summary>
public sealed class MsgUpdate : MsgBase
{
    [Authored] private readonly Label textContent = null!;
    [Authored] private readonly SceneObject btnClose = null!;
    [Authored] private readonly SceneObject btnUpdate = null!;

    private static bool IsUpdateNeeded => CloudVersion.Exists && CloudVersion.Instance.checkVersionArgs.isUpdateNeeded;

    public override void Init(MsgArgs args)
    {
        base.Init(args);
        var update = (MsgUpdateArgs)args;
        // Without a target version the content is shown as it stands and never goes through
        // string.Format, so braces in it do no harm.
        textContent.Text = update.targetVersion.Length == 0
            ? update.content
            : string.Format(CultureInfo.InvariantCulture, update.content, update.currentVersion, update.targetVersion);
        btnClose.Active = !IsUpdateNeeded;
        btnUpdate.Active = GameConfig.main.downloadUrl.Length > 0;
        if (!btnUpdate.Active) textContent.Text += "\n" + LocalizationUtility.GetLocalization(MsgLocKey.MSG_LOC_UPDATE_INVALID_APP);
    }

    public void OnStore() => Device.OpenLink(GameConfig.main.downloadUrl);

    public void OnClickClose()
    {
        // Asks again at the click, so a hidden button isn't the only bar.
        if (!IsUpdateNeeded) OnClose();
    }
}
