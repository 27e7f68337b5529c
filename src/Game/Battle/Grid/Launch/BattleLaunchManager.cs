/*
 * Keeps the list of launches and two parent objects, one for bullets and one for continuous
 * bullets. Init creates the parents, so it must run before either clearing method.
 */
namespace Gridhold;

/// <summary>The one launch queue of a battle: it counts down every launch and makes its bullets.</summary>
public sealed class BattleLaunchManager : BattleBehaviour
{
    private readonly List<BattleLaunchArgs> listLaunchArgs = [];

    public SceneObject objBullet { get; private set; } = null!;

    public SceneObject objContinuousBullet { get; private set; } = null!;

    public void Init()
    {
        listLaunchArgs.Clear();
        objBullet = new SceneObject("Bullet");
        objContinuousBullet = new SceneObject("ContinuousBullet");
    }

    /// <summary>
    /// Returns the argument itself, so a caller can create a launch and keep it in one expression.
    /// </summary>
    public BattleLaunchArgs AddLaunch(BattleLaunchArgs battleLaunchArgs)
    {
        listLaunchArgs.Add(battleLaunchArgs);
        return battleLaunchArgs;
    }

    /// <summary>
    /// The parents stay, and only their children go.
    /// </summary>
    public void Clear()
    {
        listLaunchArgs.Clear();
        objBullet.DestroyChildren();
        ClearContinuous();
    }

    public void ClearContinuous() => objContinuousBullet.DestroyChildren();
}
