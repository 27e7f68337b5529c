using System.Globalization;

namespace Gridhold.Workshop;

/// <summary>A bot on its way to a goal, with everything that watches over it.</summary>
public sealed class Playthrough(Bot bot, Goal goal)
{
    /// <summary>No wave takes so many seconds.</summary>
    private const double PATIENCE = 600;

    /// <summary>So many acts of which hardly one differs lead nowhere.</summary>
    private const int CIRCLE = 100;

    private readonly Inspector inspector = new();
    private double nextShot;
    private int checkedActs;
    private Wealth? checkedWealth;

    public Journey Journey { get; } = new();

    /// <summary>Seconds between two pictures.</summary>
    public double ShotPause { get; init; } = 10;

    /// <summary>Where the save and the player's record are kept at the beginning of each chapter and at the end, or nowhere.</summary>
    public string? Saves { get; init; }

    /// <summary>Seconds that a player looks before the next tap. The bot needs none; with two it takes about as long as a person.</summary>
    public double Thought { get; init; }

    /// <returns>What went wrong, or nothing.</returns>
    public string? Play(double seconds)
    {
        while (!goal.IsReached)
        {
            if (bot.Now - bot.Away > seconds) return goal.IsEndless ? null : "The time is up";
            if (bot.Now >= nextShot)
            {
                bot.Shoot("play");
                nextShot = bot.Now + ShotPause;
            }
            int starts = bot.Starts;
            double lastActAt = bot.LastActAt;
            string? fault = Act();
            if (bot.LastActAt != lastActAt) bot.Wait(Thought);
            Journey.Look(bot);
            KeepChapter();
            if (bot.Starts != starts) inspector.Forget();
            fault ??= inspector.Look();
            if (bot.Errors.Count > 0) return string.Join('\n', bot.Errors.Take(5));
            if (fault is not null) return fault;
            if (IsGoingInCircles()) return "The bot does the same over and over";
            if (bot.Now - bot.LastActAt > PATIENCE) return $"Nothing has happened for {PATIENCE / 60} minutes. In reach: {InReach()}. Enemies: {Enemies()}";
        }
        return null;
    }

    /// <summary>Leaves all that helps to understand a fault.</summary>
    public void Keep(string folder, string fault)
    {
        Directory.CreateDirectory(folder);
        bot.Picture(Path.Combine(folder, "last.png"));
        File.WriteAllLines(Path.Combine(folder, "fault.txt"), [fault]);
        File.WriteAllLines(Path.Combine(folder, "acts.txt"), bot.Acts);
        File.WriteAllLines(Path.Combine(folder, "log.txt"), bot.LastLog);
        KeepSave(Path.Combine(folder, "save"));
    }

    private void KeepChapter()
    {
        if (Saves is null || !Game.Exists || Game.Instance.CurrentState != GameStates.Home) return;
        ProgressData progress = GameData.userData.userProgress.normalProgress;
        if (progress.level != 1 && !progress.isReadyToUnlockSector) return;
        string folder = Path.Combine(Saves, $"chapter{progress.chapter + (progress.isReadyToUnlockSector ? 1 : 0)}");
        if (Directory.Exists(folder)) return;
        KeepSave(folder);
        File.WriteAllLines(folder + ".json", [SaveFormat.Write(PlayerRecord.Of(GameData.userData))]);
    }

    private static void KeepSave(string folder)
    {
        foreach (string path in Storage.Current.List(""))
        {
            string copy = Path.Combine(folder, path);
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            using FileStream file = File.Create(copy);
            file.Write(Storage.Current.ReadBytes(path)!);
        }
    }

    private string? Act()
    {
        try
        {
            goal.Act(bot);
            return null;
        }
        catch (GameKilledException)
        {
            return bot.Reaper!.Kill();
        }
        catch (Exception exception)
        {
            return exception.ToString();
        }
    }

    private bool IsGoingInCircles()
    {
        if (bot.Acts.Count % CIRCLE != 0 || bot.Acts.Count == checkedActs) return false;
        checkedActs = bot.Acts.Count;
        // A long series of upgrades looks the same, but leads somewhere.
        (Wealth? before, checkedWealth) = (checkedWealth, Wealth.Current);
        if (before is not null && checkedWealth?.ChangesSince(before).Length > 0) return false;
        return bot.Acts.TakeLast(CIRCLE).Select(static act => act[act.IndexOf(' ', StringComparison.Ordinal)..]).Distinct().Count() < 5;
    }

    private static string InReach() => string.Join(", ", Player.Reachable<Button>().Select(static button => button.Object.Path));

    private static string Enemies() => UnitSystem.Exists
        ? string.Join(", ", UnitSystem.Instance.enemyUnitList.Select(static unit => FormattableString.Invariant($"{unit.UnitKey} with {unit.currentHealth:0} health at {unit.position:0.0}")))
        : "";
}
