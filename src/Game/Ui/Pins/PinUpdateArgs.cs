namespace Gridhold;

/// <summary>Something at a red dot has changed.</summary>
public sealed class PinUpdateArgs(string pinID, bool newState) : EventArgs
{
    public readonly string pinID = pinID;
    public readonly bool newState = newState;
}

/// <summary>The tree of red dots is built.</summary>
public sealed class PinRestArgs : EventArgs;
