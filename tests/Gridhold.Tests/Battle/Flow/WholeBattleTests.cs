/*
 * Fights a real level through the harness, with tolerated log messages registered before it opens.
 */
namespace Gridhold.Tests.Battle.Flow;

/// <summary>Real levels, fought from the landing to their end.</summary>
public sealed class WholeBattleTests : GameTest
{
    private readonly BattleHarness harness;

    public WholeBattleTests()
    {
        Tolerate("的身体素材");
        Tolerate("UIModeBattle: selected page is null");
        Tolerate("no template found for ui_transit");
        harness = new BattleHarness(Loop);
        harness.Open();
    }

    [Fact]
    public void A_wave_is_won_and_the_next_prepared()
    {
        harness.Start(1, 1);
        harness.Place("101_gatling", 4, 1, 2);
        harness.Place("101_gatling", 4, 2, 3);
        harness.Place("101_gatling", 4, 3, 4);
        // Fight hands back the phase in which the fighting ended. Prepare together with wave 2
        // means that the first wave was won and not lost.
        Assert.Equal(BattlePhase.Prepare, harness.Fight());
        Assert.Equal(2, BattleData.currentWave.Value);
    }
}
