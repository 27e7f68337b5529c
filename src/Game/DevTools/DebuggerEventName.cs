namespace Gridhold;

public static class DebuggerEventName
{
    public const string EVENT_DEBUGGER_MENU_REFRESH = "EVENT_DEBUGGER_MENU_REFRESH";
}
