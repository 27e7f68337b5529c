/*
 * Checks the map files in the content folder against what a battle needs of them. One theory runs
 * once per map name: it parses the text, builds the node map from it and reads the resulting flow
 * field at spawn points, between neighbouring cells and under the ship. A separate fact looks only
 * at campaign maps and the waves at which their spawn points open.
 */
namespace Gridhold.Tests;

/// <summary>Every map must lead walkers to the ship.</summary>
public sealed class MapContentTests : GameTest
{
    public static TheoryData<string> Maps => [.. Content.Files("maps").Keys];

    [Theory]
    [MemberData(nameof(Maps))]
    public void Enemies_find_the_way(string name)
    {
        LevelRawData level = MapControl.Parse(Assets.Get<TextAsset>(name)!.Text);
        MapNodeControl map = new SceneObject("map").AddComponent<MapNodeControl>();
        map.OnEnableMapNode(level.nodeData!);
        FlowField field = map.flowFieldControl!.flowField;

        Assert.NotEmpty(level.spawnPointData);
        foreach (SpawnPointArgs point in level.spawnPointData)
        {
            NodeArgs node = field.GetNodeFromWorldPos(new Vector2(point.posX, point.posY));
            Assert.True(node.bestCost < NodeArgs.Unreached, $"{point.posX},{point.posY} leads nowhere");
        }
        // Each turn looks at a block of two by two cells and reaches to x + 1 and y + 1, so both
        // loops end one short of the grid's edge.
        for (int x = 0; x < MapNodeControl.row - 1; x++)
        {
            for (int y = 0; y < MapNodeControl.col - 1; y++)
            {
                bool rises = Free(x, y) && Free(x + 1, y + 1) && !Free(x + 1, y) && !Free(x, y + 1);
                bool falls = !Free(x, y) && !Free(x + 1, y + 1) && Free(x + 1, y) && Free(x, y + 1);
                Assert.False(rises || falls, $"At {x},{y} two corners touch: the field leads through, but nobody fits");
            }
        }
        Assert.All(level.colliderData, cell => Assert.False(IsUnderShip(TerrainControl.ParseCell(cell)), cell));

        bool Free(int x, int y) => field.GetNode(x, y)!.cost != (byte)NodeCostType.Block;
    }

    [Fact]
    public void Campaign_maps_have_what_their_waves_need()
    {
        foreach (string name in Content.Files("maps").Keys.Where(name => name.StartsWith("level_normal", StringComparison.Ordinal) && !name.EndsWith("000_00", StringComparison.Ordinal)))
        {
            List<SpawnPointArgs> points = MapControl.Parse(Assets.Get<TextAsset>(name)!.Text).spawnPointData;

            // Without a main point open from wave 1 the first wave has nowhere to start; a boss
            // point may open later, but no later than wave 15.
            Assert.Contains(points, point => point is { spawnPointType: SpawnPointRouteType.Main, unlockWaveID: 1 });
            Assert.Contains(points, point => point is { spawnPointType: SpawnPointRouteType.Boss, unlockWaveID: <= 15 });
        }
    }

    /// <summary>
    /// A box 8 wide and 10 high around the origin; a cell exactly on its edge, such as x = 4,
    /// counts as outside.
    /// </summary>
    private static bool IsUnderShip(Vector2 position) => Math.Abs(position.X) < 4f && Math.Abs(position.Y) < 5f;
}
