/*
 * Shows the handbook page on two events from HandbookSystem. The open event must come first,
 * because it hides the info panel and creates the tabs that each refresh then marks. A refresh
 * also rebuilds the unit list, and a click on an unlocked unit comes back through
 * OnClickHandbookItem to open its info.
 */
namespace Gridhold;

/// <summary>The enemies met, race by race.</summary>
public sealed class UIHandbook : UIBase
{
    [Authored] private readonly SceneObject footerContentRect = null!;
    [Authored] private readonly HandbookFooterItem footerTemplate = null!;
    [Authored] private readonly SceneObject scrollContentRect = null!;
    [Authored] private readonly HandbookItem itemTemplate = null!;
    [Authored] private readonly ScrollView scrollRect = null!;
    [Authored] private readonly SceneObject objInfo = null!;
    [Authored] private readonly HandbookInfo handbookInfo = null!;

    private List<HandbookFooterItem> listFooterItem = [];

    protected override void OnCreate()
    {
        EventManager.StartListening<UIHandbookArgs>(EventNameHandbook.EVENT_HANDBOOK_ON_OPEN_UI, OnOpenUI);
        EventManager.StartListening<UIHandbookArgs>(EventNameHandbook.EVENT_HANDBOOK_ON_REFRESH_UI, OnRefreshUI);
    }

    private void OnOpenUI(UIHandbookArgs args)
    {
        OnCloseInfo();
        listFooterItem = RaceTab.CreateAll(footerTemplate, footerContentRect);
    }

    private void OnRefreshUI(UIHandbookArgs args)
    {
        MarkTabs();
        scrollContentRect.DestroyChildren();
        foreach (UIHandbookItemArgs entry in args.listHandbookItemArgs) itemTemplate.Clone(scrollContentRect).Init(entry, OnClickHandbookItem);
        // The layout is rebuilt before the scroll position is set, so that the position applies to
        // the new content's size.
        UILayout.ForceRebuild(scrollContentRect);
        scrollRect.NormalizedPosition = new Vector2(0f, 1f);
    }

    private void MarkTabs()
    {
        for (int i = 0; i < listFooterItem.Count; i++)
        {
            // Position 0 stands for race 1, as UnitRace.None has no tab.
            listFooterItem[i].SetSelected(HandbookSystem.Instance.uiHandbookArgs.currentIndex == i + 1);
            listFooterItem[i].SetPin(HandbookSystem.Instance.HasReward(i + 1));
        }
    }

    private void OnClickHandbookItem(UIHandbookItemArgs args)
    {
        // The click may just have claimed the last reward of this race, and no refresh follows
        // that would clear the tab's dot.
        MarkTabs();
        objInfo.Active = true;
        handbookInfo.Init(args.unitArgs);
    }

    private void OnCloseInfo() => objInfo.Active = false;

    private void OnClose()
    {
        CloseUI();
        TerminalSystem.Instance.Open();
    }
}
