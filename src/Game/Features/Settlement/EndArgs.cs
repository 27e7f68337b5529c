namespace Gridhold;

/// <summary>How a battle ended.</summary>
public sealed class EndArgs
{
    public bool isWin;

    /// <summary>The player left from the pause popup.</summary>
    public bool isManualQuit;
}
