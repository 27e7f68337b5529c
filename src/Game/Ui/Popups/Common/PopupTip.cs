/*
 * Shows the localized text of tipLocalKey; OnConfirm and OnCancel each run their callback, if
 * there is one, and then close. OnClose by itself runs neither.
 */
namespace Gridhold;

public sealed class PopupTipArgs : PopupArgs
{
    public string tipLocalKey = "";
    public Action? onCancel;
    public Action? onConfirm;
}

/// <summary>A question with two answers.</summary>
public sealed class PopupTip : PopupBase
{
    [Authored] private readonly Label textTip = null!;

    private PopupTipArgs popupTipArgs = null!;

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        popupTipArgs = (args as PopupTipArgs)!;
        textTip.Text = LocalizationUtility.GetLocalization(popupTipArgs.tipLocalKey);
    }

    public void OnConfirm()
    {
        popupTipArgs.onConfirm?.Invoke();
        OnClose();
    }

    public void OnCancel()
    {
        // The callback comes first, so it still finds the popup active.
        popupTipArgs.onCancel?.Invoke();
        OnClose();
    }
}
