/*
 * Names the event raised when UIMain closes a page or a PopupBase closes.
 */
namespace Gridhold;

public static class GPTriggerEventName
{
    public const string EVENT_UI_CLOSED = "EVENT_UI_CLOSED";
}
