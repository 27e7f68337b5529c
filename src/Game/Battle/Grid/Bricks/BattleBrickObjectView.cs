namespace Gridhold;

/// <summary>How a brick on the board looks: it aims, fires and hints.</summary>
public sealed class BattleBrickObjectView : Component
{
}
