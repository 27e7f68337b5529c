/*
 * Keeps the loaded collections in static fields shared by the whole game. LoadTables creates the
 * objects first and then awaits their Init, so a field can hold a collection that is not filled
 * yet. Code that reads them should run after GameData.Init has finished.
 */
namespace Gridhold;

/// <summary>The collections of authored records.</summary>
public static partial class GameData
{
    public static AllAd allAd = null!;
    public static AllLocalization allLocalization = null!;
    public static AllFeature allFeature = null!;
    public static AllTag allTag = null!;
    public static AllAchievement allAchievement = null!;
    public static AllLevel allLevel = null!;
    public static AllDungeon allDungeon = null!;
    public static AllRelic allRelic = null!;
    public static AllAvatar allAvatar = null!;
    /// <summary>
    /// Loaded as one asset, not created here and filled by Init. LoadTables fails if the asset is
    /// missing.
    /// </summary>
    public static NicknamePools nicknames = null!;
    public static AllAvatarFrame allAvatarFrame = null!;
    public static AllTalentSkill allTalentSkill = null!;
    /// <summary>
    /// Sounds, effects and pins are created after the first group of collections is full, and
    /// filled along with the unit tables.
    /// </summary>
    public static AllAudio allAudio = null!;
    public static AllVFX allVFX = null!;
    public static AllPin allPin = null!;
    public static AllIap allIap = null!;
    public static AllShop allShop = null!;
    public static AllPromo allPromo = null!;
    public static AllTask allTask = null!;
    public static AllTaskBase allTaskBase = null!;
    public static AllPawn allPawn = null!;
    public static AllItem allItem = null!;
    public static AllMarket allMarket = null!;
    public static AllFund allFund = null!;
    public static AllStoryboard allStoryboard = null!;
    public static AllCheckIn allCheckIn = null!;
    public static AllLoot allLoot = null!;
    public static AllPlot allPlot = null!;
    public static AllPlotSequence allPlotSequence = null!;
    public static AllTutorial allTutorial = null!;
    public static AllRavePartyMapData allRavePartyMapData = null!;
    public static AllActivity allActivity = null!;
    public static AllChapter allChapter = null!;
    public static AllChest allChest = null!;
    public static AllTheme allTheme = null!;
    public static AllLaunchSpore allLaunchSpore = null!;

    /// <summary>
    /// These properties read the collection anew at each call, so they follow a reload, and they
    /// throw while its field is null. Chapters are keyed by number, the five others by text.
    /// </summary>
    public static Dictionary<int, ChapterData> AllChapter => allChapter.dictChapterData;

    public static Dictionary<string, ChestData> AllChest => allChest.dictChestData;

    public static Dictionary<string, ThemeData> AllTheme => allTheme.dictThemeData;

    public static Dictionary<string, PlotData> AllPlot => allPlot.dictPlotData;

    public static Dictionary<string, PlotSequenceData> AllPlotSequence => allPlotSequence.dictPlotSeqData;

    public static Dictionary<string, TutData> AllTutorial => allTutorial.dictTutorialData;
}
