namespace Gridhold.Tests;

/// <summary>Whoever can shoot at the ship can be hit by whatever gear stands on it.</summary>
public sealed class ReachTests : GameTest
{
    private static readonly Vector2[] sides = [new(-8f, 1f), new(0f, 11f)];

    [Fact]
    public void Every_gear_alone_on_the_largest_deck_hits_every_shooter()
    {
        var harness = new BattleHarness(Loop);
        harness.Open();
        harness.Start(2, 5);
        harness.OpenBoard();
        harness.Place("901_drilling", 1, 0, 0);
        BattleSystem.Instance.OnWaveFight();
        BattleSystem.Instance.enemySpawner.OnStopSpawn();
        foreach (string gear in GameData.AllGear[GearType.Gear].Keys.Where(static gear => !GearUtil.IsSupport(gear)))
        {
            harness.Place(gear, 1, 2, 3);
            BattleGridControl.Instance.StartBattle();
            foreach (Vector2 side in sides)
            {
                UnitBase shooter = UnitSystem.Instance.CreateUnit("unit_terrans_ranged_1", side, 1, true, "", true)!;
                shooter.dynamicArgs.ChangeMaxHealth(1e6f);
                shooter.dynamicArgs.rawDamage = 0f;
                bool isHit = false;
                shooter.OnUnitGetHit += () => isHit = true;
                for (int steps = 0; !isHit && steps < 400; steps++) harness.Run(0.25);
                Assert.True(isHit, $"{gear} never hits the shooter at {shooter.position}");
                UnitSystem.Instance.CleanUpBattleField();
            }
            BattleGridControl.Instance.OnRemoveBrickFromBoard(BattleGridControl.Instance.GetMappingBrick(2, 3)!);
            BattleSystem.Instance.launchManager.Clear();
        }
    }
}
