namespace Gridhold;

public sealed class UIMarketArgs : UIBaseArgs
{
    public List<UIMarketSlotArgs> listMarketSlot = [];

    /// <summary>Seconds until the next day.</summary>
    public int time;
}

public sealed class UIMarketSlotArgs : UIBaseArgs
{
    /// <summary>The place on the page.</summary>
    public int index;

    public MarketData marketData = null!;

    /// <summary>Purchases today.</summary>
    public int buyCount;

    public bool IsAvailable => buyCount < marketData.limitCount;

    /// <summary>The next one costs nothing.</summary>
    public bool IsFree => buyCount == 0 && marketData.isFirstFree;
}
