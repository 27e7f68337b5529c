namespace Gridhold;

/// <summary>A brick as the board, the shop and the saved run know it.</summary>
public sealed class BattleBrickArgs
{
    public int x;
    public int y;
    public GearShape shape;
    public GearType gearType;
    public string gearName = "";
    public int level;
    public bool needAd = true;

    /// <summary>It has stood on the deck before it came into the shop, so its loss would hurt.</summary>
    [Newtonsoft.Json.JsonIgnore]
    public bool isOffDeck;
}
