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
}
