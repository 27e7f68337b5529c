/*
 * Holds the data of one level as it is loaded. Stories come as pairs of lists, one with waves and
 * one with names, separately for sequences and plots and for the merge and fight parts of a wave.
 * Init, which AllLevel calls after loading, turns each pair into a dictionary from wave to name.
 */
namespace Gridhold;

/// <summary>A playable level: where it is, who attacks and which stories its waves tell.</summary>
public sealed class LevelAssetData
{
    /// <summary>
    /// The key in AllLevel.dictLevelData, by which chapters list their levels.
    /// </summary>
    public string levelName = "";
    public LevelType levelType;
    public int chapterID;
    public int levelID;

    [Ref(typeof(ThemeData))]
    public string themeName = "";

    public LevelCameraPos cameraPos;
    public string unitRace = "";
    public int unitLevel;
    public float unitLevelGrowth;
    public int totalWave;
    public Difficulty difficulty;

    [Ref(typeof(UnitArgs))]
    public string bossName = "";

    /// <summary>Each enemy with the first wave it may come in: "unit&amp;wave".</summary>
    [Ref(typeof(UnitArgs), End = '&')]
    public List<string> enemyUnitNameList = [];

    [Ref(typeof(PlotSequenceData))]
    public string plotSeqID = "";

    [Ref(typeof(PlotData))]
    public string plotName = "";

    /// <summary>
    /// The name at each position belongs to the wave at the same position in listWaveMergeSeqIndex.
    /// The other three pairs of lists work alike.
    /// </summary>
    [Ref(typeof(PlotSequenceData))]
    public List<string>? listWaveMergeSeqID;

    public List<int>? listWaveMergeSeqIndex;

    [Ref(typeof(PlotData))]
    public List<string>? listWaveMergePlotName;

    public List<int>? listWaveMergePlotIndex;

    [Ref(typeof(PlotSequenceData))]
    public List<string>? listWaveFightSeqID;

    public List<int>? listWaveFightSeqIndex;

    [Ref(typeof(PlotData))]
    public List<string>? listWaveFightPlotName;

    public List<int>? listWaveFightPlotIndex;

    /// <summary>
    /// Empty until Init has run, and for a level without such stories. The same goes for the three
    /// below.
    /// </summary>
    public Dictionary<int, string> dictWaveMergeSeqID { get; private set; } = [];

    public Dictionary<int, string> dictWaveMergePlotName { get; private set; } = [];

    public Dictionary<int, string> dictWaveFightSeqID { get; private set; } = [];

    public Dictionary<int, string> dictWaveFightPlotName { get; private set; } = [];

    public void Init()
    {
        // Each dictionary is built anew, so a second run gives the same result instead of adding
        // to the first.
        dictWaveFightSeqID = ConvertListToDictionary(listWaveFightSeqIndex, listWaveFightSeqID);
        dictWaveMergeSeqID = ConvertListToDictionary(listWaveMergeSeqIndex, listWaveMergeSeqID);
        dictWaveFightPlotName = ConvertListToDictionary(listWaveFightPlotIndex, listWaveFightPlotName);
        dictWaveMergePlotName = ConvertListToDictionary(listWaveMergePlotIndex, listWaveMergePlotName);
    }

    /// <summary>Pairs waves with texts by position. Lists of different lengths can't be paired and give nothing.</summary>
    public static Dictionary<int, string> ConvertListToDictionary(List<int>? keys, List<string>? values)
    {
        var dictionary = new Dictionary<int, string>();
        // Waves [2, 5] with names [a, b] give 2 to a and 5 to b; with only [a] the result is
        // empty. A missing list counts as no stories, so callers never get null.
        if (keys is null || values is null || keys.Count != values.Count) return dictionary;
        // Set by index, so a repeated wave keeps its last name, where Add would throw: [3, 3] with
        // [a, b] gives 3 to b.
        for (int i = 0; i < keys.Count; i++) dictionary[keys[i]] = values[i];
        return dictionary;
    }
}
