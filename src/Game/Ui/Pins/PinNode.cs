namespace Gridhold;

/// <summary>A red dot as it is now. A parent shows its dot while any child does.</summary>
public sealed class PinNode
{
    public bool isPined;
    public bool selfResolve;

    /// <summary>The dot on the button; the last one bound is told.</summary>
    public Action<bool>? PinUI_Update;

    public PinNode? parentNode;
    public HashSet<PinNode>? childNodes;

    public void SetNewPinState(bool newState)
    {
        PinUI_Update?.Invoke(newState);
        if (newState == isPined) return;
        isPined = newState;
        parentNode?.OnChildNodeUpdate(this);
    }

    private void OnChildNodeUpdate(PinNode child) => SetNewPinState(child.isPined || childNodes!.Any(node => node.isPined));
}
