namespace Gridhold;

public sealed class MsgUpdateArgs : MsgArgs
{
    public string currentVersion = "";

    /// <summary>Empty for a text without versions.</summary>
    public string targetVersion = "";
}
