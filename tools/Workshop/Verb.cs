namespace Gridhold.Workshop;

/// <summary>Something the Workshop does.</summary>
public abstract class Verb
{
    public abstract string Name { get; }

    /// <summary>The arguments, and after two blanks what it does.</summary>
    public abstract string Usage { get; }

    /// <summary>Whether the log goes to the console; off where the verb tells its faults itself.</summary>
    public virtual bool ShowsLog => true;

    /// <returns>The exit code; 0 is success.</returns>
    public abstract int Run(string[] args);
}
