namespace Gridhold;

/// <summary>A row of up to four tabs inside a page.</summary>
public sealed class FooterSub : Component
{
    public int availableTabNum;

    private readonly Action?[] onTab = new Action?[4];
    private List<SceneObject> listTab = [];

    /// <summary>Tabs without an action can be chosen too.</summary>
    public void Init(Action? onTab1, Action? onTab2, Action? onTab3, Action? onTab4) =>
        (onTab[0], onTab[1], onTab[2], onTab[3]) = (onTab1, onTab2, onTab3, onTab4);

    public void Refresh()
    {
        foreach (SceneObject tab in listTab) tab.Active = true;
    }

    public void OnTab(int index)
    {
        onTab[index]?.Invoke();
        for (int i = 0; i < listTab.Count; i++) listTab[i].Find("selected")!.Active = i == index;
    }

    protected override void OnCreate() => listTab = [.. Object.Find("hub_tab")!.Children.Take(availableTabNum)];

    protected override void OnEnable() => Refresh();
}
