namespace Gridhold;

/// <summary>Leads to the publisher's own panel.</summary>
public sealed class DebuggerHelvo : Component
{
    private void OnOpenGM()
    {
        HelvoSDK.ShellOpenGM();
        Debugger.Instance.OnCloseDebug();
    }
}
