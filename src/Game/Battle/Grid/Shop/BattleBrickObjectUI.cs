namespace Gridhold;

/// <summary>A brick in the shop row or under the finger.</summary>
public sealed class BattleBrickObjectUI : BattleBrickBase
{
    public void Init(BattleBrickArgs data) => args = data;

    public void UpdateAxis(int x, int y)
    {
        args.x = x;
        args.y = y;
    }
}
