/*
 * Holds the data that header events carry to UIHeader, whose handlers read the fields and leave
 * them unchanged.
 */
namespace Gridhold;

public sealed class UIHeaderArgs : EventArgs
{
    public int power;
}

/// <summary>A count that changed.</summary>
public sealed class UIHeaderItemNumArgs : EventArgs
{
    public bool isPlayAnimation;
    public string itemName = "";
    public int startValue;
    public int endValue;
}

public sealed class UIHeaderShowHeaderArgs : EventArgs
{
    /// <summary>None hides all.</summary>
    public List<string>? listShowHub;
}
