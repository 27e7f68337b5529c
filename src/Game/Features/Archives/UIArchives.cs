/*
 * Turns the events of ArchivesSystem into the tabs, rows and reader of the archives page. Opening
 * creates the race tabs, a refresh rebuilds the rows, and choosing a text fills the reader. Clicks
 * go back to ArchivesSystem, so the page keeps only the components it has created.
 */
namespace Gridhold;

/// <summary>The texts of the archives, race by race.</summary>
public sealed class UIArchives : UIBase
{
    [Authored] private readonly SceneObject footerContentRect = null!;
    [Authored] private readonly ArchivesFooterItem footerTemplate = null!;
    [Authored] private readonly SceneObject scrollContentRect = null!;
    [Authored] private readonly ArchivesItem itemTemplate = null!;
    [Authored] private readonly ArchivesInfo archivesInfo = null!;

    private List<ArchivesFooterItem> listFooterItem = [];
    private List<ArchivesItem> listItem = [];

    protected override void OnCreate()
    {
        EventManager.StartListening<UIArchivesArgs>(EventNameArchives.EVENT_ARCHIVES_ON_OPEN_UI, OnOpenUI);
        EventManager.StartListening<UIArchivesArgs>(EventNameArchives.EVENT_ARCHIVES_ON_REFRESH_UI, OnRefreshUI);
        EventManager.StartListening<ArchivesItemArgs>(EventNameArchives.EVENT_ARCHIVES_ON_OPEN_INFO, OnOpenInfo);
    }

    private void OnOpenUI(UIArchivesArgs args)
    {
        archivesInfo.Object.Active = false;
        listFooterItem = RaceTab.CreateAll(footerTemplate, footerContentRect);
    }

    private void OnRefreshUI(UIArchivesArgs args)
    {
        // The old rows go first, since new ones are cloned into the same container.
        scrollContentRect.DestroyChildren();
        listItem = [.. args.listArchivesArgs.Select(_ => itemTemplate.Clone(scrollContentRect))];
        // The index given to each row must match listArchivesArgs, because OpenInfo looks the text
        // up by it.
        for (int i = 0; i < listItem.Count; i++) listItem[i].Init(i, args.listArchivesArgs[i]);
        // Races count from 1 and the tabs from 0: race 1 selects the tab at index 0.
        for (int i = 0; i < listFooterItem.Count; i++) listFooterItem[i].SetSelected(args.currentIndex == i + 1);
        RefreshPins();
    }

    private void OnOpenInfo(ArchivesItemArgs args)
    {
        archivesInfo.Object.Active = true;
        archivesInfo.Init(args);
        // Opening a text may have used up its new mark, which can change both its row and its
        // race's tab.
        RefreshPins();
    }

    private void RefreshPins()
    {
        foreach (ArchivesItem item in listItem) item.RefreshPin();
        for (int i = 0; i < listFooterItem.Count; i++) listFooterItem[i].SetPin(ArchivesSystem.Instance.HasNew(i + 1));
    }

    private void OnClose()
    {
        CloseUI();
        TerminalSystem.Instance.Open();
    }
}
