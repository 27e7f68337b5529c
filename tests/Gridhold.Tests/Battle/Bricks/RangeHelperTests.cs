/*
 * Taps cells of the board through the simulated pointer and watches the range circle of the
 * helper, which is built from its template before each test. A tap on a brick places and scales
 * the circle; time or a tap elsewhere hides it.
 */
namespace Gridhold.Tests;

public sealed class RangeHelperTests : GridTest
{
    private readonly BattleGear_RangeHelper helper;

    public RangeHelperTests() =>
        helper = Assets.Get<Template>("battlegear_rangehelper")!.Instantiate().GetComponent<BattleGear_RangeHelper>()!;

    [Fact]
    public void A_tapped_brick_shows_its_range_for_a_moment()
    {
        BattleBrickObject brick = Place("101_gatling", 2, 3);
        Tap(2, 3);
        Run(0.5);
        Assert.True(helper.rangeHelper.Active);
        Assert.Equal(brick.m_originPos, helper.Object.Position);
        // The circle's scale equals the gear's range, with no factor between.
        Assert.Equal(brick.GetGearArgs().battleGearArgs.range, helper.rangeHelper.LocalScale.X, 0.001f);
        Run(2);
        Assert.False(helper.rangeHelper.Active);
    }

    [Fact]
    public void A_tap_beside_the_bricks_hides_it()
    {
        Place("101_gatling", 2, 3);
        Tap(2, 3);
        Run(0.5);
        // The cell above holds no brick.
        Tap(2, 4);
        Run(0.3);
        Assert.False(helper.rangeHelper.Active);
    }

    /// <summary>
    /// Press and release fall in separate ticks, so the game sees both.
    /// </summary>
    private void Tap(int x, int y)
    {
        Vector2 point = Camera.WorldToScreen(Board.GetWorldPosFromAxis(x, y));
        Pointer.Down(point);
        Tick();
        Pointer.Up(point);
        Tick();
    }
}
