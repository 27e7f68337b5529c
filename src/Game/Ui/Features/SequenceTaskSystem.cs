namespace Gridhold;

/// <summary>The saved queue of stories, unlocks and popups that the home screen plays.</summary>
public sealed class SequenceTaskSystem : Singleton<SequenceTaskSystem>
{
    public void Init() { }

    public void OnStarTriggerSeq() { }

    public void AddPlotSeq(string plotSeqID) => Add(new SequenceTaskArgs { seqTaskType = SequenceTaskType.PlotSequence, plotSeqID = plotSeqID });

    public void AddPlot(string plotSeqID) => Add(new SequenceTaskArgs { seqTaskType = SequenceTaskType.Plot, plotSeqID = plotSeqID });

    private static void Add(SequenceTaskArgs args) => GameData.userData.userSequenceTask.OnAddSeqTask(args);
}
