namespace Gridhold;

/// <summary>What the player gained, with the change of each item.</summary>
public sealed class ItemChangeArgs : EventArgs
{
    public List<string> listItem = [];
    public List<int> listItemChangeValue = [];
}

/// <summary>One line of a price.</summary>
public sealed class ItemUsageArgs
{
    public string itemName = "";
    public int costNum;
}
