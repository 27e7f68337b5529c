namespace Gridhold;

/// <summary>The developers' menu, made when it is switched on.</summary>
public sealed partial class UIMain
{
    public DebuggerControl? debuggerControl { get; private set; }

    /// <summary>Switches the tools on again, in a run that was started with them.</summary>
    public void OnOpenDebugger()
    {
        if (!GameConfig.isDebugAllowed) return;
        GameConfig.debugToolRunTime = DebugTool.On;
        if (debuggerControl is null) InitDebugger().Forget();
        else debuggerControl.Init();
    }

    private async Task InitDebugger()
    {
        if (GameConfig.debugToolRunTime == DebugTool.Off) return;
        if (await GameAssets.GetPrefabAsync("debugger") is not { } menu || await GameAssets.GetPrefabAsync("debugger_global_control") is not { } control)
        {
            Log.Warning("=== UIMain: this build has no developers' menu ===");
            return;
        }
        menu.Instantiate(Object).GetComponent<Debugger>()!.Init();
        debuggerControl = control.Instantiate(Object).GetComponent<DebuggerControl>();
        debuggerControl!.Init();
    }
}
