/*
 * Draws the lessons that TutSystem runs, and is driven by events: start shows it, each next step
 * fills in the sentence and picks a shade, end hides it. For a button step, routines keep asking
 * for the button by key until an answer brings the object, which becomes the hole's target. A tap
 * on a dialog or a click on that button goes back to TutSystem.OnNextStep. OnUpdate watches the
 * target meanwhile and ends the lesson if it stays out of reach.
 */
using System.Collections;

namespace Gridhold;

/// <summary>
/// What a lesson shows: a sentence, a finger, and a shade with a hole over the button to press. It lives as long as the
/// game and hides between the lessons.
/// </summary>
public sealed class UITut : Component
{
    private const float TapPause = 1f;

    /// <summary>Between the dialog and the edge of the screen that it stands at.</summary>
    private const float DialogMargin = 260f;

    private const float DialogPadding = 80f;
    /// <summary>
    /// 15 tries at 0.1 seconds make about 1.5 seconds, less than the 2 seconds of asking, so a
    /// button hooked late can still answer.
    /// </summary>
    private const int SearchTries = 15;
    private const int SendTries = 20;
    private const double TrySeconds = 0.1;

    /// <summary>How long a button may be out of reach before the lesson gives up.</summary>
    private const float LostSeconds = 2f;

    [Authored] private readonly SceneObject objDialog = null!;
    [Authored] private readonly Label textContent = null!;
    [Authored] private readonly UITutHoleMask holeMask = null!;
    [Authored] private readonly CanvasGroup mask = null!;

    private SceneObject? objFinger;
    private bool isBtnTutTriggered;
    private TutDataAction currentTutActionArgs = new();
    /// <summary>
    /// Counts down past zero; taps on a dialog are refused while it is above zero.
    /// </summary>
    private float clickCD;

    /// <summary>The button that the current step wants.</summary>
    private SceneObject? targetButton;

    private float lostSeconds;
    /// <summary>
    /// Set while this component holds the ActingSystem. StopActing checks it, so several paths may
    /// call that without releasing twice.
    /// </summary>
    private bool isActing;

    protected override void OnStart()
    {
        EventManager.StartListening<UITutArgs>(TutEventName.EVENT_ON_TUT_UI, OnTutStart);
        EventManager.StartListening<UITutArgs>(TutEventName.EVENT_ON_TUT_NEXT_STEP_UI, OnNextStep);
        EventManager.StartListening<UITutArgs>(TutEventName.EVENT_ON_TUT_END_UI, OnTutEnd);
        EventManager.StartListening<TutBtnHandlerArgs>(TutEventName.EVENT_ON_TUT_BTN_TRIGGERED_UI, OnTutBtnTriggered);
        EventManager.StartListening<UITutFingerArgs>(TutEventName.EVENT_TUT_FINGER_DRAG_UI, OnFingerAnime);
        EventManager.StartListening<UITutFingerArgs>(TutEventName.EVENT_TUT_FINGER_STOP_UI, OnStopFingerAnime);
        // Hidden, but still listening: OnTutStart is what turns the object on again.
        mask.Object.Active = holeMask.Object.Active = Object.Active = false;
    }

    protected override void OnUpdate()
    {
        clickCD -= GameTime.Delta;
        if (targetButton is null || isActing) return;
        // Only an unbroken absence counts: after 1.5 seconds out of reach, one frame in reach sets
        // it back to 0.
        lostSeconds = IsInReach(targetButton) ? 0f : lostSeconds + GameTime.RealDelta;
        if (lostSeconds > LostSeconds) GiveUp();
    }

    /// <summary>
    /// Alive comes first, as the other checks read the object. An active button counts as lost,
    /// too, when the hit test doesn't reach its middle.
    /// </summary>
    private static bool IsInReach(SceneObject button) =>
        Alive(button) && button.ActiveInHierarchy && HitTest.Reaches(button, button.Rect!.WorldCenter);

    private void OnTutStart(UITutArgs args)
    {
        Object.Active = true;
        // The first step brings its sentence.
        objDialog.Active = false;
    }

    private void OnNextStep(UITutArgs args)
    {
        TutDataAction action = currentTutActionArgs = args.currentTutActionArgs;
        targetButton = null;
        SetDialogPosition(action.dialogPosition);
        textContent.Text = LocalizationUtility.GetPlotLocalization(action.dialogKey);
        // Read after the new text is set, or the box would get the size of the previous sentence.
        // A text 120 high gives a box of 200.
        float height = textContent.PreferredHeight;
        textContent.Object.Rect!.Height = height;
        objDialog.Rect!.Height = height + DialogPadding;
        clickCD = TapPause;
        bool isButton = action.tutActionType == TutActionType.BUTTON_ACTION;
        if (isButton)
        {
            // Ends the search, the asking and the release timer of an earlier button before new
            // ones start. Other kinds of step leave the timer running, since it still has to call
            // StopActing.
            StopAllRoutines();
            if (TutUtility.IsBtnEventKeyNeedSearch(action.btnEventKey)) StartRoutine(AddTutButtonHandler(action.btnEventKey));
            StartRoutine(SendTutButtonEvent(action.btnEventKey));
        }
        // A dialog step gets the plain shade and a button step the one with the hole. A custom
        // action gets neither, so the player can reach the game.
        mask.Object.Active = action.tutActionType == TutActionType.DIALOG_ACTION;
        mask.Alpha = action.dialogPosition == TutDialogPosition.Hide ? 0.1f : 1f;
        holeMask.Object.Active = isButton;
    }

