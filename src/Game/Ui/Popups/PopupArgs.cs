namespace Gridhold;

/// <summary>A request for a popup: the template it is made from, and what the requester wants to be told.</summary>
public class PopupArgs : EventArgs
{
    public string target = "";
    public Action? callback;
}
