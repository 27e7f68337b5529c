namespace Gridhold;

/// <summary>
/// A list for one use, given back at the end of the block. Effects set off further hits before they are done, so none of
/// them can keep a list of its own, and hundreds of hits a second can't make new ones.
/// </summary>
internal readonly ref struct Borrowed<T>
{
    private static readonly Stack<List<T>> idle = [];

    public Borrowed() => List = idle.TryPop(out List<T>? list) ? list : [];

    public List<T> List { get; }

    public void Dispose()
    {
        List.Clear();
        idle.Push(List);
    }
}
