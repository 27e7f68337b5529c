/*
 * Binds commands to a unit, with UnitShootCommand firing its bullets over several updates through
 * LaunchBullet.
 */
namespace Gridhold;

public sealed class UnitCommandManager : CommandManager<UnitBase>
{
    public UnitCommandManager(UnitBase unit) => context = unit;
}

public abstract class UnitCommand : Command<UnitBase>;

/// <summary>A burst of bullets at one point.</summary>
public sealed class UnitShootCommand(Vector2 targetPos, int fireCount, float fireIntersection, float spreadAngle)
    : UnitCommand
{
    /// <summary>
    /// Starts at infinity so that the first bullet leaves on the first update: 3 bullets with 0.5
    /// seconds between them leave at about 0, 0.5 and 1.
    /// </summary>
    private float timer = float.PositiveInfinity;

    public override void CommandUpdate(UnitBase context)
    {
        if (timer >= fireIntersection)
        {
            timer = 0f;
            context.LaunchBullet(targetPos, spreadAngle);
            fireCount--;
        }
        if (fireCount < 1) SetStatus(CommandStatus.Success);
        else timer += GameTime.Delta;
    }
}
