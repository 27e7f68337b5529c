/*
 * Builds flow fields on a map of 22 by 40 nodes and checks the costs and directions that lead
 * units to the base in the middle. OnEnableMapNode makes a new field from a table of costs, each
 * with its nodes written as "x,y", and the empty table gives an open map. Changing costs later has
 * no effect on the paths until OnRecalculateFlowField runs. The tests read nodes through Field,
 * which is there only after the map has been enabled.
 */
namespace Gridhold.Tests;

public sealed class FlowFieldTests : GameTest
{
    private readonly MapNodeControl map;

    public FlowFieldTests() => map = new SceneObject("map").AddComponent<MapNodeControl>();

    /// <summary>
    /// Read through the map each time, because enabling it again replaces the control.
    /// </summary>
    private FlowField Field => map.flowFieldControl!.flowField;

    [Fact]
    public void An_empty_map_leads_to_its_middle()
    {
        map.OnEnableMapNode([]);

        for (int x = 10; x <= 12; x++)
        {
            for (int y = 19; y <= 21; y++)
            {
                // The nodes around the middle belong to the goal and point nowhere; the middle
                // itself isn't checked.
                if ((x, y) != (11, 20)) Assert.Same(NodeDirectionUtility.None, Field.GetNode(x, y)!.bestDirection);
            }
        }
        Assert.Same(NodeDirectionUtility.East, Field.GetNode(8, 20)!.bestDirection);
        // This node and (11, 17) below are both three steps from the middle, but the way from the
        // side is cheaper, 12 against 21.
        Assert.Equal(12, Field.GetNode(8, 20)!.bestCost);
        Assert.Same(NodeDirectionUtility.North, Field.GetNode(11, 17)!.bestDirection);
        Assert.Equal(21, Field.GetNode(11, 17)!.bestCost);
        Assert.Same(NodeDirectionUtility.NorthEast, Field.GetNode(0, 0)!.bestDirection);
    }

    /// <summary>
    /// World 0,0 lies in node (11, 20), so 11 and 20 are added and the fraction dropped: 10.99
    /// gives 21. Places outside are drawn to the nearest edge, as 100 and -100 show.
    /// </summary>
    [Theory]
    [InlineData(100f, -100f, 21, 0)]
    [InlineData(0f, 0f, 11, 20)]
    [InlineData(-11f, -20f, 0, 0)]
    [InlineData(10.99f, 19.99f, 21, 39)]
    public void Every_place_has_a_node(float worldX, float worldY, int x, int y)
    {
        map.OnEnableMapNode([]);

        Assert.Equal((x, y), Field.GetNodeFromWorldPos(new Vector2(worldX, worldY)).gridXY);
    }

    [Fact]
    public void Following_the_field_rounds_every_wall()
    {
        // A wall across the whole map with one gap at the far right.
        var costs = new OrderedDictionary<int, List<string>>
        {
            [255] = [.. Enumerable.Range(0, 20).Select(x => $"{x},10")],
        };
        map.OnEnableMapNode(costs);

        (int x, int y) at = (2, 2);
        // Open ground costs 10, so the walk ends at the first node with another cost, which has to
        // be the base, as walls are ruled out below.
        for (int steps = 0; Field.GetNode(at.x, at.y)!.cost == 10; steps++)
        {
            // Ends the test if the directions run in a circle.
            Assert.True(steps < 60, "The way doesn't end");
            (int x, int y) step = Field.GetNode(at.x, at.y)!.bestDirection;
            at = (at.x + step.x, at.y + step.y);
            Assert.NotEqual(255, Field.GetNode(at.x, at.y)!.cost);
        }
    }

    [Fact]
    public void What_is_walled_in_has_no_way()
    {
        // Only the four straight neighbours of (5, 5) are walls. The corners are open, so this
        // also shows that no way slips diagonally between two walls.
        map.OnEnableMapNode(new() { [255] = ["4,5", "6,5", "5,4", "5,6"] });

        Assert.Equal(NodeArgs.Unreached, Field.GetNode(5, 5)!.bestCost);
    }

    [Fact]
    public void A_grown_base_turns_the_field()
    {
        map.OnEnableMapNode([]);
        map.flowFieldControl!.MarkBase(new Vector2(-2.5f, -3.5f), new Vector2(2.5f, 3.5f));
        map.OnRecalculateFlowField();

        // The base itself costs 0, its rim 1 and the ground outside 10.
        Assert.Equal(1, Field.GetNode(8, 16)!.cost);
        Assert.Equal(1, Field.GetNode(12, 22)!.cost);
        Assert.Equal(0, Field.GetNode(9, 17)!.cost);
        Assert.Equal(10, Field.GetNode(13, 18)!.cost);
        Assert.Same(NodeDirectionUtility.East, Field.GetNode(7, 19)!.bestDirection);
    }

    [Fact]
    public void Costs_that_rise_count_at_the_next_calculation()
    {
        map.OnEnableMapNode([]);
        ushort before = Field.GetNode(11, 5)!.bestCost;
        // Leaves only column 21 open, so the way from (11, 5) has to go round by the edge.
        for (int x = 0; x < 21; x++) Field.GetNode(x, 10)!.SetCost(255);
        map.OnRecalculateFlowField();

        Assert.True(Field.GetNode(11, 5)!.bestCost > before);
    }

    [Fact]
    public void Summons_stand_where_there_is_room()
    {
        map.OnEnableMapNode(new() { [255] = ["2,2"] });

        // A free place comes back unchanged, not moved to the middle of its node.
        Assert.Equal(new Vector2(5.2f, 7.3f), map.GetClosestAvailableGridAtPos(new Vector2(5.2f, 7.3f)));
        // This place lies in the walled node (2, 2), so the answer is the middle of its neighbour
        // (1, 2): 1 - 11 + 0.5 = -9.5 and 2 - 20 + 0.5 = -17.5.
        Assert.Equal(new Vector2(-9.5f, -17.5f), map.GetClosestAvailableGridAtPos(new Vector2(-8.6f, -17.4f)));
    }

    [Fact]
    public void A_new_level_brings_a_new_field_and_drops_the_old()
    {
        map.OnEnableMapNode([]);
        FlowFieldControl first = map.flowFieldControl!;
        map.OnEnableMapNode([]);

        Assert.True(first.IsDestroyed);
        // The shared instance has to follow the new control, not keep the destroyed one.
        Assert.Same(map.flowFieldControl, FlowFieldControl.Instance);
    }
}
