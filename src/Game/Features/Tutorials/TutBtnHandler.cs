namespace Gridhold;

/// <summary>Lets lessons find a button by its key, and tells them when it is pressed.</summary>
public sealed class TutBtnHandler : Component
{
    /// <summary>At the edges of the screen the finger comes from the other side.</summary>
    private const float EdgeRoom = 190f;

    /// <summary>The finger touches the button this far from its middle, in shares of its size, and leaves its words free.</summary>
    private static readonly Vector2 touch = new(0.36f, 0.34f);

    public string btnEventKey = "";

    /// <summary>The light around it is round.</summary>
    public bool isRound;

    private SceneObject? objPointer;

    /// <summary>The finger comes from the left, or from above.</summary>
    private (bool IsMirror, bool IsLow) pointerSide;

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
        if (Alive(objPointer)) objPointer.Position = PointerPlace();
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
            TutEventName.EVENT_ON_TUT_BTN_TRIGGERED_UI, new TutBtnHandlerArgs { btnEventKey = btnEventKey, btnTransform = Button.Object, isRound = isRound });
    }

    private void CreatePointer(SceneObject root)
    {
        Vector2 reach = Button.Object.Rect!.Size * touch;
        pointerSide = (Middle.X + reach.X > Screen.Width - EdgeRoom, Middle.Y - reach.Y < EdgeRoom);
        objPointer = Assets.Get<Template>("tut_finger")!.Instantiate(root);
        objPointer.Position = PointerPlace();
        objPointer.GetComponent<TutFingerHelper>()!.Init(pointerSide.IsMirror, 0.5f);
        if (pointerSide.IsLow) objPointer.LocalScale *= new Vector2(1f, -1f);
    }

    /// <summary>The button may still grow.</summary>
    private Vector2 PointerPlace()
    {
        Vector2 reach = Button.Object.Rect!.Size * Button.Object.LossyScale * touch;
        return Middle + new Vector2(pointerSide.IsMirror ? -50f - reach.X : 50f + reach.X, pointerSide.IsLow ? -150f + reach.Y : 150f - reach.Y);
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
    public bool isRound;
    public bool isCreatePointer;
}
