namespace Gridhold;

/// <summary>How this build runs.</summary>
public static class GameConfig
{
    public static GameConfigAsset main = new();

    /// <summary>The switch of the developers' tools, which the debug menu may turn.</summary>
    public static DebugTool debugToolRunTime;

    /// <summary>The program was started with the developers' tools. Nothing within the game can set it.</summary>
    public static bool isDebugStart;

    /// <summary>The program was started for the sandbox battle. Nothing else opens it, no build setting either.</summary>
    public static bool isSandboxStart;

    /// <summary>Whether the tools may be switched on at all in this run.</summary>
    public static bool isDebugAllowed { get; private set; }

    public static void Init()
    {
        main = GameConfigHandler.Instance.gameConfig;
        main.isBattleSandbox = isSandboxStart;
        debugToolRunTime = isDebugStart ? DebugTool.On : main.debugTool;
        isDebugAllowed = debugToolRunTime == DebugTool.On;
    }
}
