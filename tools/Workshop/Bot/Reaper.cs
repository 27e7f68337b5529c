namespace Gridhold.Workshop;

/// <summary>
/// Closes or kills the game at random moments and sees that the next start finds what the player had: nothing lost that was
/// there for longer than the grace, or at all when the window was closed, and nothing paid twice.
/// </summary>
public sealed class Reaper(Bot bot, Rng choice)
{
    /// <summary>Seconds that a change may take to reach the disk.</summary>
    private const double GRACE = 0.2;

    private readonly List<(double Time, Wealth Wealth)> seen = [];

    /// <summary>Updates until the next kill.</summary>
    private int left = 500;

    /// <summary>Those of a fight don't count. Most of what can be lost changes hands in the short moments between.</summary>
    private bool isSparingFights = true;

    public int Kills { get; private set; }

    /// <summary>Called after every update. Ends the act that runs when the moment has come.</summary>
    public void Look()
    {
        if (isSparingFights && Game.Exists && Game.Instance.CurrentState == GameStates.Battle && BattleSystem.Instance.Phase != BattlePhase.Settled)
        {
            // What was seen before is long spent when the fight is over.
            seen.Clear();
            return;
        }
        if (--left > 60) return;
        if (Wealth.Current is { } wealth)
        {
            seen.Add((bot.Now, wealth));
            // One from before the grace stays, for whatever was unchanged since.
            while (seen.Count > 1 && seen[1].Time < bot.Now - GRACE) seen.RemoveAt(0);
        }
        // Who has deleted the progress begins with nothing.
        else if (!Wealth.IsSaved) seen.Clear();
        if (left <= 0) throw new GameKilledException();
    }

    /// <returns>What is wrong, or nothing.</returns>
    public string? Kill()
    {
        Kills++;
        string moment = Game.Exists ? $"{Game.Instance.CurrentState}" : "the start";
        bool isClosed = choice.Value() < 0.5f;
        bot.Note($"the game is {(isClosed ? "closed" : "killed")} at {moment}");
        Wealth? saved;
        if (isClosed)
        {
            if (Wealth.Current is { } wealth)
            {
                seen.Clear();
                seen.Add((bot.Now, wealth));
            }
            bot.Close();
            saved = Wealth.Saved(Storage.Current);
        }
        else saved = Wealth.Saved(bot.Kill());
        string? fault = null;
        if (seen.Count > 0 && saved is not null && seen.TrueForAll(moment => saved.ChangesSince(moment.Wealth).Length > 0))
        {
            fault = $"Afterwards the files don't hold what the player had: {saved.ChangesSince(seen[^1].Wealth)}";
        }
        seen.Clear();
        isSparingFights = choice.Value() < 0.7f;
        left = choice.Range(10, isSparingFights ? 800 : 12000);
        // Nobody touches anything: whatever was owed is paid by itself, once.
        for (double end = bot.Now + 15; bot.Now < end && Wealth.Current is null;) bot.Hand.Wait(0.1);
        bot.Hand.Wait(choice.Range(0.1f, 3f));
        if (fault is null && saved is not null && Wealth.Current?.ChangesSince(saved) is { Length: > 0 } change) fault = $"The start itself has changed what the player has: {change}";
        return fault;
    }
}

/// <summary>Breaks off what the bot was about to do.</summary>
public sealed class GameKilledException : Exception;
