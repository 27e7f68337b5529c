namespace Gridhold;

/// <summary>The developers' menu: a floating button, and four tabs of tools behind it.</summary>
public sealed class Debugger : Singleton<Debugger>
{
    private static readonly string[] tabs = ["api", "server", "analytics", "game"];
    private static readonly Rgba buttonColor = new(1f, 0.3f, 0.3f);

    [Authored] private readonly ShapeImage objBtnDebug = null!;
    private bool isHideButton;
    [Authored] private readonly SceneObject objDebugPanel = null!;
    [Authored] private readonly SceneObject objClose = null!;
    [Authored] private readonly SceneObject transTab = null!;
    [Authored] private readonly SceneObject transGroup = null!;
    [Authored] private readonly SceneObject objItemList = null!;
    private readonly Dictionary<string, SceneObject> dictTab = [];
    private readonly Dictionary<string, SceneObject> dictGroup = [];
    [Authored] private readonly DebuggerPlot debuggerGPEvent = null!;
    [Authored] private readonly DebuggerChapter debuggerChapter = null!;
    [Authored] private readonly DebuggerSystem debuggerSystem = null!;
    private UIBattleFight? uIBattleFight;

    public void Init()
    {
        foreach (string tab in tabs)
        {
            dictTab[tab] = transTab.Find($"tab_{tab}/on")!;
            dictGroup[tab] = transGroup.Find(tab)!;
        }
        objItemList.Active = false;
        OnShowButton();
        OnCloseDebug();
    }

    public void OnCloseDebug() => objDebugPanel.Active = objClose.Active = false;

    public void OnHideDebugger() => Object.Active = false;

    public void OnShowDebugger() => Object.Active = true;

    private void OnDebug()
    {
        if (isHideButton)
        {
            OnShowButton();
            return;
        }
        objDebugPanel.Active = objClose.Active = true;
        debuggerGPEvent.Init();
        debuggerSystem.Init();
        debuggerChapter.Init();
        OnTabGame();
    }

    private void OnTabAPI() => Open("api");

    private void OnTabServer() => Open("server");

    private void OnTabAnalytics() => Open("analytics");

    private void OnTabGame()
    {
        Open("game");
        UILayout.ForceRebuild(objDebugPanel);
    }

    private void Open(string tab)
    {
        Reset();
        dictTab[tab].Active = dictGroup[tab].Active = true;
    }

    private void Reset()
    {
        foreach (SceneObject each in dictTab.Values.Concat(dictGroup.Values)) each.Active = false;
    }

    /// <summary>For pictures of the game: the button stays where it is, unseen, and a tap brings it back.</summary>
    private void OnHideButton()
    {
        objBtnDebug.Object.GetComponent<CanvasGroup>()!.Alpha = 0f;
        isHideButton = true;
        OnCloseDebug();
    }

    private void OnShowButton()
    {
        objBtnDebug.Color = buttonColor;
        objBtnDebug.Object.GetComponent<CanvasGroup>()!.Alpha = 1f;
        isHideButton = false;
    }

    private void OnHideBattleUI()
    {
        uIBattleFight = UIMain.Instance.Object.GetComponentInChildren<UIBattleFight>();
        if (uIBattleFight is null) return;
        uIBattleFight.Object.Active = false;
        OnCloseDebug();
    }

    private void OnShowBattleUI()
    {
        if (Alive(uIBattleFight)) uIBattleFight!.Object.Active = true;
        OnCloseDebug();
    }
}
