namespace Gridhold;

/// <summary>What a page is opened with.</summary>
public class UIBaseArgs : EventArgs
{
    /// <summary>Runs once when the page closes.</summary>
    public Action? callbackClose;
}
