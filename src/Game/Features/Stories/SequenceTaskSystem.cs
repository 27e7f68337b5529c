namespace Gridhold;

/// <summary>
/// The saved queue of stories, unlocks and popups that the home screen plays one after another. A task leaves the queue
/// when it is over, so one that the player closed the game on comes again.
/// </summary>
public sealed class SequenceTaskSystem : Singleton<SequenceTaskSystem>
{
    private const string ResumePopup = "popup_battle_resume";

    private bool isFirstLogin = true;

    /// <summary>What is being played.</summary>
    private SequenceTaskArgs? current;

    /// <summary>Grows when the player leaves home. What ends after that doesn't go on with the queue.</summary>
    private int visit;

    public bool IsPlaying => current is not null;

    private static List<SequenceTaskArgs> Queue => GameData.userData.userSequenceTask.listSeqTask;

    public void Init()
    {
        foreach (PlotSequenceData sequence in GameData.AllPlotSequence.Values.Where(sequence => sequence.isDeleteOnRelease))
        {
            Queue.RemoveAll(task => task.plotSeqID == sequence.plotSeqID);
        }
    }

    public void AddPlotSeq(string plotSeqID)
    {
        Log.Info($"=== SequenceTaskSystem: AddPlotSeq: {plotSeqID} ===");
        if (GameData.AllPlotSequence.ContainsKey(plotSeqID)) Add(new() { seqTaskType = SequenceTaskType.PlotSequence, plotSeqID = plotSeqID });
    }

    public void AddPlot(string plotSeqID)
    {
        Log.Info($"=== SequenceTaskSystem: AddPlot: {plotSeqID} ===");
        Add(new() { seqTaskType = SequenceTaskType.Plot, plotSeqID = plotSeqID });
    }

    public void AddFeatureSeq(FeatureType featureType)
    {
        Log.Info($"=== SequenceTaskSystem: AddFeatureSeq: {featureType} ===");
        Add(new() { seqTaskType = SequenceTaskType.Feature, unlockFeatureType = featureType });
    }

    /// <summary>Plays the queue. While it plays already, nothing is started beside it.</summary>
    public void OnStarTriggerSeq() => Run().Forget();

    /// <summary>
    /// The next visit starts afresh, with the story that still plays. Popups have been answered by leaving, and whoever
    /// leaves in the middle of a lesson has found the way.
    /// </summary>
    public void OnLeaveHome()
    {
        visit++;
        if (current is not null && PlotSequenceSystem.IsOnlyLessonLeft(current)) Queue.Remove(current);
        Queue.RemoveAll(static task => task.seqTaskType == SequenceTaskType.Popup);
        current = null;
    }

    /// <summary>Starts the task at the head of the queue.</summary>
    public void OnTriggerSeq()
    {
        Log.Info($"=== SequenceTaskSystem: OnTriggerSeq: {Queue.Count} ===");
        current = Queue.FirstOrDefault();
        if (current is not { } task) return;
        Log.Info($"=== SequenceTaskSystem: OnTriggerSeq:  {task.seqTaskType} _ {task.plotSeqID}  ===");
        int started = visit;
        Action onDone = () =>
        {
            if (started == visit) Finish(task).Forget();
        };
        try
        {
            Start(task, onDone);
        }
        catch (Exception exception)
        {
            // It would fail in every visit.
            Log.Exception(exception, $"=== SequenceTaskSystem: {task.seqTaskType} {task.plotSeqID} can't be played ===");
            onDone();
        }
    }

    public void OnDoneTriggerSeq() => ActionArgs.Raise(ActionType.OnSeqTaskComplete);

    private async Task Finish(SequenceTaskArgs task)
    {
        Queue.Remove(task);
        OnDoneTriggerSeq();
        // The touch that ends a lesson may also lead into a battle.
        int finished = visit;
        await Delay.Frame();
        if (finished == visit) OnTriggerSeq();
    }

    private static void Add(SequenceTaskArgs args) => GameData.userData.userSequenceTask.OnAddSeqTask(args);

    private async Task Run()
    {
        if (isFirstLogin && !OnFirstLogin()) return;
        if (Queue.Count == 0 || current is not null) return;
        Log.Info($"=== SequenceTaskSystem: 存在序列，进入序列播放, OnStarTriggerSeq: {Queue.Count} ===");
        ActingSystem.Instance.OnActing();
        double seconds = Queue[0].seqTaskType == SequenceTaskType.Feature ? 3 : 1;
        OnTriggerSeq();
        await Delay.Game(seconds);
        if (ActingSystem.Exists) ActingSystem.Instance.StopActing();
    }

    private static void Start(SequenceTaskArgs task, Action onDone)
    {
        switch (task.seqTaskType)
        {
            case SequenceTaskType.PlotSequence:
                PlotSequenceSystem.Instance.OnStartPlotSeq(task.plotSeqID!, onDone, task);
                break;
            case SequenceTaskType.Plot when task.toldItems == 0:
                PlotSystem.Instance.OnTriggerPlot(task.plotSeqID!, onDone, () => task.toldItems = 1);
                break;
            case SequenceTaskType.Feature:
                FeatureSystem.Instance.OnDisplayFeatureUnlock(task.unlockFeatureType, onDone);
                break;
            case SequenceTaskType.Popup:
                PopupManager.Instance.OnPopup(new PopupArgs { target = task.popupName!, callback = onDone });
                break;
            default:
                onDone();
                break;
        }
    }

    /// <summary>Looks after a battle that was broken off. False if the queue has to wait for what the player is shown.</summary>
    private bool OnFirstLogin()
    {
        isFirstLogin = false;
        BattleData.LoadUserBattleData();
        // It belongs to a run, not to the queue of an earlier start.
        Queue.RemoveAll(static task => task.popupName == ResumePopup);
        if (EndSystem.Instance.OnPayOwed(OnStarTriggerSeq)) return false;
        if (BattleData.userBattleData is not { isReady: true }) return true;
        Log.Info("=== SequenceTaskSystem: OnAddPopup:  ===");
        Add(new() { seqTaskType = SequenceTaskType.Popup, popupName = ResumePopup });
        return true;
    }
}
