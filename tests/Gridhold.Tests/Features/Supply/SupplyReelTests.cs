namespace Gridhold.Tests;

public sealed class SupplyReelTests
{
    private const float Icon = 230f;
    private const float Line = 230f;

    /// <summary>Steps a second, and a single long one in which the machine did something else.</summary>
    public static TheoryData<int, float> Paces => new()
    {
        { 30, 0f }, { 60, 0f }, { 144, 0f }, { 60, 0.9f }, { 60, 7.3f }, { 3, 0f },
    };

    [Theory]
    [MemberData(nameof(Paces))]
    public void A_reel_stops_on_the_chosen_icon_at_any_pace(int steps, float pause)
    {
        // The long step comes at every stage of the spin once.
        for (float pauseAt = 0.2f; pauseAt < 3f; pauseAt += 0.4f)
        {
            for (int kind = 0; kind < 5; kind++)
            {
                var reel = new SupplyReel([-460f, -230f, 0f, 230f, 460f], Icon, Line);
                reel.StartScroll(kind, 0.5f);
                (int stops, float time) = (0, 0f);
                while (reel.IsMoving && time < 30f)
                {
                    float step = pause > 0f && time < pauseAt && time + (1f / steps) >= pauseAt ? pause : 1f / steps;
                    time += step;
                    if (reel.Advance(step)) stops++;
                    // Whatever is on its way, the icons stay one apart and none is lost.
                    float[] heights = [.. reel.Heights.Order()];
                    for (int i = 1; i < heights.Length; i++) Assert.Equal(Icon, heights[i] - heights[i - 1], 0.5f);
                }
                Assert.Equal((1, false, Line), (stops, reel.IsMoving, reel.Heights[kind]));
                Assert.InRange(time, 0.5f, 5f + pause);
            }
        }
    }

    [Fact]
    public void A_reel_that_waits_for_its_turn_slows_down_for_a_second()
    {
        var reel = new SupplyReel([-460f, -230f, 0f, 230f, 460f], Icon, Line);
        reel.StartScroll(2, -1f);
        for (int i = 0; i < 1200; i++) Assert.False(reel.Advance(1f / 60f));
        reel.StartSlowScroll(1f);
        int steps = 1;
        while (!reel.Advance(1f / 60f)) steps++;
        Assert.InRange(steps, 60, 60 + 71);
    }
}
