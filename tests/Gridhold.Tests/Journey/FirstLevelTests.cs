/*
 * Lets a seeded bot play towards the level's goal, once undisturbed and once with a Reaper that
 * kills the game on the way; Play must return null both times.
 */
using Gridhold.Workshop;

namespace Gridhold.Tests;

/// <summary>A new player's first minutes, played with taps and drags only.</summary>
public sealed class FirstLevelTests : IDisposable
{
    /// <summary>
    /// Stands before the bot because fields are initialised in this order.
    /// </summary>
    private readonly SynchronizationContext? contextBefore = SynchronizationContext.Current;
    private readonly Bot bot = new(seed: 5);

    [Fact]
    public void A_new_player_wins_the_first_level()
    {
        Assert.Null(new Playthrough(bot, new LevelGoal()).Play(seconds: 600));
    }

    [Fact]
    public void Nothing_is_lost_or_paid_twice_when_the_game_is_killed()
    {
        bot.Reaper = new Reaper(bot, new Rng(5));
        Assert.Null(new Playthrough(bot, new LevelGoal()).Play(seconds: 1200));
        // With fewer kills the run would prove little.
        Assert.True(bot.Reaper.Kills > 1);
    }

    public void Dispose()
    {
        bot.Dispose();
        Scene.Current.Clear();
        SynchronizationContext.SetSynchronizationContext(contextBefore);
    }
}
