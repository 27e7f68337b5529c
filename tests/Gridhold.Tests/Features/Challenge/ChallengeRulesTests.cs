/*
 * Checks the rules of the harder modes on bare data, without starting the game. The constructor
 * builds three chapters of five levels and a fresh progress for each case; a test then sets the
 * normal progress, wins levels through UnlockLevel and reads the outcome through States. States
 * turns each clearance value into the letter at that index of "RKCL", so 0 is R and 3 is L, and
 * the letters must keep the order of the enum.
 */
namespace Gridhold.Tests;

/// <summary>Which levels of the harder modes are open, and what they ask for.</summary>
public sealed class ChallengeRulesTests : GameTest
{
    private readonly UserProgress user = new();

    public ChallengeRulesTests()
    {
        // GameData is static, so whatever an earlier test left there has to go before the chapters
        // are added.
        GameData.Reset();
        GameData.allChapter = new AllChapter();
        for (int chapter = 1; chapter <= 3; chapter++) GameData.AllChapter.Add(chapter, new ChapterData { chapterID = chapter, totalLevel = 5 });
        user.InitData();
    }

    [Theory]
    [InlineData(ChapterMode.Hard, 4783)]
    [InlineData(ChapterMode.Hell, 7856)]
    [InlineData(ChapterMode.Nightmare, 11468)]
    public void Each_mode_asks_for_more(ChapterMode mode, int power) =>
        Assert.Equal(power, ChallengeRules.GetPower(new LevelAssetData { unitLevel = 5, unitLevelGrowth = 1.5f, totalWave = 10 }, mode));

    /// <summary>
    /// Normal progress at level 1 opens nothing, while level 3 opens hard level 1. Finishing the
    /// chapter opens no second one, because hard level 1 has not been won yet.
    /// </summary>
    [Theory]
    [InlineData(1, 1, false, "LLL")]
    [InlineData(1, 3, false, "CLL")]
    [InlineData(1, 5, true, "CLL")]
    public void A_new_player_begins_with_the_first_hard_level(int chapter, int level, bool isReady, string expected)
    {
        (user.normalProgress.chapter, user.normalProgress.level, user.normalProgress.isReadyToUnlockSector) = (chapter, level, isReady);
        Assert.Equal(expected, States(ChapterMode.Hard, 1, 3));
        Assert.Equal("LLL", States(ChapterMode.Hell, 1, 3));
    }

    [Fact]
    public void A_won_level_opens_the_next_and_the_mode_above()
    {
        // One hard win gives K for level 1 and C for level 2. It also opens the first level of
        // Hell, but Nightmare stays locked until Hell has a win of its own.
        user.normalProgress.level = 4;
        user.UnlockLevel(ChapterMode.Hard);
        Assert.Equal("KCLL", States(ChapterMode.Hard, 1, 4));
        Assert.Equal("CLL", States(ChapterMode.Hell, 1, 3));
        Assert.Equal("LLL", States(ChapterMode.Nightmare, 1, 3));
    }

    [Fact]
    public void The_end_of_a_chapter_counts_for_the_first_level_of_the_next()
    {
        (user.normalProgress.chapter, user.normalProgress.level) = (2, 5);
        // Five wins finish chapter 1. Its levels all read R without a claim, and the reward that
        // is still open shows as K on level 1 of chapter 2.
        for (int i = 0; i < 5; i++) user.UnlockLevel(ChapterMode.Hard);
        Assert.Equal("RRRRR", States(ChapterMode.Hard, 1, 5));
        Assert.Equal("KCLLL", States(ChapterMode.Hard, 2, 5));
    }

    [Fact]
    public void The_last_level_of_all_can_be_won_and_claimed_and_is_no_end_when_chapters_follow()
    {
        (user.normalProgress.chapter, user.normalProgress.level, user.normalProgress.isReadyToUnlockSector) = (3, 5, true);
        // Four of five levels are won and claimed, so only the last one is left to challenge.
        user.hardProgress = new() { chapter = 3, level = 4, rewarded = 1 };
        Assert.Equal("RRRRC", States(ChapterMode.Hard, 3, 5));
        user.UnlockLevel(ChapterMode.Hard);
        Assert.Equal("RRRRK", States(ChapterMode.Hard, 3, 5));

        user.hardProgress.rewarded = 1;
        // Adds a chapter after the last one was won. Its first level must be open at once, and the
        // next win must count there.
        GameData.AllChapter.Add(4, new ChapterData { chapterID = 4, totalLevel = 5 });
        (user.normalProgress.chapter, user.normalProgress.level, user.normalProgress.isReadyToUnlockSector) = (4, 3, false);
        Assert.Equal("CLLLL", States(ChapterMode.Hard, 4, 5));
        user.UnlockLevel(ChapterMode.Hard);
        Assert.Equal("KCLLL", States(ChapterMode.Hard, 4, 5));
    }

    /// <summary>A letter for each level: Rewarded, claim (K), Challenge, Locked.</summary>
    private string States(ChapterMode mode, int chapter, int count) =>
        string.Concat(Enumerable.Range(1, count).Select(level => "RKCL"[(int)ChallengeRules.CheckClearance(user, mode, level, chapter)]));
}
