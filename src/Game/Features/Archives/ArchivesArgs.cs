namespace Gridhold;

/// <summary>A text of the archives.</summary>
public sealed class ArchivesArgs
{
    public string archivesName = "";

    /// <summary>The order within its race.</summary>
    public int archivesID;

    public UnitRace unitRace;

    /// <summary>The unit whose picture heads the text.</summary>
    public string _icon = "";

    [TextRef]
    public string archiveTitle = "";

    [TextRef]
    public string archiveContent = "";

    /// <summary>It opens when the level below has been passed.</summary>
    public bool isPassUnlock;

    public int chapterID;
    public int levelID;

    public string GetLockText() => LocalizationUtility.GetLocalization("page/archives/locked", $"{chapterID}", $"{levelID}");
}
