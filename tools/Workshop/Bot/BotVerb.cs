/*
 * Plays the game once from the command line and turns the outcome into an exit code. Run reads the
 * options, picks the goal by its name, and hands a Bot and that goal to a Playthrough. What Play
 * returns decides the end: null is success, and any other text is the fault, which is kept in a
 * folder and printed after the last acts.
 */
using System.Globalization;

namespace Gridhold.Workshop;

public sealed class BotVerb : Verb
{
    public override string Name => "bot";

    public override string Usage =>
        $"[--seed N] [--goal {string.Join('|', Parts.Make<Goal>().Select(goal => goal.Name))}] [--minutes M] [--think SECONDS] [--kill] [--alone] [--save FOLDER] [--keep FOLDER] [--shots OUT [--every S]]  plays the game with taps and drags";

    public override bool ShowsLog => false;

    /// <summary>
    /// Returns 0 when the play ends without a fault, 1 with one, and 2 for an unknown goal, before
    /// any game is started.
    /// </summary>
    public override int Run(string[] args)
    {
        ulong seed = ulong.Parse(Option(args, "--seed") ?? "1", CultureInfo.InvariantCulture);
        double minutes = double.Parse(Option(args, "--minutes") ?? "5", CultureInfo.InvariantCulture);
        double pause = double.Parse(Option(args, "--every") ?? "10", CultureInfo.InvariantCulture);
        double thought = double.Parse(Option(args, "--think") ?? "0", CultureInfo.InvariantCulture);
        string name = Option(args, "--goal") ?? "home";
        if (Array.Find(Parts.Make<Goal>(), goal => goal.Name == name) is not { } goal)
        {
            Console.WriteLine($"There is no goal {name}");
            return 2;
        }

        // Has to come before the Bot, whose constructor already starts the game.
        goal.Prepare();
        using var bot = new Bot(seed, Option(args, "--shots"), Option(args, "--save")) { IsAlone = args.Contains("--alone") };
        if (args.Contains("--kill")) bot.Reaper = new Reaper(bot, new Rng(seed));
        if (args.Contains("--acts")) bot.Told = Console.WriteLine;
        var play = new Playthrough(bot, goal) { ShotPause = pause, Thought = thought, Saves = Option(args, "--keep") };
        string? fault = play.Play(minutes * 60);
        bot.Shoot("end");
        foreach (string line in play.Journey.Tell(bot).Concat(goal.Tell())) Console.WriteLine(line);
        if (fault is null)
        {
            // Time away is taken off: 180 minutes by Now, 150 of them away, are told as 30.0.
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{name} after {(bot.Now - bot.Away) / 60:0.0} minutes of play"));
            return 0;
        }
        string folder = Path.Combine("out", "bot", $"{name}-{seed}");
        play.Keep(folder, fault);
        foreach (string act in bot.Acts.TakeLast(30)) Console.WriteLine(act);
        Console.WriteLine(fault);
        Console.WriteLine($"The last save, a picture and all acts are in {folder}. To see it again: bot {string.Join(' ', args)}");
        return 1;
    }

    /// <summary>
    /// The value is the argument right after the name. Where either is missing the result is null,
    /// and the caller falls back on its default.
    /// </summary>
    private static string? Option(string[] args, string name)
    {
        int at = Array.IndexOf(args, name);
        return at >= 0 && at + 1 < args.Length ? args[at + 1] : null;
    }
}
