namespace Gridhold;

/// <summary>An exchange as it stands.</summary>
public sealed class ActivityExchangeSlotArgs
{
    /// <summary>Its place in the table, which the save counts by.</summary>
    public int index;

    public bool soldOut;
    public int buyCount;

    /// <summary>The goods.</summary>
    public string showItemName = "";

    public ActivityExchangeSlotData slotData = new();
}
