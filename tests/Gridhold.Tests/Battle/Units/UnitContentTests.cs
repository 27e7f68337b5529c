namespace Gridhold.Tests;

/// <summary>Every row of the unit table comes to life, fights and dies in the real game.</summary>
public sealed class UnitContentTests : GameTest
{
    [Fact]
    public void Every_unit_lives_and_dies()
    {
        var harness = new BattleHarness(Loop);
        harness.Open();
        harness.Start(1, 1);
        harness.Place("301_power", 1, 2, 3);
        (GameConfig.debugToolRunTime, BattleData.isInvincible) = (DebugTool.On, true);
        Assert.True(BattleSystem.Instance.OnWaveFight());

        foreach (UnitArgs row in GameData.allUnit.Values)
        {
            // Companions need the partner that pawn battles give them.
            if (row.unitBehaviorType is UnitBehaviorType.Pawn_Basic or UnitBehaviorType.Pawn_Support) continue;
            // So many kills bring levels, and bosses are announced; both halt the battle.
            PopupManager.Instance.CloseAll();
            UnitBase unit = UnitSystem.Instance.CreateUnit(row.unitName, new Vector2(0f, 8f), 1, true, "", true)!;
            Run(1.6);
            Assert.True(unit.isSpawned, $"{row.unitName} never spawns");
            PopupManager.Instance.CloseAll();
            // The hardest moment: a blow begins in the same frame.
            unit.unitViewBasic.PlayAttackAnimation();
            UnitSystem.Instance.KillUnit(unit);
            // Bosses take their time.
            Run(unit.IsBoss ? 4 : 1);
            Assert.True(unit.IsDestroyed, $"{row.unitName} never dies");
        }
    }
}
