namespace Gridhold;

/// <summary>The hub of the smaller pages.</summary>
public sealed class TerminalSystem : Singleton<TerminalSystem>
{
    public void Init() { }

    public void Open() => UIMain.Instance.OpenUI("terminal", UIPageType.Overlay).Forget();
}
