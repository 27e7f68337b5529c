namespace Gridhold;

/// <summary>
/// The saved queue of stories, unlocks and popups that the home screen plays one after another. A task leaves the queue
/// when it starts, so one that fails can't come back for ever.
/// </summary>
public sealed class SequenceTaskSystem : Singleton<SequenceTaskSystem>
{
    private bool isFirstLogin = true;
    private bool isChainRunning;

    /// <summary>Grows when the player leaves home. What ends after that doesn't go on with the queue.</summary>
    private int visit;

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

    /// <summary>Whatever still plays is left behind; the next visit starts afresh.</summary>
    public void OnLeaveHome()
    {
        visit++;
        isChainRunning = false;
    }

    public void OnTriggerSeq()
    {
        Log.Info($"=== SequenceTaskSystem: OnTriggerSeq: {Queue.Count} ===");
        isChainRunning = Queue.Count > 0;
        if (!isChainRunning) return;
        SequenceTaskArgs task = Queue[0];
        Queue.RemoveAt(0);
        Log.Info($"=== SequenceTaskSystem: OnTriggerSeq:  {task.seqTaskType} _ {task.plotSeqID}  ===");
        bool isStarted = Start(task);
        OnDoneTriggerSeq();
        if (!isStarted) isChainRunning = false;
    }

    public void OnDoneTriggerSeq() => ActionArgs.Raise(ActionType.OnSeqTaskComplete);

    private static void Add(SequenceTaskArgs args) => GameData.userData.userSequenceTask.OnAddSeqTask(args);

    private async Task Run()
    {
        if (isFirstLogin && !OnFirstLogin()) return;
        if (Queue.Count == 0 || isChainRunning) return;
        Log.Info($"=== SequenceTaskSystem: 存在序列，进入序列播放, OnStarTriggerSeq: {Queue.Count} ===");
        ActingSystem.Instance.OnActing();
        double seconds = Queue[0].seqTaskType == SequenceTaskType.Feature ? 3 : 1;
        OnTriggerSeq();
        await Delay.Game(seconds);
        if (ActingSystem.Exists) ActingSystem.Instance.StopActing();
    }

    private bool Start(SequenceTaskArgs task)
    {
        int started = visit;
        Action completion = () =>
        {
            if (started == visit) OnTriggerSeq();
        };
        switch (task.seqTaskType)
        {
            case SequenceTaskType.PlotSequence:
                PlotSequenceSystem.Instance.OnStartPlotSeq(task.plotSeqID!, completion);
                return true;
            case SequenceTaskType.Plot:
                PlotSystem.Instance.OnTriggerPlot(task.plotSeqID!, completion);
                return true;
            case SequenceTaskType.Feature:
                FeatureSystem.Instance.OnDisplayFeatureUnlock(task.unlockFeatureType, completion);
                return true;
            case SequenceTaskType.Popup:
                PopupManager.Instance.OnPopup(new PopupArgs { target = task.popupName!, callback = completion });
                return true;
            default:
                return false;
        }
    }

    /// <summary>Looks after a battle that was broken off. False if the queue has to wait for what the player is shown.</summary>
    private bool OnFirstLogin()
    {
        isFirstLogin = false;
        BattleData.LoadUserBattleData();
        if (EndSystem.Instance.OnPayOwed(OnStarTriggerSeq)) return false;
        if (BattleData.userBattleData is not { isReady: true }) return true;
        Log.Info("=== SequenceTaskSystem: OnAddPopup:  ===");
        Add(new() { seqTaskType = SequenceTaskType.Popup, popupName = "popup_battle_resume" });
        return true;
    }
}
