namespace Gridhold;

/// <summary>What a message box shows.</summary>
public class MsgArgs : EventArgs
{
    public Action? onConfrim;

    /// <summary>The text, already in the player's language.</summary>
    public string content = "";

    /// <summary>The address of the box's template.</summary>
    public string target = "";
}
