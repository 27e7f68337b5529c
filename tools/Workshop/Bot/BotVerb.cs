using System.Globalization;

namespace Gridhold.Workshop;

public sealed class BotVerb : Verb
{
    /// <summary>No wave takes so many seconds.</summary>
    private const double PATIENCE = 600;

    public override string Name => "bot";

    public override string Usage =>
        $"[--seed N] [--goal {string.Join('|', Parts.Make<Goal>().Select(goal => goal.Name))}] [--minutes M] [--kill] [--shots OUT [--every S]]  plays the game with taps and drags";

    public override bool ShowsLog => false;

    public override int Run(string[] args)
    {
        ulong seed = ulong.Parse(Option(args, "--seed") ?? "1", CultureInfo.InvariantCulture);
        double minutes = double.Parse(Option(args, "--minutes") ?? "5", CultureInfo.InvariantCulture);
        double pause = double.Parse(Option(args, "--every") ?? "10", CultureInfo.InvariantCulture);
        string name = Option(args, "--goal") ?? "home";
        if (Array.Find(Parts.Make<Goal>(), goal => goal.Name == name) is not { } goal)
        {
            Console.WriteLine($"There is no goal {name}");
            return 2;
        }

        string? shots = Option(args, "--shots");
        using var bot = new Bot(seed, shots);
        if (args.Contains("--kill")) bot.Reaper = new Reaper(bot, new Rng(seed));
        if (args.Contains("--acts")) bot.Told = Console.WriteLine;
        var journey = new Journey();
        string? fault = Play(bot, goal, journey, minutes * 60, pause);
        bot.Shoot("end");
        foreach (string line in journey.Tell(bot)) Console.WriteLine(line);
        if (fault is null)
        {
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{name} after {bot.Now / 60:0.0} minutes of play"));
            return 0;
        }
        foreach (string act in bot.Acts.TakeLast(30)) Console.WriteLine(act);
        if (shots is not null) File.WriteAllLines(Path.Combine(shots, "log.txt"), bot.LastLog);
        Console.WriteLine(fault);
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"To see it again: bot --seed {seed} --goal {name} --minutes {minutes} --shots out/bot"));
        return 1;
    }

    private static string? Play(Bot bot, Goal goal, Journey journey, double seconds, double pause)
    {
        double nextShot = 0;
        while (!goal.IsReached)
        {
            if (bot.Now > seconds) return goal is WanderGoal ? null : "The time is up";
            if (bot.Now >= nextShot)
            {
                bot.Shoot("play");
                nextShot = bot.Now + pause;
            }
            try
            {
                goal.Act(bot);
            }
            catch (GameKilledException)
            {
                if (bot.Reaper!.Kill() is { } loss) return loss;
            }
            catch (Exception exception)
            {
                return exception.ToString();
            }
            journey.Look(bot);
            if (bot.Now - bot.LastActAt > PATIENCE) return $"Nothing has happened for {PATIENCE / 60} minutes. In reach: {string.Join(", ", Player.Reachable<Button>().Select(button => button.Object.Path))}";
            if (bot.Errors.Count > 0) return string.Join('\n', bot.Errors.Take(5));
        }
        return null;
    }

    private static string? Option(string[] args, string name)
    {
        int at = Array.IndexOf(args, name);
        return at >= 0 && at + 1 < args.Length ? args[at + 1] : null;
    }
}
