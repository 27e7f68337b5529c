/*
 * Holds the shared collections and shortcuts to three of their dictionaries. The fields start out
 * null, so a shortcut throws until its collection is assigned; it reads the field anew at each use
 * and so follows a replacement.
 */
namespace Gridhold;

/// <summary>The collections of authored records.</summary>
public static partial class GameData
{
    public static AllItem allItem = null!;
    public static AllAudio allAudio = null!;
    public static AllVFX allVFX = null!;
    public static AllLevel allLevel = null!;
    public static AllChapter allChapter = null!;
    public static AllChest allChest = null!;
    public static AllTheme allTheme = null!;

    public static Dictionary<int, ChapterData> AllChapter => allChapter.dictChapterData;

    public static Dictionary<string, ChestData> AllChest => allChest.dictChestData;

    public static Dictionary<string, ThemeData> AllTheme => allTheme.dictThemeData;
}
