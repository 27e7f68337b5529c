/*
 * Opens every unlocked feature that has an action, pictures its page and then its further tabs,
 * and prints the texts that are cut off in each. Run ends any story and closes what is open before
 * the first feature and again after each one, so that pages don't pile up. Cut texts are only
 * listed: the exit code is 0 whenever the tour reaches its end.
 */
namespace Gridhold.Workshop;

/// <summary>What a player sees: unlike the gallery it fills each page from a save.</summary>
public sealed class TourVerb : Verb
{
    private const int MAX_TABS = 4;

    public override string Name => "tour";

    public override string Usage => "OUT SAVE [--lang ja] [--height 2400]  draws every page, tab by tab, as the player of a save sees it, and lists texts that are cut off";

    public override bool ShowsLog => false;

    public override int Run(string[] args)
    {
        using var bot = new Bot(1, args[0], args[1]);
        // IndexOf gives -1 for a missing option, and place 0 belongs to OUT, so only a place above
        // 0 counts.
        if (Array.IndexOf(args, "--lang") is var lang and > 0)
        {
            Prefs.SetString("loc", args[lang + 1]);
            bot.Leave(1);
        }
        if (Array.IndexOf(args, "--height") is var height and > 0) bot.Resize(int.Parse(args[height + 1], System.Globalization.CultureInfo.InvariantCulture));
        bot.Wait(8);
        GoHome(bot);
        foreach (FeatureType feature in Enum.GetValues<FeatureType>().Where(FeatureHandler.HasAction).Where(GlobalFeatureData.CheckIsUnlock))
        {
            FeatureHandler.Open(feature);
            bot.Wait(1.5);
            EndStory(bot);
            Show(bot, $"{feature}");
            FooterSub? tabs = Scene.Current.FindAll<FooterSub>().LastOrDefault(static tabs => tabs.Object.ActiveInHierarchy);
            // Tab 0 is left out, as the picture without a number was taken before any switch. With
            // six tabs available this draws 1, 2 and 3.
            for (int tab = 1; tabs is not null && tab < Math.Min(MAX_TABS, tabs.availableTabNum); tab++)
            {
                tabs.OnTab(tab);
                bot.Wait(1);
                Show(bot, $"{feature}-{tab}");
            }
            GoHome(bot);
        }
        return 0;
    }

    private static void Show(Bot bot, string name)
    {
        bot.Shoot(name);
        foreach (string text in CutTexts.In(UIMain.Instance.Object)) Console.WriteLine($"{name}: no room for {text}");
    }

    private static void GoHome(Bot bot)
    {
        EndStory(bot);
        // Six presses at most, so a page that Escape doesn't close can't hold up the tour forever.
        for (int i = 0; i < 6 && !UIMain.Instance.CheckIsNoActiveUI(); i++)
        {
            bot.Hand.Press(KeyCode.Escape);
            bot.Wait(0.8);
        }
    }

    /// <summary>A conversation darkens all that it is told over.</summary>
    private static void EndStory(Bot bot)
    {
        for (int i = 0; i < 60 && PlotSystem.Instance.currentPlotData is not null; i++)
        {
            PlotSystem.Instance.OnNextStep();
            bot.Wait(0.5);
        }
    }
}
