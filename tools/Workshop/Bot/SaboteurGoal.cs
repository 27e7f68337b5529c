namespace Gridhold.Workshop;

/// <summary>
/// Wanders, and does everything that a machine or an impatient player may do to a game: kills and closes it, hides the
/// window, lets days and months pass, sits there at midnight, changes the size of the screen, taps twice at once and with two fingers.
/// </summary>
public sealed class SaboteurGoal : WanderGoal
{
    private const int DAY = 86400;

    public override string Name => "sabotage";

    public override void Act(Bot bot)
    {
        bot.Reaper ??= new Reaper(bot, bot.Choice);
        switch (bot.Choice.Range(0, 300))
        {
            case 0:
                bot.Leave(bot.Choice.Pick([60, 3600, DAY, 7 * DAY, 31 * DAY, 366 * DAY]));
                break;
            case 1:
                bot.Hide(bot.Choice.Pick([1, 600, 3 * 3600, DAY]));
                break;
            case 2:
                bot.Resize(bot.Choice.Range(Screen.MinHeight, Screen.MaxHeight + 1));
                break;
            case 3:
                // In the middle of whatever is open or under way.
                bot.Hide(DAY - bot.Time.TimeOfDay.TotalSeconds - 2);
                break;
            case < 8:
                bot.TapTwice();
                break;
            default:
                base.Act(bot);
                break;
        }
        // The new day waits for a moment of rest.
        if (TimeManager.Exists && TimeManager.Instance.IsTomorrow && UIMain.Instance.CheckIsNoActiveUI()) bot.Wait(5);
    }
}
