namespace Gridhold;

public sealed class UserProgress
{
    public bool isRegister;

    /// <summary>The opening battle has yet to be played.</summary>
    public bool isFirstGame;

    public int highestPower;
    public ProgressData normalProgress = null!;
    public LevelProgressData hardProgress = null!;
    public LevelProgressData hellProgress = null!;
    public LevelProgressData nightmareProgress = null!;

    public void InitData()
    {
        isFirstGame = true;
        normalProgress = new() { chapter = 1, level = 1 };
        hardProgress = new() { chapter = 1, rewarded = 1 };
        hellProgress = new() { chapter = 1, rewarded = 1 };
        nightmareProgress = new() { chapter = 1, rewarded = 1 };
    }

    public void UpdateOrInitializeData() { }

    /// <summary>Whoever comes from beyond the last chapter that this game knows stands at its end.</summary>
    public void Fit()
    {
        int last = GameData.AllChapter.Keys.Max();
        normalProgress.Fit(last);
        foreach (LevelProgressData progress in (LevelProgressData[])[hardProgress, hellProgress, nightmareProgress])
        {
            progress.chapter = Math.Clamp(progress.chapter, 1, last);
            progress.level = Math.Clamp(progress.level, 0, GameData.AllChapter[progress.chapter].totalLevel);
        }
    }

    public void PreUnlockChapter() => normalProgress.isReadyToUnlockSector = true;

    public void UnlockChapter()
    {
        if (!normalProgress.isReadyToUnlockSector) return;
        normalProgress.chapter++;
        normalProgress.level = 1;
        normalProgress.bestWave = 0;
        normalProgress.levelRewarded = 0;
        normalProgress.isReadyToUnlockSector = false;
    }

    public void UnlockLevel()
    {
        normalProgress.level++;
        normalProgress.bestWave = 0;
    }

    public void UnlockLevel(ChapterMode chapterMode)
    {
        LevelProgressData? progress = chapterMode switch
        {
            ChapterMode.Hard => hardProgress,
            ChapterMode.Hell => hellProgress,
            ChapterMode.Nightmare => nightmareProgress,
            _ => null,
        };
        if (progress is null) return;
        progress.level++;
        progress.rewarded = 0;
        if (!GameData.AllChapter.TryGetValue(progress.chapter, out ChapterData? chapter) || progress.level < chapter.totalLevel) return;
        // The last chapter has no successor; its end is the end of the mode.
        if (!GameData.AllChapter.ContainsKey(progress.chapter + 1)) return;
        progress.chapter++;
        progress.level = 1;
    }

    public void UnlockWave(int wave) => normalProgress.bestWave = Math.Max(normalProgress.bestWave, wave);
}

/// <summary>How far the campaign has got.</summary>
public sealed class ProgressData
{
    public int chapter;

    /// <summary>The chapter's last level is won; the next sector may be unlocked.</summary>
    public bool isReadyToUnlockSector;

    /// <summary>The highest unlocked level of the chapter.</summary>
    public int level;

    public int bestWave;
    public int chapterRewarded;
    public int levelRewarded;

    public void Fit(int lastChapter)
    {
        if (chapter > lastChapter) (chapter, level, isReadyToUnlockSector) = (lastChapter, int.MaxValue, true);
        chapter = Math.Max(chapter, 1);
        level = Math.Clamp(level, 1, GameData.AllChapter[chapter].totalLevel);
        chapterRewarded = Math.Clamp(chapterRewarded, 0, chapter);
        levelRewarded = Math.Clamp(levelRewarded, 0, GameData.AllChapter[chapter].totalLevel);
    }
}

/// <summary>How far one of the harder modes has got.</summary>
public sealed class LevelProgressData
{
    public int chapter;
    public int level;
    public int rewarded;
}
