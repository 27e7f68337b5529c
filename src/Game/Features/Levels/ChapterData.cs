namespace Gridhold;

/// <summary>A chapter of the campaign with its levels in playing order.</summary>
public sealed class ChapterData
{
    public int chapterID;
    public string chapterName = "";
    public string displayName = "";
    public string themeName = "";
    public bool isHide;
    public int totalLevel;

    [Ref(typeof(LevelAssetData))]
    public List<string> levels = [];

    public string planetName = "";
    public int planetVarient;
    public string plotName = "";
    public string plotSequenceID = "";

    /// <summary>The levels named by <see cref="levels"/>.</summary>
    public List<LevelAssetData> listLevelAssets => field ??= levels.ConvertAll(level => GameData.allLevel.dictLevelData[level]);
}

/// <summary>The data asset "all_chapter".</summary>
public sealed class ChapterDataCollection
{
    public List<ChapterData> listChapterData = [];
}
