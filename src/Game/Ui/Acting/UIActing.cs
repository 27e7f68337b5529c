/*
 * Shows a mask when ActingSystem reports that acting begins, and hides it when acting stops. Both
 * objects start hidden, and a single stop hides them however often acting was begun.
 */
namespace Gridhold;

public sealed class UIActing : Component
{
    [Authored] public SceneObject objMask = null!;
    [Authored] public SceneObject objDebugHint = null!;

    protected override void OnCreate()
    {
        EventManager.StartListening<EventArgs>(EventNameActing.EVENT_ON_ACTING, OnActing);
        EventManager.StartListening<EventArgs>(EventNameActing.EVENT_STOP_ACTING, OnStop);
        objMask.Active = objDebugHint.Active = false;
    }

    private void OnActing(EventArgs args)
    {
        objMask.Active = true;
        // Read anew each time, so a debug switch changed during play counts from the next acting
        // on.
        objDebugHint.Active = GameConfig.debugToolRunTime == DebugTool.On;
    }

    private void OnStop(EventArgs args) => objMask.Active = objDebugHint.Active = false;
}
