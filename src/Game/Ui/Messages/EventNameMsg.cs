/*
 * Names the events that link MessageManager with UIMessage and MsgLoading.
 */
namespace Gridhold;

public static class EventNameMsg
{
    public const string EVENT_MESSAGE_UI = "EVENT_MESSAGE_UI";
    public const string EVENT_MESSAGE_CLOSE_LOADING_UI = "EVENT_MESSAGE_CLOSE_LOADING_UI";
}
