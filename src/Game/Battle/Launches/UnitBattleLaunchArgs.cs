/*
 * Ties a queued launch to the handler that ordered it. The queue asks LaunchValidation on every
 * pass and aborts the launch once the handler is no longer alive, even while its interval is still
 * running.
 */
namespace Gridhold;

/// <summary>The launch of a unit, which ends with the unit.</summary>
public sealed class UnitBattleLaunchArgs : BattleLaunchArgs
{
    private readonly UnitLaunchHandler unit;

    public UnitBattleLaunchArgs(UnitLaunchHandler unit, SceneObject[] launchTranses, string sourceID) : base(launchTranses, sourceID) =>
        this.unit = unit;

    public UnitBattleLaunchArgs(UnitLaunchHandler unit, Vector2 launchPos, Vector2 launchDir, string sourceID)
        : base(launchPos, launchDir, sourceID) => this.unit = unit;

    public UnitBattleLaunchArgs(UnitLaunchHandler unit, SceneObject launchTrans, string sourceID) : base(launchTrans, sourceID) =>
        this.unit = unit;

    public override bool LaunchValidation() => Lifetime.Alive(unit);
}
