namespace Gridhold;

/// <summary>How this build runs.</summary>
public static class GameConfig
{
    public static GameConfigAsset main = new();

    /// <summary>The switch of the developers' tools, which the debug menu may turn.</summary>
    public static DebugTool debugToolRunTime;

    public static void Init()
    {
        main = GameConfigHandler.Instance.gameConfig;
        debugToolRunTime = main.debugTool;
    }
}
