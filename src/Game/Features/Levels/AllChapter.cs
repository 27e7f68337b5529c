/*
 * Loads the chapters by their number and works out where a level stands in the whole campaign.
 */
namespace Gridhold;

public sealed class AllChapter
{
    /// <summary>By number, in the order of the campaign.</summary>
    public Dictionary<int, ChapterData> dictChapterData = [];

    public async Task Init() =>
        dictChapterData = await DataCollection.Load<ChapterDataCollection, int, ChapterData>("all_chapter", all => all.listChapterData, row => row.chapterID);

    /// <summary>The number of a level, counted from 1 through the whole campaign.</summary>
    public static int GetLevelIndex(LevelAssetData levelAssetData, int currentChapterID)
    {
        int index = 0;
        foreach (ChapterData chapter in GameData.AllChapter.Values)
        {
            if (chapter.chapterID != currentChapterID)
            {
                // Chapters passed on the way count in full: after one of 10 levels, the third
                // level of the next is 10 + 3 = 13. This relies on the chapters coming in campaign
                // order.
                index += chapter.totalLevel;
                continue;
            }
            foreach (LevelAssetData level in chapter.listLevelAssets)
            {
                index++;
                if (level.levelID == levelAssetData.levelID) return index;
            }
        }
        // Reached only without a match, with the levels of all chapters counted.
        return index;
    }
}
