/*
 * Checks how story texts are matched to waves and how a fixed spawn point times its enemies. The
 * first test calls a pure conversion, while the second opens a battle, replaces the spawn points
 * of the map and steps simulated time past each expected spawn.
 */
namespace Gridhold.Tests;

public sealed class LevelTests : GameTest
{
    [Fact]
    public void Stories_belong_to_waves_by_position()
    {
        Assert.Equal(new Dictionary<int, string> { [1] = "a", [4] = "b" }, LevelAssetData.ConvertListToDictionary([1, 4], ["a", "b"]));
        // When a wave is listed twice, the later text wins.
        Assert.Equal(new Dictionary<int, string> { [1] = "b" }, LevelAssetData.ConvertListToDictionary([1, 1], ["a", "b"]));
        // Lists of unequal length, or a missing one, give an empty dictionary rather than a
        // partial match.
        Assert.Empty(LevelAssetData.ConvertListToDictionary([1, 2], ["a"]));
        Assert.Empty(LevelAssetData.ConvertListToDictionary(null, ["a"]));
    }

    [Fact]
    public void A_fixed_place_sends_its_enemies_late_and_apart()
    {
        var harness = new BattleHarness(Loop);
        harness.Open();
        harness.Start(1, 1);
        harness.Place("301_power", 1);
        MapControl.Instance.LevelData.spawnPointData =
        [
            new SpawnPointArgs
            {
                spawnPointType = SpawnPointRouteType.Fixed, unlockWaveID = 1, posY = 17f,
                unitName = "unit_zreep_tank_1", unitNum = 3, delay = 2, spawnFrequency = SpawnFrequencyType.LongInterval,
            },
        ];
        // The replaced list holds only a fixed point, so the wave logs that it has no main one,
        // yet the fixed point still has to send its enemies.
        ExpectError("the map has no main point for wave 1");
        BattleSystem.Instance.OnWaveFight();
        // The clock stands at 1.9, then 2.1, 2.44 and 3.44 seconds. The delay of 2 holds back the
        // first enemy, and the other two follow singly instead of all at once.
        Run(1.9);
        Assert.Empty(UnitSystem.Instance.enemyUnitList);
        Run(0.2);
        Assert.Equal("unit_zreep_tank_1", Assert.Single(UnitSystem.Instance.enemyUnitList).UnitKey);
        Run(0.34);
        Assert.Equal(2, UnitSystem.Instance.enemyUnitList.Count);
        Run(1);
        Assert.Equal(3, UnitSystem.Instance.enemyUnitList.Count);
        Assert.True(BattleSystem.Instance.enemySpawner.isSpawnComplete);
    }
}
