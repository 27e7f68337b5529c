namespace Gridhold;

/// <summary>
/// Teaches one thing at a time over the running game. A lesson always ends, whatever the player does: when its last step
/// is done, when its button can't be found, or when what it asks for can't happen any more.
/// </summary>
public sealed class TutSystem : Singleton<TutSystem>
{
    private readonly List<ButtonFeedbackHandler> managedButtonList = [];
    private TutCustomActionManager tutCustomActionManager = null!;
    private TutData? currentTutData;
    private TutDataAction currentTutAction = new();

    /// <summary>Steps begun so far.</summary>
    private int currentStepIndex;

    private TutCustomAction armedAction;
    private Action? onComplete;

    /// <summary>A step holds the buttons.</summary>
    public bool isOnTutorial { get; private set; }

    /// <summary>The lesson that runs, if any.</summary>
    public string? currentTutName => currentTutData?.tutName;

    public void Init()
    {
        tutCustomActionManager = AddComponent<TutCustomActionManager>();
        AddComponent<TutUtilityHelper>();
        isOnTutorial = false;
    }

    /// <param name="tutPreFunction">Runs before anything is shown.</param>
    /// <param name="isForce">Makes no difference so far.</param>
    public void OnTriggerTut(string tutName, Action? tutPreFunction, bool isForce, Action? onComplete)
    {
        if (!GameData.AllTutorial.TryGetValue(tutName, out TutData? data))
        {
            Log.Error($"=== TutSystem: there is no tutorial {tutName} ===");
            onComplete?.Invoke();
            return;
        }
        // The new lesson takes over, and what the old one was holding is let go.
        if (currentTutData is not null) LeaveStep();
        currentTutData = data;
        this.onComplete = onComplete;
        Log.Info($"=== TutSystem: Trigger Tutorial {data.tutName} ===");
        currentStepIndex = 0;
        tutPreFunction?.Invoke();
        // Whatever the player has opened meanwhile would lie between the finger and the lesson.
        PopupManager.Instance.CloseAll();
        TooltipManager.Instance.CloseTooltip();
        EventManager.TriggerEvent(TutEventName.EVENT_ON_TUT_UI, new UITutArgs());
        BattleHalt.Begin(this);
        BattleUtil.OnDisableInput();
        OnNextStep().Forget();
    }

    public async Task OnNextStep()
    {
        if (currentTutData is not { } data) return;
        LeaveStep();
        int index = currentStepIndex++;
        if (index >= data.listAction.Count)
        {
            OnDoneTut();
            return;
        }
        TutDataAction action = currentTutAction = data.listAction[index];
        if (action.tutActionType == TutActionType.CUSTOM_ACTION && !TutCustomActionManager.CanHappen(action.customAction))
        {
            Log.Info($"=== TutSystem: {action.customAction} can't happen any more ===");
            OnDoneTut();
            return;
        }
        await TutUtility.InitTutCustomStep(data, index + 1);
        if (currentTutAction != action || currentTutData != data) return;
        EventManager.TriggerEvent(TutEventName.EVENT_ON_TUT_NEXT_STEP_UI, new UITutArgs { currentTutActionArgs = action });
        if (action.tutActionType == TutActionType.CUSTOM_ACTION) StartCustomTutTask(action.customAction);
    }

    public void OnDoneTut()
    {
        if (currentTutData is not { } data) return;
        LeaveStep();
        currentTutData = null;
        Log.Info($"=== TutSystem: Done Tutorial {data.tutName} ===");
        EventManager.TriggerEvent(TutEventName.EVENT_ON_TUT_END_UI, new UITutArgs());
        BattleHalt.End(this);
        BattleUtil.OnEnableInput();
        // It may start the next lesson, which halts the battle anew.
        Action? callback = onComplete;
        onComplete = null;
        callback?.Invoke();
    }

    /// <summary>The scene has gone, and the lesson with it. Nobody is called back.</summary>
    public void OnLeaveScene()
    {
        onComplete = null;
        OnDoneTut();
    }

    private void StartCustomTutTask(TutCustomAction tutCustomAction)
    {
        armedAction = tutCustomAction;
        EventManager.StartListening<TutCustomActionArgs>(TutEventName.EVENT_ON_TUT_CUSTOM_ACTION, DoneCustomTutAction);
        DisableButton();
        tutCustomActionManager.InitCustomAction(tutCustomAction);
    }

    private void DoneCustomTutAction(TutCustomActionArgs args)
    {
        if (args.tutCustomAction != armedAction) return;
        if (args.isSuccess)
        {
            OnNextStep().Forget();
            return;
        }
        tutCustomActionManager.FinalizeCustomAction(armedAction);
        tutCustomActionManager.InitCustomAction(armedAction);
    }

    /// <summary>Lets go of all that the current step holds.</summary>
    private void LeaveStep()
    {
        if (armedAction != TutCustomAction.None)
        {
            EventManager.StopListening<TutCustomActionArgs>(TutEventName.EVENT_ON_TUT_CUSTOM_ACTION, DoneCustomTutAction);
            tutCustomActionManager.FinalizeCustomAction(armedAction);
            armedAction = TutCustomAction.None;
            EnableButton();
        }
        if (currentTutData is not null) TutUtility.FinalizeTutCustomStep(currentTutData, currentStepIndex);
    }

    private void DisableButton()
    {
        isOnTutorial = true;
        managedButtonList.Clear();
        foreach (Button button in Scene.Current.FindAll<Button>())
        {
            if (button.GetComponent<ButtonFeedbackHandler>() is not { } handler) continue;
            handler.SetOnTutorial(true);
            managedButtonList.Add(handler);
        }
    }

    private void EnableButton()
    {
        isOnTutorial = false;
        foreach (ButtonFeedbackHandler handler in managedButtonList)
        {
            if (Alive(handler)) handler.SetOnTutorial(false);
        }
        managedButtonList.Clear();
    }
}
