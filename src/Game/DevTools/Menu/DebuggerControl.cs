namespace Gridhold;

/// <summary>An unseen place that three quick taps open: there the developers' tools are switched off and on again.</summary>
public sealed class DebuggerControl : Component
{
    private const float WINDOW = 3f;
    private const int TAPS = 3;
    private const string BATTLE_PAGE = "mode/ui_mode_battle/active/ui_mode_battle_";

    [Authored] private readonly SceneObject objMain = null!;
    [Authored] private readonly Image imgDebugTrigger = null!;
    private float counter;
    private int debuggerTriggerCount;
    [Authored] private readonly Label textDebugMode = null!;
    [Authored] private readonly Button btnDebugModeTurnOn = null!;
    [Authored] private readonly Button btnDebugModeTurnOff = null!;

    public void Init()
    {
        objMain.Active = false;
        imgDebugTrigger.Color = Rgba.White.WithAlpha(0f);
        Refresh();
    }

    public void Refresh()
    {
        bool isOn = GameConfig.debugToolRunTime == DebugTool.On;
        textDebugMode.Text = $"当前Debug Mode:{GameConfig.debugToolRunTime}";
        btnDebugModeTurnOn.Interactable = !isOn;
        btnDebugModeTurnOff.Interactable = isOn;
        EventManager.TriggerEvent(DebuggerEventName.EVENT_DEBUGGER_MENU_REFRESH);
    }

    protected override void OnUpdate()
    {
        counter += GameTime.Delta;
        if (counter >= WINDOW) (counter, debuggerTriggerCount) = (0f, 0);
    }

    private void OnTriggerDebugger()
    {
        Tween.Kill(imgDebugTrigger);
        imgDebugTrigger.Color = Rgba.White;
        imgDebugTrigger.TweenAlpha(0f, 0.1f);
        if (++debuggerTriggerCount >= TAPS) objMain.Active = true;
    }

    private void OnClose() => objMain.Active = false;

    private void OnDebugModeTurnOn()
    {
        Switch(DebugTool.On);
        Debugger.Instance.OnShowDebugger();
    }

    private void OnDebugModeTurnOff()
    {
        Switch(DebugTool.Off);
        Debugger.Instance.OnHideDebugger();
    }

    private void Switch(DebugTool value)
    {
        GameConfig.debugToolRunTime = value;
        Refresh();
    }

    private void OnDebugBattleMergeOn() => Reveal("merge", "当前页面不是战斗合成页面");

    private void OnDebugBattleFightOn() => Reveal("fight", "当前页面不是战斗页面");

    private void Reveal(string page, string textElsewhere)
    {
        if (UIMain.Instance.Object.Find($"{BATTLE_PAGE}{page}/top/debug") is not { } widget)
        {
            textDebugMode.Text = textElsewhere;
            return;
        }
        widget.Active = true;
        OnClose();
    }
}
