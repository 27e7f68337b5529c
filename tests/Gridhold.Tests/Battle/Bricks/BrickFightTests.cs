/*
 * Runs gears through whole fights on a real board and looks at the state of the brick and the hits
 * its target collects. A test sets up a Dummy and a brick, calls StartBattle, lets game time pass
 * with Run and then asserts. Time drives the brick from Cooling to Ready and on to firing, so the
 * lengths of the runs and the accepted hit counts belong together: changing a gear's cooldown can
 * break both.
 */
namespace Gridhold.Tests;

/// <summary>Bricks in a fight.</summary>
public sealed class BrickFightTests : GridTest
{
    [Fact]
    public void A_brick_cools_finds_its_target_and_fires_over_and_over()
    {
        Dummy enemy = Enemy(new Vector2(0, 6));
        // So much health keeps the target alive through the run, so the hit count depends on the
        // rate of fire alone.
        enemy.Health = 1e6f;
        BattleBrickObject brick = Place("101_gatling", 2, 3);
        Board.StartBattle();
        Assert.Equal(BattleBrickBase.BattleBrickState.Cooling, brick.State);
        // The fight opens with a cooldown, and after 0.45 s the first salvo must still be due.
        Run(0.45);
        Assert.Empty(enemy.Hits);
        Run(3);
        // Two salvos of three in 1.5 s.
        Assert.InRange(enemy.Hits.Count, 9, 13);
        Board.EndBattle();
        Assert.Equal(BattleBrickBase.BattleBrickState.Inactive, brick.State);
    }

    [Fact]
    public void It_waits_for_enemies_in_its_range()
    {
        // At 14 units the enemy is out of range, so the brick cools down and then stays Ready;
        // moved to 6, it is shot at within 1.2 s.
        Dummy enemy = Enemy(new Vector2(0, 14));
        BattleBrickObject brick = Place("101_gatling", 2, 3);
        Board.StartBattle();
        Run(3);
        Assert.Equal(BattleBrickBase.BattleBrickState.Ready, brick.State);
        enemy.Object.Position = new Vector2(0, 6);
        Run(1.2);
        Assert.NotEmpty(enemy.Hits);
    }

    [Fact]
    public void Its_barrel_turns_to_the_target()
    {
        Enemy(new Vector2(5, 1)).Health = 1e6f;
        BattleBrickObject brick = Place("101_gatling", 2, 3);
        Board.StartBattle();
        Run(1);
        // Rotation counts counter-clockwise from straight up, so a target to the right stands at
        // -90.
        Assert.Equal(-90f, brick.battleBrickView!.bodyTrans.Rotation, 2f);
    }

    [Fact]
    public void A_choice_in_mid_fight_starts_all_bricks_anew()
    {
        Dummy enemy = Enemy(new Vector2(0, 6));
        enemy.Health = 1e6f;
        Place("101_gatling", 2, 3);
        Board.StartBattle();
        Run(0.6);
        // Starts again without EndBattle in between. Hits keeps what the first 0.6 s brought,
        // hence an upper bound one above that of a single fight.
        Board.StartBattle();
        Run(3);
        Assert.InRange(enemy.Hits.Count, 9, 14);
    }

    [Fact]
    public void Support_gears_rest_in_fights()
    {
        BattleBrickObject brick = Place("301_power", 2, 3);
        Board.StartBattle();
        Run(2);
        Assert.Equal(BattleBrickBase.BattleBrickState.Inactive, brick.State);
    }

    [Fact]
    public void Every_gear_fires_with_its_own_rows()
    {
        foreach (GearArgs gear in GameData.allGear[GearType.Gear].Values.Concat(GameData.allGear[GearType.GearBranch].Values))
        {
            // Summons need their units, and the base its hits.
            if (gear.launchName.Length == 0 || gear.gearName[0] == '3' || gear.gearName[..2] == "20") continue;
            Dummy enemy = Enemy(new Vector2(0, 4.2f));
            enemy.Health = 1e6f;
            Board.UnlockAllGrid();
            // Branches are placed at merge level 5, plain gears at 1.
            BattleBrickObject brick = Place(gear.gearName, 2, 3, gear.type == GearType.GearBranch ? 5 : 1);
            Board.StartBattle();
            Run(14);
            Assert.True(enemy.Hits.Count > 0, $"{gear.gearName} hits nothing");
            Board.EndBattle();
            // Bullets still in flight would otherwise strike the next gear's enemy and let a gear
            // pass that hits nothing itself.
            Launches.Clear();
            Board.OnRemoveBrickFromBoard(brick);
            enemy.Object.Destroy();
            Run(0.1);
        }
    }

    [Fact]
    public void The_opening_board_fits()
    {
        Board.UnlockAllGrid();
        Board.InitFiretGridGear();
        Assert.Equal(16, Board.listBrickObject.Count);
        // The dictionary has one entry for each covered cell, so 16 bricks fill 34 cells.
        Assert.Equal(34, Board.gridBrickMappingDict.Count);
        Assert.All(Board.gridBrickMappingDict.Keys, cell => Assert.NotNull(Board.GetGridArgs(cell.x, cell.y)));
    }
}
