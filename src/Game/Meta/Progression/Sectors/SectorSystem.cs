namespace Gridhold;

/// <summary>The map of a chapter's levels.</summary>
public sealed class SectorSystem : Singleton<SectorSystem>
{
    public void Init() { }

    /// <summary>Until there is a map to choose from, the next battle starts.</summary>
    public void Open()
    {
        ProgressData next = GameData.userData.userProgress.normalProgress;
        LevelControl.OnPlayLevel(LevelType.Normal, next.chapter, next.level, ChapterMode.Normal, null);
    }

    /// <summary>A level is won: the next one opens, or the way to the next sector.</summary>
    public void HandleSectorUnlock()
    {
        UserProgress progress = GameData.userData.userProgress;
        if (progress.normalProgress.level < GameData.AllChapter[progress.normalProgress.chapter].totalLevel) progress.UnlockLevel();
        else progress.PreUnlockChapter();
        RankingSDK.JoinChapterRanking(null);
    }
}