    private void OnTutEnd(UITutArgs args)
    {
        targetButton = null;
        mask.Object.Active = false;
        holeMask.StopMask();
        OnStopFingerAnime(null);
        Object.Active = false;
        StopActing();
    }

    private void SetDialogPosition(TutDialogPosition position)
    {
        objDialog.Active = position != TutDialogPosition.Hide;
        // It grows away from what it speaks of.
        objDialog.Rect!.Pivot = new Vector2(0.5f, position switch { TutDialogPosition.Top => 0f, TutDialogPosition.Bottom => 1f, _ => 0.5f });
        // On a screen 1920 high this is 960 - 260 = 700, so the dialog stands at 700 or -700. When
        // hidden, it keeps its last place.
        float height = (Screen.Height / 2f) - DialogMargin;
        objDialog.LocalPosition = position switch
        {
            TutDialogPosition.Top => new Vector2(0f, height),
            TutDialogPosition.Mid => Vector2.Zero,
            TutDialogPosition.Bottom => new Vector2(0f, -height),
            _ => objDialog.LocalPosition,
        };
        if (!objDialog.Active) return;
        // A pop still running from the step before would go on changing the scale.
        Tween.Kill(objDialog);
        objDialog.LocalScale = new Vector2(0.8f);
        objDialog.TweenScale(1f, 0.25f).SetEase(Ease.OutBack).SetRealTime();
    }

    private void OnMaskClick()
    {
        if (currentTutActionArgs.tutActionType != TutActionType.DIALOG_ACTION || clickCD > 0f) return;
        // Set before the call: until the next step is announced, the old action is still current,
        // and a quick second tap would skip a step.
        clickCD = TapPause;
        TutSystem.Instance.OnNextStep().Forget();
    }

    /// <summary>Hooks a button that no template could prepare.</summary>
    private static IEnumerator AddTutButtonHandler(string btnEventKey)
    {
        yield return null;
        for (int tries = 0; tries < SearchTries; tries++)
        {
            if (TutUtility.SearchBtnObjInScene(btnEventKey) is { } found)
            {
                SceneObject button = found.GetComponentInChildren<Button>()!.Object;
                // Reuses a handler from an earlier lesson instead of adding a second one. If the
                // search runs out, it ends silently, and SendTutButtonEvent gives up for both.
                button.GetOrAddComponent<TutBtnHandler>().btnEventKey = btnEventKey;
                yield break;
            }
            yield return Pause.Real(TrySeconds);
        }
    }

    /// <summary>Asks for the button until one answers.</summary>
    private IEnumerator SendTutButtonEvent(string btnEventKey)
    {
        isBtnTutTriggered = false;
        isActing = true;
        ActingSystem.Instance.OnActing();
        yield return null;
        // OnTutBtnTriggered sets the flag and so ends the loop early; without an answer it takes
        // about 2 seconds.
        for (int tries = 0; tries < SendTries && !isBtnTutTriggered; tries++)
        {
            EventManager.TriggerEvent(TutEventName.EVENT_ON_TUT_BTN_TRIGGER_UI, new TutBtnHandlerArgs
            {
                btnEventKey = btnEventKey,
                onClickAction = OnTutBtnClick,
                uiRootTransform = Object,
                isCreatePointer = true,
            });
            yield return Pause.Real(TrySeconds);
        }
        if (!isBtnTutTriggered) GiveUp();
    }

    /// <summary>
    /// Ends the whole lesson, not just the step. OnDoneTut still calls back whoever started it, so
    /// they don't wait forever.
    /// </summary>
    private void GiveUp()
    {
        Log.Error($"=== TutSystem: 找不到指定的教程按钮 强制结束教程: {currentTutActionArgs.btnEventKey} ===");
        TutSystem.Instance.OnDoneTut();
        StopActing();
    }

    private void OnTutBtnTriggered(TutBtnHandlerArgs args)
    {
        Log.Info("OnTutBtnTriggered");
        isBtnTutTriggered = true;
        targetButton = args.btnTransform;
        lostSeconds = 0f;
        // 0 makes a round hole; 10 gives corners a tenth of its width, so 60 for a hole 600 wide.
        holeMask.SetTarget(args.btnTransform!, args.isRound ? 0f : 10f);
        // Outlasts the hole's shrinking, which takes 0.5 seconds by default. OnUpdate doesn't
        // watch the button until then.
        StartRoutine(TimerTick.StartRealtime(0.6f, StopActing));
    }

    private void OnTutBtnClick()
    {
        // Cleared first, since the click may close the button's own page, which must not count as
        // losing it.
        targetButton = null;
        holeMask.Close();
        TutSystem.Instance.OnNextStep().Forget();
    }

    private void OnFingerAnime(UITutFingerArgs args)
    {
        OnStopFingerAnime(null);
        objFinger = Assets.Get<Template>("tut_finger")!.Instantiate(Object);
        objFinger.GetComponent<TutFingerHelper>()!.Init(args.startPos, args.endPos);
    }

    /// <summary>
    /// Ignores its argument, so other methods here pass null. It does nothing when no finger is
    /// shown.
    /// </summary>
    private void OnStopFingerAnime(UITutFingerArgs? args)
    {
        if (Alive(objFinger)) objFinger.Destroy();
        objFinger = null;
    }

    private void StopActing()
    {
        if (!isActing) return;
        isActing = false;
        ActingSystem.Instance.StopActing();
    }
}
