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
        // The last chapter has no successor; its end is the end of the mode.
        if (!GameData.AllChapter.TryGetValue(progress.chapter, out ChapterData? chapter) || progress.level != chapter.totalLevel) return;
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
}

/// <summary>How far one of the harder modes has got.</summary>
public sealed class LevelProgressData
{
    public int chapter;
    public int level;
    public int rewarded;
}
