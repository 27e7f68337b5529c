namespace Gridhold;

/// <summary>A brick chosen elsewhere that flies into the shop row.</summary>
public sealed class UIBattleBrickFlyArgs : UIBaseArgs
{
    public BattleBrickArgs brickArgs = null!;
    public Vector2 position;
}
