/*
 * Keeps pending sequence tasks sorted by the priority of their type.
 */
namespace Gridhold;

public sealed class UserSequenceTask
{
    /// <summary>
    /// Null until InitData has run, so that must come before OnAddSeqTask.
    /// </summary>
    public List<SequenceTaskArgs> listSeqTask = null!;

    public void InitData() => listSeqTask = [];

    public void UpdateOrInitializeData() => InitData();

    public void OnAddSeqTask(SequenceTaskArgs args)
    {
        listSeqTask.Add(args);
        // List.Sort isn't stable: tasks of equal priority may not stay in the order they were
        // added.
        listSeqTask.Sort(static (a, b) => Priority(a.seqTaskType) - Priority(b.seqTaskType));
    }

    /// <summary>Lower comes first.</summary>
    private static int Priority(SequenceTaskType type) => type switch
    {
        SequenceTaskType.Feature => 0,
        SequenceTaskType.PlotSequence => 1,
        SequenceTaskType.Plot => 2,
        SequenceTaskType.Popup => 3,
        _ => 4,
    };
}
