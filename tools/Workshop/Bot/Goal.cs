namespace Gridhold.Workshop;

/// <summary>Something to reach in the game, and a way to get there. `bot` knows every class derived from this.</summary>
public abstract class Goal
{
    public abstract string Name { get; }

    public abstract bool IsReached { get; }

    /// <summary>It goes on until the time is up, and is met when nothing went wrong.</summary>
    public virtual bool IsEndless => false;

    /// <summary>Sets up how the program is started.</summary>
    public virtual void Prepare() { }

    /// <summary>What there is to tell in the end.</summary>
    public virtual IEnumerable<string> Tell() => [];

    /// <summary>Does the next thing. Without a plan, it tries what was tried least.</summary>
    public virtual void Act(Bot bot) => bot.TapSomething();
}
