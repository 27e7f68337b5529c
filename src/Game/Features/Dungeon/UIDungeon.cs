/*
 * Shows the page that DungeonSystem.Open brings up. OnCreate subscribes to the events, a refresh
 * event then fills the slots and picks the tab, and the footer's callbacks switch between the two
 * areas. Open waits for the page before it raises the refresh.
 */
namespace Gridhold;

/// <summary>The side modes: behind one tab the dungeons, behind the other the ways to the rest.</summary>
public sealed class UIDungeon : UIBase
{
    [Authored] private readonly FooterSub footerSub = null!;
    [Authored] private readonly SceneObject objVenture = null!;
    [Authored] private readonly SceneObject objDungeon = null!;
    [Authored] private readonly SceneObject container = null!;

    protected override void OnCreate()
    {
        EventManager.StartListening<UIDungeonArgs>(EventNameDungeon.EVENT_ON_DUNGEON_REFRESH_UI, OnRefreshUI);
        EventManager.StartListening<EventArgs>(EventNameDungeon.EVENT_ON_DUNGEON_CLOSE_UI, OnCloseUI);
        footerSub.Init(OnTabVenture, OnTabDungeon, null, null);
    }

    private void OnRefreshUI(UIDungeonArgs args)
    {
        // Inactive slots count as well, because the dungeon area may be hidden when the refresh
        // comes.
        DungeonSlotView[] slots = [.. container.GetComponentsInChildren<DungeonSlotView>(includeInactive: true)];
        // The shorter of the two lists sets the end: with 3 slots and 2 dungeons, the first 2
        // slots are filled.
        for (int i = 0; i < Math.Min(slots.Length, args.dungeonDataList.Count); i++) slots[i].Init(args.dungeonDataList[i]);
        footerSub.OnTab(args.tabIndex);
    }

    private void OnTabVenture() => Show(isDungeon: false);

    private void OnTabDungeon() => Show(isDungeon: true);

    private void Show(bool isDungeon)
    {
        objVenture.Active = !isDungeon;
        objDungeon.Active = isDungeon;
    }

    private void OnCloseUI(EventArgs? args) => CloseUI();
}
