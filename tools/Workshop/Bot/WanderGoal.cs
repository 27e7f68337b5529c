namespace Gridhold.Workshop;

/// <summary>Looks into every corner until the time is up, and finds back home from each. It is met when nothing went wrong.</summary>
public class WanderGoal : Goal
{
    /// <summary>The share of moments in a battle that go into winning it.</summary>
    private const float PLAN = 0.96f;

    /// <summary>The share of the others that go anywhere on the field.</summary>
    private const float FIELD = 0.4f;

    /// <summary>Some corners are near, others far.</summary>
    private const int MIN_TAPS_OUT = 6;

    private const int MAX_TAPS_OUT = 40;
    private const int TAPS_BACK = 25;

    /// <summary>Measuring all texts takes a while, so it is done at every so many acts.</summary>
    private const int READING = 5;

    /// <summary>A touch beside a tooltip, then what closes, confirms or leads back.</summary>
    private static readonly string[] back = ["UI/canvas/mask", "btnClose", "Confirm", "tab_lobby"];

    private readonly BattleHand fighter = new();
    private readonly SortedSet<string> seen = new(StringComparer.Ordinal);
    private int left = MIN_TAPS_OUT;
    private int looks;

    public override string Name => "wander";

    public override bool IsReached => false;

    public override bool IsEndless => true;

    /// <summary>What was never open is listed.</summary>
    public override IEnumerable<string> Tell()
    {
        string[] all = [.. PageList.Find().Select(static page => page.Address)];
        string[] missing = [.. all.Where(page => !seen.Contains(page))];
        yield return $"{all.Length - missing.Length} of {all.Length} pages, popups and messages seen. Never open: {string.Join(' ', missing)}";
    }

    public override void Act(Bot bot)
    {
        if (looks == 0) SpeakAnyLanguage(bot);
        Look();
        if (++looks % READING == 0 && UIMain.Exists) Read();
        bool isStuck = Player.Reachable<Control>().Count == 0;
        // Battles are only won with a plan, and most of the game lies behind them.
        if ((isStuck || bot.Choice.Value() < PLAN) && fighter.Act(bot)) return;
        if (isStuck) bot.Wait(0.5);
        else if (Game.Exists && Game.Instance.CurrentState == GameStates.Battle && bot.Choice.Value() < FIELD) TouchField(bot);
        else bot.TapSomething();
        if (!Game.Exists || Game.Instance.CurrentState != GameStates.Home || --left > 0) return;
        left = bot.Choice.Range(MIN_TAPS_OUT, MAX_TAPS_OUT + 1);
        GoHome(bot);
    }

    /// <summary>Only names that players have chosen may be longer than their place.</summary>
    private static void Read()
    {
        if (CutTexts.In(UIMain.Instance.Object).FirstOrDefault(static text => !text.Contains("textUserName", StringComparison.Ordinal)) is { } cut)
        {
            throw new InvalidOperationException($"In \"{Localizer.Language}\" there is no room for {cut}");
        }
    }

    private static void SpeakAnyLanguage(Bot bot)
    {
        Prefs.SetString("loc", bot.Choice.Pick(Localizer.Languages));
        bot.Leave(1);
    }

    /// <summary>The gears on the deck are no buttons.</summary>
    protected static void TouchField(Bot bot)
    {
        if (bot.Choice.Value() < 0.5f) bot.Tap("the field", bot.Anywhere());
        else bot.Drag("the field", bot.Anywhere(), bot.Anywhere());
        bot.Wait(0.5);
    }

    private void Look()
    {
        foreach (Component page in Scene.Current.FindAll<UIBase>().Concat<Component>(Scene.Current.FindAll<PopupBase>()).Concat(Scene.Current.FindAll<MsgBase>())) seen.Add(page.Object.Name);
    }

    private static void GoHome(Bot bot)
    {
        for (int i = 0; i < TAPS_BACK; i++)
        {
            // A new day starts the game anew.
            if (!Game.Exists || Game.Instance.CurrentState != GameStates.Home) return;
            if (UIMain.Instance.CheckIsNoActiveUI() && UIMain.Instance.groupMode.Find("ui_mode_home/active/ui_mode_home_lobby") is not null) return;
            if (!back.Any(bot.TryTap)) bot.TapSomething();
        }
        throw new InvalidOperationException("There is no way back home");
    }
}
