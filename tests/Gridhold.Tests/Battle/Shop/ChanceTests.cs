namespace Gridhold.Tests;

/// <summary>The shop's rolls, over many draws.</summary>
public sealed class ChanceTests : GridTest
{
    private const int Draws = 20000;
    private readonly ChanceSystem chances = Root("[Chance]").AddComponent<ChanceSystem>();

    [Theory]
    [InlineData(-1, 0.5f, 0.7f, 0.8f)]
    [InlineData(0, 1f, 1f, 1f)]
    [InlineData(1, 1.5f, 1.3f, 1.2f)]
    public void Luck_favours_what_the_player_fields(int luck, float most, float more, float some)
    {
        SetLuck(luck);
        BattleData.dictBattleGearWeight = new() { ["101_gatling"] = 1, ["203_mine"] = 1, ["301_power"] = 1, ["105_laser"] = 1 };
        for (int x = 1; x <= 3; x++) Place("101_gatling", x, 2);
        for (int x = 1; x <= 2; x++) Place("203_mine", x, 3);
        Place("301_power", 1, 4);
        Dictionary<string, float> weights = chances.GetCurrentGearWeight();
        Assert.Equal([most, more, some, 1f], [weights["101_gatling"], weights["203_mine"], weights["301_power"], weights["105_laser"]]);
        Assert.Equal(1f, BattleData.dictBattleGearWeight["101_gatling"]);
    }

    [Fact]
    public void Gears_come_as_often_as_they_weigh()
    {
        var weights = new Dictionary<string, float> { ["a"] = 1, ["b"] = 3 };
        int heavy = Enumerable.Range(0, Draws).Count(_ => chances.GetRandomGearByWeight(weights) == "b");
        Assert.Equal(0.75, heavy / (double)Draws, 0.02);
        Assert.Null(chances.GetRandomGearByWeight([]));
    }

    [Theory]
    [InlineData(-1, 0f, 0f)]
    [InlineData(0, 0.01f, 0f)]
    [InlineData(2, 0.07f, 0.03f)]
    [InlineData(3, 0.15f, 0.05f)]
    public void Luck_brings_higher_levels(int luck, float second, float above)
    {
        SetLuck(luck);
        int[] levels = [.. Enumerable.Range(0, Draws).Select(_ => chances.GetGearRefreshLevel())];
        Assert.Equal(second, levels.Count(level => level == 2) / (float)Draws, 0.01f);
        Assert.Equal(above, levels.Count(level => level > 2) / (float)Draws, 0.01f);
        if (luck == 3) Assert.DoesNotContain(4, levels);
    }

    [Fact]
    public void Tiles_are_rare_after_one_and_certain_after_fifteen_misses()
    {
        SetLuck(0);
        (BattleData.expandedBrickRate, BattleData.expandedBrickStack) = (1.1f, 7);
        Assert.True(chances.ShouldGenerateExpandedBrick());
        Assert.Equal((0.01f, 0), (BattleData.expandedBrickRate, BattleData.expandedBrickStack));
        for (int miss = 1; miss <= 15; miss++)
        {
            BattleData.expandedBrickRate = -1f;
            Assert.False(chances.ShouldGenerateExpandedBrick());
            Assert.Equal(miss switch { >= 15 => 1f, >= 3 => 0.04f, _ => -1f }, BattleData.expandedBrickRate);
        }
    }

    private void SetLuck(int luck)
    {
        GameData.userData.userStats.luck = luck;
        chances.Init();
    }
}
