namespace Gridhold;

/// <summary>What the harder modes ask for, what they bring, and which of their levels are open.</summary>
public static class ChallengeRules
{
    private const int GEMS = 50;

    /// <summary>Enemies grow by so many levels from one mode to the next.</summary>
    private const int LEVELS_PER_MODE = 10;

    /// <summary>What enemies of level 1000 ask for. Measured: see "levels --asked" of the Workshop.</summary>
    private const double HIGHEST_POWER = 1_500_000;

    public static List<RewardArgs> GetDefaultRewards(ChapterMode mode)
    {
        if (mode == ChapterMode.Normal) return [];
        List<RewardArgs> rewards = [new() { reward = ConstantItem.GEM, num = GEMS }];
        if (mode >= ChapterMode.Hell) rewards.Add(new() { reward = ConstantItem.TOKEN_TAVERN, num = 1 });
        if (mode >= ChapterMode.Nightmare) rewards.Add(new() { reward = ConstantItem.TOKEN_STAR, num = 1 });
        return rewards;
    }

    /// <summary>The power recommended for a level: what its last wave is worth.</summary>
    public static int GetPower(LevelAssetData level, ChapterMode mode)
    {
        float enemyLevel = level.unitLevelGrowth * (level.totalWave - 1);
        enemyLevel += level.unitLevel + (LEVELS_PER_MODE * (int)mode);
        enemyLevel -= 1f;
        return (int)(HIGHEST_POWER * Math.Pow(enemyLevel / 999.0, 1.6));
    }

    public static ChallengeState CheckClearance(UserProgress user, ChapterMode mode, int level, int chapterID)
    {
        if (GetProgress(user, mode) is not { } progress) return ChallengeState.Locked;
        int order = (chapterID, level).CompareTo((progress.chapter, progress.level));
        if (order < 0) return ChallengeState.Rewarded;
        if (order == 0) return progress.rewarded == 0 ? ChallengeState.Claim : ChallengeState.Rewarded;
        bool isNext = (chapterID, level) == GetNext(progress);
        return isNext && CheckCanChallenge(user, mode, level, chapterID) ? ChallengeState.Challenge : ChallengeState.Locked;
    }

    /// <summary>Whether the level is won in the mode below.</summary>
    public static bool CheckCanChallenge(UserProgress user, ChapterMode mode, int level, int chapterID) => mode switch
    {
        ChapterMode.Hard => (chapterID, level).CompareTo((user.normalProgress.chapter, user.normalProgress.level)) < (user.normalProgress.isReadyToUnlockSector ? 1 : 0),
        ChapterMode.Hell or ChapterMode.Nightmare => GetProgress(user, mode - 1) is { } below && (chapterID, level).CompareTo((below.chapter, below.level)) <= 0,
        _ => false,
    };

    public static LevelProgressData? GetProgress(UserProgress user, ChapterMode mode) => mode switch
    {
        ChapterMode.Hard => user.hardProgress,
        ChapterMode.Hell => user.hellProgress,
        ChapterMode.Nightmare => user.nightmareProgress,
        _ => null,
    };

    /// <summary>The level after the last one that was won. Behind a finished chapter lies the next, also when it came later than the victory.</summary>
    public static (int Chapter, int Level) GetNext(LevelProgressData progress) =>
        GameData.AllChapter.TryGetValue(progress.chapter, out ChapterData? chapter) && progress.level >= chapter.totalLevel
            ? (progress.chapter + 1, 1)
            : (progress.chapter, progress.level + 1);
}
