namespace Gridhold;

public sealed class BatchPopupArgs : PopupArgs
{
    /// <summary>The popups to show, in the order of their tabs.</summary>
    public List<PopupArgs> listPopupArgs = [];
}
