/*
 * Checks that a drone recalled right after spawning, before any tick, keeps its body inactive and
 * is destroyed within two ticks.
 */
namespace Gridhold.Tests;

public sealed class DroneTests : Battlefield
{
    [Fact]
    public void One_that_is_called_home_before_its_start_is_never_seen()
    {
        UnitArgs row = Row("drone", UnitType.Agent);
        row.unitBehaviorType = UnitBehaviorType.Drone;
        UnitBase drone = Spawn(row);
        drone.SendSummonneeBack();
        Assert.False(drone.unitViewBasic.bodyActive);
        Tick(2);
        Assert.True(drone.IsDestroyed);
    }
}
