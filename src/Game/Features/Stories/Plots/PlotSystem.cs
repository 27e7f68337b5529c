namespace Gridhold;

/// <summary>
/// Plays one conversation at a time. Whoever asks for one is always called back, also if there is no such conversation:
/// a story must never hold the game.
/// </summary>
public sealed class PlotSystem : Singleton<PlotSystem>
{
    private PlotItem currentPlotItem = new();

    /// <summary>Lines begun so far.</summary>
    private int currentStepIndex;

    private Action? onComplete;
    private Action? onPay;
    private bool isOnRewardStep;

    public PlotData? currentPlotData { get; private set; }

    public void Init() { }

    /// <param name="onPay">Runs before the reward is saved: what is paid mustn't be told again.</param>
    public void OnTriggerPlot(string plotName, Action? onComplete, Action? onPay = null)
    {
        (this.onComplete, this.onPay) = (onComplete, onPay);
        if (currentPlotData?.plotName == plotName) return;
        if (!GameData.AllPlot.TryGetValue(plotName, out PlotData? plot))
        {
            Log.Error($"=== PlotSystem: there is no plot {plotName} ===");
            Complete();
            return;
        }
        // The new one takes over, with whatever the old one was holding.
        if (currentPlotData is not null) Release(currentPlotData);
        currentPlotData = plot;
        isOnRewardStep = false;
        currentStepIndex = 0;
        Log.Info($"=== PlotSystem: Trigger Plot {plotName} ===");
        if (plot.sceneType != PlotSceneType.BattleBubble)
        {
            BattleHalt.Begin(this);
            if (!BattleData.isOnFight) BattleUtil.OnDisableInput();
        }
        OnOpenPlotUI(plot).Forget();
    }

    public void OnNextStep()
    {
        if (currentPlotData is not { } plot) return;
        if (isOnRewardStep)
        {
            DonePlot();
            return;
        }
        currentStepIndex++;
        if (!CheckIsDialogEnd())
        {
            currentPlotItem = plot.listPlotItem[currentStepIndex - 1];
            EventManager.TriggerEvent(
                PlotEventName.EVENT_ON_PLOT_NEXT_STEP_UI, new UIPlotArgs { currentPlotItem = currentPlotItem, sceneType = plot.sceneType });
        }
        else if (plot.rewardName.Length > 0) OnRewardStep(plot);
        else DonePlot();
    }

    public bool CheckIsDialogEnd() => currentPlotData is null || currentPlotData.listPlotItem.Count < currentStepIndex;

    /// <summary>The scene has gone, and the conversation with it. Nobody is called back.</summary>
    public void OnLeaveScene()
    {
        onComplete = null;
        if (currentPlotData is { } plot) End(plot);
    }

    private async Task OnOpenPlotUI(PlotData plot)
    {
        await UIMain.Instance.OpenUI("plot", UIPageType.Overlay);
        if (currentPlotData != plot) return;
        EventManager.TriggerEvent(PlotEventName.EVENT_ON_PLOT_UI, new UIPlotArgs { sceneType = plot.sceneType });
        OnNextStep();
    }

    private void OnRewardStep(PlotData plot)
    {
        isOnRewardStep = true;
        EventManager.TriggerEvent(
            PlotEventName.EVENT_ON_PLOT_LOBBY_REWARD_UI, new UIPlotLobbyRewardArgs { rewardName = plot.rewardName, rewardNum = plot.rewardNum });
        onPay?.Invoke();
        ItemSystem.Instance.GainItem(plot.rewardName, plot.rewardNum);
        GameData.OnSave();
    }

    private void DonePlot()
    {
        if (currentPlotData is not { } plot) return;
        currentStepIndex = 0;
        Log.Info($"=== PlotSystem: Done Plot {plot.plotName} ===");
        End(plot);
        Complete();
    }

    private void End(PlotData plot)
    {
        EventManager.TriggerEvent(PlotEventName.EVENT_ON_PLOT_END_UI, new UIPlotArgs { sceneType = plot.sceneType });
        Release(plot);
        currentPlotData = null;
    }

    private void Release(PlotData plot)
    {
        if (plot.sceneType == PlotSceneType.BattleBubble) return;
        BattleHalt.End(this);
        if (!BattleData.isOnFight) BattleUtil.OnEnableInput();
    }

    /// <summary>The next story may start from here.</summary>
    private void Complete()
    {
        Action? callback = onComplete;
        onComplete = null;
        callback?.Invoke();
    }
}
