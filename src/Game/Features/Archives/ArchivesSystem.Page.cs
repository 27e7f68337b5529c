/*
 * Drives the archives page by filling uiArchivesArgs and raising events that UIArchives answers.
 * Choosing a race rebuilds the list, and OpenInfo picks an entry from that list for the reader.
 */
namespace Gridhold;

/// <summary>What the page shows: a race's texts, and the one in the reader.</summary>
public sealed partial class ArchivesSystem
{
    private int itemInfoIndex;

    public void Open() => OpenPage().Forget();

    public void ChangeIndex(int index)
    {
        uiArchivesArgs.currentIndex = index;
        Refresh();
    }

    public void Refresh()
    {
        // Copies the list but shares its entries, so a change to isNew reaches dictArchivesArgs
        // too. A race without texts gives an empty list.
        uiArchivesArgs.listArchivesArgs = [.. dictArchivesArgs.GetValueOrDefault(uiArchivesArgs.currentIndex) ?? []];
        EventManager.TriggerEvent(EventNameArchives.EVENT_ARCHIVES_ON_REFRESH_UI, uiArchivesArgs);
    }

    public void OpenInfo(int itemIndex)
    {
        itemInfoIndex = itemIndex;
        ArchivesItemArgs entry = uiArchivesArgs.listArchivesArgs[itemIndex];
        entry.isBegin = itemIndex == 0;
        entry.isEnd = itemIndex + 1 == uiArchivesArgs.listArchivesArgs.Count;
        // The flag must fall before CheckPin, which counts entries still new. Closed texts are not
        // new, so passing them with the arrows marks nothing as read.
        if (entry.isNew)
        {
            entry.isNew = false;
            ArchivesReadMarks.Add(entry.archivesArgs.archivesName);
            CheckPin();
        }
        EventManager.TriggerEvent(EventNameArchives.EVENT_ARCHIVES_ON_OPEN_INFO, entry);
    }

    public void OnClickLeft()
    {
        if (itemInfoIndex != 0) OpenInfo(itemInfoIndex - 1);
    }

    public void OnClickRight()
    {
        if (itemInfoIndex + 1 != uiArchivesArgs.listArchivesArgs.Count) OpenInfo(itemInfoIndex + 1);
    }

    private async Task OpenPage()
    {
        await UIMain.Instance.OpenUI("archives", UIPageType.Normal);
        HeaderControl.OnShowUIHideHub("ui_archives", null);
        EventManager.TriggerEvent(EventNameArchives.EVENT_ARCHIVES_ON_OPEN_UI, uiArchivesArgs);
        // Comes after the open event, which creates the race tabs that this refresh selects and
        // pins.
        ChangeIndex(1);
    }
}
