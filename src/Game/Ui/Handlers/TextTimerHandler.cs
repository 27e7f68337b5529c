/*
 * Redraws a label once a second from a fixed moment in real time, either down to tragetSec or up
 * to it. OnCount and OnCountUp set that moment and the first text; CountDown and CountUp then
 * schedule themselves again after each step. Both directions share the label and the fields, so
 * one component serves one count at a time.
 */
namespace Gridhold;

/// <summary>A text that counts real seconds down to an action, or up. Those count, too, that the machine has slept through.</summary>
public sealed class TextTimerHandler : Component
{
    /// <summary>
    /// The seconds shown now; the steps compare it with tragetSec to know whether to go on.
    /// </summary>
    public int sec;
    public int tragetSec;
    public string describe = "";
    [Authored] public Label textTimer = null!;
    public Action? action;

    /// <summary>When the count down is at 0.</summary>
    private double end;

    /// <summary>When the count up was at 0.</summary>
    private double begin;

    private Tween down;
    private Tween up;

    public void OnCount(int sec, int tragetSec, string describe, Action? action)
    {
        Set(sec, tragetSec, describe);
        this.action = action;
        end = GameTime.RealNow + sec;
        // A new count replaces the old one, whose next step would otherwise run beside it.
        down.Kill();
        down = Tween.Call(1f, CountDown).SetTarget(this);
    }

    public void OnCountUp(int sec, int tragetSec, string describe)
    {
        Set(sec, tragetSec, describe);
        // Set back by the starting value, so a count from 5 shows 6 after one second.
        begin = GameTime.RealNow - sec;
        up.Kill();
        up = Tween.Call(1f, CountUp).SetTarget(this);
    }

    /// <summary>
    /// A count down that is hidden stops, and its action doesn't run.
    /// </summary>
    protected override void OnDisable() => down.Kill();

    private void CountDown()
    {
        if (sec > tragetSec)
        {
            // Worked out from the clock and not by taking away 1, so late steps add no error: 10
            // seconds into a count from 60 it shows 50, however many steps came. Max keeps a long
            // gap from going past the target.
            Set(Math.Max(tragetSec, (int)Math.Round(end - GameTime.RealNow)), tragetSec, describe);
            down = Tween.Call(1f, CountDown).SetTarget(this);
            return;
        }
        // Reached one step after the target was shown. A count of 3 shows 2, 1 and 0, and the next
        // step writes this text and runs the action.
        textTimer.Text = LocalizationUtility.GetLocalization("generic/expired");
        action?.Invoke();
    }

    private void CountUp()
    {
        if (sec >= tragetSec) return;
        Set(Math.Min(tragetSec, (int)Math.Round(GameTime.RealNow - begin)), tragetSec, describe);
        up = Tween.Call(1f, CountUp).SetTarget(this);
    }

    private void Set(int sec, int tragetSec, string describe)
    {
        (this.sec, this.tragetSec, this.describe) = (sec, tragetSec, describe);
        textTimer.Text = describe + Utility.GetTimeFormat(sec);
    }
}
