namespace Gridhold;

/// <summary>Lets lessons find a button by its key, and tells them when it is pressed.</summary>
public sealed class TutBtnHandler : Component
{
    /// <summary>At the edges of the screen the finger comes from the other side.</summary>
    private const float EdgeRoom = 190f;


    public string btnEventKey = "";

    private SceneObject? objPointer;
    private Vector2 pointerPlace;

    /// <summary>The button's own clicks, while a lesson has it.</summary>
    private UIEvent? originEvent;

    private Action? onClickAction;
    private Button? button;

    /// <summary>On the object itself, or the one thing to press in it.</summary>
    private Button Button => button ??= Object.GetComponentInChildren<Button>(true)!;

    protected override void OnStart()
    {
        EventManager.StartListening<TutBtnHandlerArgs>(TutEventName.EVENT_ON_TUT_BTN_TRIGGER_UI, OnBtnTrigger);
        EventManager.StartListening<UITutArgs>(TutEventName.EVENT_ON_TUT_END_UI, OnTutEnd);
    }

    protected override void OnDestroy() => GiveBack();

    protected override void OnUpdate()
    {
        // The button may still be on its way.
        if (Alive(objPointer)) objPointer.Position = Middle + pointerPlace;
    }

    private Vector2 Middle => Button.Object.Rect!.WorldCenter;

    private void OnBtnTrigger(TutBtnHandlerArgs args)
    {
        // Pages that are put aside still listen.
        if (args.btnEventKey != btnEventKey || !Object.ActiveInHierarchy) return;
        onClickAction = args.onClickAction;
        if (originEvent is null)
        {
            originEvent = Button.OnClick;
            Button.OnClick = new UIEvent();
            Button.OnClick.Add(OnContinue);
        }
        if (args.isCreatePointer && !Alive(objPointer) && args.uiRootTransform is { } root) CreatePointer(root);
        EventManager.TriggerEvent(
            TutEventName.EVENT_ON_TUT_BTN_TRIGGERED_UI, new TutBtnHandlerArgs { btnEventKey = btnEventKey, btnTransform = Button.Object });
    }

    private void CreatePointer(SceneObject root)
    {
        bool isMirror = Middle.X > Screen.Width - EdgeRoom;
        bool isLow = Middle.Y < EdgeRoom;
        pointerPlace = new Vector2(isMirror ? -50f : 50f, isLow ? -150f : 150f);
        objPointer = Assets.Get<Template>("tut_finger")!.Instantiate(root);
        objPointer.Position = Middle + pointerPlace;
        objPointer.GetComponent<TutFingerHelper>()!.Init(isMirror, 0.5f);
        if (isLow) objPointer.LocalScale *= new Vector2(1f, -1f);
    }

    /// <summary>The lesson goes on first, then the button does its own work.</summary>
    private void OnContinue()
    {
        if (Pointer.TouchCount >= 2)
        {
            Log.Info("=== OnContinue Return === ");
            return;
        }
        UIEvent? origin = originEvent;
        onClickAction?.Invoke();
        GiveBack();
        origin?.Invoke();
        Log.Info("=== TutHandlerBase: on click continue ===");
    }

    private void OnTutEnd(UITutArgs args) => GiveBack();

    private void GiveBack()
    {
        if (Alive(objPointer)) objPointer.Destroy();
        objPointer = null;
        onClickAction = null;
        if (originEvent is null) return;
        Button.OnClick = originEvent;
        originEvent = null;
    }
}

public sealed class TutBtnHandlerArgs : EventArgs
{
    public string btnEventKey = "";
    public Action? onClickAction;

    /// <summary>Where a finger that points to the button belongs.</summary>
    public SceneObject? uiRootTransform;

    public SceneObject? btnTransform;
    public bool isCreatePointer;
}
