/*
 * Gives bricks their common data and two hooks, RefreshView and OnUpdateBattleGearArgs, which do
 * nothing unless a subclass overrides them.
 */
namespace Gridhold;

/// <summary>A brick, on the board or in the shop.</summary>
public abstract class BattleBrickBase : BattleBehaviour
{
    public const float TARGET_UPDATE_INTERVAL = 0.5f;

    /// <summary>
    /// Null until somebody assigns it, whatever its type says.
    /// </summary>
    public GearArgs gearArgs = null!;
    public BattleBrickArgs args = null!;
    public BattleBrickObjectView? battleBrickView;

    public enum BattleBrickState
    {
        Inactive = 0,
        Cooling = 1,
        Ready = 2,
        Launching = 3,
    }

    public virtual void RefreshView(bool isMerge)
    {
    }

    public virtual void OnUpdateBattleGearArgs()
    {
    }
}
