using System.Text;

namespace Gridhold.Tests;

public sealed class SameBattleTests : GameTest
{
    [Fact]
    public void The_same_seed_gives_the_same_battle()
    {
        string first = Play(seed: 7);

        Assert.Equal(first, Play(seed: 7));
        Assert.NotEqual(first, Play(seed: 8));
    }

    /// <summary>Where everyone stands, and how well, after half a minute of fighting.</summary>
    private static string Play(ulong seed)
    {
        // Without the run that the battle before has saved.
        Storage.Current = new MemoryStorage();
        var loop = new MainLoop(seed);
        var harness = new BattleHarness(loop);
        harness.Open();
        harness.Start(1, 3);
        harness.OpenBoard();
        harness.Place("101_gatling", 1, 3, 4);
        harness.Place("201_drone", 1, 1, 2);
        harness.Fight();
        BattleSystem.Instance.OnWaveFight();
        harness.Run(9);
        var digest = new StringBuilder();
        foreach (UnitBase unit in UnitSystem.Instance.GetEnemyList().Concat(UnitSystem.Instance.playerUnitList))
        {
            digest.AppendLine($"{unit.UnitKey} {unit.position} {unit.currentHealth}");
        }
        Scene.Current.Clear();
        loop.Tick();
        return digest.ToString();
    }
}
