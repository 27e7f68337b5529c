/*
 * Names the events that tie lessons, buttons, custom actions and the finger together.
 */
namespace Gridhold;

public static class TutEventName
{
    public const string EVENT_ON_TUT_UI = "EVENT_ON_TUT_UI";
    public const string EVENT_ON_TUT_NEXT_STEP_UI = "EVENT_ON_TUT_NEXT_STEP_UI";
    public const string EVENT_ON_TUT_END_UI = "EVENT_ON_TUT_END_UI";
    /// <summary>
    /// The question, sent with a button's key. The active TutBtnHandler with that key takes over
    /// the button's clicks and answers with the TRIGGERED event, which carries the button's object.
    /// </summary>
    public const string EVENT_ON_TUT_BTN_TRIGGER_UI = "EVENT_ON_TUT_BTN_TRIGGER_UI";
    public const string EVENT_ON_TUT_BTN_TRIGGERED_UI = "EVENT_ON_TUT_BTN_TRIGGERED_UI";
    public const string EVENT_ON_TUT_CUSTOM_ACTION = "EVENT_ON_TUT_CUSTOM_ACTION";
    public const string EVENT_TUT_FINGER_DRAG_UI = "EVENT_TUT_FINGER_DRAG_UI";
    public const string EVENT_TUT_FINGER_STOP_UI = "EVENT_TUT_FINGER_STOP_UI";
}
