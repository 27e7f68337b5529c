/*
 * Pins down the arithmetic behind an enemy wave: how many units come, which share an enemy type
 * gets, how shares become a list of names, how that list is packed and when a random route opens.
 * The calls go to static methods, and some of these read the state of the wave from static fields
 * of BattleData. Tests of those set the fields first and then call.
 */
namespace Gridhold.Tests;

public sealed class WaveCompositionTests : GameTest
{
    /// <summary>
    /// The second number is half the first, rounded down: 3 from 7, 56 from 113. The third depends
    /// on the wave alone, so both races of wave 15 have 33.
    /// </summary>
    [Theory]
    [InlineData(1, "zreep", 30, 15, 10)]
    [InlineData(1, "iron", 7, 3, 10)]
    [InlineData(1, "ithari", 3, 1, 10)]
    [InlineData(5, "terrans", 113, 56, 23)]
    [InlineData(10, "nether", 37, 18, 30)]
    [InlineData(15, "strong", 171, 85, 33)]
    [InlineData(15, "starion", 21, 10, 33)]
    [InlineData(20, "iron", 46, 23, 36)]
    public void Waves_grow_and_strong_races_send_fewer(int wave, string race, int main, int sub, int random)
    {
        Assert.Equal(main, BattleEnemySpawnerUtility.GetMainEnemyTotalNum(wave, race));
        Assert.Equal(sub, BattleEnemySpawnerUtility.GetSubEnemyTotalNum(wave, race));
        Assert.Equal(random, BattleEnemySpawnerUtility.GetRandomSpawnPointUnitNum(wave));
    }

    [Fact]
    public void Shares_follow_weights_and_unlock_waves()
    {
        BattleData.currentWave.Value = 5;
        BattleData.dictEnemy = new()
        {
            [UnitType.PVE_Melee] = [new UnitArgs { unitName = "melee", unitType = UnitType.PVE_Melee, weight = 10, weightIncrease = 2 }],
            [UnitType.PVE_Ranged] = [new UnitArgs { unitName = "ranged", unitType = UnitType.PVE_Ranged, weight = 5 }],
            [UnitType.PVE_Tank] = [new UnitArgs { unitName = "tank", unitType = UnitType.PVE_Tank, weight = 5 }],
            [UnitType.PVE_Elite] = [new UnitArgs { unitName = "elite", unitType = UnitType.PVE_Elite, weight = 5 }],
        };
        BattleData.dictEnemyUnlockWave = new() { ["melee"] = 1, ["ranged"] = 3, ["tank"] = 7, ["elite"] = 1 };
        Dictionary<string, float> shares = BattleEnemySpawnerUtility.GetEnemyWeightByWave();
        // At wave 5 the tank is still locked until wave 7. The elite gets no share either,
        // although its unlock wave is 1.
        Assert.Equal(["melee", "ranged"], shares.Keys);
        // From wave 1 to 5 the melee weight grows four times by 2, from 10 to 18; with 5 for
        // ranged the sum is 23.
        Assert.Equal(18f / 23f, shares["melee"], 1e-6f);
    }

    /// <summary>
    /// The counts must add up to the whole. Two shares of 2.5 become 3 and 2, the earlier name
    /// getting more, and a share of 0.2 gets nobody.
    /// </summary>
    [Theory]
    [InlineData(10, 0.25f, 0.25f, 0.5f, "A3 B2 C5")]
    [InlineData(6, 0.5f, 0.25f, 0.25f, "A3 B2 C1")]
    [InlineData(10, 0.96f, 0.02f, 0.02f, "A10")]
    public void A_route_gives_each_enemy_its_share(int count, float a, float b, float c, string expected)
    {
        List<string> names = [];
        Dictionary<string, float> shares = new() { ["A"] = a, ["B"] = b, ["C"] = c };
        // Grouping may change the order but not the counts, so both ways must give the same text.
        foreach (bool isGrouped in (bool[])[true, false])
        {
            string[] enemies = BattleEnemySpawner.GenerateEnemyList(count, shares, names, isGrouped);
            Assert.Equal(expected, string.Join(' ', enemies.GroupBy(name => name).OrderBy(kind => kind.Key).Select(kind => $"{kind.Key}{kind.Count()}")));
        }
    }

    [Fact]
    public void The_main_route_comes_in_packs()
    {
        string[] enemies = [.. Enumerable.Repeat("A", 100), .. Enumerable.Repeat("B", 60)];
        string[] grouped = BattleEnemySpawnerUtility.GroupSpawnEnemy(enemies);
        Assert.Equal(160, grouped.Length);
        // Counts neighbours that differ. An even shuffle of 100 and 60 would give about 75
        // changes; 8 mean at most nine packs.
        int changes = Enumerable.Range(1, 159).Count(i => grouped[i] != grouped[i - 1]);
        Assert.InRange(changes, 1, 8);
        Assert.Empty(BattleEnemySpawnerUtility.GroupSpawnEnemy([]));
    }

    [Fact]
    public void A_random_route_opens_by_the_seventh_wave_and_starts_the_count_again()
    {
        BattleData.randomSpawnPointWave = 0;
        Assert.False(BattleEnemySpawnerUtility.CheckIsRandomSpawnPointTrigged());
        BattleData.randomSpawnPointWave = 7;
        Assert.True(BattleEnemySpawnerUtility.CheckIsRandomSpawnPointTrigged());
        // The question has a side effect: a yes sets the counter back to 0, so asking twice gives
        // two answers.
        Assert.Equal(0, BattleData.randomSpawnPointWave);
    }
}
