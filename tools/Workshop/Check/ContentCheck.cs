namespace Gridhold.Workshop;

/// <summary>Looks over one kind of content. `check` runs every class derived from this.</summary>
public abstract class ContentCheck
{
    /// <param name="fault">Takes one fault, as "file(line): message".</param>
    public abstract void Run(Action<string> fault);
}
