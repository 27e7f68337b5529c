namespace Gridhold.Workshop;

/// <summary>Something the Workshop does.</summary>
public abstract class Verb
{
    public abstract string Name { get; }

    /// <summary>The arguments, and after two blanks what it does.</summary>
    public abstract string Usage { get; }

    /// <returns>The exit code; 0 is success.</returns>
    public abstract int Run(string[] args);
}
