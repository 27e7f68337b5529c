namespace Gridhold;

/// <summary>A level is played on the map of its name, and a chapter counts its levels right.</summary>
internal sealed class LevelCheck : ContentCheck
{
    public override int Order => 21;

    public override void Run(Action<string> fault)
    {
        foreach (ContentRow row in RowSets.Rows(typeof(LevelAssetData)))
        {
            if (!Assets.Exists<TextAsset>(row.Key)) fault($"{row.File}: {row.Key}: there is no map {row.Key}");
        }
        foreach (ContentRow row in RowSets.Rows(typeof(ChapterData)))
        {
            var chapter = (ChapterData)row.Row;
            if (chapter.totalLevel != chapter.levels.Count) fault($"{row.File}: chapter {row.Key} has {chapter.levels.Count} levels, not {chapter.totalLevel}");
        }
    }
}
