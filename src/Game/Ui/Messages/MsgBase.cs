namespace Gridhold;

/// <summary>A dialog of the system, above pages and popups.</summary>
public class MsgBase : Component
{
    public Action? onConfirm;

    public virtual void Init(MsgArgs args) => onConfirm = args.onConfrim;

    public virtual void OnConfirm()
    {
        onConfirm?.Invoke();
        OnClose();
    }

    public void OnClose() => Object.Destroy();
}
