namespace Gridhold;

/// <summary>A developers' tool inside an ordinary page, there only while the tools are switched on.</summary>
public abstract class DebuggerSharedMenu : Component
{
    // Before it may hide itself: a widget that never started must still hear the switch.
    protected override void OnCreate() => EventManager.StartListening<EventArgs>(DebuggerEventName.EVENT_DEBUGGER_MENU_REFRESH, OnRefresh);

    protected override void OnEnable() => Show();

    protected override void OnDestroy() => EventManager.StopListening<EventArgs>(DebuggerEventName.EVENT_DEBUGGER_MENU_REFRESH, OnRefresh);

    private void OnRefresh(EventArgs? args) => Show();

    private void Show() => Object.Active = GameConfig.debugToolRunTime == DebugTool.On;
}
