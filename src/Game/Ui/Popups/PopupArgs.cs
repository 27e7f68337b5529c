namespace Gridhold;

/// <summary>What a popup is opened with.</summary>
public class PopupArgs : EventArgs
{
    /// <summary>The address of the popup's template; the popup bears this name.</summary>
    public string target = "";

    /// <summary>For the requester: a popup that ends a queued step runs it.</summary>
    public Action? callback;
}
