/*
 * Sends units of several sizes across real maps and watches where they go. The tests parse a map,
 * hand its nodes to Map and wait for the wall colliders of the same level, and only then spawn
 * walkers, so the ground is complete before the first step. Run then moves the game on by
 * simulated seconds. Arrival is judged by the distance from the origin, where the ship stands.
 */
namespace Gridhold.Tests;

/// <summary>Whoever enters a map arrives at the ship: nobody gets stuck at a wall, passes one or leaves the map.</summary>
public sealed class WalkTests : Battlefield
{
    /// <summary>
    /// Compared with the summed steps of Run, so it limits game time and not the machine's; at 0.5
    /// a step it allows 180 steps.
    /// </summary>
    private const float PATIENCE = 90f;

    public static TheoryData<string> Maps => MapContentTests.Maps;

    [Theory]
    [MemberData(nameof(Maps))]
    public void Everyone_arrives(string name)
    {
        LevelRawData level = MapControl.Parse(Assets.Get<TextAsset>(name)!.Text);
        Map.OnEnableMapNode(level.nodeData!);
        MapColliderControl walls = new SceneObject("walls").AddComponent<MapColliderControl>();
        Await(walls.GenerateCollider(level));
        var walking = new List<UnitBase>();
        // What comes through one gate in different waves doesn't meet there.
        foreach (SpawnPointArgs point in level.spawnPointData.DistinctBy(static point => (point.posX, point.posY)))
        {
            var position = new Vector2(point.posX, point.posY);
            walking.Add(Walker(position, 0.36f));
            walking.Add(Walker(position, 0.6f));
            // 1.3 lies above the limit of 1 in Walker, so this one becomes a boss, while 0.36 and
            // 0.6 stay melee units.
            if (point.spawnPointType == SpawnPointRouteType.Boss) walking.Add(Walker(position, 1.3f));
        }

        for (float time = 0f; walking.Count > 0; time += 0.5f)
        {
            Assert.True(time < PATIENCE, $"Stuck at {string.Join("  ", walking.Select(unit => $"{unit.position:0.0} r{unit.hitBoxRadius:0.0}"))}");
            Run(0.5);
            // Goes through a copy, because those who arrive are taken out of the list inside the
            // loop.
            foreach (UnitBase unit in walking.ToArray())
            {
                Vector2 at = unit.position;
                // A boss may shove those who enter with it a step back.
                Assert.True(Math.Abs(at.X) < 12f && Math.Abs(at.Y) < 21.5f, $"Off the map at {at}");
                Assert.NotEqual(255, Map.flowFieldControl!.flowField.GetNodeFromWorldPos(at).cost);
                // Within 4 of the origin counts as arrived. The unit is then destroyed, so that it
                // doesn't crowd those still on their way.
                if (at.Length() > 4f) continue;
                walking.Remove(unit);
                unit.Object.Destroy();
            }
        }
    }

    [Fact]
    public void Who_has_grown_too_large_for_a_gap_leaps_over_it()
    {
        LevelRawData level = MapControl.Parse(Assets.Get<TextAsset>("level_normal_005_03")!.Text);
        Map.OnEnableMapNode(level.nodeData!);
        Await(new SceneObject("walls").AddComponent<MapColliderControl>().GenerateCollider(level));
        UnitBase boss = Walker(new Vector2(6f, 19.4f), 1.8f);
        Run(7);
        // Having come less than 2.4 down from 19.4 in 7 seconds shows that the gap does hold it.
        // Without this the last check would also pass on a map with a free way.
        Assert.True(boss.position.Y > 17f, $"Nothing holds it at {boss.position}");
        // Shots that scratch it don't keep it there.
        for (int i = 0; i < 60; i++)
        {
            // One hit a second for a minute: if damage of 1 started the wait for the leap again,
            // it would never come.
            Hit(boss, 1f);
            Run(1);
        }
        Assert.True(boss.position.Length() < 7f, $"Stuck at {boss.position}");
    }

    [Theory]
    [InlineData(-11.4f, -2.5f)]
    [InlineData(-6.5f, 12.5f)]
    public void Who_was_pushed_off_the_map_or_into_a_rock_comes_back(float x, float y)
    {
        LevelRawData level = MapControl.Parse(Assets.Get<TextAsset>("level_normal_004_04")!.Text);
        Map.OnEnableMapNode(level.nodeData!);
        Await(new SceneObject("walls").AddComponent<MapColliderControl>().GenerateCollider(level));
        UnitBase lost = Walker(new Vector2(x, y), 0.4f);
        Run(40);
        Assert.True(lost.position.Length() < 7f, $"Stuck at {lost.position}");
    }

    private UnitBase Walker(Vector2 position, float radius)
    {
        bool isBoss = radius > 1f;
        UnitArgs row = Row(type: isBoss ? UnitType.PVE_Boss : UnitType.PVE_Melee);
        row.unitSize = isBoss ? UnitSize.Largest : UnitSize.Normal;
        UnitBase unit = Spawn(row, position);
        ((CircleCollider)unit.hitBox).Radius = radius;
        // Spawn knows only the size class of the row, so the exact radius and the solid hit box
        // are set on the finished unit.
        unit.hitBox.IsTrigger = false;
        return unit;
    }
}
