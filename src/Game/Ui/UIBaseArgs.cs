namespace Gridhold;

/// <summary>The argument of page and popup events.</summary>
public class UIBaseArgs : EventArgs
{
    /// <summary>Run once when the page that took this record closes.</summary>
    public Action? callbackClose;
}
