namespace Gridhold;

/// <summary>A new map costs what is left on the old one.</summary>
public sealed class PopupExploreConfirm : PopupBase
{
    private PopupExploreConfirmArgs args = new();

    public override void OnOpen<T>(T args)
    {
        base.OnOpen(args);
        if (args is PopupExploreConfirmArgs confirm) this.args = confirm;
    }

    private void OnConfirm()
    {
        OnClose();
        args.onConfirm?.Invoke();
    }
}
