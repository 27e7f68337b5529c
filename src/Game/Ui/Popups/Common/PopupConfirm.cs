/*
 * Shows the localized text of locKey and runs onConfirm when OnConfirm is called; a plain OnClose
 * leaves onConfirm alone.
 */
namespace Gridhold;

public sealed class PopupConfirmArgs : PopupArgs
{
    public string locKey = "";
    public Action? onConfirm;
}

/// <summary>A question with one answer; closing it changes nothing.</summary>
public sealed class PopupConfirm : PopupBase
{
    [Authored] private readonly Label content = null!;

    private PopupConfirmArgs popupConfirmArgs = null!;

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        popupConfirmArgs = (args as PopupConfirmArgs)!;
        content.Text = LocalizationUtility.GetLocalization(popupConfirmArgs.locKey);
    }

    public void OnConfirm()
    {
        // Runs while the popup is still open; the OnClose after it does nothing if the callback
        // has already closed the popup.
        popupConfirmArgs.onConfirm?.Invoke();
        OnClose();
    }
}
