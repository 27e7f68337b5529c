/*
 * Swaps the inherited launchPoint between two arms, so the base class's launch methods follow the
 * arm in use.
 */
namespace Gridhold;

/// <summary>Fires from two arms in turn.</summary>
public sealed class UnitView_IronBoss_1 : UnitView_Boss
{
    [Authored]
    public SceneObject launchPoint_R = null!;

    [Authored]
    public SceneObject launchPoint_L = null!;

    public override void Init(UnitBase unit)
    {
        base.Init(unit);
        launchPoint = launchPoint_R;
    }

    /// <summary>
    /// Zero picks launchPoint_R, any other number launchPoint_L.
    /// </summary>
    public void AE_SwitchLaunchPoint(int launchIndex) => launchPoint = launchIndex == 0 ? launchPoint_R : launchPoint_L;
}
