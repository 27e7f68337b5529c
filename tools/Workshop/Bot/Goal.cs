namespace Gridhold.Workshop;

/// <summary>Something to reach in the game, and a way to get there. `bot` knows every class derived from this.</summary>
public abstract class Goal
{
    public abstract string Name { get; }

    public abstract bool IsReached { get; }

    /// <summary>Does the next thing. Without a plan, it tries what was tried least.</summary>
    public virtual void Act(Bot bot) => bot.TapSomething();
}
