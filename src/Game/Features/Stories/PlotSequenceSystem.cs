using System.Globalization;

namespace Gridhold;

/// <summary>Strings conversations, tutorials and the first look at the profile together.</summary>
public sealed class PlotSequenceSystem : Singleton<PlotSequenceSystem>
{
    private PlotSequenceData currentPlotSeqData = new();
    private int seqIndex;
    private Action? onComplete;

    /// <summary>The saved task that this sequence is told for, if any. It remembers how far that has got.</summary>
    private SequenceTaskArgs? task;

    /// <summary>Counts starts: an item of an earlier sequence doesn't push a later one on.</summary>
    private int run;

    private bool isWaiting;

    public void Init() { }

    public void OnStartPlotSeq(string plotSeqID, Action? onComplete, SequenceTaskArgs? task = null) => Start(plotSeqID, onComplete, task).Forget();

    public static bool IsOnlyLessonLeft(SequenceTaskArgs task) =>
        task.seqTaskType == SequenceTaskType.PlotSequence && GameData.AllPlotSequence.TryGetValue(task.plotSeqID!, out PlotSequenceData? sequence)
        && sequence.listSequenceTaskItem.Skip(task.toldItems).All(static item => item.seqItemType == PlotSequenceType.Tut);

    /// <summary>The scene has gone, and the sequence with it.</summary>
    public void OnLeaveScene()
    {
        run++;
        isWaiting = false;
        onComplete = null;
    }

    /// <summary>What waits for the present moment comes too late now. A sequence that has begun goes on.</summary>
    public void OnMomentPassed()
    {
        if (isWaiting) OnLeaveScene();
    }

    private async Task Start(string plotSeqID, Action? onComplete, SequenceTaskArgs? task)
    {
        int started = ++run;
        (this.onComplete, this.task) = (onComplete, task);
        seqIndex = task?.toldItems ?? 0;
        if (!GameData.AllPlotSequence.TryGetValue(plotSeqID, out PlotSequenceData? sequence))
        {
            Log.Error($"=== PlotSequenceSystem: there is no sequence {plotSeqID} ===");
            OnCompleteSeq();
            return;
        }
        currentPlotSeqData = sequence;
        isWaiting = true;
        if (sequence.delay > 0f) await Delay.Game((int)(sequence.delay * 1000f) / 1000.0);
        if (started != run || !Alive(this)) return;
        isWaiting = false;
        PlaySeq();
    }

    private void PlaySeq()
    {
        if (seqIndex >= currentPlotSeqData.listSequenceTaskItem.Count)
        {
            OnCompleteSeq();
            return;
        }
        int started = run;
        Action onNext = () =>
        {
            if (started == run) OnNextSeq();
        };
        PlotSequenceItem item = currentPlotSeqData.listSequenceTaskItem[seqIndex];
        switch (item.seqItemType)
        {
            case PlotSequenceType.Plot:
                PlotSystem.Instance.OnTriggerPlot(item.seqItemName, onNext, () => Remember(seqIndex + 1));
                break;
            case PlotSequenceType.Tut:
                TutSystem.Instance.OnTriggerTut(item.seqItemName, null, false, onNext);
                break;
            case PlotSequenceType.PageProfileID:
                ProfileSystem.Instance.OpenProfileID(onNext);
                break;
            default:
                Wait(item.seqItemName, onNext).Forget();
                break;
        }
    }

    private static async Task Wait(string seconds, Action onNext)
    {
        if (double.TryParse(seconds, CultureInfo.InvariantCulture, out double time)) await Delay.Game(time);
        onNext();
    }

    private void OnNextSeq()
    {
        Remember(++seqIndex);
        PlaySeq();
    }

    private void Remember(int toldItems)
    {
        if (task is null || task.toldItems == toldItems) return;
        task.toldItems = toldItems;
        GameData.OnSave();
    }

    /// <summary>The next sequence may start from here.</summary>
    private void OnCompleteSeq()
    {
        Action? callback = onComplete;
        onComplete = null;
        callback?.Invoke();
    }
}
