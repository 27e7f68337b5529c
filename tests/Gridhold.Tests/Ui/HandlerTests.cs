/*
 * Tries three helpers of the interface in a running game: the throttle of buttons, the count down
 * in a label and the tooltip. Each test starts to home, uses the helper on an object there and
 * lets time pass with Run, since throttles, seconds and animations only move on with the main
 * loop.
 */
namespace Gridhold.Tests;

public sealed class HandlerTests : UiTest
{
    /// <summary>
    /// The numbers are the clicks after three quick taps and after a pause of 0.6 seconds.
    /// Throttled buttons get a fourth tap then: Timer takes it and reaches 2, TillEnable still
    /// refuses and stays at 1. Without a throttle there is no fourth tap, so 3 stays 3.
    /// </summary>
    [Theory]
    [InlineData(ButtonFeedbackHandler.UIButtonThrottleType.None, 3, 3)]
    [InlineData(ButtonFeedbackHandler.UIButtonThrottleType.Timer, 1, 2)]
    [InlineData(ButtonFeedbackHandler.UIButtonThrottleType.TillEnable, 1, 1)]
    public void A_button_takes_one_click_at_a_time(ButtonFeedbackHandler.UIButtonThrottleType throttle, int atOnce, int afterAWhile)
    {
        StartToHome();
        SceneObject button = Assets.Get<Template>("btn_primary")!.Instantiate(UIMain.Instance.groupOverlay);
        button.GetComponent<ButtonFeedbackHandler>()!.throttleType = throttle;
        int clicks = 0;
        button.GetComponent<Button>()!.OnClick.Add(() => clicks++);
        for (int i = 0; i < 3; i++) Player.Tap(button.Position);
        Assert.Equal(atOnce, clicks);
        Run(0.6);
        if (throttle != ButtonFeedbackHandler.UIButtonThrottleType.None) Player.Tap(button.Position);
        Assert.Equal(afterAWhile, clicks);

        // Off and on again frees a button that waits for being enabled, so only the tutorial can
        // be what stops the next tap.
        button.Active = false;
        button.Active = true;
        button.GetComponent<ButtonFeedbackHandler>()!.SetOnTutorial(true);
        Player.Tap(button.Position);
        Assert.Equal(afterAWhile, clicks);
        Assert.NotEmpty(Find("containerTip").GetComponentsInChildren<Label>());
        button.Destroy();
    }

    [Fact]
    public void A_count_down_ends_one_second_after_its_last_number()
    {
        StartToHome();
        var label = new SceneObject("timer", UIMain.Instance.groupOverlay).AddComponent<Label>();
        var timer = label.AddComponent<TextTimerHandler>();
        timer.textTimer = label;
        int ends = 0;
        timer.OnCount(2, 0, "in ", () => ends++);
        var seen = new List<string>();
        for (int i = 0; i < 4; i++)
        {
            // The text is read before time passes, so the first entry is the starting number.
            // Steps of 1.01 seconds lie safely past each full second.
            seen.Add(label.Text);
            Run(1.01);
        }
        Assert.Equal(["in 2s", "in 1s", "in 0s", "Expired"], seen);
        Assert.Equal(1, ends);

        // The machine sleeps for an hour.
        timer.OnCount(7200, 0, "", null);
        MainLoop.Sleep(3600);
        Run(1.01);
        // The time asleep counts: 7200 less 3600 for the sleep and 1 for the second that ran after
        // it.
        Assert.Equal(3599, timer.sec);
    }

    [Fact]
    public void A_tooltip_stays_on_the_screen_and_points_at_what_it_explains()
    {
        StartToHome();
        SceneObject corner = Find("objHubWallet");
        TooltipManager.Instance.ShowTooltipText(["A text that needs more room than the corner has"], corner, corner.Position, Direction.Top);
        Run(0.4);
        // Single also makes sure that there is just one bubble, here and after the second call,
        // which has to replace the first.
        SceneObject bubble = Find("container").Children.Single();
        (Vector2 low, Vector2 high) = (bubble.ToWorld(bubble.Rect!.Min), bubble.ToWorld(bubble.Rect.Max));
        Assert.True(low.X >= 19 && low.Y >= 19 && high.X <= Screen.Width - 19 && high.Y <= Screen.Height - 19, $"{low} {high}");
        // The bubble may be pushed aside to fit the screen, but the arrow must stay above or below
        // its target, within one unit.
        Assert.Equal(corner.Position.X, Find("arrow").Position.X, 1f);

        TooltipManager.Instance.ShowTooltipText([], corner, corner.Position, Direction.Bottom);
        Run(0.4);
        // Without any text the bubble still has a size of 260 by 80.
        Assert.Equal(new Vector2(260, 80), Find("container").Children.Single().Rect!.Size);
        // The touch that closes it does its own work as well.
        Player.Tap(Find("tab_gear"));
        Run(0.5);
        Assert.Empty(Find("container").Children);
        Assert.True(IsShown("ui_mode_home_gear"));
    }
}
